import { DOUBLE, levelOf, strainOf } from "../../calls.ts";
import { type Suit, suits } from "../../table.ts";
import {
  below,
  from,
  gameInPartnersSuit,
  inMinor,
  inOtherSuit,
  inPartnersSuit,
  isJump,
  itself,
  means,
  meansSuit,
  pass,
  type Test,
  upTo,
} from "./heard.ts";
import { lengthShown } from "./lengthShown.ts";
import {
  clubs,
  diamonds,
  fourClubs,
  fourNoTrump,
  gameIn,
  hearts,
  oneClub,
  oneNoTrump,
  sixNoTrump,
  spades,
  threeClubs,
  threeNoTrump,
  twoClubs,
  twoNoTrump,
} from "./namedBids.ts";

/** What a call tells of the caller's hand. */
export interface Shown {
  /** High-card points: the least, the best guess, the most. */
  readonly points?: readonly [min: number, guess: number, max: number];
  readonly mostPoints?: number;
  /** The least cards in the suit meant, or in another one. */
  readonly cards?: number;
  readonly suit?: Suit;
  /** Of the suit meant there are four cards, or one more than shown before. */
  readonly isLonger?: true;
  /** The caller has no more to say. */
  readonly closes?: true;
  /** The caller asks for aces, or answers with the suit meant. */
  readonly asks?: true;
  readonly answers?: true;
}

/** A call, what it shows, and when. The first that fits tells all. */
export type Meaning = readonly [call: Test, shows: Shown, ...when: readonly Test[]];

/** The first call of a side. */
export const openings: readonly Meaning[] = [
  [pass, { mostPoints: 10 }, upTo(oneClub)],
  [pass, { mostPoints: 11 }, upTo(twoClubs)],
  [pass, { mostPoints: 14 }, below(threeNoTrump)],
  [means(oneClub), { points: [11, 12, 14] }],
  [meansSuit(1), { points: [12, 13, 14], cards: 4 }],
  [means(oneNoTrump), { points: [15, 16, 16] }, upTo(oneClub)],
  [means(oneNoTrump), { points: [15, 17, 18] }],
  [meansSuit(2), { points: [17, 18, 19], cards: 4 }, isJump],
  [meansSuit(2), { points: [12, 13, 14], cards: 4 }],
  [means(twoNoTrump), { points: [19, 20, 24] }, upTo(oneNoTrump)],
  [means(twoNoTrump), { points: [15, 17, 24] }],
  [itself(meansSuit(3)), { points: [5, 8, 12], cards: 6 }],
  [itself(means(threeNoTrump)), { points: [25, 25, 31] }, upTo(twoNoTrump)],
  [itself(means(threeNoTrump)), { points: [15, 17, 31] }],
  [itself(means(gameIn(hearts), gameIn(spades))), { cards: 9, closes: true }],
  [itself(meansSuit(4)), { cards: 9 }],
  [itself(means(gameIn(clubs), gameIn(diamonds))), { cards: 11, closes: true }],
  [itself(means(sixNoTrump)), { points: [32, 32, 35] }],
];

/** The first answer to a partner who has spoken once, while nobody has bid one no trump or more. */
export const longSuitAnswers: readonly Meaning[] = [
  [
    itself(meansSuit(3)),
    { points: [3, 6, 9], cards: 6 },
    ({ meant, partner }) => partner[lengthShown[strainOf(meant) as Suit]] < 4,
  ],
  [itself(meansSuit(4)), { cards: 8 }],
  [itself(means(gameIn(clubs), gameIn(diamonds))), { cards: 10 }],
];

const afterLongSuit: readonly Meaning[] = [
  [pass, { mostPoints: 14, closes: true }],
  [itself(meansSuit(4)), { points: [13, 14, 14], closes: true }, (heard) => !isJump(heard)],
  [itself(means(...suits.map(gameIn))), { points: [15, 16, 18], closes: true }],
  [itself(meansSuit(6)), { points: [19, 19, 30], closes: true }],
];

const afterOneClub: readonly Meaning[] = [
  [pass, { mostPoints: 7, closes: true }, upTo(oneNoTrump)],
  [pass, { mostPoints: 11, closes: true }, upTo(twoNoTrump)],
  [pass, { mostPoints: 13, closes: true }, below(fourClubs)],
  [meansSuit(1), { points: [8, 9, 10], cards: 4 }],
  [means(oneNoTrump), { points: [11, 12, 12] }],
  [meansSuit(2), { points: [13, 14, 18], cards: 4 }, isJump],
  [meansSuit(2), { points: [11, 12, 13], cards: 4 }],
  [means(twoNoTrump), { points: [13, 14, 18], asks: true }, upTo(oneClub)],
  [means(twoNoTrump), { points: [11, 12, 19] }],
  [means(threeNoTrump), { points: [19, 19, 30], asks: true }, upTo(twoNoTrump)],
  [means(threeNoTrump), { points: [11, 12, 19] }],
  [means(fourNoTrump), { points: [19, 19, 30], asks: true }],
];

const afterOneOfSuit: readonly Meaning[] = [
  [meansSuit(3), { points: [7, 8, 9], cards: 4, closes: true }, inPartnersSuit],
  [gameInPartnersSuit, { points: [11, 12, 18], cards: 5, closes: true }, inMinor],
  [gameInPartnersSuit, { points: [11, 12, 18], cards: 4, closes: true }],
  [meansSuit(1), { points: [7, 8, 9], cards: 4 }, inOtherSuit],
  [means(oneNoTrump), { points: [10, 11, 11] }],
  [meansSuit(2), { points: [12, 13, 18], cards: 4 }, inOtherSuit, isJump],
  [meansSuit(2), { points: [7, 8, 9], cards: 4 }, inOtherSuit],
  [means(twoNoTrump), { points: [10, 12, 18] }, from(oneNoTrump)],
  [means(threeNoTrump), { points: [10, 12, 18], closes: true }, from(oneNoTrump)],
  [itself(means(fourNoTrump)), { points: [19, 19, 29], asks: true }, from(oneNoTrump)],
];

const afterOneNoTrump: readonly Meaning[] = [
  [meansSuit(2), { points: [6, 7, 9], cards: 4 }],
  [means(twoNoTrump), { points: [6, 7, 9], closes: true }],
  [meansSuit(3), { points: [10, 11, 15], cards: 4 }],
  [means(threeNoTrump), { points: [10, 11, 15], closes: true }],
];

const afterNoTrumpOverBid: readonly Meaning[] = [
  [meansSuit(3), { points: [7, 9, 15], cards: 4 }],
  [means(threeNoTrump), { points: [7, 9, 15], closes: true }],
  [itself(means(fourNoTrump)), { points: [15, 15, 28], asks: true }],
];

/** The partner's minor is supported too. */
const threeNoTrumpWith = (suit: Suit): Meaning => [
  means(threeNoTrump),
  { points: [7, 9, 12], suit, cards: 4, closes: true },
  ({ partnersSuit }) => partnersSuit === suit,
];

const afterTwoOfSuit: readonly Meaning[] = [
  [meansSuit(3), { points: [4, 5, 6], cards: 4, closes: true }, inPartnersSuit],
  threeNoTrumpWith(clubs),
  threeNoTrumpWith(diamonds),
  [means(threeNoTrump), { points: [7, 9, 12], closes: true }],
  [gameInPartnersSuit, { points: [7, 9, 12], cards: 5, closes: true }, inMinor],
  [gameInPartnersSuit, { points: [7, 9, 12], cards: 4, closes: true }],
  [itself(means(fourNoTrump)), { points: [15, 15, 28], asks: true }],
  [means(twoNoTrump), { points: [5, 6, 7], closes: true }],
  [meansSuit(2), { points: [8, 9, 12], cards: 4 }, inOtherSuit],
  [meansSuit(3), { points: [8, 9, 12], cards: 4 }, inOtherSuit],
];

/** Four no trump, or a double that says as much. */
const asksOverGame: Test = ({ call, highest }) =>
  call === fourNoTrump || (call >= DOUBLE && highest === threeNoTrump);

const afterTwoNoTrump: readonly Meaning[] = [
  [meansSuit(3), { points: [5, 7, 10], cards: 4 }],
  [asksOverGame, { points: [11, 11, 20], asks: true }],
];

const afterThreeNoTrump: readonly Meaning[] = [[asksOverGame, { points: [6, 7, 20], asks: true }]];

/** The first answer to a partner who has spoken once, by the points that his call lets guess. */
export const answers: Readonly<Partial<Record<number, readonly Meaning[]>>> = {
  8: afterLongSuit,
  12: afterOneClub,
  13: afterOneOfSuit,
  16: afterOneNoTrump,
  17: afterNoTrumpOverBid,
  18: afterTwoOfSuit,
  20: afterTwoNoTrump,
  25: afterThreeNoTrump,
};

const answersAboutAces: Test = ({ call, partner }) =>
  partner.AskingAsa && levelOf(call) >= 3 && levelOf(call) <= 5 && strainOf(call) <= hearts;

const afterOwnOneClub: Test = ({ isAfterOneClub }) => isAfterOneClub;

/** Every other call, and those of which the lists above say nothing. */
export const laterCalls: readonly Meaning[] = [
  [pass, { closes: true }],
  [answersAboutAces, { answers: true }],
  [({ call }) => call > 60, { closes: true }],
  [itself(means(twoClubs, threeClubs)), { points: [12, 13, 14], cards: 4 }, afterOwnOneClub],
  [itself(means(twoNoTrump)), { points: [11, 11, 11], suit: clubs, cards: 4 }, afterOwnOneClub],
  [itself(meansSuit(1)), { points: [11, 11, 11], cards: 4 }, afterOwnOneClub],
  [({ call }) => levelOf(call) <= 3 && strainOf(call) <= spades, { isLonger: true }],
  [means(twoNoTrump, threeNoTrump, ...suits.map(gameIn)), { closes: true }],
];
