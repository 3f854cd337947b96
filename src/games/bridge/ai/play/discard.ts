import { NO_TRUMP, partnerOf, type Seat } from "../../table.ts";
import type { Rule } from "./rule.ts";
import { cardsOf, type OwnSuit, type Turn } from "./turn.ts";

/** Points for a card: always the same, or as the seat's only one of the suit and with others. */
type Points = number | readonly [only: number, withOthers: number];

/** How much of a suit is left in the hands. Nine cards are neither many nor some. */
type Left = "many" | "some" | "few" | "last";

function leftOf({ SuitLeft }: OwnSuit): Left | undefined {
  if (SuitLeft === 9) return undefined;
  if (SuitLeft > 9) return "many";
  if (SuitLeft > 4) return "some";
  return SuitLeft > 2 ? "few" : "last";
}

/**
 * What a suit is worth for its lowest card in the hand: by the place of that card among those left, from the highest
 * down, and by how many of the cards above it are the opponents', from none up.
 */
const byLowest: readonly Readonly<Record<Left, readonly Points[]>>[] = [
  { many: [60], some: [58], few: [55], last: [50] },
  {
    many: [45, [35, 40]],
    some: [45, [25, 30]],
    few: [40, [20, 27]],
    last: [
      [0, 30],
      [10, 15],
    ],
  },
  { many: [25, [20, 23], [15, 18]], some: [15, [10, 13], [5, 8]], few: [5, [0, 3]], last: [] },
  { many: [8, [0, 2], [0, 5]], some: [0, [0, 6]], few: [5, 3], last: [] },
];

/** With the lowest card further down: for high cards in the own hand and in the partner's. */
const OWN_SECOND = 12;
const OWN_THIRD = 7;
const partnersFirst = { many: 8, some: 5, few: 0, last: 0 } as const satisfies Readonly<Record<Left, number>>;

/** For the partner's three highest cards, in a suit where the seat has more than he. */
const partnersHigh = [7, 4, 2];

/** In a suit contract a short suit is given up sooner, to ruff. */
const SHORT = 2;
const TO_RUFF = 5;

const isHeldBy = ({ rows }: OwnSuit, place: number, seat: Seat) => rows[place - 1]?.seat === seat;

function forHighCards(suit: OwnSuit, seat: Seat): number {
  const left = leftOf(suit);
  if (!left) return 0;
  const place = suit.rows.findIndex(({ card }) => card === suit.lowest);
  if (place >= byLowest.length)
    return (
      (isHeldBy(suit, 2, seat) ? OWN_SECOND : 0) +
      (isHeldBy(suit, 3, seat) ? OWN_THIRD : 0) +
      (isHeldBy(suit, 1, partnerOf(seat)) ? partnersFirst[left] : 0)
    );
  const own = [seat, partnerOf(seat)];
  const OverLowest = suit.rows.slice(0, place).filter((row) => !own.includes(row.seat)).length;
  const points = byLowest[place][left][OverLowest] ?? 0;
  return typeof points === "number" ? points : points[suit.OwnCount > 1 ? 1 : 0];
}

function forLength(suit: OwnSuit, seat: Seat): number {
  const { SuitLeft, OwnCount } = suit;
  const PartnerCount = cardsOf(suit.rows, partnerOf(seat)).length;
  if (OwnCount <= PartnerCount) return 0;
  const high = partnersHigh.filter((_, place) => isHeldBy(suit, place + 1, partnerOf(seat)));
  const opponents = SuitLeft - OwnCount - PartnerCount;
  return high.reduce((sum, points) => sum + points, 0) + OwnCount - Math.floor(opponents / 2);
}

/** How much the seat needs to keep a suit. */
function KeepScore({ table, seat }: Turn, suit: OwnSuit): number {
  const mayRuff = table.LastSays[2] !== NO_TRUMP && suit.OwnCount <= SHORT;
  return forHighCards(suit, seat) + forLength(suit, seat) - (mayRuff ? TO_RUFF : 0);
}

/** What a seat gives away that can't follow (chistene: clearing out): from its least useful suit, trumps last. */
export const Chistene: Rule<Turn> = (turn) => {
  const held = turn.sideSuits.filter(({ OwnCount }) => OwnCount > 0);
  const scores = held.map((suit) => KeepScore(turn, suit));
  return held[scores.indexOf(Math.min(...scores))]?.lowest ?? turn.trumps.lowest;
};
