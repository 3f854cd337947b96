/** Where a deal stands. The numbers go to watchers. */
export const Phase = {
  dealing: 0,
  /** The last card is on its way. */
  dealt: 1,
  auction: 2,
  /** There is a contract, and the opening lead is awaited. */
  lead: 4,
  /** The dummy lies open. */
  play: 6,
  /** All tricks are played, or all have passed in an IMP match. */
  over: 7,
  /** All four hands lie open as they were dealt. */
  shown: 8,
  scoring: 9,
  /** Online: the table waits for the next deal. */
  waiting: 10,
} as const;
