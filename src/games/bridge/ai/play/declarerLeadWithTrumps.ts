import { HAND } from "../../table.ts";
import { developAny, towardsBrokenTenace, towardsTenace } from "./develop.ts";
import { firstOf, when } from "./rule.ts";
import { inSuits, low, type DeclarerRule, type DeclarerSuit, type DeclarerTurn } from "./declarer.ts";
import { firstInHand } from "./turn.ts";
import { anyWinner, isHighFree, toPartnersWinner } from "./winners.ts";

/** How declarer and dummy lead in a suit contract. */

/** A suit that the partner can ruff, and with no more trumps than the seat's own. */
const toPartnersRuff = low(
  ({ PartnerCount, OverOwn1 }, { trumps }) =>
    PartnerCount === 0 && OverOwn1 > 0 && trumps.PartnerCount > 0 && trumps.PartnerCount <= trumps.OwnCount,
);

/** One hand has trumps enough to draw those of the opponents. */
const drawTrumps: DeclarerRule = ({ trumps }) => {
  const { OpposingCount, halfOpposing, longer, SideWinners, OverOwn1, OverPartner1, OwnHigh1 } = trumps;
  if (OpposingCount === 0 || longer <= halfOpposing) return 0;
  const isOwnMaster = OverOwn1 === 0 && OverPartner1 > 0;
  return isOwnMaster && SideWinners >= halfOpposing ? OwnHigh1 : trumps.lowest;
};

const cashSuits = inSuits((suit, { trumps }) => {
  const { OwnWinners, PartnerCount, OwnHigh1, lowest } = suit;
  if (PartnerCount === 0 && OwnWinners === 0 && trumps.PartnerCount > 0) return lowest;
  return OwnWinners > 0 && isHighFree(suit) ? OwnHigh1 : toPartnersWinner(suit);
});

const cashTrumps: DeclarerRule = ({ trumps }) => anyWinner(trumps);

const cashOut = firstOf(cashSuits, cashTrumps);

/** No trump is out, and the sure tricks are enough for the contract, or are all that is left. */
const isCashTime = ({ trumps, SideWinnerTotal, isMade, table }: DeclarerTurn) =>
  trumps.OpposingCount === 0 && SideWinnerTotal > 0 && (isMade || SideWinnerTotal === HAND - table.hand);

/** The winners of a suit, a low card first where the shorter hand has some. */
const runSuit = (suit: DeclarerSuit): number => {
  const { OwnWinners, PartnerWinners, SideWinners, OwnCount, PartnerCount, lowest } = suit;
  const isShortFirst = PartnerCount < OwnCount && PartnerWinners > 0 && OwnWinners < SideWinners;
  return isShortFirst ? lowest : anyWinner(suit);
};

const runSolidSuit = inSuits((suit) =>
  suit.SideWinners > suit.halfOpposing || Math.min(suit.OwnCount, suit.PartnerCount) <= suit.SideWinners
    ? runSuit(suit)
    : 0,
);

const toAnyRuff = low(({ PartnerCount }, { trumps }) => PartnerCount === 0 && trumps.PartnerCount > 0);

/** The seat can ruff a suit of the partner's, and the partner has an entry to lead it. */
function RuffChance({ sideSuits, trumps }: DeclarerTurn): boolean {
  const canRuff = sideSuits.some(({ OwnCount, PartnerCount }) => OwnCount === 0 && PartnerCount > 0);
  const hasSideEntry = sideSuits.some(({ OwnCount, PartnerWinners }) => OwnCount > 0 && PartnerWinners > 0);
  const hasTrumpEntry = trumps.PartnerCount > 1 && trumps.PartnerWinners > 0;
  return trumps.OwnCount > 0 && canRuff && (hasSideEntry || hasTrumpEntry);
}

/** The shorter hand of a suit has trumps for its later rounds. */
const runSuitToRuff = inSuits((suit, { trumps }) => {
  const { OwnCount, PartnerCount, SideWinners } = suit;
  const ownRuff = OwnCount < SideWinners && OwnCount < PartnerCount && trumps.OwnCount > 0;
  const partnersRuff = PartnerCount < OwnCount && trumps.PartnerCount > 0;
  return ownRuff || partnersRuff ? runSuit(suit) : 0;
});

const develop = firstOf(
  runSolidSuit,
  toAnyRuff,
  towardsTenace,
  when((turn) => !RuffChance(turn), runSuitToRuff, towardsBrokenTenace),
  developAny,
);

const cashOrDevelop: DeclarerRule = (turn) => (isCashTime(turn) ? cashOut(turn) : develop(turn));

export const declarerLeadWithTrumps = firstOf(toPartnersRuff, drawTrumps, cashOrDevelop, firstInHand);
