import { Translation } from "../../translations/Translation.ts";

/** A word in the current language. */
export const t = (key: string): string => Translation.t(key);

/** "1 trick", "2 tricks". */
export const count = (number: number, one: string, more: string): string =>
  `${number} ${t(number === 1 ? one : more)}`;
