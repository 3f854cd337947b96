/**
 * What the computer's cards are worth to it when it swaps with the talon, beside their rank. A card gets all
 * additions whose pattern fits its suit among the twenty cards that it can choose from.
 */
export interface Pattern {
  /** The suit's highest cards, a sign for each; see `signs`. */
  readonly top: string;
  /** How many cards the suit has. */
  readonly least: number;
  readonly most?: number;
  /** For the highest card, the next one, and so on. */
  readonly add?: readonly number[];
  /** For every card from the `from`th on (the first one if not said), once the suit has so many cards. */
  readonly each?: Readonly<Record<number, number>>;
  readonly from?: 2 | 3;
}

/** The lowest and the highest rank that a sign stands for. */
export const signs: Readonly<Record<string, readonly [least: number, most: number]>> = {
  A: [14, 14],
  K: [13, 13],
  Q: [12, 12],
  J: [11, 11],
  T: [10, 10],
  "9": [9, 9],
  /** Ten or higher. */
  H: [10, 14],
  /** Nine or ten. */
  M: [9, 10],
  /** Ten or lower. */
  L: [2, 10],
  /** Nine or lower. */
  N: [2, 9],
  /** Below nine. */
  x: [2, 8],
  "?": [2, 14],
};

export const noTrumpPatterns: readonly Pattern[] = [
  { top: "A", least: 1, add: [12000] },
  { top: "AK", least: 2, add: [0, 12000] },
  { top: "AKQ", least: 3, most: 3, add: [0, 0, 12000] },
  { top: "AKJ", least: 3, most: 3, add: [0, 0, 6000] },
  { top: "AKT", least: 3, most: 3, add: [0, 0, 2500] },
  { top: "AK9", least: 3, most: 3, add: [0, 0, 1500] },
  { top: "AKx", least: 3, most: 3, add: [0, 0, 800] },
  { top: "AKQJ", least: 4, most: 4, add: [0, 0, 12000, 12000] },
  { top: "AKQT", least: 4, most: 4, add: [0, 0, 12000, 8500] },
  { top: "AKQ9", least: 4, most: 4, add: [0, 0, 12000, 5500] },
  { top: "AKQx", least: 4, most: 4, add: [0, 0, 12000, 2500] },
  { top: "AKJM", least: 4, most: 4, add: [0, 0, 8000, 3200] },
  { top: "AKJx", least: 4, most: 4, add: [0, 0, 8000, 2500] },
  { top: "AKT", least: 4, most: 4, add: [0, 0, 2500, 1500] },
  { top: "AK9", least: 4, most: 4, add: [0, 0, 1500, 1000] },
  { top: "AKx", least: 4, most: 4, add: [0, 0, 1000, 900] },
  { top: "AKQJ", least: 5, add: [0, 0, 12000, 12000], each: { 5: 8000 } },
  { top: "AKQT", least: 5, add: [0, 0, 12000, 8500], each: { 5: 5000, 6: 2000, 8: 2000 } },
  { top: "AKQ9", least: 5, add: [0, 0, 12000, 5500], each: { 5: 3000, 6: 2000, 8: 2000 } },
  { top: "AKQx", least: 5, add: [0, 0, 12000, 2500], each: { 5: 1500, 6: 1800, 8: 2000 } },
  { top: "AKJM", least: 5, add: [0, 0, 8000, 3200], each: { 5: 800, 6: 1200, 8: 1700 } },
  { top: "AKJx", least: 5, add: [0, 0, 8000, 2500], each: { 5: 1000, 6: 1300, 8: 1800 } },
  { top: "AKT", least: 5, add: [0, 0, 2500, 1500], each: { 5: 800, 6: 900, 8: 1200 } },
  { top: "AK9", least: 5, add: [0, 0, 1500, 1000], each: { 5: 700, 6: 800, 8: 1000 } },
  { top: "AKx", least: 5, add: [0, 0, 1000, 900], each: { 5: 600, 6: 600, 8: 800 } },
  { top: "AQ", least: 2, most: 2, add: [0, 3000] },
  { top: "AQH", least: 3, most: 3, add: [0, 0, 1300] },
  { top: "AQN", least: 3, most: 3, add: [0, 0, 700] },
  { top: "AQH", least: 4, add: [0, 0, 1400], each: { 4: 500, 6: 400, 8: 400 } },
  { top: "AQN", least: 4, add: [0, 0, 500], each: { 4: 400, 6: 300, 8: 350 } },
  { top: "AJ", least: 2, most: 2, add: [0, 220] },
  { top: "AJ", least: 3, add: [0, 350, 250], each: { 4: 150, 6: 400, 8: 300 } },
  { top: "AL", least: 2, most: 2, add: [0, 450] },
  { top: "AL", least: 3, add: [0, 500, 250], each: { 4: 100, 6: 300, 8: 300 } },

  { top: "K", least: 1, most: 1, add: [1500] },
  { top: "K", least: 2, add: [4500, 3500, 1800] },
  { top: "KQ", least: 3, add: [0, 700, 1600] },
  { top: "KQ", least: 4, add: [0, 50], each: { 4: 500, 6: 300, 8: 200 } },
  { top: "KJ", least: 3, add: [0, 400, 1000] },
  { top: "KJ", least: 4, add: [0, 50], each: { 4: 420, 6: 280, 8: 200 } },
  { top: "KL", least: 4, add: [0, 50, 400], each: { 4: 180, 6: 140, 8: 140 } },
  { top: "Q", least: 1, most: 1, add: [800] },
  { top: "Q", least: 2, most: 2, add: [2000, 1700] },
  { top: "Q", least: 3, add: [4000, 3000, 2000] },
  { top: "QJ", least: 2, add: [0, 800] },
  { top: "QT", least: 3, add: [0, 500] },
  { top: "QJT", least: 3, add: [0, 0, 600] },
  { top: "Q", least: 4, each: { 4: 210, 6: 170, 8: 170 } },
  { top: "J", least: 1, most: 1, add: [300] },
  { top: "J", least: 2, most: 2, add: [600, 500] },
  { top: "J", least: 3, most: 3, add: [1200, 1000, 8000] },
  { top: "J", least: 4, add: [2000, 1800, 1600, 1400], each: { 6: 200, 8: 200 } },
  { top: "L", least: 6, each: { 6: 100, 8: 100 } },
];

export const trumpPatterns: readonly Pattern[] = [
  { top: "", least: 2, each: { 2: 8, 3: 22, 4: 120, 5: 400, 6: 150, 7: 100 } },
  { top: "A", least: 1, add: [8000] },
  { top: "K", least: 1, most: 1, add: [800] },
  { top: "K", least: 2, most: 2, add: [3000, 1000] },
  { top: "K", least: 3, add: [5000, 1000, 300] },
  { top: "Q", least: 1, most: 1, add: [100] },
  { top: "Q", least: 2, most: 2, add: [800, 400] },
  { top: "Q", least: 3, most: 3, add: [1200, 500, 300] },
  { top: "Q", least: 4, add: [1400, 600, 350, 150] },
  { top: "J", least: 1, most: 1, add: [10] },
  { top: "J", least: 2, most: 2, add: [30, 10] },
  { top: "J", least: 3, most: 3, add: [70, 40, 10] },
  { top: "J", least: 4, add: [100, 60, 20, 10] },

  { top: "AK", least: 2, add: [0, 6000], each: { 2: 120 }, from: 2 },
  { top: "AQ", least: 2, most: 3, add: [0, 1300], each: { 2: 80 }, from: 2 },
  { top: "AQ", least: 4, add: [0, 1500], each: { 4: 80 }, from: 2 },
  { top: "KQ", least: 2, most: 2, add: [0, 800], each: { 2: 40 }, from: 2 },
  { top: "KQ", least: 3, add: [0, 1000, 280], each: { 3: 40 }, from: 2 },
  { top: "AJ", least: 2, most: 3, add: [0, 400], each: { 2: 50 }, from: 2 },
  { top: "AJ", least: 4, add: [0, 600], each: { 4: 50 }, from: 2 },
  { top: "KJ", least: 2, most: 2, add: [0, 200], each: { 2: 30 }, from: 2 },
  { top: "KJ", least: 3, most: 3, add: [0, 300, 120], each: { 3: 30 }, from: 2 },
  { top: "KJ", least: 4, add: [0, 350, 120, 80], each: { 4: 30 }, from: 2 },
  { top: "QJ", least: 2, most: 2, add: [0, 60], each: { 2: 20 }, from: 2 },
  { top: "QJ", least: 3, most: 3, add: [0, 80, 40], each: { 3: 20 }, from: 2 },
  { top: "QJ", least: 4, add: [0, 140, 60, 20], each: { 4: 20 }, from: 2 },
  { top: "AT", least: 3, add: [0, 140, 60], each: { 3: 30 }, from: 2 },
  { top: "KT", least: 3, add: [0, 140, 60], each: { 3: 30 }, from: 2 },
  { top: "QT", least: 2, most: 2, each: { 2: 10 }, from: 2 },
  { top: "QT", least: 3, add: [0, 120, 40], each: { 3: 10 }, from: 2 },
  { top: "JT", least: 4, add: [0, 50, 30, 10] },
  { top: "??Q", least: 3, each: { 3: 600 }, from: 3 },
  { top: "??J", least: 3, each: { 3: 500 }, from: 3 },
  { top: "??T", least: 3, each: { 3: 300 }, from: 3 },
];
