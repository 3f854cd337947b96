/** Where a deal stands. The numbers go to watchers. */
export const Phase = {
  dealing: 0,
  /** The last card is on its way. */
  lastCard: 1,
  /** The hands are sorted, and everybody sees what he has to make. */
  dealt: 2,
  /** The starter chooses the game. */
  choice: 3,
  /** The user has started the deal and swaps cards with the talon. */
  ownSwap: 4,
  play: 5,
  /** Online: the deal is over, and the table waits for the next. */
  waiting: 6,
  /** Online: the deal is being scored. */
  scoring: 7,
  /** The cards have changed hands. Watchers are told `choice`, and how far it has gone. */
  exchanged: 8,
  /** Another seat swaps cards with the talon. After a pass there is no game yet: then the table deals again. */
  othersSwap: -10,
  /** Whoever made too many tricks draws cards from those who made too few. */
  exchange: -15,
} as const;
