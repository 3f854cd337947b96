import { bid } from "../../calls.ts";
import { type Suit, suits } from "../../table.ts";
import { lengthShown } from "./lengthShown.ts";
import {
  clubs,
  diamonds,
  fourNoTrump,
  gameIn,
  hearts,
  isMinor,
  oneClub,
  oneNoTrump,
  sevenNoTrump,
  spades,
  threeNoTrump,
  twoClubs,
  twoNoTrump,
} from "./namedBids.ts";
import { nameNoTrump } from "./nameNoTrump.ts";
import { answerWithEqualSuit, nameSuit } from "./nameSuit.ts";
import {
  below,
  bidOrDouble,
  bidOrDoubleHigher,
  byPoints,
  firstOf,
  forSuits,
  inLongest,
  type Rule,
  type Test,
  upTo,
  when,
} from "./rules.ts";

const longSuitOfWeakHand = (suit: Suit): Rule =>
  when(
    ({ points, cards }) => cards[suit] >= 7 || (cards[suit] === 6 && points >= 4),
    ({ cards }) => {
      const isVeryLong = cards[suit] >= 10 && isMinor(suit);
      return bid(isVeryLong ? 5 : cards[suit] >= 8 ? 4 : 3, suit);
    },
  );

const weakWithLongSuit = when(
  ({ points, highest }) => points <= 10 && highest < oneNoTrump,
  firstOf(...suits.map(longSuitOfWeakHand)),
);

/** The longest suit, a level higher than needed. */
const jumpInSuit: Rule = ({ longest, highest }) => {
  const suit = longest.find((equal) => highest <= bid(1, equal));
  return suit && bid(2, suit);
};
const jumpChoice = firstOf(jumpInSuit, bidOrDouble(twoNoTrump), below(threeNoTrump));

const fourNoTrumpOrDouble = bidOrDoubleHigher(fourNoTrump);
const strongNoTrump = firstOf(upTo(oneClub, twoNoTrump), upTo(twoNoTrump, threeNoTrump), fourNoTrumpOrDouble);

type SuitRules = Readonly<Record<Suit, Rule>>;

const areSpadesEqualToRed: Test = ({ cards }) =>
  cards[spades] === cards[diamonds] || cards[spades] === cards[hearts];

const atOneLevel: SuitRules = {
  ...forSuits((suit) => nameSuit(1, suit)),
  [spades]: nameSuit(1, spades, (bidder) => bidder.cards[spades] >= 5 || !areSpadesEqualToRed(bidder)),
};
const atTwoLevel: SuitRules = forSuits((suit) => nameSuit(2, suit));
const atThreeLevel: SuitRules = forSuits((suit) => nameSuit(3, suit));

/** Where clubs and spades alone are longest, there is nothing but the clubs. */
const clubsOrNothing = (rules: SuitRules): SuitRules => ({
  ...rules,
  [spades]: when(
    (bidder) => bidder.cards[spades] > bidder.cards[clubs] || areSpadesEqualToRed(bidder),
    rules[spades],
  ),
});

const suitToOneClub = inLongest({
  ...clubsOrNothing(atOneLevel),
  [clubs]: firstOf(answerWithEqualSuit(1, clubs), below(twoClubs)),
});
const suitToOneOfSuit = inLongest(atOneLevel);
const suitToOneNoTrump = inLongest(clubsOrNothing(atTwoLevel));
const jumpToOneNoTrump = inLongest(clubsOrNothing(atThreeLevel));
const suitToNoTrumpOverBid = inLongest({
  ...clubsOrNothing(atThreeLevel),
  [clubs]: when(({ longest }) => longest.length === 1, atTwoLevel[clubs], atThreeLevel[clubs]),
});
const suitToStrongHand = inLongest(atThreeLevel);

const raise = (suit: Suit) => firstOf(bidOrDouble(bid(3, suit)), bidOrDouble(bid(4, suit)));

function raiseToGame(suit: Suit): Rule {
  const game = gameIn(suit);
  if (!isMinor(suit)) return bidOrDouble(game);
  return when(({ cards }) => cards[suit] === 4, bidOrDouble(threeNoTrump), below(game));
}

const partnerShows =
  (suit: Suit, cards: number): Test =>
  ({ partner }) =>
    partner[lengthShown[suit]] === cards;

/** The partner has shown four cards of a suit: with four more it is raised. */
const toSuit = (support: (suit: Suit) => Rule, others: (suit: Suit) => Rule): Rule =>
  firstOf(
    ...suits.map((suit) =>
      when(
        partnerShows(suit, 4),
        when(({ cards }) => cards[suit] >= 4, support(suit), others(suit)),
      ),
    ),
  );

const toOneOfSuit = toSuit(
  (suit) => byPoints({ 6: raise(suit), 11: raiseToGame(suit), 19: below(fourNoTrump) }),
  (suit) =>
    byPoints({
      [suit === clubs ? 6 : 7]: suitToOneOfSuit,
      10: nameNoTrump,
      13: jumpChoice,
      18: isMinor(suit) ? fourNoTrumpOrDouble : strongNoTrump,
    }),
);

const toTwoOfSuit = toSuit(
  (suit) =>
    byPoints({
      4: raise(suit),
      7: when(({ cards }) => isMinor(suit) || cards[suit] === 4, raiseToGame(suit)),
      13: fourNoTrumpOrDouble,
    }),
  () => byPoints({ 5: bidOrDouble(twoNoTrump), 8: suitToStrongHand, 13: fourNoTrumpOrDouble }),
);

/** Only for eight cards: a partner who has shown six at the three level is left there. */
const toLongSuit = firstOf(
  ...suits.map((suit) =>
    when(
      partnerShows(suit, 8),
      byPoints({
        13: when(({ cards, highest }) => cards[suit] >= 2 && highest > bid(3, suit), below(bid(4, suit))),
        15: below(gameIn(suit)),
        19: below(bid(6, suit)),
      }),
    ),
  ),
);

/** The answers by the points that the partner's call lets guess, each by the seat's own points. */
const byPartnersPoints: Readonly<Partial<Record<number, Rule>>> = {
  8: toLongSuit,
  12: byPoints({ 8: suitToOneClub, 11: nameNoTrump, 13: jumpChoice, 19: strongNoTrump }),
  13: toOneOfSuit,
  16: byPoints({ 6: suitToOneNoTrump, 10: jumpToOneNoTrump, 16: fourNoTrumpOrDouble }),
  17: byPoints({
    7: suitToNoTrumpOverBid,
    15: firstOf(suitToNoTrumpOverBid, fourNoTrumpOrDouble),
    16: fourNoTrumpOrDouble,
  }),
  18: toTwoOfSuit,
  20: byPoints({ 5: suitToStrongHand, 11: fourNoTrumpOrDouble }),
  25: byPoints({ 5: fourNoTrumpOrDouble }),
  32: byPoints({ 3: below(sevenNoTrump) }),
};

/** The first answer to a partner who has spoken once. */
export const firstResponse: Rule = firstOf(weakWithLongSuit, (bidder) =>
  byPartnersPoints[bidder.partner.GestPoints]?.(bidder),
);
