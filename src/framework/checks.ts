/** Latin letters, digits, "_" and "-"; the empty text passes. */
export const CheckUsernameAndPassword = (text: string): boolean => /^[\w-]*$/.test(text);

/** Whether the text is free of the characters that the protocol reserves. */
export const CheckSymbols = (text: string): boolean => !/[*|^#$\\{}~]/.test(text);
