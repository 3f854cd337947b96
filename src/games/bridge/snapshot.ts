import { _ttoi } from "../../framework/numbers.ts";
import { layTrick, readSlots, slotItems } from "../../framework/cards/slots.ts";
import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import type { Standing } from "./auction.ts";
import { bid, callerOf, callOf, DOUBLE, PASS, REDOUBLE } from "./calls.ts";
import type { CBridge } from "./CBridge.ts";
import { trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import type { Row } from "./rubber.ts";
import { trickOf } from "./rules.ts";
import { inColumns } from "./scoreMessages.ts";
import { HAND, partnerOf, seatAfter, seats, type Side, sideOf } from "./table.ts";

/** The whole table for somebody who begins to watch, as the host sees it. */

/** The highest trump. */
const CARD = 514;
/** More than any match has. */
const MOST_ROWS = 1000;

const slots = Array.from({ length: 4 * HAND }, (_, i) => i + 1);

/** Whose turn it is, and the cards of the trick, in their order; a card is at most so large. */
const turns = {
  KoiENaRed: 4,
  KoiPuskaParvi: 4,
  KoiZapochva: 4,
  P1puska: CARD,
  P2puska: CARD,
  P3puska: CARD,
  P4puska: CARD,
  ParviPuska: CARD,
  VtoriPuska: CARD,
  TretiPuska: CARD,
  ChetvartiPuska: CARD,
  strelka: 4,
  KoiObiaviava: 4,
} as const;
const turnNames = Object.keys(turns) as (keyof typeof turns)[];

export function snapshotOf(game: CBridge): string {
  const { Anon, Faza, imp_result, Kontra, Rekontra, rubber_result } = game;
  const doubler = callerOf(Anon.findLast((code) => callOf(code) === DOUBLE) ?? 0);
  const { UnderResult, UpResult } = rubber_result;
  const deals = imp_result.result1;
  const isScored = Faza >= Phase.scoring;
  return writeSnapshot([
    ...game.Name.slice(2, 5),
    Faza,
    game.Naddavane,
    game.level,
    game.hand,
    ...game.hand1,
    ...turnNames.map((name) => game[name]),
    game.BrPas,
    game.Mcard,
    Kontra,
    Rekontra,
    doubler,
    Anon.length,
    // The place of the next call.
    0,
    game.zone,
    game.Mor,
    deals.length + (isScored ? 0 : 1),
    game.Razdavane1,
    game.Move,
    ...slotItems(game, slots),
    ...(game.type === 1
      ? [UnderResult.length, ...UnderResult.flat(), UpResult.length, ...UpResult.flat()]
      : [...deals.flatMap(({ balance }) => inColumns(balance)), ...(isScored ? [] : ["", ""])]),
    ...(Faza >= Phase.lead ? game.NachalniKarti.slice(1) : []),
    game.sheet.isOver,
    game.kojkazal,
    game.Name[1],
  ]);
}

/** Calls that lead to where the auction stands now. Who else has bid before can't be told. */
function callsBefore(
  next: number,
  { Mor, level, Naddavane, Kontra, Rekontra, BrPas, kojkazal }: Omit<Standing, "LastSays">,
): number[] {
  const said = (seat: number, call: number): number => 1000 * seat + call;
  const passes = Array.from({ length: BrPas }, (_, i) => said(seatAfter(next, 4 - BrPas + i), PASS));
  if (Mor === 0 || level === 0 || Naddavane === 0) return passes;
  const declarer = partnerOf(Mor);
  // His partner has bid higher what he had named.
  const isRaised = Kontra + Rekontra === 0 && kojkazal === Mor;
  return [
    ...(isRaised ? [said(declarer, bid(0, Naddavane))] : []),
    said(isRaised ? Mor : declarer, bid(level, Naddavane)),
    ...(Kontra > 0 ? [said(Kontra, DOUBLE)] : []),
    ...(Rekontra > 0 ? [said(seatAfter(Rekontra), DOUBLE), said(Rekontra, REDOUBLE)] : []),
    ...passes,
  ];
}

/** Phases that other versions have: a contract that isn't played yet, and the moment before the dummy is laid out. */
const otherPhases: Readonly<Record<number, number>> = { 3: Phase.auction, 5: Phase.play };

export function readSnapshot(game: CBridge, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.InitGame();
  for (const seat of game.otherSeats) game.Name[seat] = items.text();
  const phase = items.upTo(Phase.waiting);
  game.Faza = otherPhases[phase] ?? phase;
  const Naddavane = items.upTo(5);
  const level = items.upTo(7);
  game.hand = items.upTo(HAND);
  game.hand1 = Array.from({ length: game.hand }, () => (items.upTo(2) || 1) as Side);
  Object.assign(game, Object.fromEntries(turnNames.map((name) => [name, items.upTo(turns[name])])));
  // While the host's user calls in his dialog no seat is on turn: it is his.
  for (const name of ["KoiENaRed", "KoiPuskaParvi", "KoiZapochva", "KoiObiaviava"] as const) game[name] ||= 1;
  const BrPas = items.upTo(4);
  game.Mcard = items.upTo(trickSlot(4));
  const Kontra = items.upTo(4);
  const Rekontra = items.upTo(4);
  // Who doubled, the number of calls and the next one.
  skip(items, 3);
  game.zone = items.upTo(3);
  const Mor = items.upTo(4);
  const deals = items.upTo(MOST_ROWS);
  game.Razdavane1 = items.flag();
  const isFlying = items.flag();
  readSlots(game, items, slots, CARD);
  readScore(game, items, deals);
  game.NachalniKarti = game.Faza >= Phase.lead ? [0, ...slots.map(() => items.upTo(CARD))] : [...game.k];
  // Whether the match is over.
  skip(items, 1);
  const auction = { Mor, level, Naddavane, Kontra, Rekontra, BrPas, kojkazal: items.upTo(4) };
  game.setCalls(callsBefore(game.KoiObiaviava, auction));
  game.Name[1] = items.text() || game.Name[1];

  game.kd = trickOf(game);
  layTrick(game, seats.map(trickSlot), isFlying);
  if (game.dealing()) game.LoadCards();
}

/** Some items follow from others. */
function skip(items: SnapshotReader, count: number): void {
  for (let item = 0; item < count; item++) items.text();
}

const readNumber = (items: SnapshotReader): number => _ttoi(items.text()) || 0;

function readScore(game: CBridge, items: SnapshotReader, deals: number): void {
  if (game.type === 1) {
    const rows = (): Row[] =>
      Array.from({ length: items.upTo(MOST_ROWS) }, () => [
        readNumber(items),
        readNumber(items),
        readNumber(items),
      ]);
    game.rubber_result.set({ UnderResult: rows(), UpResult: rows() });
    return;
  }
  game.imp_result.clear();
  for (let deal = 0; deal < deals; deal++) {
    const [ours, theirs] = [items.text(), items.text()];
    // The present deal has no score yet.
    if (ours !== "") game.imp_result.add({ balance: _ttoi(ours) || -_ttoi(theirs) || 0, line: "" });
  }
  game.fzone = firstZone(game);
}

/** Who was vulnerable in the first deal: the side that didn't deal it. */
function firstZone({ Faza, imp_result, KoiZapochva }: CBridge): number {
  const deals = imp_result.result1.length - (Faza >= Phase.scoring ? 1 : 0);
  return 3 - sideOf(seatAfter(KoiZapochva, 4 - (deals % 4)));
}
