/** Where a deal stands. The numbers go to watchers. */
export const Phase = {
  firstRound: 0,
  /** The last card of the round is on its way. */
  firstRoundDealt: 1,
  bidding: 2,
  secondRound: 3,
  secondRoundDealt: 4,
  play: 5,
  /** Online: the deal is over, and the table waits for the next. */
  waiting: 6,
  /** Online: the deal is being scored. */
  scoring: 7,
} as const;
