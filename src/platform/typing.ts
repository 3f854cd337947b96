/** On a phone the keyboard stays with its text field while a button is pressed. */
export const keepTyping = undefined;

/** For a password that is not the login's. */
export const notLogin = "off";
