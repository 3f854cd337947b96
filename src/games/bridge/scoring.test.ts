import { expect, test } from "vitest";
import { rankOf, suitOf } from "./cards.ts";
import { CalkImps, CalkZaduljenie, MATCH_DEALS, scoreImpDeal, zoneOfDeal } from "./imps.ts";
import type { Outcome } from "./outcome.ts";
import {
  isRubberOver,
  PisaneRubber,
  type Row,
  rubberWinner,
  type RubberSheet,
  totalsOf,
  zoneAfter,
} from "./rubber.ts";
import { describeBonus, rubberRows } from "./sheetRows.ts";
import { seats, suits } from "./table.ts";

const empty: RubberSheet = { UnderResult: [], UpResult: [] };
const deck = suits.flatMap((suit) => Array.from({ length: 13 }, (_, i) => 100 * suit + 2 + i));
/** Nobody holds many honours of a suit. */
const plainHands = [
  0,
  ...seats.flatMap((seat) => deck.filter((code) => (suitOf(code) + rankOf(code)) % 4 === seat - 1)),
];

/** "4S" doubled "x" or redoubled "xx", with so many tricks above or below it. */
function played(side: 1 | 2, contract: string, over: number, isVulnerable = false): Outcome {
  const [, level, strain, doubling] = /^(\d)([CDHSN])(x*)$/.exec(contract) ?? [];
  return {
    side,
    level: Number(level),
    strain: " CDHSN".indexOf(strain),
    doubling: doubling.length as 0 | 1 | 2,
    isVulnerable,
    over,
  };
}

test.each<[contract: string, over: number, isVulnerable: boolean, under: Row[], up: Row[]]>([
  [
    "3N",
    0,
    false,
    [
      [100, 0, 53],
      [0, 0, -1],
    ],
    [],
  ],
  ["2S", 2, false, [[60, 0, 42]], [[60, 0, 102]]],
  [
    "1Cxx",
    2,
    false,
    [[80, 0, 211]],
    [
      [400, 0, 302],
      [100, 0, 50],
    ],
  ],
  [
    "4Hx",
    1,
    true,
    [
      [240, 0, 134],
      [0, 0, -1],
    ],
    [
      [200, 0, 211],
      [50, 0, 40],
    ],
  ],
  [
    "6D",
    0,
    false,
    [
      [120, 0, 26],
      [0, 0, -1],
    ],
    [[500, 0, 20]],
  ],
  [
    "7N",
    0,
    true,
    [
      [220, 0, 57],
      [0, 0, -1],
    ],
    [[1500, 0, 31]],
  ],
  ["4Sx", -4, false, [], [[0, 800, 1204]]],
  ["4S", -10, true, [], [[0, 1000, 1130]]],
  ["7Cxx", -13, false, [], [[0, 7000, 1323]]],
  ["1Nx", -1, true, [], [[0, 200, 1211]]],
])("%s with %i tricks more, vulnerable: %s", (contract, over, isVulnerable, under, up) => {
  const sheet = PisaneRubber(empty, played(1, contract, over, isVulnerable), plainHands);
  expect(sheet).toEqual({ UnderResult: under, UpResult: up });
});

test("Honours count for whoever holds them, trumps and aces", () => {
  const heartsAtTheLeft = plainHands.map((code, slot) => (slot >= 14 && slot < 27 ? 302 + slot - 14 : code));
  const four = heartsAtTheLeft.map((code) => (code === 314 ? 102 : code));
  const aces = plainHands.map((code, slot) => (slot > 48 ? 100 * (slot - 48) + 14 : code));
  const honours = (dealt: readonly number[], contract: string) =>
    PisaneRubber(empty, played(1, contract, 0), dealt).UpResult;
  expect(honours(heartsAtTheLeft, "1H")).toEqual([[0, 150, 60]]);
  expect(honours(four, "1H")).toEqual([[0, 100, 60]]);
  expect(honours(heartsAtTheLeft, "1S")).toEqual([]);
  expect(honours(aces, "1N")).toEqual([[0, 150, 60]]);
});

test("A rubber: part scores make a game, a game makes vulnerable, and the second game ends it", () => {
  let sheet = empty;
  const play = (side: 1 | 2, contract: string, over = 0) => {
    const zone = zoneAfter(sheet);
    sheet = PisaneRubber(sheet, played(side, contract, over, zone === 3 || zone === side), plainHands);
    return zoneAfter(sheet);
  };
  expect(play(1, "2S")).toBe(0);
  expect(play(2, "2H")).toBe(0);
  expect(play(1, "2H")).toBe(1);
  expect(play(2, "2H"), "The first game has ended this part score").toBe(1);
  expect(play(2, "2C")).toBe(3);
  expect(isRubberOver(sheet)).toBe(false);
  play(2, "3N");
  expect(isRubberOver(sheet)).toBe(true);
  expect(totalsOf(sheet)).toEqual([120, 760]);
  expect(rubberWinner(sheet)).toBe(2);
  expect(rubberRows(sheet).up).toEqual([["", "500", "Rubber Bonus"]]);
});

test("An even rubber goes to the side that has won its last game", () => {
  const even = (last: Row): RubberSheet => ({
    UnderResult: [[100, 0, 53], [0, 0, -1], last, [0, 0, -1]],
    UpResult: [last[0] > 0 ? [0, 200, 1104] : [0, 0, 60]],
  });
  expect(rubberWinner(even([100, 0, 53]))).toBe(1);
  expect(rubberWinner(even([0, 100, 53]))).toBe(2);
});

test.each([
  [302, "2 overtricks ,redoubled"],
  [211, "1 overtrick ,vulnerable ,doubled"],
  [1101, "Bonus for defeating contract by 1 trick"],
  [1130, "Bonus for defeating contract by 10 tricks ,vulnerable"],
  [1323, "Bonus for defeating contract by 13 tricks ,redoubled"],
  [31, "Bonus for made Giant slam Contract,vulnerable"],
])("The sheet explains %i", (code, text) => expect(describeBonus(code)).toBe(text));

test("Differences in IMPs, and what a side is expected to score", () => {
  const differences = [10, 20, 750, 760, 1790, 1800, 2490, 2500, 9000, -460];
  expect(differences.map(CalkImps)).toEqual([0, 1, 12, 13, 17, 18, 20, 21, 21, -10]);
  const duties = [
    CalkZaduljenie(3, true, 19),
    CalkZaduljenie(1, false, 26),
    CalkZaduljenie(3, true, 30),
    CalkZaduljenie(0, false, 40),
  ];
  expect(duties).toEqual([0, 410, 1370, 1500]);
  let sum = 0;
  for (let points = 20; points < 40; points++)
    for (const fits of [0, 1, 2])
      sum += CalkZaduljenie(fits, false, points) + CalkZaduljenie(fits, true, points);
  expect(sum, "A duty is mistyped").toBe(103_580);
});

test("An IMP deal is compared with what was to be expected of it, and everybody counts the same", () => {
  // The own side holds clubs and diamonds, and the aces of all suits.
  const isOurs = (code: number): boolean => (rankOf(code) === 14 || suitOf(code) < 3) && rankOf(code) !== 2;
  const [ours, theirs] = [deck.filter(isOurs), deck.filter((code) => !isOurs(code))];
  const dealt = [0, ...ours.slice(0, 13), ...theirs.slice(0, 13), ...ours.slice(13), ...theirs.slice(13)];
  const fromTheLeft = [0, ...dealt.slice(14), ...dealt.slice(1, 14)];
  const score = (contract?: string, over = 0) =>
    [dealt, fromTheLeft].map((hands, i) => {
      const outcome = contract ? played(i === 0 ? 1 : 2, contract, over) : undefined;
      const { duty, imps, made, side } = scoreImpDeal(hands, { outcome, zone: 0 });
      return [side === 1 + i, duty, made, imps];
    });
  // 28 points and two suits of eight cards.
  expect(score("5C")).toEqual(Array(2).fill([true, 460, 400, -2]));
  expect(score("5Cx", -2)).toEqual(Array(2).fill([true, 460, -300, -13]));
  expect(score()).toEqual(Array(2).fill([true, 460, 0, -10]));
});

test("Vulnerability comes round every four deals", () => {
  const zones = (first: number) => Array.from({ length: MATCH_DEALS }, (_, deal) => zoneOfDeal(deal, first));
  expect(zones(1)).toEqual([1, 2, 3, 0, 1, 2, 3, 0]);
  expect(zones(2)).toEqual([2, 1, 3, 0, 2, 1, 3, 0]);
});
