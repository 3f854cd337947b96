import { expect, test } from "vitest";
import { RandNumber } from "../../framework/chance.ts";
import { seeded } from "../../platform/chance.fixture.ts";
import { setRandom } from "../../platform/chance.ts";
import { computerMove } from "./ai/computerMove.ts";
import { afterMoves, awaitedSeat, type Move, newDeal } from "./deal.ts";
import { shuffledDeck } from "./dealing.ts";
import { position } from "./position.fixture.ts";
import { GetCardPoint, legalCards, talonMove } from "./rules.ts";
import { isOver, scoreDeal } from "./scoring.ts";
import { handOf, OPEN_TRUMP, Phase, type SantaseTable, TALON } from "./table.ts";

/** Seat 1 plays at random, exchanges and closes; the computer has seat 2. */
function choose(table: SantaseTable): Move {
  const { KoiENaRed: seat } = table;
  if (seat === 2) return computerMove(table, 2);
  const cards = legalCards(table);
  const talon = RandNumber(5) === 0 && talonMove(table, 1);
  return talon || 1 + handOf(table, 1).indexOf(cards[RandNumber(cards.length)]);
}

test("The computer's cards are legal, and the points of each deal add up", () => {
  setRandom(seeded(66));
  const won = [0, 0];
  const wrong: unknown[] = [];
  for (let deal = 0; deal < 5000; deal++) {
    let table = afterMoves({ ...newDeal([0, ...shuffledDeck()], 1 + (deal % 2)), Faza: Phase.dealt }, []);
    // What the last trick and marriages add.
    let more = 0;
    while (awaitedSeat(table) > 0) {
      const move = choose(table);
      const isLegal = legalCards(table).includes(handOf(table, table.KoiENaRed)[Number(move) - 1]);
      if (typeof move === "number" && !isLegal) wrong.push([table, move]);
      table = afterMoves(table, [move]);
      more += table.melded;
    }
    if (table.hand === 12) more += 11;
    const left = [...table.k, table.ParviPuska].reduce((sum, card) => sum + GetCardPoint(card), 0);
    if (table.points[0] + table.points[1] + left !== 120 + more || !isOver(table)) wrong.push(table);
    scoreDeal(table).forEach((points, i) => (won[i] += points));
  }
  setRandom();
  expect(wrong).toEqual([]);
  expect(won[1], "It plays better than chance").toBeGreaterThan(2 * won[0]);
});

test("The winner draws first, and the open trump is the last card", () => {
  const lead = { Faza: Phase.open, hand: 4 };
  const cards = { own: [16, 22, 23, 24, 25, 26], other: [11, 41, 42, 43, 44, 45], openTrump: 104 };
  const table = afterMoves(position({ ...cards, talon: [12, 13, 14] }, lead), [1, 1]);
  expect(handOf(table, 1)).toContain(12);
  expect(handOf(table, 2)).toContain(13);
  expect(table.k.slice(TALON)).toEqual([14, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 104]);

  const last = afterMoves(position({ ...cards, talon: [12] }, { ...lead, hand: 5 }), [1, 1]);
  expect(handOf(last, 2)).toContain(104);
  expect([last.Faza, ...last.k.slice(TALON)]).toEqual([Phase.closed, ...Array<number>(12).fill(0)]);
});

test("Whoever exchanges gets the open trump, and closes then", () => {
  const cards = { own: [12, 101], other: [11, 41], talon: [13], openTrump: 106 };
  const table = position(cards, { Faza: Phase.open });
  const exchanged = afterMoves(table, ["close", "exchange"]);
  expect([handOf(exchanged, 1), exchanged.k[OPEN_TRUMP], exchanged.close]).toEqual([[12, 106], 101, 0]);
  const closed = afterMoves(exchanged, ["exchange", "close"]);
  expect([closed.Faza, closed.close]).toEqual([Phase.closed, 1]);
});
