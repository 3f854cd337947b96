import { expect, test } from "vitest";
import { SortCards } from "./cards.ts";
import { noRequests, StartChangeCards } from "./exchange.ts";
import { legalCards, Strelka } from "./rules.ts";
import { GetPlayerPosition, IsGameFinished, winnersOf } from "./scoring.ts";
import { swapsOf, swapWithTalon } from "./swap.ts";
import { HAND, handOf, perSeat, quotaOf, type Seat, seats, talonOf } from "./table.ts";

/** The slots of a table on which the seats hold these cards. */
const slots = (hands: readonly (readonly number[])[], talon: readonly number[] = []): number[] => [
  0,
  ...hands.flatMap((hand) => [...hand, ...Array<number>(HAND - hand.length).fill(0)]),
  ...talon,
];

test("8 tricks for the starter, 3 for the next seat and 5 for the last", () => {
  expect(seats.map((starter) => seats.map((seat) => quotaOf(starter, seat)))).toEqual([
    [8, 3, 5],
    [5, 8, 3],
    [3, 5, 8],
  ]);
});

test.each([
  ["the leader has the choice", 0, [102, 1003], [102, 1003]],
  ["suit is followed", 110, [102, 214, 1003], [102]],
  ["trumps are a suit", 1010, [102, 1003], [1003]],
  ["who can't follow plays what he likes", 310, [102, 1003], [102, 1003]],
])("Legal cards: %s", (_, lead, hand, legal) => expect(legalCards(lead, hand)).toEqual(legal));

test.each([
  ["the highest card of the led suit", [105, 414, 107], 1],
  ["a trump", [114, 1003, 113], 3],
  ["the higher trump", [114, 1003, 1012], 1],
])("A trick goes to %s", (_, [ParviPuska, VtoriPuska, TretiPuska], winner) => {
  expect(Strelka({ KoiPuskaParvi: 2, ParviPuska, VtoriPuska, TretiPuska })).toBe(winner);
});

test.each([
  {
    why: "each gives his lowest card for the highest one",
    hands: [[102, 105], [112, 113], []],
    draws: [[1, 1, 2, 2]],
    after: [[113, 112], [105, 102], []],
    known: [113, 102, 112, 105],
  },
  {
    why: "a lower card or none is no gain",
    hands: [[307, 402], [303], []],
    draws: [
      [1, 3, 2, 1],
      [1, 4, 2, 1],
    ],
    after: [[307, 402], [303], []],
    known: [],
  },
  {
    why: "the takers draw by turns, the starter's next seat first",
    hands: [[411, 412, 413, 414], [402, 404], [403]],
    draws: [
      [2, 4, 1, 2],
      [3, 4, 1, 1],
    ],
    after: [[402, 403, 404, 411], [414, 412], [413]],
    known: [414, 402, 413, 403, 412, 404],
  },
  {
    why: "of two givers the one nearer behind the starter is first",
    hands: [[112], [102, 103], [110]],
    draws: [
      [2, 1, 1, 1],
      [2, 1, 3, 1],
    ],
    after: [[103], [110, 112], [102]],
    known: [110, 102, 112, 103],
  },
])("Cards are drawn: $why", ({ hands, draws, after, known }) => {
  const requests = perSeat(noRequests);
  for (const [taker, suit, giver, count] of draws) requests[taker][suit][giver] = count;
  const result = StartChangeCards(slots(hands), requests, 1);
  expect(seats.map((seat) => new Set(handOf(result.k, seat)))).toEqual(after.map((hand) => new Set(hand)));
  expect(result.known.map(({ card }) => card)).toEqual(known);
});

test("Only what has come of all swaps with the talon is told", () => {
  const dealt = slots([[102, 103], [], []], [201, 202, 203, 204]);
  const swapped = slots([[203, 103], [], []], [201, 202, 102, 204]);
  const swaps = swapsOf(talonOf(dealt), swapped);
  expect(swaps).toEqual([[102, 203]]);
  expect(swapWithTalon(dealt, 1, swaps)).toEqual(swapped);
  expect(swapsOf(talonOf(dealt), dealt)).toEqual([]);
  expect(swapWithTalon(dealt, 2, swaps), "Only the starter swaps").toEqual(dealt);
});

test("Trumps stand behind the other suits", () => {
  const hand = [113, 302, 214, 310];
  expect(handOf(SortCards(slots([hand, [], []]), 3), 1)).toEqual([113, 214, 1002, 1010]);
  expect(handOf(SortCards(slots([hand, [], []]), 5), 1)).toEqual([113, 214, 302, 310]);
});

const row = [1, 2, -3];
test.each([
  [9, Array(8).fill(row), false],
  [9, Array(9).fill(row), true],
  [15, Array(14).fill(row), false],
  [21, [[20, 1, -21]], false],
  [21, [[21, 21, -42]], false],
  [21, [[22, 21, -43]], true],
] as const)("A match of type %i after %j: %s", (type, rows, isOver) => {
  expect(IsGameFinished(type, rows)).toBe(isOver);
});

test.each<[number[], Seat[], number]>([
  [[5, 5, -10], [1, 2], 1],
  [[0, 0, 0], [1, 2, 3], 1],
  [[-10, 5, 5], [2, 3], 3],
  [[3, 4, -7], [2], 2],
])("%j: won by %j, the own place is %i", (totals, winners, place) => {
  expect([winnersOf(totals), GetPlayerPosition(totals)]).toEqual([winners, place]);
});
