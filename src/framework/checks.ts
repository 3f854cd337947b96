/** Latin letters, digits, "_" and "-"; the empty text passes. */
export const CheckUsernameAndPassword = (text: string): boolean => /^[\w-]*$/.test(text);

/** Line breaks, control characters and marks that turn the writing direction: they could feign another's line. */
const HIDDEN = /[\p{Cc}\p{Zl}\p{Zp}\u061C\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]+/gu;

/** A text from somebody else as one line that looks as it is. */
export const oneLine = (text: string): string => text.replace(HIDDEN, " ").replace(/\s+/g, " ");

/** Whether the text is free of the characters that the protocol reserves. */
export const CheckSymbols = (text: string): boolean => !/[*|^#$\\{}~]/.test(text);
