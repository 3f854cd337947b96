import { callerOf, callOf, isBid, strainOf } from "../../calls.ts";
import { HAND, NO_TRUMP, partnerOf, type Seat } from "../../table.ts";
import { type DefendedSuit, type DefenceRule, type DefenceTurn, inSuits } from "./defence.ts";
import { firstCard, firstOf, when } from "./rule.ts";
import { firstInHand } from "./turn.ts";

/** How defenders lead. */

const isOpening = ({ table }: DefenceTurn) => table.hand === 0;
const isLater = ({ table }: DefenceTurn) => table.hand > 0;

/** The sure tricks defeat the contract, or are all that is left. */
function isCashTime({ suits, table, DeclarerTricks }: DefenceTurn): boolean {
  const OwnTopTotal = suits.reduce((sum, { OwnTopRun }) => sum + OwnTopRun, 0);
  return OwnTopTotal + table.hand - DeclarerTricks > 7 - table.level || OwnTopTotal === HAND - table.hand;
}

/** Trumps too, and only suits that the dummy can't ruff. */
const cashOut = when(isCashTime, ({ suits, trumps }: DefenceTurn) =>
  firstCard(suits, ({ OwnTopRun, DummyCount, OwnHigh1 }) =>
    OwnTopRun > 0 && (DummyCount > 0 || trumps.DummyCount === 0) ? OwnHigh1 : 0,
  ),
);

const runSuit = inSuits(({ OwnTopRun, halfHidden, DummyCount, OwnHigh1 }) =>
  OwnTopRun >= 3 || (OwnTopRun >= halfHidden && OwnTopRun >= DummyCount) ? OwnHigh1 : 0,
);

/** The suits that a seat has bid, in the order of the auction. */
const BidSuits = ({ table, suits }: DefenceTurn, seat: Seat): DefendedSuit[] =>
  table.Anon.filter((code) => callerOf(code) === seat)
    .map(callOf)
    .filter((call) => isBid(call) && strainOf(call) < NO_TRUMP)
    .map((call) => suits[strainOf(call)]);

const master = (suit: DefendedSuit): number => (suit.isOwn(1) ? suit.OwnHigh1 : 0);

/** A low card from at most two without the two best of the suit. */
const fromShort = (suit: DefendedSuit): number =>
  suit.OwnCount <= 2 && !suit.isOwn(1) && !suit.isOwn(2) ? suit.lowest : 0;

const masterOrShort = (suit: DefendedSuit): number => master(suit) || fromShort(suit);

const partnersSuit: DefenceRule = (turn) => firstCard(BidSuits(turn, partnerOf(turn.seat)), masterOrShort);

const dummysSuit: DefenceRule = (turn) => firstCard(BidSuits(turn, turn.dummy), masterOrShort);

const aroundDeclarersSuit: DefenceRule = (turn) =>
  firstCard(BidSuits(turn, turn.DeclarerSeat), (bid) => {
    const others = turn.sideSuits.filter((suit) => suit !== bid);
    return master(bid) || firstCard(others, fromShort);
  });

const fromFive = inSuits((suit) => {
  if (suit.OwnCount < 5) return 0;
  return suit.isOwn(1) && suit.isOwn(2) ? suit.OwnHigh1 : suit.lowest;
});

/** Through the dummy's high cards, or towards its weakness. */
const atDummy = inSuits((suit, { DummyOnLeft }) => {
  const { SuitLeft, DummyCount, isDummys, lowest } = suit;
  const elsewhere = SuitLeft - DummyCount;
  const isWeak = DummyCount <= 1 || (!isDummys(2) && !isDummys(3));
  const isStrong = (isDummys(1) && elsewhere >= 4) || (isDummys(2) && (elsewhere >= 6 || !isDummys(1)));
  return (DummyOnLeft ? isStrong : isWeak) ? lowest : 0;
});

const fromLength = inSuits(({ OwnCount, halfHidden, DummyCount, lowest }) =>
  OwnCount > halfHidden && OwnCount > DummyCount ? lowest : 0,
);

const fromLongest: DefenceRule = ({ sideSuits }) =>
  sideSuits.reduce((best, suit) => (suit.OwnCount > best.OwnCount ? suit : best)).lowest;

/** At no trump, and once all trumps have been played. */
const withoutTrumps = firstOf(
  cashOut,
  runSuit,
  partnersSuit,
  when(isOpening, dummysSuit, aroundDeclarersSuit, fromFive),
  when(isLater, atDummy, fromLength),
  fromLongest,
);

/** From one or two cards of a suit that is long elsewhere, to ruff it later. */
const toOwnRuff = inSuits((suit, { trumps }) => {
  const { OwnCount, SuitLeft, isOwn } = suit;
  const isSingle = OwnCount === 1 && SuitLeft >= 3 && !isOwn(2);
  const isDouble = OwnCount === 2 && SuitLeft >= 7 && !isOwn(2) && !isOwn(3);
  return trumps.OwnCount > 0 && (isSingle || isDouble) ? master(suit) || suit.lowest : 0;
});

const safeMaster = inSuits((suit) => (suit.isOwn(2) || suit.SuitLeft <= 8 ? master(suit) : 0));

const partnersSuitPastDummy: DefenceRule = (turn) =>
  firstCard(
    BidSuits(turn, partnerOf(turn.seat)).filter(({ isDummys }) => !isDummys(1) && !isDummys(3)),
    masterOrShort,
  );

const withTrumps = firstOf(
  when(isOpening, toOwnRuff, partnersSuit, dummysSuit, aroundDeclarersSuit),
  cashOut,
  runSuit,
  when(isLater, safeMaster, partnersSuitPastDummy, atDummy),
  firstInHand,
);

export const defenceLead: DefenceRule = (turn) =>
  turn.trumps.SuitLeft === 0 ? withoutTrumps(turn) : withTrumps(turn);
