import { row } from "./row.ts";

/** What a position is worth while both sides still have to pass each other. */
export interface ContactWeights {
  /** They hold from this lead in the race on. */
  readonly lead: number;
  readonly bar: number;
  readonly race: number;
  /** Along the own way: what a lone checker risks, what two or more hold, and what each checker costs. */
  readonly blot: readonly number[];
  readonly made: readonly number[];
  readonly checker: readonly number[];
}

interface Band {
  /** The least pips that the computer has still to run. */
  readonly pips: number;
  readonly cases: readonly ContactWeights[];
}

export const contact: readonly Band[] = [
  {
    pips: 121,
    cases: [
      {
        lead: 50,
        bar: 10,
        race: 4,
        blot: row("3*3 5*3 25 55*2 60 70*2 130*3 220*3 300*6"),
        made: row("0*8 10*8 20 40 120*6"),
        checker: row("90 85 80 75 70 65 40*5 15*4 10*3 0*6"),
      },
      {
        lead: 20,
        bar: 20,
        race: 7,
        blot: row("3*3 5*3 15 45 50 60 70*2 130*4 170 200 250*6"),
        made: row("0 10*10 20*4 30 40 70 120*6"),
        checker: row("65 60 55 50 45 40 15*5 10 6*3 4*3 0*6"),
      },
      {
        lead: -19,
        bar: 30,
        race: 8,
        blot: row("3*3 5*3 10 50*3 55 60 105 110 115 120 125 130 220*6"),
        made: row("0 10*10 20*4 30 40 75 100*6"),
        checker: row("55 53 50 45 40 35 10*5 6 4*3 2*3 0*6"),
      },
      {
        lead: -49,
        bar: 50,
        race: 13,
        blot: row("3*3 5*3 10 55*2 60*3 80*6 150*6"),
        made: row("0 10*10 20*4 30 50 80 120*6"),
        checker: row("26 24 22 20 17 15 5*3 0*15"),
      },
      {
        lead: -Infinity,
        bar: 80,
        race: 20,
        blot: row("3*3 5*3 7 25*6 75*5 100*6"),
        made: row("0 10*10 20*4 40 60 80 140*6"),
        checker: row("-80 -75 -60 -35 -30 0*19"),
      },
    ],
  },
  {
    pips: 91,
    cases: [
      {
        lead: 40,
        bar: 10,
        race: 4,
        blot: row("3*3 5*3 45 75*2 80*3 200*3 220*3 320*6"),
        made: row("0*8 10*8 20 40 120*6"),
        checker: row("90 85 80 75 70 65 40*5 15*4 10*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: 20,
        bar: 20,
        race: 7,
        blot: row("3*3 5*3 15 25 55 60*3 140*5 200 260*6"),
        made: row("0 10*9 1 20*4 30 40 70 120*6"),
        checker: row("70 65 60 55 50 45 15*5 10 6*3 4*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -19,
        bar: 20,
        race: 8,
        blot: row("3*3 5*3 15 50 55 60 70*2 120*6 230*6"),
        made: row("0 10*10 20*4 30 40 70 100*6"),
        checker: row("55 50 45 40 35 30 10*5 6 4*3 2*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -39,
        bar: 40,
        race: 10,
        blot: row("3*3 5*3 7 25*2 30*3 80*6 150*6"),
        made: row("0 10*10 20*4 30 50 80 120*6"),
        checker: row("23 21 19 17 16 15 5*3 0*9 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -Infinity,
        bar: 60,
        race: 13,
        blot: row("3*3 5*3 7 15*6 25*5 90*6"),
        made: row("0 10*10 20*4 40 60 80 140*6"),
        checker: row("-80 -75 -60 -35 -30 0*13 -6 -7 -8 -9 -10 -11"),
      },
    ],
  },
  {
    pips: 61,
    cases: [
      {
        lead: 35,
        bar: 5,
        race: 4,
        blot: row("3*3 5*3 35 65*2 180*3 300*3 320*2 220 560*6"),
        made: row("0*8 10*8 20 40 130*6"),
        checker: row("120 105 100 85 80 75 40*5 15*4 10*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: 15,
        bar: 10,
        race: 7,
        blot: row("3*3 5*3 35 75*2 80*3 190*5 200 280*6"),
        made: row("0 10*10 20*4 30 40 70 120*6"),
        checker: row("105 95 80 75 70 55 15*5 10 6*3 4*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -14,
        bar: 30,
        race: 8,
        blot: row("3*3 5*3 20 45 55 60*3 130*6 240*6"),
        made: row("0 10*10 20*4 30 40 70 100*6"),
        checker: row("55 50 45 40 35 30 10*5 6 4*3 2*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -34,
        bar: 50,
        race: 13,
        blot: row("3*3 5*3 7 25*2 30*3 60*6 200*6"),
        made: row("0 10*10 20*4 30 50 80 120*6"),
        checker: row("-70 -65 -50 -35 -30 0*13 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -Infinity,
        bar: 80,
        race: 20,
        blot: row("3*3 5*3 7 15*6 25*5 100*6"),
        made: row("0 10*10 20*4 40 60 80 140*6"),
        checker: row("-100 -85 -70 -65 -30 0*13 -6 -7 -8 -9 -10 -11"),
      },
    ],
  },
  {
    pips: 0,
    cases: [
      {
        lead: 25,
        bar: 10,
        race: 4,
        blot: row("3*3 5*3 55 85*2 90*3 200*3 220*3 460*6"),
        made: row("0*8 10*8 20 40 150*6"),
        checker: row("120 105 90 85 80 75 40*5 15*4 10*3 0*6"),
      },
      {
        lead: 10,
        bar: 20,
        race: 7,
        blot: row("3*3 5*3 40 65*2 80*3 190*5 200 330*6"),
        made: row("0 10*10 20*4 30 40 70 100*6"),
        checker: row("100 85 80 75 70 45 15*5 10 6*3 4*3 0*6"),
      },
      {
        lead: -9,
        bar: 30,
        race: 8,
        blot: row("3*3 5*3 25 55*2 60*3 170*3 220*3 300*6"),
        made: row("0 10*10 20*4 30 40 70 100*6"),
        checker: row("80 65 50 45 40 35 10*5 6 4*3 2*3 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -24,
        bar: 50,
        race: 13,
        blot: row("3*3 5*3 7 25*2 30*3 40*6 120*6"),
        made: row("0 10*10 20*4 30 50 80 120*6"),
        checker: row("-80 -75 -70 -55 -40 0*13 -6 -7 -8 -9 -10 -11"),
      },
      {
        lead: -Infinity,
        bar: 80,
        race: 20,
        blot: row("3*3 5*3 7 15*6 25*5 100*6"),
        made: row("0 10*10 20*4 40 60 80 140*6"),
        checker: row("-100 -85 -80 -75 -30 0*2 8 10*7 0*9"),
      },
    ],
  },
];

/** What a checker is worth on each point once the sides have passed each other. */
export const race = row("-200*3 -180 -160 -130 -100 -50 -40 -30 -20 -10 10 20 30 40 45 50 100*6");
