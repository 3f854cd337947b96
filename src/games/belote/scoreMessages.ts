import type { CBelot4Players } from "./CBelot4Players.ts";

/** The first score rows only: so many reach people who join. */
export const MOST_ROWS = 30;

/** The watchers get the newest row of the score, two zeros when a new match has begun. */
export function sendScoreToWatchers(game: CBelot4Players): void {
  const { orez } = game.m_orez;
  if (game.HaveWatch && orez.length < MOST_ROWS) game.tell(`$|u|1|${(orez.at(-1) ?? [0, 0]).join("|")}`);
}

/** Somebody who sits down gets the whole score, his own side's first, and the points that hang. */
export function SendResult(game: CBelot4Players, seat: number): void {
  for (const [ours, theirs] of game.m_orez.orez.slice(0, MOST_ROWS))
    game.tell(`$|u|${seat}|${seat === 3 ? `${ours}|${theirs}` : `${theirs}|${ours}`}`);
  game.tell(`$|*|b|${game.Visiashti}`);
}
