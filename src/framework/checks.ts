/** Latin letters, digits, "_" and "-"; the empty text passes. */
export const CheckUsernameAndPassword = (text: string): boolean => /^[\w-]*$/.test(text);

/**
 * Line breaks, control characters, marks that turn the writing direction and letters that look like blanks: they
 * could feign another's line.
 */
const HIDDEN =
  /[\p{Cc}\p{Zl}\p{Zp}\u061C\u115F\u1160\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\u2800\u3164\uFEFF\uFFA0]+/gu;

/** A text from somebody else as one line that looks as it is. */
export const oneLine = (text: string): string => text.replace(HIDDEN, " ").replace(/\s+/g, " ");

/** Whether the text is free of the characters that the protocol reserves. */
export const CheckSymbols = (text: string): boolean => !/[*|^#$\\{}~]/.test(text);
