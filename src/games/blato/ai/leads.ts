import {
  anything,
  cashSuit,
  cashTrumps,
  driveOut,
  driveOutShort,
  getRidOf,
  type Lead,
  letRuff,
  longest,
  longSuits,
  masters,
  mastersOf,
} from "./leadReasons.ts";
import type { HandView, SuitView } from "./suitViews.ts";

/** Rules for the side suits only. */
const aside = (leads: readonly Lead[]): Lead[] =>
  leads.map((lead) => (suit, hand) => (suit === hand.trumps ? undefined : lead(suit, hand)));

const onlyIf = (isSo: (hand: HandView) => boolean, leads: readonly Lead[]): Lead[] =>
  leads.map((lead) => (suit, hand) => (isSo(hand) ? lead(suit, hand) : undefined));

const drives = [driveOut(1, 3), driveOut(2, 4), driveOut(3, 5)];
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
  ...drives,
  ...shortSuits,
  longest,
];

/** Only the seat itself has trumps. */
const withAllTrumps: readonly Lead[] = [
  cashTrumps,
  ...aside([cashSuit, ...longSuits, driveOut(3, 5), ...masters, ...shortSuits, longest]),
  anything,
];

/** Only others have trumps. */
const againstTrumps: readonly Lead[] = [
  ...drives,
  driveOutShort(1, 2),
  driveOutShort(2, 3),
  letRuff,
  driveOutShort(3, 4),
  longest,
];

const withSomeTrumps: readonly Lead[] = [
  ...aside([getRidOf, ...drives]),
  driveOutShort(1, 2),
  ...aside([driveOutShort(2, 3), letRuff, driveOutShort(3, 4), longest]),
  anything,
];

function leadsOf({ trumps }: HandView): readonly Lead[] {
  if (!trumps || trumps.total === 0) return withoutTrumps;
  if (trumps.own === trumps.total) return withAllTrumps;
  return trumps.own === 0 ? againstTrumps : withSomeTrumps;
}

/** The cards that the seat has more than it takes to draw the suit. */
const surplus = ({ isVoid, out, own }: SuitView): number => own - (isVoid ? out : Math.floor(out / 2) + 1);

/** A trump, when the seat can draw those of the others and has something to gain from it. */
function drawTrumps({ size, suits, trumps }: HandView): number | undefined {
  if (!trumps || surplus(trumps) < 0 || trumps.total === trumps.own) return undefined;
  const { c0, c2, h0, lowest, own } = trumps;
  if (h0 === 0) return c0;
  const long = suits.reduce((sum, suit) => sum + Math.max(0, surplus(suit)), 0);
  const sideMasters = suits.reduce((sum, suit) => sum + (suit === trumps ? 0 : mastersOf(suit)), 0);
  const tricks = long + sideMasters + surplus(trumps);
  if (tricks < Math.floor((size - own) / 3)) return undefined;
  return own >= 3 ? c2 : lowest;
}

/** The card that the computer leads. */
export function leadCard(hand: HandView): number {
  const trump = drawTrumps(hand);
  if (trump !== undefined) return trump;
  for (const lead of leadsOf(hand))
    for (const suit of hand.suits) {
      const card = lead(suit, hand);
      if (card !== undefined) return card;
    }
  return 0;
}
