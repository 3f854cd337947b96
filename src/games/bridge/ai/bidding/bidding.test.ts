import { expect, test } from "vitest";
import { bid, DOUBLE, levelOf, PASS, strainOf } from "../../calls.ts";
import { firstSlot, HAND, nothingKnown, type PlayerInfo, seatAfter } from "../../table.ts";
import { afterCall, bidDeals, tableOf } from "./auctions.fixture.ts";
import { computerCall } from "./computerCall.ts";

/** Calls in words: "1C P 2NT X". */
const strains = ["", "C", "D", "H", "S", "NT"];
const words = new Map([
  ["P", PASS],
  ["X", DOUBLE],
]);
const callOf = (name: string) => words.get(name) ?? bid(Number(name[0]), strains.indexOf(name.slice(1)));
const nameOf = (call: number) =>
  [...words].find(([, value]) => value === call)?.[0] ?? `${levelOf(call)}${strains[strainOf(call)]}`;

/** Cards in words, clubs first: "AK2 T9 Q32 87654". */
const suitCards = (ranks: string, suit: number) =>
  ranks.split("").map((rank) => 100 * suit + "  23456789TJQKA".indexOf(rank));
const cardsOf = (hand: string) => hand.split(" ").flatMap((ranks, i) => suitCards(ranks, i + 1));

/** Seat 2 holds the hand and is on turn after these calls. */
function tableAfter(calls: string, hand = "") {
  const k = Array<number>(4 * HAND + 1).fill(0);
  k.splice(firstSlot(2), HAND, ...cardsOf(hand));
  const names = calls.split(" ").filter(Boolean);
  const first = seatAfter(2, 3 * names.length);
  return names.reduce((table, name, i) => afterCall(table, seatAfter(first, i), callOf(name)), tableOf(k));
}

test.each<readonly [calls: string, call: string, hand: string, why: string]>([
  ["", "1C", "432 432 AK32 A32", "eleven points, whatever the suits"],
  ["", "1S", "2 32 A5432 AKJ32", "the better of two long suits"],
  ["", "1H", "2 32 AQ432 AQ432", "the lower of equal ones"],
  ["", "1S", "2 A5432 32 AKJ32", "also against diamonds"],
  ["1H", "X", "432 A2 KQ432 K32", "the opponents have bid its suit"],
  ["1S", "2H", "432 A2 KQ432 K32", "or a higher one"],
  ["2S", "P", "432 A2 KQ432 K32", "or too high"],
  ["1H", "1S", "2 AQ432 32 AQ432", "spades as long as diamonds come cheaper"],
  ["", "4H", "32 2 T98765432 2", "nine hearts"],
  ["", "3C", "K765432 32 32 32", "a long suit of clubs needs no points"],
  ["", "3D", "A2 AKQJ432 Q2 32", "one of diamonds may have sixteen"],
  ["1NT", "2NT", "K432 AKQ AK2 432", "flat and strong"],
  ["3NT", "X", "K432 AKQ AK2 432", "over a game"],
  ["", "3NT", "AKQ AKQ AKQ AJ32", "thirty-two points"],
  ["", "6NT", "AKQ AKQ AKQ AQ32", "one more"],
  ["1NT", "X", "AK32 A32 K32 J32", "as strong as the opponent"],
  ["1NT P 2C", "2NT", "AK32 A32 K32 J32", "who has been answered"],

  ["1C P", "1H", "32 432 AQ32 K432", "the lower of equal suits"],
  ["1C 1H", "X", "32 432 AQ32 K432", "which the opponent has bid"],
  ["1C P", "1NT", "A32 K32 Q432 K32", "twelve points"],
  ["1C P", "2H", "A32 K32 AQ432 Q2", "fifteen jump"],
  ["1C P", "2NT", "AK2 K32 AQ32 K32", "nineteen ask for aces"],
  ["1C 1S", "3NT", "AK2 K32 AQ32 K32", "higher over a bid"],
  ["1C P", "3S", "32 32 432 A65432", "weak with a long suit"],
  ["1H P", "3H", "A32 432 Q432 Q32", "support"],
  ["1H P", "4H", "A32 K32 Q432 K32", "with points for a game"],
  ["1H P", "4NT", "AK2 K32 AQ32 A32", "or for more"],
  ["1D P", "3NT", "A32 K432 Q32 Q32", "four cards of a minor"],
  ["1D P", "5D", "A2 K5432 Q32 Q32", "five of them"],
  ["1D P", "P", "K32 432 K432 432", "too weak"],
  ["1NT P", "2S", "432 432 K2 A5432", "its suit over one no trump"],
  ["1NT P", "3H", "A32 K32 A5432 32", "with ten points a level higher"],
  ["1NT P", "4NT", "AK2 K32 AQ32 432", "with sixteen"],
  ["2H P", "4H", "A32 K32 Q432 432", "four cards in a strong partner's suit"],
  ["2H P", "P", "A32 K32 Q5432 32", "but not five"],
  ["3H P", "P", "AK2 K32 AQ32 432", "a long suit is left alone"],

  ["1C P 4NT P", "5C", "K432 K32 K32 K32", "no ace"],
  ["1C P 4NT P", "5D", "A432 K32 K32 K32", "one"],
  ["1C P 2NT P", "3H", "A432 A32 K32 432", "two, and a lower question"],
  ["1C P 4NT P", "5C", "A432 A32 A32 432", "three"],
  ["1C P 4NT 5C", "X", "A432 A32 K32 K32", "no answer over a bid"],
  ["1C P 4NT 7NT P P X P", "P", "A432 A32 K32 K32", "no eighth level"],
  ["1C P 2NT P 3H P", "P", "KQ2 AKQ2 KQ2 432", "an ace is missing"],
  ["1C P 2NT P 3H P", "6NT", "AK2 KQ32 AQ2 J32", "all aces"],
  ["1C P 2NT P 3H P", "7NT", "AK2 AKQ2 KQ2 K32", "and all points"],

  ["1C P 1H P", "1S", "A432 K32 32 A432", "a second suit after one club"],
  ["1C P 1H P", "2NT", "A5432 K32 A32 32", "none"],
  ["1C P 1H P", "2C", "A5432 K32 A32 Q2", "more than eleven points"],
  ["1H P 3H P", "P", "AK2 A32 AK432 A2", "the partner has said all"],
  ["1S P 2H P", "2S", "A32 K32 A2 K5432", "more of the suit shown"],
  ["1S P 2H P", "3C", "KQ32 K32 A2 K432", "a new suit"],
  ["1H P 1S P", "4S", "A2 K32 AKQ2 K432", "a fit and a game"],
  ["1H P 1S 2D", "X", "A32 KQ32 KQ32 32", "the opponent has bid the new suit"],
])("%s – %s with %s: %s", (calls, call, hand) => {
  expect(cardsOf(hand)).toHaveLength(HAND);
  expect(nameOf(computerCall(tableAfter(calls, hand), 2).call)).toBe(call);
});

const points = (MinPoints: number, GestPoints: number, MaxPoints: number) => ({
  MinPoints,
  GestPoints,
  MaxPoints,
});

test.each<readonly [calls: string, shown: Partial<PlayerInfo>]>([
  ["P", { MaxPoints: 10 }],
  ["1C", points(11, 12, 14)],
  ["1D X", { ...points(12, 13, 14), MinBroiKari: 4 }],
  ["1NT", points(15, 16, 16)],
  ["1H 1NT", points(15, 17, 18)],
  ["4C", { MinBroiSpatii: 9 }],
  ["4H", { MinBroiKupi: 9, CloseAnons: true }],
  ["3NT P P P", { CloseAnons: true }],
  ["1C P 2NT", { ...points(13, 14, 18), AskingAsa: true }],
  ["1H P 3H", { ...points(7, 8, 9), MinBroiKupi: 4, CloseAnons: true }],
  ["1H P 4H", { MinBroiKupi: 8 }],
  ["1H 1NT 4H", { ...points(11, 12, 18), MinBroiKupi: 4, CloseAnons: true }],
  ["1C P 4NT P 5D", { ...points(11, 12, 14), BroiAsa: 2 }],
  ["1C P 4NT P 5S", points(11, 12, 14)],
  ["1C P 1D P 1H", { ...points(11, 11, 11), MinBroiKupi: 4 }],
  ["1C P 1H P 2D", { ...points(11, 12, 14), MinBroiKari: 4 }],
  ["1H P 1S P 2H P 2S P 3H", { ...points(12, 13, 14), MinBroiKupi: 6 }],
  ["1C P 1H 1S X", { ...points(11, 12, 14), CloseAnons: true }],
])("The last of %s shows %j", (calls, shown) => {
  expect(tableAfter(calls).PlayerI[1]).toEqual({ ...nothingKnown, ...shown });
});

test("A question for aces is open until it is answered", () => {
  const isOpen = (calls: string) => tableAfter(calls).PlayerI.some(({ AskingAsa }) => AskingAsa);
  expect([isOpen("1C P 4NT P"), isOpen("1C P 4NT P 5S"), isOpen("1C P 4NT P 5D")]).toEqual([
    true,
    true,
    false,
  ]);
});

test("Nine hearts behind a double of four are shown", () => {
  const { call, PlayerI } = computerCall(tableAfter("4H", "32 2 T98765432 2"), 2);
  expect([call, PlayerI[2]]).toEqual([DOUBLE, { ...nothingKnown, MinBroiKupi: 9 }]);
});

test("Auctions over random deals end, with legal calls only, and fast", () => {
  const { time, decisions } = bidDeals(5000);
  expect(time / decisions).toBeLessThan(0.5);
}, 30_000);
