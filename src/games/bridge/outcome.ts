import { type BridgeTable, type Side, sideOf } from "./table.ts";

/** How a contract has ended. */
export interface Outcome {
  /** The declaring side. */
  readonly side: Side;
  readonly level: number;
  readonly strain: number;
  /** 1 doubled, 2 redoubled. */
  readonly doubling: 0 | 1 | 2;
  /** The declaring side was vulnerable. */
  readonly isVulnerable: boolean;
  /** Tricks above the contract; below 0, so many are missing. */
  readonly over: number;
}

/** `zone` is 0 for nobody, 3 for both sides. */
export const isVulnerable = (zone: number, side: Side): boolean => zone === 3 || zone === side;

export function outcomeOf(
  { hand1, Kontra, LastSays, Rekontra }: Pick<BridgeTable, "hand1" | "Kontra" | "LastSays" | "Rekontra">,
  zone: number,
): Outcome {
  const [bidder, level, strain] = LastSays;
  const side = sideOf(bidder);
  return {
    side,
    level,
    strain,
    doubling: Rekontra > 0 ? 2 : Kontra > 0 ? 1 : 0,
    isVulnerable: isVulnerable(zone, side),
    over: hand1.filter((winner) => winner === side).length - level - 6,
  };
}

/** What the tricks of an undoubled contract count. */
export function trickScore(level: number, strain: number): number {
  if (strain < 3) return 20 * level;
  return 30 * level + (strain === 5 ? 10 : 0);
}

/** What each trick above the contract counts. */
export function overtrickPoints({ doubling, isVulnerable, strain }: Outcome): number {
  if (doubling > 0) return 100 * doubling * (isVulnerable ? 2 : 1);
  return strain < 3 ? 20 : 30;
}

/** What the other side gets for so many missing tricks. */
export function undertrickPoints(under: number, doubling: number, vulnerable: boolean): number {
  if (doubling === 0) return (vulnerable ? 100 : 50) * under;
  const doubled = vulnerable ? 300 * under - 100 : Math.max(200 * under - 100, 300 * under - 400);
  return doubling * doubled;
}
