import { expect, test } from "vitest";
import { tableOf } from "./ai/position.fixture.ts";
import {
  CheckCard,
  CheckCard3,
  CheckNGCard,
  CheckNMCard,
  CheckVlastnaKarta,
  CheckVlastnaKartaAfter,
  GetBrojKarti,
  MinCard,
  PuskCard,
} from "./hands.ts";

// Seat 2 holds slots 9 to 16; the trumps, hearts, are coded from 101.
const table = tableOf({
  contract: "hearts",
  me: "c8 dTQ hJ7 s8",
  next: "dA h9",
  partner: "cKA",
  trick: "sA sT",
});

test("counts and finds the cards of a suit, trumps among them", () => {
  expect([GetBrojKarti(table, 3, 2), GetBrojKarti(table, 3, 0), GetBrojKarti(table, 1, 0)]).toEqual([
    2, 3, 3,
  ]);
  expect([CheckNMCard(table, 2, 3), CheckNGCard(table, 2, 3), CheckNGCard(table, 4, 3)]).toEqual([
    101, 108, 0,
  ]);
  expect([CheckNMCard(table, 2, 2), CheckNGCard(table, 2, 2)]).toEqual([25, 27]);
});

test("a seat's lowest card is a trump only when it has nothing else", () => {
  const lowest = (me: string) => {
    const hand = tableOf({ contract: "hearts", me });
    return hand.k[MinCard(hand, 2)];
  };
  expect(["c8 s7", "c7 s7", "h7 sA", "hQJ", ""].map(lowest)).toEqual([41, 11, 48, 103, 0]);
});

test("a card is master when nothing higher of its suit is out, in hands or in the trick", () => {
  const { k } = table;
  const codes = { tenOfDiamonds: 27, jackOfTrumps: 108, nineOfTrumps: 107, kingOfSpades: 46 };
  expect(Object.values(codes).map((code) => CheckVlastnaKarta(table, code))).toEqual([
    false,
    true,
    false,
    false,
  ]);
  expect(CheckVlastnaKartaAfter(table, codes.kingOfSpades)).toBe(true);
  expect(CheckVlastnaKarta({ ...table, k: k.map((code) => (code === 28 ? 0 : code)) }, 27)).toBe(true);
});

test("finds a card in the hands", () => {
  expect([CheckCard(table, 107), CheckCard(table, 106)]).toEqual([true, false]);
  expect([
    CheckCard3(table, 108, 2, true),
    CheckCard3(table, 108, 2, false),
    CheckCard3(table, 107, 2, true),
  ]).toEqual([true, false, false]);
  expect([PuskCard(table, 108, 2), PuskCard(table, 107, 2)]).toEqual([14, 9]);
});
