import { Translation } from "../translations/Translation.ts";

const names = ["Pass", "Club", "Diamond", "Heart", "Spade", "No Trump", "Trumps", "Double", "Redouble"];
const strains = ["", "Club", "Diamond", "Heart", "Spade", "No Trump"];

/**
 * The English name of a bid or contract: 0 pass, 1 to 4 a colour, 5 no trumps, 6 all trumps, 7 double,
 * 8 redouble. It is also the key of its translation.
 */
export const bidName = (code: number): string => names[code] ?? "";

/** The name in the current language. Contracts of Bridge are 10 × strain + level. */
export function GameName(code: number): string {
  if (code in names) return Translation.t(names[code]);
  const strain = strains[Math.floor(code / 10)];
  const level = code % 10;
  if (!strain || level < 1 || level > 7) return "";
  return `${level} ${Translation.t(level === 1 ? strain : `${strain}s`)}`;
}
