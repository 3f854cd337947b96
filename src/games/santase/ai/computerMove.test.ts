import { expect, test } from "vitest";
import { position } from "../position.fixture.ts";
import { OPEN_TRUMP, Phase, type SantaseTable } from "../table.ts";
import { computerMove, IntelectBoia } from "./computerMove.ts";

type Cards = Parameters<typeof position>[0];

/** The card that the computer plays from seat 2, where hearts are trumps. */
function answer(cards: Cards, more: Partial<SantaseTable>): number {
  const table = position(cards, { KoiENaRed: 2, ...more });
  return table.k[IntelectBoia(table, 2)];
}

const lead = { KoiPuskaParvi: 2 };
const open = { Faza: Phase.open };

test.each<[string, Cards, Partial<SantaseTable>, number]>([
  ["trumps that are enough", { other: [11, 103, 104, 105, 106], talon: [102] }, { points: [0, 10] }, 106],
  ["a marriage that is enough", { other: [21, 43, 44] }, { points: [0, 50] }, 43],
  ["the least card in the first trick", { other: [16, 21, 106] }, { hand: 0 }, 21],
  ["an ace to keep a marriage", { other: [13, 14, 26] }, { hand: 0 }, 26],
  ["a queen without king to keep a marriage", { other: [13, 14, 23, 26] }, { hand: 0 }, 23],
  ["its first card when it has only aces and trumps", { other: [16, 26, 102] }, { hand: 0 }, 16],
])("With the talon open it leads %s", (_, cards, more, card) => {
  expect(answer(cards, { ...lead, ...open, ...more })).toBe(card);
});

test.each<[string, Cards, Partial<SantaseTable>, number]>([
  ["the ace of trumps to draw the last trump", { own: [12, 102], other: [13, 16, 106] }, {}, 106],
  ["its best card of a suit that can't be beaten", { own: [11, 42], other: [15, 26, 41] }, {}, 15],
  ["the least card", { own: [16, 46], other: [12, 15, 41] }, {}, 41],
  [
    "trumps behind one that has been played",
    { own: [46], other: [41, 103, 104, 106] },
    { points: [0, 9], hand: 8 },
    106,
  ],
])("With the talon closed it leads %s", (_, cards, more, card) => {
  expect(answer(cards, { ...lead, ...more })).toBe(card);
});

test.each<[string, Cards, Partial<SantaseTable>, number]>([
  ["an ace with the free nine", { other: [11, 101], openTrump: 102 }, { ParviPuska: 26 }, 101],
  ["an ace with the jack before the ace", { other: [11, 102, 106] }, { ParviPuska: 26 }, 102],
  ["the club nine with the jack", { other: [12, 14], talon: [13] }, { ParviPuska: 11 }, 12],
  ["the spade nine with a single king", { other: [42, 44] }, { ParviPuska: 41 }, 44],
  ["the spade nine with the jack", { other: [42, 44], talon: [43] }, { ParviPuska: 41 }, 42],
  ["nothing when that spoils a marriage", { other: [11, 44], talon: [43] }, { ParviPuska: 42 }, 11],
  ["a king with the ten", { other: [11, 45] }, { ParviPuska: 44 }, 45],
  ["no trump", { other: [12, 106] }, { ParviPuska: 105 }, 12],
  ["any card with a trump that wins", { other: [11, 104] }, { ParviPuska: 42, points: [0, 60] }, 104],
])("With the talon open it takes %s", (_, cards, more, card) => {
  expect(answer(cards, { ...open, ...more })).toBe(card);
});

test.each<[string, Cards, Partial<SantaseTable>, number]>([
  ["its highest card of the suit", { other: [42, 45, 46] }, { ParviPuska: 43 }, 46],
  ["its lowest card of a suit that it can't win", { other: [41, 42] }, { ParviPuska: 43 }, 41],
  ["the lower of two trumps to spades", { own: [106], other: [11, 102, 104] }, { ParviPuska: 43 }, 102],
  ["the higher of two trumps to diamonds", { own: [106], other: [11, 102, 104] }, { ParviPuska: 23 }, 104],
  ["its first card when it has to give away", { other: [12, 21] }, { ParviPuska: 43 }, 12],
  ["the lowest trump when all of them win", { other: [103, 106] }, { ParviPuska: 102 }, 103],
  ["the highest trump when one is higher", { own: [106], other: [103, 105] }, { ParviPuska: 102 }, 105],
  ["the lowest trump when none wins", { other: [101, 103] }, { ParviPuska: 106 }, 101],
])("With the talon closed it answers with %s", (_, cards, more, card) => {
  expect(answer(cards, more)).toBe(card);
});

test("It takes the open trump for its nine before it leads", () => {
  const table = position({ other: [11, 101], openTrump: 106 }, { ...open, ...lead, KoiENaRed: 2 });
  expect(computerMove(table, 2)).toBe("exchange");
  expect(computerMove({ ...table, hand: 5 }, 2)).toBe(1);
  expect(table.k[OPEN_TRUMP]).toBe(106);
});
