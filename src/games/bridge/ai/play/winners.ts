import type { DeclarerSuit } from "./declarer.ts";

/** How the declaring side takes the tricks that a suit has at its top, in every contract. */

/** The seat can play its winners high without wasting one of the partner's. */
export const isHighFree = (suit: DeclarerSuit): boolean =>
  suit.OwnCount <= suit.PartnerCount || suit.PartnerWinners === 0 || suit.OwnWinners === suit.SideWinners;

export const toPartnersWinner = ({ PartnerWinners, lowest }: DeclarerSuit): number =>
  PartnerWinners > 0 ? lowest : 0;

export const anyWinner = (suit: DeclarerSuit): number =>
  suit.OwnWinners > 0 ? suit.OwnHigh1 : toPartnersWinner(suit);
