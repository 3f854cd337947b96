import type { SuitView } from "./suitViews.ts";

/** What the second seat of a trick sees, when it follows suit and can beat the led card. */
export interface Second {
  /** The led suit, and the led card. */
  readonly suit: SuitView;
  readonly lead: number;
  /** Seat 2 plays its middle cards otherwise than seat 3. */
  readonly isSeat2: boolean;
  /** How many cards of the suit above this one, and below the other, a seat is known to hold. */
  readonly leaderHas: (low: number, high?: number) => number;
  readonly thirdHas: (low: number, high?: number) => number;
}

/** A reason to play a card; nothing where it doesn't hold. */
export type Reason = (second: Second) => number | undefined;
