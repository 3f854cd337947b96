import { rankOf, suitOf } from "./cards.ts";
import { type Outcome, overtrickPoints, trickScore, undertrickPoints } from "./outcome.ts";
import { firstSlot, HAND, NO_TRUMP, seats, type Side, sideOf } from "./table.ts";

/** Points of the own side, points of the other one, and a code for what they were given. */
export type Row = readonly [ours: number, theirs: number, code: number];

export interface RubberSheet {
  /** Below the line: contracts, and a line under each game. */
  readonly UnderResult: readonly Row[];
  /** Above the line: everything else. */
  readonly UpResult: readonly Row[];
}

/** Codes of rows that tell no number. Contracts, overtricks and undertricks are composed. */
export const Code = {
  gameLine: -1,
  rubber: 10,
  smallSlam: 20,
  grandSlam: 30,
  doubled: 40,
  redoubled: 50,
  honours: 60,
} as const;

/** One more marks what was won vulnerable. */
const VULNERABLE = 1;

const GAME = 100;

const row = (side: Side, points: number, code: number): Row =>
  side === 1 ? [points, 0, code] : [0, points, code];

const sum = (rows: readonly Row[]): [number, number] => [
  rows.reduce((total, [ours]) => total + ours, 0),
  rows.reduce((total, [, theirs]) => total + theirs, 0),
];

/** What both sides have altogether. */
export const totalsOf = ({ UnderResult, UpResult }: RubberSheet): [number, number] =>
  sum([...UnderResult, ...UpResult]);

/** What both sides have towards the next game. */
export const partScores = ({ UnderResult }: Pick<RubberSheet, "UnderResult">): [number, number] =>
  sum(UnderResult.slice(UnderResult.findLastIndex(([, , code]) => code === Code.gameLine) + 1));

/** Four or more honours in one hand: ten to ace of trumps, or the aces at no trump. */
function honours(dealt: readonly number[], strain: number): Row[] {
  const isHonour = (code: number): boolean =>
    strain === NO_TRUMP ? rankOf(code) === 14 : suitOf(code) === strain && rankOf(code) >= 10;
  return seats.flatMap((seat) => {
    const held = dealt.slice(firstSlot(seat), firstSlot(seat) + HAND).filter(isHonour).length;
    if (held < 4) return [];
    return [row(sideOf(seat), strain === NO_TRUMP || held === 5 ? 150 : 100, Code.honours)];
  });
}

/** What the declaring side gets above the line for a contract that it has made. */
function premiums({ side, level, doubling, isVulnerable }: Outcome): Row[] {
  const slam = (points: number, code: number): Row =>
    isVulnerable ? row(side, 1.5 * points, code + VULNERABLE) : row(side, points, code);
  return [
    ...(level === 6 ? [slam(500, Code.smallSlam)] : []),
    ...(level === 7 ? [slam(1000, Code.grandSlam)] : []),
    ...(doubling === 1 ? [row(side, 50, Code.doubled)] : []),
    ...(doubling === 2 ? [row(side, 100, Code.redoubled)] : []),
  ];
}

/** The tricks above or below the contract. */
function trickRows(outcome: Outcome): Row[] {
  const { side, doubling, isVulnerable, over } = outcome;
  const marks = 100 * (1 + doubling) + (isVulnerable ? 10 : 0);
  if (over === 0) return [];
  if (over > 0) return [row(side, overtrickPoints(outcome) * over, marks + over)];
  const under = -over;
  const points = undertrickPoints(under, doubling, isVulnerable);
  // Ten and more take the tens digit, which then tells both.
  return [row((3 - side) as Side, points, 1000 + marks + under + (under >= 10 ? 10 : 0))];
}

/** How many games each side has won. */
function gamesOf({ UnderResult }: Pick<RubberSheet, "UnderResult">): [number, number] {
  const games = UnderResult.filter((_, i) => UnderResult[i + 1]?.[2] === Code.gameLine);
  const ours = games.filter(([points]) => points > 0).length;
  return [ours, games.length - ours];
}

/** Whoever has won a game is vulnerable. */
export function zoneAfter(sheet: RubberSheet): number {
  const [ours, theirs] = gamesOf(sheet);
  return (ours > 0 ? 1 : 0) + (theirs > 0 ? 2 : 0);
}

/** A rubber ends with the second game of a side. */
export const isRubberOver = (sheet: RubberSheet): boolean => gamesOf(sheet).includes(2);

/** The sheet with one more deal. */
export function PisaneRubber(sheet: RubberSheet, outcome: Outcome, dealt: readonly number[]): RubberSheet {
  const { side, level, strain, doubling, over } = outcome;
  const isMade = over >= 0;
  const UnderResult = [...sheet.UnderResult];
  if (isMade) {
    const points = 2 ** doubling * trickScore(level, strain);
    UnderResult.push(row(side, points, level + 10 * strain + 100 * doubling));
    if (partScores({ UnderResult })[side - 1] >= GAME) UnderResult.push([0, 0, Code.gameLine]);
  }
  const bonus = zoneAfter(sheet) === 3 ? 500 : 700;
  return {
    UnderResult,
    UpResult: [
      ...sheet.UpResult,
      ...trickRows(outcome),
      ...(isMade ? premiums(outcome) : []),
      ...honours(dealt, strain),
      ...(isRubberOver({ ...sheet, UnderResult }) ? [row(side, bonus, Code.rubber)] : []),
    ],
  };
}

/** The side with more points wins a finished rubber; when both have as many, the one that won the last game. */
export function rubberWinner(sheet: RubberSheet): Side {
  const [ours, theirs] = totalsOf(sheet);
  if (ours !== theirs) return ours > theirs ? 1 : 2;
  const [lastGame] = sheet.UnderResult.at(-2) ?? [0];
  return lastGame > 0 ? 1 : 2;
}
