import { GetNextDesign } from "../../framework/designs.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { GetProfileInt, WriteProfileInt } from "../../framework/profile.ts";
import type { CTabla } from "./CTabla.ts";
import { board } from "./layout.ts";
import { checkerAt, isOnDie, onSurface } from "./hits.ts";

/** By their keys in the profile: the numbers of the board, the checkers (poolove) and the dice. */
export interface Designs {
  readonly board: number;
  readonly poolsnew: number;
  readonly dicetabla: number;
}

export const loadDesigns = async (): Promise<Designs> => ({
  board: await GetProfileInt("board", 1),
  poolsnew: await GetProfileInt("poolsnew", 1),
  dicetabla: await GetProfileInt("dicetabla", 1),
});

/** The kind under which the designs are counted. */
const kinds = { board: "board", poolsnew: "pools", dicetabla: "dice" } as const;

/** A long press on a die, a checker of the other seat or the board shows its next design. False elsewhere. */
export async function showNextDesign(game: CTabla, point: CPoint): Promise<boolean> {
  const key = game.isReady && designAt(game, onSurface(point));
  if (!key) return false;
  const next = GetNextDesign(game.designs[key], kinds[key]);
  game.designs = { ...game.designs, [key]: next };
  game.Invalidate();
  await WriteProfileInt(key, next);
  return true;
}

function designAt(game: CTabla, at: CPoint): keyof Designs | undefined {
  if (isOnDie(at)) return "dicetabla";
  if (game.state && checkerAt(game.state, 1, at) !== undefined) return undefined;
  if (game.state && checkerAt(game.state, 2, at) !== undefined) return "poolsnew";
  return board.PtInRect(at) ? "board" : undefined;
}
