import { bidName } from "../../framework/bidNames.ts";
import { Translation } from "../../translations/Translation.ts";
import { NO_TRUMP } from "./table.ts";

/** A word in the current language. */
export const t = (key: string): string => Translation.t(key);

/** "1 Heart", "4 Hearts", "3 No Trump". */
export const contractName = (level: number, strain: number): string =>
  `${level} ${t(strain === NO_TRUMP || level === 1 ? bidName(strain) : `${bidName(strain)}s`)}`;

/** "1 trick", "2 tricks". */
export const count = (number: number, one: string, more: string): string =>
  `${number} ${t(number === 1 ? one : more)}`;
