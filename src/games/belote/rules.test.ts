import { DeleteCard } from "../../framework/cards/flight.ts";
import { expect, test } from "vitest";
import { seeded } from "../../platform/chance.fixture.ts";
import { AddToDetails, faceOf, ReturnSortCards, SortCards, sortFirstCards } from "./cards.ts";
import { CheckBelot, CheckTerci, StringTerci } from "./declarations.ts";
import { noteLead, noteVoids } from "./inference.ts";
import { freshKnowledge } from "./knowledge.ts";
import { ProverkaCursor } from "./legality.ts";
import { type PlayedDeal, scoreDeal } from "./scoring.ts";
import { type BeloteTable, type Contract, firstSlot, type Seat, seatAfter, seats } from "./table.ts";
import { Strelka } from "./tricks.ts";

const FACES = ["7", "8", "9", "10", "J", "Q", "K", "A"];
const SUITS = "cdhs";

/** "10c Ah" are the ten of clubs and the ace of hearts, coded as they are dealt. */
const cards = (text: string): number[] =>
  text
    .split(" ")
    .filter(Boolean)
    .map((card) => 10 * (SUITS.indexOf(card.slice(-1)) + 1) + FACES.indexOf(card.slice(0, -1)) + 1);

const empty: BeloteTable = {
  k: Array<number>(33).fill(0),
  hand: 0,
  Naddavane: 6,
  KoiPuskaParvi: 1,
  KoiENaRed: 1,
  ParviPuska: 0,
  VtoriPuska: 0,
  TretiPuska: 0,
  ChetvartiPuska: 0,
};

/** A table on which seat 1 is to play its hand to a trick; seat 2 holds the other cards that are left. */
function table(Naddavane: Contract, hand: string, trick = "", others = ""): BeloteTable {
  const inPlay = (text: string) => cards(text).map((code) => ReturnSortCards(code, Naddavane));
  const own = inPlay(hand).sort((a, b) => a - b);
  const [ParviPuska = 0, VtoriPuska = 0, TretiPuska = 0] = inPlay(trick);
  const k = [0, ...own, ...Array<number>(32 - own.length).fill(0)];
  k.splice(firstSlot(2), cards(others).length, ...inPlay(others));
  const KoiPuskaParvi = seatAfter(1, 4 - cards(trick).length);
  return { ...empty, Naddavane, k, KoiPuskaParvi, ParviPuska, VtoriPuska, TretiPuska };
}

test("Every card has one code and one picture in every contract", () => {
  const deck = [1, 2, 3, 4].flatMap((suit) => [1, 2, 3, 4, 5, 6, 7, 8].map((face) => 10 * suit + face));
  for (const contract of [1, 2, 3, 4, 5, 6] as const) {
    const faces = deck.map((code) => faceOf(ReturnSortCards(code, contract), contract));
    expect(faces).toEqual(deck.map((code) => faceOf(code, 0)));
  }
  expect(faceOf(105, 3)).toBe(310);
  expect(ReturnSortCards(45, 6)).toBe(48);
  expect(AddToDetails(table(2, ""), 108)).toBe(24);
});

test("A hand is sorted for the bidding and for the contract, and closes up behind a played card", () => {
  const dealt = [0, ...cards("Js Ac 7h 9s Qd 8c Ks 10h"), ...Array<number>(24).fill(0)];
  expect(sortFirstCards(dealt).slice(1, 9)).toEqual(cards("Ac Qd 7h 9s Js 8c Ks 10h"));
  const k = SortCards(dealt, 4);
  expect(k.slice(1, 9)).toEqual([12, 18, 25, 31, 37, 104, 107, 108]);
  DeleteCard(k, 2, 8);
  expect(k.slice(1, 9)).toEqual([12, 25, 31, 37, 104, 107, 108, 0]);
});

test.each<[contract: Contract, hand: string, trick: string, legal: string]>([
  [3, "7h 8d", "9c", "7h"],
  [3, "8h Jh 9c", "Qh", "Jh"],
  [3, "7h 8h 9c", "Qh", "7h 8h"],
  [3, "7d 8h 9s", "7c Ac Kc", "7d 8h 9s"],
  [3, "9h 7h As", "Kc 10h", "9h"],
  [3, "Qh As 7d", "Kc 10h", "Qh As 7d"],
  [3, "9h 7h As", "Kc Qc 10h", "9h"],
  [3, "7c Jh", "Kc 10h", "7c"],
  [6, "9s Qs Jd", "Ks As 7s", "9s"],
  [6, "8s Jd", "Ks", "8s"],
  [6, "Jd 7c", "Ks", "Jd 7c"],
  [5, "7s As Jd", "Ks", "7s As"],
  [5, "Jd 7c", "Ks", "Jd 7c"],
])("In contract %i, %s may play to %s: %s", (contract, hand, trick, legal) => {
  const here = table(contract, hand, trick);
  const played = cards(hand).filter((code) =>
    ProverkaCursor(here, here.k.indexOf(ReturnSortCards(code, contract))),
  );
  expect(played).toEqual(cards(legal));
});

test.each<[contract: Contract, hand: string, declarations: [number, number]]>([
  [1, "7h 8h 9h 10h Jh Qh Kh Ah", [24, 0]],
  [1, "7c 8c 9c 10c Jc Qc 7h 8h", [22, 0]],
  [1, "7h 8h 9h 10s Js Qs Ks As", [1, 24]],
  [6, "Jc Jd Jh Js 9c 9d 9h 9s", [36, 35]],
  [6, "10c 10d 10h 10s Jh Qh Kh Ah", [33, 15]],
  [6, "Qc Qd Qh Qs 9s 10s Js Ks", [31, 3]],
  [6, "7c 7d 7h 7s 8c 9c 10c As", [11, 0]],
  [6, "Qc Kc Ac 7h 8h 9h 7d 9s", [1, 6]],
  [5, "Jc Jd Jh Js 9c 9d 9h 9s", [0, 0]],
])("In contract %i, %s declares %j", (Naddavane, hand, expected) => {
  expect(CheckTerci({ ...empty, Naddavane, k: [0, ...cards(hand)] }, 1, true)).toEqual(expected);
});

test("Before the bidding five cards hold one declaration, with its words", () => {
  const held = (hand: string) => CheckTerci({ ...empty, k: [0, ...cards(hand)] }, 1, false);
  expect(["Ac Ad Ah As Kc", "10c Jc Qc Kc 7d", "9h 10h Jh 8h 7c", "7c 9d Jh Ks Ac"].map(held)).toEqual([
    34, 14, 12, 0,
  ]);
  expect([1, 14, 24, 36, 0].map(StringTerci)).toEqual([
    "Twenty to 9",
    "Fifty to K",
    "Hundred to A",
    "Four J",
    "",
  ]);
});

test.each<[contract: Contract, hand: string, trick: string, card: string, isBelote: boolean]>([
  [3, "Qh Kh 7c", "9d", "Qh", true],
  [3, "Qc Kc 7h", "", "Qc", false],
  [6, "Qh Kh 7c", "", "Kh", true],
  [6, "Qh Kh 7c", "As", "Kh", false],
  [6, "Qh 7c", "", "Qh", false],
  [5, "Qh Kh", "", "Kh", false],
])("In contract %i with %s to %s, %s makes a belote: %j", (contract, hand, trick, card, isBelote) => {
  expect(CheckBelot(table(contract, hand, trick), ReturnSortCards(cards(card)[0], contract), 1)).toBe(
    isBelote,
  );
});

test.each<[contract: Contract, trick: string, card: string, others: string, missing: string]>([
  [3, "9c", "7h", "Ac", "c"],
  [3, "9h", "7c", "Ah", "h"],
  [3, "Qh", "8h", "", "h"],
  [6, "Qh", "7h", "", "h"],
  [6, "Qh", "7h", "8h", ""],
  [6, "Qh", "9h", "", ""],
  [6, "Ah", "7h", "", ""],
  [6, "Qh 7s", "7h", "", ""],
  [5, "Qh", "7h", "", ""],
])("In contract %i, to %s, %s while %s is out shows that its seat has no more of: %s", (...example) => {
  const [contract, trick, card, others, missing] = example;
  const knowledge = freshKnowledge();
  const here = { ...table(contract, card, trick, others), knowledge };
  noteVoids(here, 1, here.k[1]);
  expect(Object.values(knowledge.Pniama[1])).toEqual(SUITS.split("").map((suit) => suit === missing));
});

test.each<[contract: Contract, hand: string, others: string, asks: boolean]>([
  [5, "9s As", "", true],
  [5, "9s Ks", "10s", false],
  [5, "Ks", "", false],
  [5, "10s As", "", false],
  [3, "9s As", "", false],
])("In contract %i, leading the first of %s while %s is out asks for its return: %j", (...example) => {
  const [contract, hand, others, asks] = example;
  const knowledge = freshKnowledge();
  const here = { ...table(contract, hand, "", others), knowledge };
  noteLead(here, here.k[1]);
  expect(Object.values(knowledge.Piska[1])).toEqual([false, false, false, asks]);
});

test.each<[contract: Contract, hand: number, trick: string, winner: Seat, points: number]>([
  [3, 0, "Ac 7h Kc 10c", 2, 25],
  [3, 0, "Jc 9c As 8c", 1, 13],
  [3, 0, "9h 7h Qd 8h", 1, 17],
  [5, 0, "7s 10s As 7d", 3, 42],
  [5, 7, "7s 10s As 7d", 3, 62],
  [6, 7, "As 9s Qd Ks", 2, 42],
])("In contract %i, after %i tricks, %s goes to seat %i with %i points", (...example) => {
  const [Naddavane, hand, trick, winner, points] = example;
  const [ParviPuska, VtoriPuska, TretiPuska, ChetvartiPuska] = cards(trick).map((code) =>
    ReturnSortCards(code, Naddavane),
  );
  const full = { ...empty, Naddavane, hand, ParviPuska, VtoriPuska, TretiPuska, ChetvartiPuska };
  expect(Strelka(full)).toEqual({ winner, points });
});

/** A deal whose contract seat 1 has bid. */
const deal = (changes: Partial<PlayedDeal>): PlayedDeal => ({
  Naddavane: 1,
  bidder: 1,
  Kontra: 0,
  Rekontra: 0,
  cardPoints: [97, 65],
  vz: [0, 1, 2, 3, 4, 1, 2, 3, 4],
  Belot: [0, 0, 0, 0, 0],
  PTerci: Array.from({ length: 5 }, () => [0, 0]),
  Visiashti: 0,
  ...changes,
});

test.each<[what: string, deal: Partial<PlayedDeal>, gamePoints: [number, number], hanging: number]>([
  ["made", {}, [10, 6], 0],
  ["rounded", { cardPoints: [96, 66] }, [9, 7], 0],
  ["inside", { cardPoints: [80, 82] }, [0, 16], 0],
  ["level", { cardPoints: [81, 81] }, [0, 8], 8],
  ["level again", { cardPoints: [81, 81], Visiashti: 8 }, [0, 8], 16],
  ["with hanging points", { bidder: 2, cardPoints: [65, 97], Visiashti: 8 }, [6, 18], 0],
  ["no trumps", { Naddavane: 5, cardPoints: [136, 124] }, [14, 12], 0],
  ["all trumps", { Naddavane: 6, cardPoints: [134, 124] }, [13, 13], 0],
  ["all trumps, rounded", { Naddavane: 6, cardPoints: [135, 123] }, [14, 12], 0],
  ["doubled", { Kontra: 2, cardPoints: [100, 62] }, [32, 0], 0],
  ["redoubled", { Rekontra: 1, cardPoints: [100, 62] }, [64, 0], 0],
  ["doubled and level", { Kontra: 2, cardPoints: [81, 81] }, [16, 0], 16],
  ["redoubled and level", { Naddavane: 6, Rekontra: 1, cardPoints: [129, 129] }, [0, 52], 52],
  ["a doubled capot", { Kontra: 2, cardPoints: [162, 0], vz: [0, 1, 1, 3, 1, 3, 3, 1, 1] }, [25, 0], 0],
  ["two belotes", { Naddavane: 6, cardPoints: [133, 125], Belot: [0, 0, 2, 0, 0] }, [0, 30], 0],
])("A deal that is %s", (_, changes, gamePoints, hanging) => {
  const score = scoreDeal(deal(changes));
  expect(score.gamePoints).toEqual(gamePoints);
  expect(score.Visiashti).toBe(hanging);
});

test.each<[what: string, declared: number[][], counting: number[], added: [number, number]]>([
  ["the best four of a kind and the best run", [[32], [35, 21], [1], []], [35, 21], [0, 250]],
  ["one kind for each side", [[36], [11, 1], [31], []], [36, 11, 1, 31], [300, 70]],
  ["no run when the best are equal", [[14], [14, 1], [], []], [], [0, 0]],
])("Of the declarations count %s", (_, declared, counting, added) => {
  const { counts, points } = scoreDeal(deal({ PTerci: [[], ...declared], cardPoints: [0, 0] }));
  expect(declared.flat().filter((_code, i) => counts.flat()[i])).toEqual(counting);
  expect(points).toEqual(added);
});

/** Which card of a trick takes it, told by the pictures. */
function takes(contract: Contract, trick: readonly number[]): number {
  const plain = [7, 8, 9, 11, 12, 13, 10, 14];
  const trumps = [7, 8, 12, 13, 10, 14, 9, 11];
  const faces = trick.map((code) => faceOf(code, contract));
  const of = (suit: number) => faces.filter((face) => Math.floor(face / 100) === suit);
  const isTrumped = contract < 5 && of(contract).length > 0;
  const suit = isTrumped ? contract : Math.floor(faces[0] / 100);
  const order = isTrumped || contract === 6 ? trumps : plain;
  const strengths = of(suit).map((face) => order.indexOf(face % 100));
  return faces.indexOf(100 * suit + order[Math.max(...strengths)]);
}

test("Whatever legal cards are played, the best card takes the trick and the points of a deal add up", () => {
  const random = seeded(7);
  const deck = [1, 2, 3, 4].flatMap((suit) => [1, 2, 3, 4, 5, 6, 7, 8].map((face) => 10 * suit + face));
  const totals = { 1: 162, 2: 162, 3: 162, 4: 162, 5: 260, 6: 258 };
  for (let round = 0; round < 600; round++) {
    const Naddavane = ((round % 6) + 1) as keyof typeof totals;
    const shuffled = deck.map((code) => ({ code, at: random() })).sort((a, b) => a.at - b.at);
    const k = SortCards([0, ...shuffled.map(({ code }) => code)], Naddavane);
    let leader: Seat = seatAfter(round);
    let points = 0;
    for (let hand = 0; hand < 8; hand++) {
      const trick = [0, 0, 0, 0];
      const now = (KoiENaRed: Seat): BeloteTable => {
        const [ParviPuska, VtoriPuska, TretiPuska, ChetvartiPuska] = trick;
        return {
          ...empty,
          k,
          hand,
          Naddavane,
          KoiPuskaParvi: leader,
          KoiENaRed,
          ParviPuska,
          VtoriPuska,
          TretiPuska,
          ChetvartiPuska,
        };
      };
      for (const [place] of seats.entries()) {
        const seat = seatAfter(leader, place);
        const slots = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => firstSlot(seat) + i).filter((slot) => k[slot] > 0);
        const legal = slots.filter((slot) => ProverkaCursor(now(seat), slot));
        expect(legal, `round ${round}`).not.toEqual([]);
        const slot = legal[Math.floor(random() * legal.length)];
        trick[place] = k[slot];
        DeleteCard(k, slot, 8);
      }
      const taken = Strelka(now(leader));
      expect(taken.winner, `round ${round}`).toBe(seatAfter(leader, takes(Naddavane, trick)));
      points += taken.points;
      leader = taken.winner;
    }
    expect(points, `round ${round}`).toBe(totals[Naddavane]);
  }
});
