import { Translation } from "../translations/Translation.ts";

/** What a guest, and a user without VIP time, is told where a room asks for a higher level. */
export const accessRefusals = {
  guest: "To play in this room you must log in with your username.",
  noVip: "To play in this room you must be a VIP user.",
};

export const passwordRefusals = {
  guest: "In order to set a password in this room you must log in with your username.",
  noVip: "You must be a VIP user to set a password in this room.",
};

export const watchRefusals = {
  guest: "To disable or enable watching of your table in this room must log in with your username.",
  noVip: "To disable or enable watching of your table in this room must be a VIP user.",
};

export const unacceptablePassword = (): string =>
  [
    "Unacceptable characters in the password",
    "The password can be up to 10 characters. May contain only the following characters: A-Z, a-z, 0-9, -, _",
  ]
    .map((sentence) => Translation.t(sentence))
    .join(". ");
