import { seats } from "../table.ts";
import type { HandView, SuitView } from "./suitViews.ts";

/** A reason to lead a card of a suit; nothing where it doesn't hold. */
type Lead = (suit: SuitView, hand: HandView) => number | undefined;

const when = (isSo: boolean, card: number): number | undefined => (isSo ? card : undefined);

// The reasons

const mastersOf = ({ higher }: SuitView): number => higher.filter((count) => count === 0).length;

/** The own masters draw all cards that the others have. */
const cashSuit: Lead = (suit) => {
  const masters = mastersOf(suit);
  const isEnough = suit.isVoid ? masters >= suit.out : masters > Math.floor(suit.out / 2);
  return when(suit.total > 0 && isEnough, suit.c0);
};

/** From a long suit: masters first, else a card that drives out the higher ones. */
function fromLongSuit({ c0, c2, h0, h1, h2, isVoid, lowest, out, own }: SuitView): number | undefined {
  if (h0 === 0) return out >= 3 && h1 !== 0 ? lowest : c0;
  if (h0 > 3) return undefined;
  if (own < 3) return lowest;
  if (h0 === h1 && isVoid) return c0;
  return h2 <= h0 + 2 ? c2 : lowest;
}

/** The seat has so many cards more than it takes to draw the suit. */
const isLong = ({ isVoid, out, own }: SuitView, more: number): boolean =>
  own > more + (isVoid ? 0 : Math.floor(out / 2));

const longSuit =
  (more: number): Lead =>
  (suit) =>
    isLong(suit, more) ? fromLongSuit(suit) : undefined;

/** So long a suit is led whatever is above it. */
const longestOfAll: Lead = (suit) => (isLong(suit, 3) ? (fromLongSuit(suit) ?? suit.lowest) : undefined);

const keepMaster: Lead = ({ h0, h1, lowest, own }) => when(h0 === 0 && h1 <= 3 && own >= 4, lowest);

/** Drives out the higher cards of a suit that is long enough for it. */
const driveOut =
  (higher: number, least: number): Lead =>
  ({ h0, lowest, own }) =>
    when(h0 === higher && own >= least, lowest);

/** The same from a suit that is just long enough, and that everybody follows. */
const driveOutShort =
  (higher: number, length: number): Lead =>
  ({ h0, isVoid, lowest, own }) =>
    when(h0 === higher && own === length && !isVoid, lowest);

const twoMasters: Lead = ({ c0, h1 }) => when(h1 === 0, c0);
const masterOfFew: Lead = ({ c0, h0, h1, out }) => when(h0 === 0 && h1 === 1 && out <= 2, c0);
const masterAlone: Lead = ({ c0, h0, h1 }) => when(h0 === 0 && h1 !== 1, c0);
const master: Lead = ({ c0, h0 }) => when(h0 === 0, c0);

const longest: Lead = ({ lowest, own }, hand) => when(own === hand.longest, lowest);
const anything: Lead = ({ lowest, own }) => when(own > 0, lowest);

/** Somebody else has no card of the suit, but may have trumps: he ruffs, or another has to. */
const letRuff: Lead = ({ lowest, own, suit }, { hasNone, seat, trumps }) => {
  const canRuff = seats.some(
    (other) => other !== seat && trumps && hasNone(other, suit) && !hasNone(other, trumps.suit),
  );
  return when(own > 0 && canRuff, lowest);
};

/** Soon the seat can ruff the suit itself. */
const getRidOf: Lead = ({ h0, h1, lowest, own, total }) => {
  const isSingle = own === 1 && h0 > 0 && total >= 5;
  const isDouble = own === 2 && total >= 7 && h0 !== 1 && h0 !== 2 && h1 >= 2;
  return when(isSingle || isDouble, lowest);
};

// Their order

/** Rules for the side suits only. */
const aside = (leads: readonly Lead[]): Lead[] =>
  leads.map((lead) => (suit, hand) => (suit === hand.trumps ? undefined : lead(suit, hand)));

const onlyIf = (isSo: (hand: HandView) => boolean, leads: readonly Lead[]): Lead[] =>
  leads.map((lead) => (suit, hand) => (isSo(hand) ? lead(suit, hand) : undefined));

const longSuits = [longestOfAll, longSuit(2), longSuit(1), keepMaster, driveOut(1, 3), driveOut(2, 4)];
const masters = [twoMasters, masterOfFew, masterAlone, master];
const shortSuits = [driveOutShort(1, 2), driveOutShort(2, 3), driveOutShort(3, 4)];

/** The others have as many higher cards as the seat has cards. */
const isSlow = ({ h0, own, total }: SuitView): boolean => total >= 3 && (own === 0 || h0 >= own);
const isPromising = ({ h0, out, own }: SuitView): boolean => h0 < own && out >= 3 && Math.floor(out / 2) > h0;
const count = ({ suits }: HandView, test: (suit: SuitView) => boolean): number => suits.filter(test).length;

const hasTime = (hand: HandView): boolean => hand.size >= 6 && count(hand, isSlow) === 0;
const hasSomeTime = (hand: HandView): boolean =>
  (hand.size >= 7 && count(hand, isSlow) === 1) || (hand.size >= 6 && count(hand, isPromising) >= 2);

/** Nobody has trumps. */
const withoutTrumps: readonly Lead[] = [
  cashSuit,
  ...onlyIf(hasTime, [...longSuits, driveOut(3, 5)]),
  ...onlyIf(hasSomeTime, longSuits),
  ...masters,
  driveOut(1, 3),
  driveOut(2, 4),
  driveOut(3, 5),
  ...shortSuits,
  longest,
];

/** Only the seat itself has trumps. */
const withAllTrumps: readonly Lead[] = [
  ...aside([cashSuit, ...longSuits, driveOut(3, 5), ...masters, ...shortSuits, longest]),
  anything,
];

/** Only others have trumps. */
const againstTrumps: readonly Lead[] = [
  driveOut(1, 3),
  driveOut(2, 4),
  driveOut(3, 5),
  driveOutShort(1, 2),
  driveOutShort(2, 3),
  ...aside([letRuff]),
  driveOutShort(3, 4),
  longest,
];

const withSomeTrumps: readonly Lead[] = [
  ...aside([getRidOf, driveOut(1, 3), driveOut(2, 4), driveOut(3, 5)]),
  driveOutShort(1, 2),
  ...aside([driveOutShort(2, 3), letRuff, driveOutShort(3, 4), longest]),
  anything,
];

function leadsOf({ trumps }: HandView): readonly Lead[] {
  if (!trumps || trumps.total === 0) return withoutTrumps;
  if (trumps.own === trumps.total) return withAllTrumps;
  return trumps.own === 0 ? againstTrumps : withSomeTrumps;
}

// Drawing trumps

/** The cards that the seat has more than it takes to draw the suit. */
const surplus = ({ isVoid, out, own }: SuitView): number => own - (isVoid ? out : Math.floor(out / 2) + 1);

/** A trump, when the seat can draw those of the others and has something to gain from it. */
function drawTrumps({ size, suits, trumps }: HandView): number | undefined {
  if (!trumps || surplus(trumps) < 0 || trumps.total === trumps.own) return undefined;
  const long = suits.reduce((sum, suit) => sum + Math.max(0, surplus(suit)), 0);
  const sideMasters = suits.reduce((sum, suit) => sum + (suit === trumps ? 0 : mastersOf(suit)), 0);
  const tricks = long + sideMasters + surplus(trumps);
  const { c0, c2, h0, lowest, own } = trumps;
  if (h0 !== 0 && tricks < Math.floor((size - own) / 3)) return undefined;
  if (h0 === 0) return c0;
  return own >= 3 ? c2 : lowest;
}

/** The card that the computer leads. */
export function leadCard(hand: HandView): number {
  const { size, suits, trumps } = hand;
  const trump = drawTrumps(hand);
  if (trump !== undefined) return trump;
  // With one card beside them, all trumps are tricks.
  if (trumps && trumps.own > 0 && trumps.own === trumps.total && size - trumps.own === 1) return trumps.c0;
  for (const lead of leadsOf(hand))
    for (const suit of suits) {
      const card = lead(suit, hand);
      if (card !== undefined) return card;
    }
  return 0;
}
