import { row } from "./row.ts";

/** What a position of Tapa is worth, by how far the game has gone. The rows follow the own way. */
export interface TapaWeights {
  /** What each roll costs that reaches a lone checker. */
  readonly blot: readonly number[];
  /** What a point held with two checkers or more is worth, and the reserve likewise. */
  readonly point: readonly number[];
  readonly reserve: number;
  /** What it is worth to hold an enemy there. */
  readonly pin: readonly number[];
  /** From the fourth on, each checker on a point costs the point's worth divided by this. */
  readonly crowding: number;
  /** What each checker in the reserve costs. */
  readonly waiting: number;
  /** So many more checkers on an enemy count as the pin once more. */
  readonly guards: number;
  /** What each checker costs that has gone past an enemy pinned at home. */
  readonly passed: number;
  /** What each checker at home is worth. */
  readonly home: number;
  /** What every position is worth beforehand. */
  readonly bonus: number;
}

const rest = { crowding: 3.5, waiting: 15, guards: 5, passed: 0, home: 0, bonus: 0 };

export const opening: TapaWeights = {
  ...rest,
  blot: row("80 10*3 8*3 7*3 6*4 5*5 4*2 3*2 1"),
  point: row("6 8 10 12 14 30 40 50 60 70 80 90*2 80*3 70 60 40 30 20*2 10 0"),
  reserve: 0,
  pin: row("4*4 6*2 20 30 40 50 60 100 120 140 170 200 250 500 800 1200 2000 4000 7000 15000"),
  crowding: 2.8,
  waiting: 3,
};

export const early: TapaWeights = {
  ...rest,
  blot: row("100 50 40 25 20 25 12*2 10*6 5*6 3*2 2 1"),
  point: row("0 6 8 10 14 30 40 50 60 70 80 90 100 120 100*2 80 60 40 30 20*2 10 0"),
  reserve: -10,
  pin: row("4*4 6*2 40 50 60 70 80 100 120 140 170 200 250 500 1200 1800 2500 4000 7000 15000"),
  crowding: 3,
  waiting: 7,
};

/** By how the computer stands against the other seat. */
interface Standings {
  readonly even: TapaWeights;
  readonly worse: TapaWeights;
  readonly better: TapaWeights;
}

export const middle: Standings = {
  even: {
    ...rest,
    blot: row("120 80 70 60 50*2 20*3 15*3 10*6 5*5 1"),
    point: row("0*3 10 14 30 40 50 60 70 80 90 100 120 100*2 80 60 40 30 20*2 10 0"),
    reserve: -15,
    pin: row("10 15*2 20*2 25 40 50 60 70 80 100 120 140 170 200 250 500 1200 1800 2500 4000 7000 15000"),
    passed: 10,
  },
  worse: {
    ...rest,
    blot: row("80 40 30*2 20*2 12*2 10*4 5*6 2*3 1*3"),
    point: row("0*2 2 5 14 60 70 100*2 120*2 140 180 150 130 120 100 60 40 30*2 20 10 0"),
    reserve: -15,
    pin: row("14*2 24*2 36*2 140 150 160 170 180 200 220 240 270 300 350 700 1000 1500 2000 4000 7000 15000"),
    passed: 10,
  },
  better: {
    ...rest,
    blot: row("180 120 100 90 80 70 45 40 35 30*3 15*6 10*5 1"),
    point: row("0 6 8 10 14 30 40 50 60 70 80 90 100 120 100*2 80 60 40 30 20*2 10 0"),
    reserve: -15,
    pin: row("15*2 20*3 30 40 50 60 70 80 100 120 140 170 200 250 500 1200 1800 2500 4000 7000 15000"),
    passed: 10,
  },
};

export const late: Standings = {
  even: {
    ...rest,
    blot: row("120 80 70 60 50*2 20*3 15*3 10*6 5*5 1"),
    point: row("-20 -10*2 0*3 10 20 30 40 80 90 100 120 100*2 80 60 40 30 20*2 10 0"),
    reserve: -30,
    pin: row("5*3 10*3 20*4 30 80 100 120 150 180 250 500 1200 1800 2500 4000 7000 15000"),
    guards: 3,
    passed: 15,
  },
  worse: {
    ...rest,
    blot: row("80 40 30*2 20*2 12*2 10*4 5*6 2*3 1*3"),
    point: row("-20 -10 -5 0*3 25 50 100 120*2 140 100 60 50*2 40 20*5 10 0"),
    reserve: -30,
    pin: row("14*2 24*2 66*2 140 150 160 170 180 200 220 240 270 300 350 500 1200 1800 2000 4000 7000 15000"),
    guards: 3,
    passed: 20,
  },
  better: {
    ...rest,
    blot: row("280 160 130 90 60 50 45 40 35 30*3 25*6 10*5 1"),
    point: row("-15 -10 -5 0*3 10 20 30 40 50 60 70 80*2 70 60 50 40 30 20*2 10 0"),
    reserve: -30,
    pin: row("5*2 10*3 20*3 25*2 55*2 70*3 100 150 250 1200 1800 2500 4000 7000 15000"),
    guards: 3,
    passed: 15,
  },
};

const finish = {
  ...rest,
  blot: row("280 160 130 90*3 70*2 65 60*3 25*6 10*5 1"),
  point: row("-60 -50 -40 -30 -20 -10 0*18"),
  reserve: -80,
};

/** Nobody is pinned, or only far from home. */
export const loose: TapaWeights = {
  ...finish,
  pin: row("5*2 10*3 20*3 25*2 55*2 70*3 200 350 450 1000 1500 3000 4000 7000 15000"),
  waiting: 35,
  guards: 3,
  passed: 15,
  home: 30,
};

export const bothPinned: TapaWeights = {
  ...finish,
  pin: row("35*2 50*3 120*3 125*2 155*2 270*3 400 450 550 2000 2500 4000 6000 7000 15000"),
  guards: 2,
  passed: 40,
  bonus: 60,
};

/** The computer holds an enemy near home. */
export const holding: TapaWeights = {
  ...finish,
  pin: row("5*2 10*3 20*3 25*2 55*2 70*3 200 350 450 2000 2500 4000 5000 7000 15000"),
  guards: 2,
  passed: 70,
};

export const otherwise: TapaWeights = { ...loose, guards: 2 };
