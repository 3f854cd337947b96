import { isBid, levelOf, PASS, strainOf } from "../../calls.ts";
import { NO_TRUMP, type PlayerInfo, type Suit } from "../../table.ts";
import { gameIn, isMinor } from "./namedBids.ts";

/** A call as the others hear it. */
export interface Heard {
  readonly call: number;
  /** The bid itself; a double or redouble means the bid that it is about. */
  readonly meant: number;
  /** The highest bid before the call. */
  readonly highest: number;
  readonly partner: PlayerInfo;
  /** The suit in which the partner has shown four cards and no more. */
  readonly partnersSuit: Suit | undefined;
  /** The caller has bid one club just before. */
  readonly isAfterOneClub: boolean;
}

export type Test = (heard: Heard) => boolean;

export const pass: Test = ({ call }) => call === PASS;

export const means =
  (...bids: readonly number[]): Test =>
  ({ meant }) =>
    bids.includes(meant);

export const meansSuit =
  (level: number): Test =>
  ({ meant }) =>
    levelOf(meant) === level && strainOf(meant) !== NO_TRUMP;

/** The call is the bid itself, not a double or redouble. */
export const itself =
  (test: Test): Test =>
  (heard) =>
    isBid(heard.call) && test(heard);

// What lay before the call.

export const from =
  (bid: number): Test =>
  ({ highest }) =>
    highest >= bid;

export const below =
  (bid: number): Test =>
  ({ highest }) =>
    highest < bid;

export const upTo =
  (bid: number): Test =>
  ({ highest }) =>
    highest <= bid;

/** The same suit was to be had a level lower. */
export const isJump: Test = ({ highest, meant }) => highest <= meant - 10;

// How the suit stands to the partner's.

export const inPartnersSuit: Test = ({ meant, partnersSuit }) => strainOf(meant) === partnersSuit;

export const inOtherSuit: Test = (heard) => !inPartnersSuit(heard);

export const gameInPartnersSuit: Test = ({ meant, partnersSuit }) =>
  partnersSuit !== undefined && meant === gameIn(partnersSuit);

export const inMinor: Test = ({ meant }) => isMinor(strainOf(meant));
