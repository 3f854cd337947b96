import { _ttoi } from "../../framework/numbers.ts";
import { layTrick, readSlots, slotItems } from "../../framework/cards/slots.ts";
import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import type { CBlato } from "./CBlato.ts";
import { trickSlot } from "./layout.ts";
import { sendDrawsToWatchers } from "./hostMessages.ts";
import { Phase } from "./phases.ts";
import { swapsOf, swapWithTalon } from "./swap.ts";
import { type Choice, HAND, LAST_SLOT, seats } from "./table.ts";

/** The whole table for somebody who begins to watch, as the host sees it. */

const CARD = 1014;
const MOST_DEALS = 999;
/** No deal counts more. */
const MOST_POINTS = 16;

/** How far the choice of a game has gone (invalidate). Who watches opens no dialog: for him 3 is 0. */
const EXCHANGED = 2;
const ASKED = 3;

/** The numbers that stand between the game and the last score, and how large each can be. */
const numbers = {
  KoiENaRed: 3,
  KoiPuskaParvi: 3,
  KoiZapochva: 3,
  P1puska: CARD,
  P2puska: CARD,
  P3puska: CARD,
  ParviPuska: CARD,
  VtoriPuska: CARD,
  TretiPuska: CARD,
  strelka: 3,
  Mcard: trickSlot(3),
} as const;
const numberNames = Object.keys(numbers) as (keyof typeof numbers)[];

const slots = Array.from({ length: LAST_SLOT }, (_, i) => i + 1);

/** What others have sent and this table has not taken in yet would be missing. */
const canBeShown = ({ amessage, message, smiana_talon, talon_ready }: CBlato): boolean =>
  !message.Check() && !amessage.Check() && smiana_talon.length === 0 && !talon_ready;

export function answerWatchers(game: CBlato): void {
  if (game.askingWatchers.length === 0 || !canBeShown(game)) return;
  for (const watcher of game.askingWatchers) game.tell(`$|z|${watcher}|${snapshotOf(game)}`);
  game.askingWatchers = [];
  if (game.Faza === Phase.exchange) sendDrawsToWatchers(game);
}

/** The swaps of the host's user are told when he has done: until then the talon is as it was dealt. */
function toldCards({ Faza, k, kt }: CBlato): readonly number[] {
  if (Faza !== Phase.ownSwap) return k;
  return swapWithTalon(
    k,
    1,
    swapsOf(kt, k).map(([put, taken]) => [taken, put]),
  );
}

/** Phases have other names, or another meaning, for those who watch. */
const toldPhases: Readonly<Record<number, number>> = {
  [Phase.exchanged]: Phase.choice,
  [Phase.ownSwap]: Phase.othersSwap,
};

function snapshotOf(game: CBlato): string {
  const { Faza, hand, Naddavane, Name } = game;
  const rows = game.m_orez.orez;
  const isOver = Faza === Phase.waiting || Faza === Phase.scoring;
  const k = toldCards(game);
  return writeSnapshot([
    ...Name.slice(1, 4),
    toldPhases[Faza] ?? Faza,
    Naddavane,
    hand,
    isOver ? rows.length : rows.length + 1,
    ...numberNames.map((name) => game[name]),
    Faza === Phase.exchanged ? EXCHANGED : 0,
    ...game.LastResult.slice(1),
    ...seats.map((seat) => game.points(seat)),
    game.Razdavane1,
    game.Move,
    // What the seats draw follows behind, and so does what a starter swaps.
    ...Array<boolean>(5).fill(false),
    ...slotItems({ k, CardsPoint: game.CardsPoint }, slots),
    rows.length,
    ...rows.flat(),
    "",
  ]);
}

/** A whole number that may be negative; anything else counts as 0. */
function points(items: SnapshotReader): number {
  const number = _ttoi(items.text());
  return Number.isInteger(number) && Math.abs(number) <= MOST_POINTS ? number : 0;
}

export function readSnapshot(game: CBlato, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.InitGame();
  game.Name[1] = items.text() || game.Name[1];
  game.Name[2] = items.text();
  game.Name[3] = items.text();
  const told = items.text();
  const phase = Object.values(Phase).find((phase) => String(phase) === told);
  if (phase !== undefined) readDeal(game, items, phase);
  if (game.dealing()) game.LoadCards();
}

function readDeal(game: CBlato, items: SnapshotReader, phase: number): void {
  game.Naddavane = items.upTo(5) as Choice;
  game.hand = items.upTo(HAND);
  // The deals can be counted.
  items.text();
  Object.assign(game, Object.fromEntries(numberNames.map((name) => [name, items.upTo(numbers[name])])));
  for (const name of ["KoiENaRed", "KoiPuskaParvi", "KoiZapochva"] as const) game[name] ||= 1;
  const step = items.upTo(ASKED);
  game.Faza = phase === Phase.choice && step === EXCHANGED ? Phase.exchanged : phase;
  for (const seat of seats) game.LastResult[seat] = points(items);
  for (const seat of seats) game.tricks[seat] = Math.max(0, points(items) + game.limithand(seat));
  game.Razdavane1 = items.flag();
  const isFlying = items.flag();
  game.is = items.flag();
  game.talon_ready = items.flag();
  for (const seat of seats) game.GCPL[seat] = items.flag();
  readSlots(game, items, slots, CARD);
  const rows = Array.from({ length: items.upTo(MOST_DEALS) }, () => seats.map(() => points(items)));
  game.m_orez.clear();
  for (const row of rows) game.m_orez.add(row);

  layTrick(game, seats.map(trickSlot), isFlying);
}
