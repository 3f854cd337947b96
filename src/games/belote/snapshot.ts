import { layTrick, readSlots, slotItems } from "../../framework/cards/slots.ts";
import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { trickSlot } from "./layout.ts";
import { MOST_ROWS } from "./scoreMessages.ts";
import { seats } from "./table.ts";

/** The whole table for somebody who begins to watch, as the host sees it. */

const CARD = 108;

/** The numbers that stand behind the names of seats 2 to 4, in their order, and how large each can be. */
const numbers = {
  Faza: 7,
  Naddavane: 6,
  hand: 8,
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
  BrPas: 4,
  Mcard: trickSlot(4),
  Kontra: 4,
  Rekontra: 4,
} as const;
const numberNames = Object.keys(numbers) as (keyof typeof numbers)[];

const turns = ["KoiENaRed", "KoiPuskaParvi", "KoiZapochva", "KoiObiaviava"] as const;
const flags = ["Razdavane1", "Razdavane2", "Move"] as const;

const handSlots = Array.from({ length: 32 }, (_, i) => i + 1);

export function snapshotOf(game: CBelot4Players): string {
  const rows = game.m_orez.orez.slice(0, MOST_ROWS);
  return writeSnapshot([
    ...game.Name.slice(2, 5),
    ...numberNames.map((name) => game[name]),
    game.bidder || 1,
    ...flags.map((name) => game[name]),
    ...slotItems(game, handSlots),
    rows.length,
    ...rows.flat(),
    game.Name[1],
  ]);
}

export function readSnapshot(game: CBelot4Players, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.InitGame4();
  for (const seat of game.otherSeats) game.Name[seat] = items.text();
  Object.assign(game, Object.fromEntries(numberNames.map((name) => [name, items.upTo(numbers[name])])));
  game.Pkazal[items.upTo(4)][game.Naddavane] = game.Naddavane > 0;
  Object.assign(game, Object.fromEntries(flags.map((name) => [name, items.flag()])));
  // While the host's user bids in his dialog no seat is awaited: it is his.
  for (const name of turns) game[name] ||= 1;
  readSlots(game, items, handSlots, CARD);
  game.m_orez.clear();
  for (let row = items.upTo(MOST_ROWS); row > 0; row--)
    game.m_orez.add([items.upTo(99_999), items.upTo(99_999)]);
  game.Name[1] = items.text() || game.Name[1];

  const isFlying = game.Move;
  game.Move = false;
  layTrick(game, seats.map(trickSlot), isFlying);
  if (game.dealing()) game.LoadCards();
}
