import { bid, DOUBLE, levelOf, PASS, strainOf } from "../../calls.ts";
import { type Suit, suits } from "../../table.ts";
import { answerAboutAces, doubleTheirs, slamAfterAnswer } from "./aces.ts";
import type { Bidder } from "./Bidder.ts";
import { lengthShown } from "./lengthShown.ts";
import {
  diamonds,
  gameIn,
  hearts,
  isMinor,
  spades,
  threeClubs,
  threeNoTrump,
  twoClubs,
  twoNoTrump,
} from "./namedBids.ts";
import { below, bidOrDouble, byPoints, firstOf, type Rule, type Test, when } from "./rules.ts";
import { hasJustBidOneClub } from "./stage.ts";

const pass: Rule = () => PASS;

const partnerHasClosed = when(({ partner, isOurs }) => partner.CloseAnons && isOurs, pass);

const sideSuits = [diamonds, hearts, spades] as const;
const hasSideSuit: Test = ({ cards }) => sideSuits.some((suit) => cards[suit] >= 4);
const nameSideSuit = sideSuits.map((suit) =>
  when(({ cards }) => cards[suit] >= 4, bidOrDouble(bid(1, suit))),
);

/** What the seat has to add to its own one club. */
const rebidAfterOneClub = when(
  ({ auction, seat }) => hasJustBidOneClub(auction, seat),
  byPoints({
    11: firstOf(when(hasSideSuit, firstOf(...nameSideSuit, pass)), bidOrDouble(twoNoTrump), pass),
    12: firstOf(bidOrDouble(twoClubs), bidOrDouble(threeClubs)),
  }),
);

const tooFewPoints = when(({ combinedPoints }) => combinedPoints < 22, pass);

/** Both hands together have what a game needs. */
const isEnoughForGame = ({ combinedPoints, fit }: Bidder) =>
  combinedPoints > 25 || (combinedPoints === 25 && fit !== undefined);

/** A suit at the lowest level that is left for it, three at most. Opponents who have bid it are doubled. */
function bidLow(
  { highest, isOurs, isUndoubled }: Bidder,
  suit: Suit,
  doubledUpTo: number,
): number | undefined {
  const [level, strain] = [levelOf(highest), strainOf(highest)];
  if (strain === suit && !isOurs) return level <= doubledUpTo && isUndoubled ? DOUBLE : undefined;
  const lowest = strain < suit ? level : level + 1;
  return lowest <= 3 ? bid(lowest, suit) : undefined;
}

/** A suit that the seat has shown, and in which it holds more than that. */
const repeatSuit: Rule = (bidder) => {
  const { own, cards } = bidder;
  const suit = suits.findLast(
    (shown) => own[lengthShown[shown]] > 0 && cards[shown] > own[lengthShown[shown]],
  );
  return suit && bidLow(bidder, suit, isEnoughForGame(bidder) ? 3 : 2);
};

const showNewSuit: Rule = (bidder) => {
  const { own, cards } = bidder;
  const suit = suits.findLast((hidden) => own[lengthShown[hidden]] === 0 && cards[hidden] >= 4);
  return suit && bidLow(bidder, suit, 2);
};

const searchFit = when(({ fit }) => fit === undefined, firstOf(repeatSuit, showNewSuit));

const gameInMajor: Rule = ({ fit, highest }) =>
  fit && !isMinor(fit) && highest < gameIn(fit) ? gameIn(fit) : undefined;

const game = when(isEnoughForGame, firstOf(gameInMajor, below(threeNoTrump), doubleTheirs, pass));

const partScoreInFit: Rule = ({ fit, highest }) => (fit && highest < bid(3, fit) ? bid(3, fit) : undefined);

const partScoreInNoTrump = when(({ fit, isOurs }) => fit === undefined && isOurs, below(twoNoTrump));

/** Everything after a seat's first call, and after four calls also for a side that has only passed. */
export const laterRounds: Rule = firstOf(
  partnerHasClosed,
  answerAboutAces,
  slamAfterAnswer,
  rebidAfterOneClub,
  tooFewPoints,
  searchFit,
  game,
  partScoreInFit,
  partScoreInNoTrump,
);
