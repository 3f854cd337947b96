import { Translation } from "../translations/Translation.ts";

const names = ["Pass", "Club", "Diamond", "Heart", "Spade", "No Trump", "Trumps", "Double", "Redouble"];
const strains = ["", ...names.slice(1, 6)];

/**
 * The English name of a bid or contract: 0 pass, 1 to 4 a colour, 5 no trumps, 6 all trumps, 7 double,
 * 8 redouble. Contracts of Bridge are 10 × strain + level.
 */
export function bidName(code: number): string {
  if (code in names) return names[code];
  const strain = strains[Math.floor(code / 10)];
  const level = code % 10;
  if (!strain || level < 1 || level > 7) return "";
  return `${level} ${level === 1 ? strain : `${strain}s`}`;
}

/** An English name in the current language. A level stands before the word that is translated. */
export const translateBid = (name: string): string => name.replace(/[A-Z].*/, (word) => Translation.t(word));

/** The name in the current language. */
export const GameName = (code: number): string => translateBid(bidName(code));
