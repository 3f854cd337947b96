import { expect, test } from "vitest";
import { freshKnowledge } from "../knowledge.ts";
import { type Contract, firstSlot, type Seat } from "../table.ts";
import { Anonsi } from "./Anonsi.ts";
import { tableOf } from "./position.fixture.ts";

interface Auction {
  readonly seat?: Seat;
  readonly leader?: Seat;
  /** The match scores of the seat's side and of the other one. */
  readonly ours?: number;
  readonly theirs?: number;
  readonly contract?: Contract;
  readonly by?: Seat;
  readonly passes?: number;
  readonly doubledBy?: Seat;
  readonly redoubledBy?: Seat;
}

/** Five cards in words: "cAT dQ" is the ace and ten of clubs and the queen of diamonds. */
function bid(words: string, auction: Auction, knowledge = freshKnowledge()): number {
  const { seat = 2, ours = 0, theirs = 0, contract = 0 } = auction;
  const codeOf = (suit: string, rank: string) => 10 * "_cdhs".indexOf(suit) + "_789TJQKA".indexOf(rank);
  const cards = words.split(" ").flatMap(([suit, ...ranks]) => ranks.map((rank) => codeOf(suit, rank)));
  const table = tableOf({ contract: "clubs", me: "" });
  const k = [...table.k];
  // The jacks that come after the bidding are no reason to bid.
  k.splice(firstSlot(seat), 8, ...cards, 15, 25, 35);
  const Pkazal = table.Pkazal.map((bids, bidder) =>
    bids.map((_, code) => bidder === auction.by && code === contract),
  );
  const bidding = {
    Naddavane: contract,
    KoiPuskaParvi: auction.leader ?? seat,
    BrPas: auction.passes ?? 0,
    Kontra: auction.doubledBy ?? 0,
    Rekontra: auction.redoubledBy ?? 0,
    m_orez: seat === 3 ? { m_rez1: ours, m_rez2: theirs } : { m_rez1: theirs, m_rez2: ours },
  };
  return Anonsi({ ...table, k, Pkazal, ...bidding }, knowledge, seat);
}

const clubs = "cJ9A dA hT";
const weak = "c78 dQ h8 sK";
const someTrumps = "cJ8 dJ h9 s7";
const run = "d789A sT";

test.each<readonly [why: string, bid: number, cards: string, auction: Auction]>([
  ["passes", 0, weak, {}],
  ["a colour", 1, clubs, {}],
  ["the lower of equal colours", 1, "cJA dJA s8", {}],
  ["no trumps with aces and tens", 5, "cAT dAT sA", {}],
  ["all trumps with jacks and nines", 6, "cJ9 dJ h9 s7", {}],
  ["a run counts", 2, run, { leader: 1, ours: 134, theirs: 145 }],
  ["but not when the others lead by 12 near the end", 0, run, { leader: 1, ours: 133, theirs: 145 }],
  ["all trumps over the partner's colour", 6, "cJ d9 hA s78", { contract: 1, by: 4, leader: 4 }],
  ["which seat 4 does less", 0, "cJ d9 hA s78", { seat: 4, contract: 1, by: 2, leader: 2 }],
  ["doubles the opponents in its own suit", 7, clubs, { contract: 1, by: 1 }],
  ["not its partner", 0, clubs, { contract: 1, by: 4 }],
  ["not twice", 0, clubs, { contract: 1, by: 1, doubledBy: 4 }],
  ["not what is redoubled", 0, clubs, { contract: 1, by: 1, redoubledBy: 1 }],
  [
    "doubles with any cards before the match is lost",
    7,
    weak,
    { contract: 2, by: 1, ours: 100, theirs: 141, passes: 1 },
  ],
  ["but leaves it to its partner first", 0, weak, { contract: 2, by: 1, ours: 100, theirs: 141 }],
  ["redoubles", 8, someTrumps, { contract: 6, by: 2, doubledBy: 1 }],
  ["which seat 3 does less", 0, someTrumps, { seat: 3, contract: 6, by: 3, doubledBy: 2 }],
])("%s: %i", (_, expected, cards, auction) => expect(bid(cards, auction)).toBe(expected));

test("the bidder of a colour wants it led", () => {
  const knowledge = freshKnowledge();
  bid("cJ9 dJ h9 s7", {}, knowledge);
  expect(knowledge).toEqual(freshKnowledge());
  bid(clubs, {}, knowledge);
  expect(knowledge.Piska[2]).toEqual({ 1: true, 2: false, 3: false, 4: false });
});
