/** Where a game stands. The numbers go to newcomers and watchers. */
export const Phase = {
  none: 0,
  play: 1,
  /** Somebody has won: the result is read. */
  over: 2,
  /** The user wants another game, and waits for the others. */
  ready: 3,
} as const;
