import { NO_TRUMPS, type Suit } from "../table.ts";
import { rankOf, side, strongest, suits } from "./ranks.ts";
import { firstOf, type Rule, type Turn } from "./turn.ts";

/** The first card of that rank in a side suit that passes the test. */
const cardOf =
  (rank: number, test: (turn: Turn, card: number, suit: Suit) => boolean): Rule =>
  (turn) => {
    const found = suits.find((suit) => {
      const card = 10 * suit + rank;
      return turn.holds(card) && test(turn, card, suit);
    });
    return found ? 10 * found + rank : 0;
  };

/** A single card that a higher one could capture later. */
const bare = (rank: number): Rule =>
  cardOf(rank, (turn, card, suit) => turn.own(suit) === 1 && !turn.isTopLeft(card));

const backed = (rank: number): Rule =>
  cardOf(rank, (turn, card, suit) => turn.own(suit) > 1 && turn.isBacked(card));

const backedOrLast = (rank: number): Rule =>
  cardOf(
    rank,
    (turn, card, suit) => turn.own(suit) > 1 && (turn.isBacked(card) || turn.nextBelow(card) === 0),
  );

/** An ace only when it may yet be ruffed. */
const aceInDanger: Rule = (turn) =>
  turn.hand > 5 || turn.opponentBid(turn.contract)
    ? cardOf(side.ace, (_, card) => turn.isBacked(card))(turn)
    : 0;

const fromSideSuits = firstOf(
  bare(side.ten),
  aceInDanger,
  bare(side.king),
  bare(side.queen),
  bare(side.jack),
  backed(side.ten),
  backed(side.king),
  backedOrLast(side.queen),
  backedOrLast(side.jack),
);

/** Without side suits: the highest single card that is beaten, unless it is a seven or an eight. */
const beatenSingle: Rule = (turn) =>
  strongest(
    suits
      .filter((suit) => turn.own(suit) === 1)
      .map((suit) => turn.highest(suit))
      .filter((card) => rankOf(card) > 2 && !turn.isMaster(card)),
  );

/** A high card for a trick that the seat's side takes, when it holds no card of the suit led; 0 for none. */
export const PuskDrBMaxCard: Rule = (turn) =>
  turn.contract < NO_TRUMPS ? fromSideSuits(turn) : beatenSingle(turn);
