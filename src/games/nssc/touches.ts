import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { GetNextDesign } from "../../framework/designs.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { WriteProfileInt } from "../../framework/profile.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import { ppoint } from "./board.ts";
import type { CNSSC } from "./CNSSC.ts";
import { ChangePlaces, ThrowDice } from "./play.ts";
import { playablePawns } from "./rules.ts";

/** So far beside a thing a finger may come down, in screen units: on a small phone a pawn is smaller than a finger. */
const FINGER = 22;

/** How far a point lies outside a rectangle of the surface, in screen units; 0 inside. */
function distance(rect: CRect, { x, y }: CPoint): number {
  const { left, top, right, bottom } = ScaleRect(rect);
  return Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - y, 0, y - bottom));
}

function dieOf({ dice_point }: CNSSC, seat: number): CRect {
  const { x, y } = dice_point[seat];
  return new CRect(x, y, x + CGlobalSettings.diceWidth, y + CGlobalSettings.diceHeight);
}

/** The figure, without its shadow. */
function pawnOf({ PPos }: CNSSC, pawn: number): CRect {
  const { pionkaHeight, pionkaMoveLeft, pionkaMoveTop, pionkaWidth } = CGlobalSettings;
  const { x, y } = ppoint(PPos, 1, pawn);
  const [left, top] = [x + pionkaMoveLeft, y + pionkaMoveTop];
  return new CRect(left, top + 8, left + pionkaWidth - 7, top + pionkaHeight - 2);
}

const mayThrow = (game: CNSSC, point: CPoint): boolean =>
  game.isUsersTurn && game.mdice1 === 0 && distance(dieOf(game, 1), point) < FINGER;

/** The pawn that a touch means: of those that can move the nearest, 0 for none. The die itself is not for moving. */
function pawnAt(game: CNSSC, point: CPoint): number {
  if (!game.isUsersTurn || distance(dieOf(game, 1), point) === 0) return 0;
  const [nearest] = playablePawns(game, 1)
    .map((pawn) => ({ pawn, away: distance(pawnOf(game, pawn), point) }))
    .sort((a, b) => a.away - b.away);
  return nearest?.away < FINGER ? nearest.pawn : 0;
}

export function tapDieOrPawn(game: CNSSC, point: CPoint): void {
  const pawn = pawnAt(game, point);
  const throws = mayThrow(game, point);
  if (pawn === 0 && !throws) return;
  game.sit_out_count = 0;
  if (throws) ThrowDice(game);
  else ChangePlaces(game, pawn);
}

export const cursorAt = (game: CNSSC, point: CPoint): string =>
  mayThrow(game, point) || pawnAt(game, point) > 0 ? "pointer" : "default";

/** A long press on the die shows it in its next design. False elsewhere. */
export function changeDie(game: CNSSC, point: CPoint): boolean {
  if (game.KoiENaRed < 1 || distance(dieOf(game, game.KoiENaRed), point) > 0) return false;
  game.diceColor = GetNextDesign(game.diceColor, "dice");
  void WriteProfileInt("dicenssc", game.diceColor);
  game.Invalidate();
  return true;
}
