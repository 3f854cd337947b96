import { AddToDetails, SortCards, withHand } from "./cards.ts";
import { Check2040_2, Strelka, talonMove, TRUMP_NINE } from "./rules.ts";
import { isOver } from "./scoring.ts";
import {
  handOf,
  OPEN_TRUMP,
  otherSeat,
  Phase,
  type Points,
  type SantaseTable,
  type Seat,
  TALON,
} from "./table.ts";

/** How a deal goes on. These functions only tell what changes: the game object shows it, each step in its time. */

type Changes = Partial<SantaseTable>;

const noTrick = { ParviPuska: 0, VtoriPuska: 0, strelka: 0, melded: 0 } as const;

/** A deal whose cards lie in these slots, from 1 on, before they are dealt. */
export const newDeal = (k: readonly number[], starter: number): SantaseTable => ({
  k,
  Faza: Phase.dealing,
  Naddavane: Math.floor(k[OPEN_TRUMP] / 10),
  hand: 0,
  KoiPuskaParvi: starter,
  KoiENaRed: starter,
  ...noTrick,
  points: [0, 0],
  close: 0,
  vz: [],
  kd: [],
});

/** The winner of a trick has drawn a card, and the other seat has not yet. */
const isDrawing = (table: SantaseTable): boolean => {
  const { Faza, KoiPuskaParvi: winner, ParviPuska } = table;
  const isLonger = handOf(table, winner).length > handOf(table, otherSeat(winner)).length;
  return Faza === Phase.open && ParviPuska === 0 && isLonger;
};

/** The seat whose move everybody waits for, 0 while something follows by itself or the deal is over. */
export function awaitedSeat(table: SantaseTable): Seat | 0 {
  const isWaiting = table.Faza >= Phase.open && table.VtoriPuska === 0 && !isDrawing(table);
  return isWaiting && !isOver(table) ? (table.KoiENaRed as Seat) : 0;
}

/** A card by its place in the hand, or what the leader does with the talon before it. */
export type Move = number | "exchange" | "close";

/** What a move of the seat on turn changes; nothing if it can't be made. */
export function afterMove(table: SantaseTable, move: Move): Changes | undefined {
  const seat = table.KoiENaRed;
  if (typeof move === "number") return layCard(table, seat, move);
  if (talonMove(table, seat) !== move) return undefined;
  return move === "close" ? { Faza: Phase.closed, close: seat } : { k: exchange(table, seat) };
}

const score = ([ours, theirs]: Points, seat: number, points: number): Points =>
  seat === 1 ? [ours + points, theirs] : [ours, theirs + points];

/** A marriage counts as soon as one of its cards is led. */
function layCard(table: SantaseTable, seat: number, place: number): Changes | undefined {
  const hand = handOf(table, seat);
  const card = hand[place - 1];
  if (!card) return undefined;
  const melded = Check2040_2(table, card, seat);
  const left = hand.filter((other) => other !== card);
  const changes = {
    k: withHand(table.k, seat, left),
    kd: [...table.kd, AddToDetails(table, card)],
    points: score(table.points, seat, melded),
  };
  if (table.ParviPuska > 0) return { ...changes, VtoriPuska: card };
  return { ...changes, ParviPuska: card, melded, KoiENaRed: otherSeat(seat) };
}

function exchange(table: SantaseTable, seat: number): readonly number[] {
  const trump = table.k[OPEN_TRUMP];
  const hand = handOf(table, seat).map((card) => (card === TRUMP_NINE ? trump : card));
  const k = withHand(table.k, seat, hand);
  k[OPEN_TRUMP] = TRUMP_NINE;
  return k;
}

/** What follows by itself: play begins, a full trick is won and then taken, and both draw, the winner first. */
export function nextStep(table: SantaseTable): Changes | undefined {
  if (table.Faza === Phase.dealt) return { Faza: Phase.open, k: SortCards(table.k, table.Naddavane) };
  if (table.strelka > 0) return takeTrick(table, table.strelka);
  if (table.VtoriPuska > 0) return winTrick(table);
  return isDrawing(table) ? draw(table, otherSeat(table.KoiPuskaParvi)) : undefined;
}

function winTrick(table: SantaseTable): Changes {
  const { winner, points } = Strelka(table);
  return {
    hand: table.hand + 1,
    strelka: winner,
    vz: [...table.vz, winner],
    points: score(table.points, winner, points),
  };
}

function takeTrick(table: SantaseTable, winner: number): Changes {
  const changes = { ...noTrick, KoiPuskaParvi: winner, KoiENaRed: winner };
  return table.Faza === Phase.open && !isOver(table) ? { ...changes, ...draw(table, winner) } : changes;
}

/** The seat takes the next card of the talon, of which the open trump is the last. */
function draw({ k }: SantaseTable, seat: number): Changes {
  const [next, ...covered] = k.slice(TALON, OPEN_TRUMP);
  const trump = k[OPEN_TRUMP];
  const left = [...k.slice(0, TALON), ...covered, 0, next > 0 ? trump : 0];
  return {
    k: withHand(left, seat, [...handOf({ k }, seat), next || trump]),
    Faza: next > 0 ? Phase.open : Phase.closed,
  };
}

/** The table when nothing more follows by itself. */
function settled(table: SantaseTable): SantaseTable {
  const changes = nextStep(table);
  return changes ? settled({ ...table, ...changes }) : table;
}

/** The table once these moves have been made, too. */
export const afterMoves = (table: SantaseTable, moves: readonly Move[]): SantaseTable =>
  moves.reduce((now, move) => settled({ ...now, ...afterMove(now, move) }), settled(table));
