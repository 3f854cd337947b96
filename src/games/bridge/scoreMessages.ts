import type { CBridge } from "./CBridge.ts";

/** Somebody who sits down gets the whole score, his own side's first. */
export function SendResult(game: CBridge, seat: number): void {
  // With him a new match begins.
  if (game.sheet.isOver) return;
  const send = (list: 1 | 2, ours: number, theirs: number, code: number | "-"): void => {
    const points = seat === 3 ? `${ours}|${theirs}` : `${theirs}|${ours}`;
    game.tell(`$|u|${seat}|${list}|${points}|${code}`);
  };
  if (game.type === 1) {
    const { UnderResult, UpResult } = game.rubber_result;
    for (const row of UnderResult) send(1, ...row);
    for (const row of UpResult) send(2, ...row);
  } else for (const { balance } of game.imp_result.result1) send(1, ...inColumns(balance), "-");
}

/** The leading side has the whole balance. */
export const inColumns = (balance: number): [ours: number, theirs: number] => [
  Math.max(balance, 0),
  Math.max(-balance, 0),
];
