import { row } from "./row.ts";

/** What a position of Gulbara is worth, by how far the game has gone. The rows follow the own way. */
export interface GulbaraWeights {
  /** What a point is worth that the computer holds, and what more with a second checker. */
  readonly one: readonly number[];
  readonly two: readonly number[];
  /** Also behind the other seat's last checker, where a point is in nobody's way. */
  readonly everywhere: boolean;
  /** What each checker is worth in the third and in the last quarter of the way, and off the board. */
  readonly third: number;
  readonly last: number;
  readonly off: number;
  /** What six points in a row are worth, and what more for each point that the other seat has to run from there. */
  readonly wall: number;
  readonly wallStep: number;
  /** What the first six points are worth together. */
  readonly firstSix: number;
}

const rest = { everywhere: false, third: 0, last: 0, off: 0, wall: 0, wallStep: 0, firstSix: 0 };

export const opening: GulbaraWeights = {
  ...rest,
  one: row("50 90 80 70 60 50 40 30 20 10*3 0 50*3 60*2 50 30*2 20*3"),
  two: row("0 30 20 15 10 5 0*3 10 20 15 0 20*2 25*3 30*6"),
  wallStep: 15,
  firstSix: 600,
};

/** The other seat has checkers on the points where the computer's way begins; then they have passed. */
export const early: GulbaraWeights = {
  ...rest,
  one: row("70*4 80*2 70*3 65*2 5 30 80*5 50*3 30*3"),
  two: row("10*4 15*2 10 20 10 20*2 15 20*3 25*3 30*6"),
  wallStep: 33,
};
export const earlyFree: GulbaraWeights = { ...early, wallStep: 40 };

export const middle: GulbaraWeights = {
  ...rest,
  one: row("50*3 60*2 80 70*3 65*2 5 30 60 70 90 100*2 60*6"),
  two: row("0*3 10 15*2 40 30*2 40 20 15 20*3 25*3 30*6"),
  third: 20,
  last: 30,
  wallStep: 50,
};
export const middleFree: GulbaraWeights = { ...middle, wallStep: 33 };

export const late: GulbaraWeights = {
  ...rest,
  one: row("10 20*2 40 50 60 70*3 75*3 30 70*5 60*6"),
  two: row("0*6 20 10 30 40 30 35 20*3 25*3 30*6"),
  third: 25,
  last: 45,
  off: 80,
  wall: 150,
};

/** The computer leads the race; then it doesn't. */
export const leading: GulbaraWeights = {
  ...rest,
  one: row("0*6 10 15 20 25*2 35 30 70*5 60*6"),
  two: row("0*9 5*3 20*3 25*3 30*6"),
  third: 25,
  last: 80,
  off: 100,
  wall: 150,
};
export const trailing: GulbaraWeights = { ...leading, everywhere: true, last: 45 };

export const finish: GulbaraWeights = {
  ...rest,
  one: row("0*12 1 2 3 4 5 6 10 20 30 40 50 60"),
  two: row("0*18 1 2 3 4 5 6"),
  everywhere: true,
  third: 10,
  last: 45,
  off: 120,
};
