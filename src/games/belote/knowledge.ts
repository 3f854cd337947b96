import type { Seat, Suit } from "./table.ts";

/** One value for each seat, counted from 1. */
type PerSeat<T> = Record<Seat, T>;
type PerSuit<T> = Record<Suit, T>;

/** What a table that plays computer seats learns about the seats in a deal. */
export interface BeloteKnowledge {
  /** The seat wants its partner to lead that suit (piska: asks for). */
  readonly Piska: PerSeat<PerSuit<boolean>>;
  /** The seat is known to hold no card of that suit (niama: has none). */
  readonly Pniama: PerSeat<PerSuit<boolean>>;
  /** How a computer seat leads when there are no side suits: 0 undecided, 1 cash master cards, 2 drive out higher ones. */
  readonly Tactic: PerSeat<0 | 1 | 2>;
  /** How many cards of each suit a computer seat held at the first trick (broi boia nachalo: suit count at the start). */
  readonly BrBoiaNach: PerSeat<PerSuit<number>>;
}

const perSeat = <T>(value: () => T): PerSeat<T> => ({ 1: value(), 2: value(), 3: value(), 4: value() });
const perSuit = <T>(value: T): PerSuit<T> => ({ 1: value, 2: value, 3: value, 4: value });

/** What is known when a deal starts. */
export const freshKnowledge = (): BeloteKnowledge => ({
  Piska: perSeat(() => perSuit(false)),
  Pniama: perSeat(() => perSuit(false)),
  Tactic: perSeat(() => 0),
  BrBoiaNach: perSeat(() => perSuit(0)),
});
