import { CPoint } from "../../framework/geometry.ts";
import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import type { CSantase } from "./CSantase.ts";
import { trickSlot } from "./layout.ts";
import { handOf, HAND, OPEN_TRUMP, otherSeat, Phase, seats } from "./table.ts";

/** The whole table for somebody who begins to watch, as the host sees it. While cards are dealt, only the names. */

const CARD = 106;
const slots = Array.from({ length: OPEN_TRUMP }, (_, i) => i + 1);

export function snapshotOf(game: CSantase): string {
  const { CardsPoint, close, endgame, Faza, hand, k, KoiENaRed, KoiPuskaParvi, KoiZapochva } = game;
  const { Mcard, Move, Naddavane, Name, P1puska, P2puska, points, Razdavane1, strelka, total } = game;
  const head = [Name[1], Name[2], Faza];
  if (Faza === Phase.dealing) return writeSnapshot(head);
  const cards = slots.flatMap((slot) => [k[slot], CardsPoint[slot].x, CardsPoint[slot].y]);
  const trick = [hand, KoiENaRed, P1puska, P2puska, ...points, ...total, handOf(game, 1).length, strelka];
  const turns = [KoiPuskaParvi, KoiZapochva, Razdavane1, Move, Mcard, endgame];
  return writeSnapshot([...head, close, Naddavane, ...cards, ...trick, ...turns]);
}

export function readSnapshot(game: CSantase, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.chat_message.fill("");
  game.show_user.fill(false);
  game.InitGame();
  game.Name[1] = items.text() || game.Name[1];
  game.Name[2] = items.text();
  game.Faza = items.upTo(Phase.closed);
  if (game.Faza > Phase.dealing) readDeal(game, items);
  game.LoadCards(game.dealing());
  for (const seat of seats) game.win.players.GetPlayerRating(seat);
}

function readDeal(game: CSantase, items: SnapshotReader): void {
  game.close = items.upTo(2);
  game.Naddavane = items.upTo(4) || 1;
  for (const slot of slots) {
    game.k[slot] = items.upTo(CARD);
    game.CardsPoint[slot] = new CPoint(items.upTo(1000), items.upTo(1000));
  }
  game.hand = items.upTo(12);
  game.KoiENaRed = items.upTo(2) || 1;
  game.P1puska = items.upTo(CARD);
  game.P2puska = items.upTo(CARD);
  game.points = [items.upTo(200), items.upTo(200)];
  game.total = [items.upTo(20), items.upTo(20)];
  // The cards of a hand can be counted.
  items.upTo(HAND);
  game.strelka = items.upTo(2);
  game.KoiPuskaParvi = items.upTo(2) || 1;
  game.KoiZapochva = items.upTo(2) || 1;
  game.ParviPuska = game.laid(game.KoiPuskaParvi);
  game.VtoriPuska = game.laid(otherSeat(game.KoiPuskaParvi));
  game.Razdavane1 = items.flag();
  const isFlying = items.flag();
  const slot = items.upTo(trickSlot(2));
  game.endgame = items.flag();
  for (const seat of seats) game.CardsPoint[trickSlot(seat)] = game.CardsPos[trickSlot(seat)];
  if (isFlying) game.BeginMove(game.CardsPoint[slot], game.CardsPos[slot], slot);
}
