import { fly } from "../../framework/cards/flight.ts";
import { readSlots, slotItems } from "../../framework/cards/slots.ts";
import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import type { CSantase } from "./CSantase.ts";
import { afterMoves, type Move } from "./deal.ts";
import { trickSlot } from "./layout.ts";
import { moveOf } from "./moves.ts";
import { HAND, handOf, laid, OPEN_TRUMP, otherSeat, Phase, type SantaseTable, seats } from "./table.ts";

/** The whole table for somebody who begins to watch, as the host sees it. */

const CARD = 106;
const slots = Array.from({ length: OPEN_TRUMP }, (_, i) => i + 1);

/**
 * The watcher has not heard the moves that wait here for their time, so he sees the table as it is after them. No card
 * is on its way then, and a deal has been dealt.
 */
const whenSettled = (table: SantaseTable, waiting: readonly Move[]): SantaseTable =>
  afterMoves({ ...table, Faza: Math.max(table.Faza, Phase.dealt) }, waiting);

export function snapshotOf(game: CSantase): string {
  const { CardsPos, endgame, KoiZapochva, message, Name, total } = game;
  const table = whenSettled(game, message.GetAll().split("").map(moveOf));
  return writeSnapshot([
    Name[1],
    Name[2],
    table.Faza,
    table.close,
    table.Naddavane,
    ...slotItems({ k: table.k, CardsPoint: CardsPos }, slots),
    table.hand,
    table.KoiENaRed,
    laid(table, 1),
    laid(table, 2),
    ...table.points,
    ...total,
    // The cards of a hand before this trick.
    handOf(table, 1).length + (laid(table, 1) > 0 ? 1 : 0),
    table.strelka,
    table.KoiPuskaParvi,
    KoiZapochva,
    // Nothing is dealt, and no slot's card flies.
    false,
    false,
    0,
    endgame,
    ...seats.map((seat) => table.vz.includes(seat)),
  ]);
}

/** Some hosts tell only the names while they deal. */
export function readSnapshot(game: CSantase, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.InitGame();
  game.Name[1] = items.text() || game.Name[1];
  game.Name[2] = items.text();
  game.Faza = items.upTo(Phase.closed);
  if (game.Faza > Phase.dealing) readDeal(game, items);
}

function readDeal(game: CSantase, items: SnapshotReader): void {
  game.close = items.upTo(2);
  game.Naddavane = items.upTo(4) || 1;
  readSlots(game, items, slots, CARD);
  game.hand = items.upTo(12);
  game.KoiENaRed = items.upTo(2) || 1;
  const trick = [items.upTo(CARD), items.upTo(CARD)];
  game.points = [items.upTo(200), items.upTo(200)];
  game.total = [items.upTo(20), items.upTo(20)];
  // The cards of a hand can be counted.
  items.upTo(HAND);
  game.strelka = items.upTo(2);
  game.KoiPuskaParvi = items.upTo(2) || 1;
  game.KoiZapochva = items.upTo(2) || 1;
  game.Razdavane1 = items.flag();
  const isFlying = items.flag();
  const slot = items.upTo(trickSlot(2));
  game.endgame = items.flag();

  game.ParviPuska = trick[game.KoiPuskaParvi - 1];
  game.VtoriPuska = trick[otherSeat(game.KoiPuskaParvi) - 1];
  // Who has taken a trick. Some hosts don't tell: then it is whoever has points or has taken the last one.
  const last = game.hand > 0 ? game.strelka || game.KoiPuskaParvi : 0;
  game.vz = seats.filter((seat) => items.flag() || game.points[seat - 1] > 0 || seat === last);
  if (isFlying) fly(game, slot);
}
