import { bid } from "../../calls.ts";
import type { Suit } from "../../table.ts";
import type { Bidder } from "./Bidder.ts";
import {
  clubs,
  diamonds,
  hearts,
  oneClub,
  oneNoTrump,
  sevenNoTrump,
  sixNoTrump,
  spades,
  threeNoTrump,
  twoNoTrump,
} from "./namedBids.ts";
import { nameNoTrump } from "./nameNoTrump.ts";
import { nameSuit } from "./nameSuit.ts";
import {
  below,
  bidOrDouble,
  bidOrDoubleHigher,
  byPoints,
  double,
  firstOf,
  forSuits,
  inLongest,
  type Rule,
  type Test,
  upTo,
  when,
} from "./rules.ts";

type Range = readonly [from: number, to: number];
const isIn = (number: number, [from, to]: Range) => number >= from && number <= to;

/** A suit so long that it is bid high at once. */
interface LongSuit {
  readonly suit: Suit;
  readonly cards: Range;
  readonly points?: Range;
  /** The least points in the suit itself. */
  readonly honours?: number;
  readonly level: 3 | 4 | 5;
}

const longSuits: readonly LongSuit[] = [
  { suit: clubs, cards: [6, 6], points: [6, 14], honours: 3, level: 3 },
  { suit: clubs, cards: [7, 8], points: [0, 14], level: 3 },
  { suit: clubs, cards: [9, 10], level: 4 },
  { suit: clubs, cards: [11, 13], level: 5 },

  { suit: diamonds, cards: [6, 6], points: [6, 14], honours: 3, level: 3 },
  { suit: diamonds, cards: [7, 8], points: [6, 16], level: 3 },
  { suit: diamonds, cards: [9, 10], level: 4 },
  { suit: diamonds, cards: [11, 13], level: 5 },

  { suit: hearts, cards: [6, 6], points: [6, 14], honours: 3, level: 3 },
  { suit: hearts, cards: [7, 8], points: [6, 14], level: 3 },
  { suit: hearts, cards: [9, 13], level: 4 },

  { suit: spades, cards: [6, 6], points: [6, 14], honours: 3, level: 3 },
  { suit: spades, cards: [7, 8], points: [6, 14], level: 3 },
  { suit: spades, cards: [9, 13], level: 4 },
];

function preempt({ suit, cards, points = [0, 40], honours = 0, level }: LongSuit): Rule {
  const isHeld: Test = (bidder) =>
    isIn(bidder.cards[suit], cards) && isIn(bidder.points, points) && bidder.honours[suit] >= honours;
  const wanted = bid(level, suit);
  // Only the three level leaves room to go on.
  const goOn = when(() => level === 3, below(bid(4, suit)));
  return when(isHeld, firstOf(bidOrDouble(wanted), goOn));
}

/** The suits are equally long, and this one has far better cards. */
const isBetter = ({ cards, honours }: Bidder, suit: Suit, than: Suit) =>
  cards[suit] === cards[than] && honours[suit] - honours[than] >= 4;

/** Which of the longest suits opens an ordinary hand. */
const isOpened: Readonly<Record<Suit, Test>> = {
  [clubs]: ({ longest }) => longest.length === 1,
  [diamonds]: (bidder) => !isBetter(bidder, hearts, diamonds) && !isBetter(bidder, spades, diamonds),
  [hearts]: (bidder) => isBetter(bidder, hearts, diamonds) || !isBetter(bidder, spades, hearts),
  [spades]: (bidder) =>
    isBetter(bidder, spades, diamonds) ||
    isBetter(bidder, spades, hearts) ||
    !bidder.longest.some((suit) => suit === diamonds || suit === hearts),
};

const openSuit = inLongest(
  forSuits((suit) =>
    when(
      isOpened[suit],
      nameSuit(1, suit, ({ points, cards }) => points >= 13 || cards[suit] >= 5),
    ),
  ),
);

const openTwoNoTrump = firstOf(bidOrDouble(twoNoTrump), bidOrDoubleHigher(threeNoTrump));

/** A poor suit of four cards, and three of each other one. */
const isFlatAndPoor: Test = ({ cards, honours, longest }) =>
  longest.length === 1 && cards[longest[0]] === 4 && honours[longest[0]] < 4;

function openStrongSuit(suit: Suit): Rule {
  const [one, two, three] = [bid(1, suit), bid(2, suit), bid(3, suit)];
  return firstOf(
    upTo(one, two),
    when(({ points }) => points < 19, bidOrDouble(oneNoTrump)),
    double(two),
    below(twoNoTrump),
    below(three),
    below(threeNoTrump),
  );
}

const openStrong = firstOf(
  when((bidder) => bidder.points === 19 && isFlatAndPoor(bidder), openTwoNoTrump),
  inLongest(forSuits(openStrongSuit)),
);

/** The first call of a side, whether the opponents have bid or not. */
export const firstRound: Rule = firstOf(
  ...longSuits.map(preempt),
  byPoints({
    11: bidOrDouble(oneClub),
    12: openSuit,
    15: nameNoTrump,
    17: openStrong,
    20: openTwoNoTrump,
    25: bidOrDoubleHigher(threeNoTrump),
    33: bidOrDoubleHigher(sixNoTrump),
    35: bidOrDouble(sevenNoTrump),
  }),
);

/** A seat that doubles four hearts in the first round with nine of them lets its partner know. */
export const showsNineHearts: Test = ({ cards, highest, isUndoubled }) =>
  cards[hearts] >= 9 && highest === bid(4, hearts) && isUndoubled;
