import { GAME } from "../platform/manifest";

/** The build offers games with cards; games with dice. */
export const IsCardApp = (): boolean => GAME !== "Tabla" && GAME !== "NSSC";
export const ShowDiceOption = (): boolean => GAME === "All" || GAME === "Tabla" || GAME === "NSSC";

const designs = new Map([
  ["dice", 4],
  ["pools", 5],
  ["board", 3],
]);

/** The number of the next design of dice, checkers or boards; the first follows the last. */
export const GetNextDesign = (design: number, kind: string): number =>
  (design % (designs.get(kind) ?? 1)) + 1;
