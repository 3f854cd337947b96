import {
  across,
  HOME,
  legalMoves,
  type Move,
  OFF,
  PINNED,
  POINTS,
  type Position,
  type Side,
  TAPA,
} from "../board.ts";

/** The computer's home when all its checkers have come there. Points are counted along its way. */
interface Home {
  readonly own: Side;
  /** The larger die. */
  readonly die: number;
  /** The point from which it bears off exactly. */
  readonly exact: number;
  /** The points before it that hold checkers, the first ones first. */
  readonly behind: readonly number[];
  /** The last point at home on which an enemy is pinned, -1 for none. */
  readonly captive: number;
}

/** A rule names the points whose checkers it would move, the best first. */
type Rule = (home: Home) => readonly number[];

const withoutCaptive =
  (rule: Rule): Rule =>
  (home) =>
    home.captive < 0 ? rule(home) : [];

const bearOffExactly: Rule = ({ own, exact, captive }) =>
  own[exact] > (exact === captive ? 1 : 0) ? [exact] : [];

const toEmptyPoint = withoutCaptive(({ own, die, behind }) =>
  behind.filter((point) => own[point + die] === 0),
);
const toLoneChecker = withoutCaptive(({ own, die, behind }) =>
  behind.filter((point) => own[point + die] === 1),
);
const toLowerStack = withoutCaptive(({ own, die, behind }) =>
  behind.filter((point) => own[point + die] < own[point]),
);

const ontoCaptive: Rule = ({ die, behind, captive }) => behind.filter((point) => point + die === captive);
const besidesCaptive: Rule = ({ behind, captive }) => behind.filter((point) => point !== captive);
const anyBehind: Rule = ({ behind }) => behind;

const lastGuard: Rule = ({ exact }) => [exact];
const bearOffRearmost: Rule = ({ own }) => [own.findIndex((count) => count > 0)];

const rules: readonly Rule[] = [
  bearOffExactly,
  toEmptyPoint,
  toLoneChecker,
  toLowerStack,
  ontoCaptive,
  besidesCaptive,
  anyBehind,
  lastGuard,
  bearOffRearmost,
];

function homeOf({ own, other }: Position, die: number): Home {
  const exact = POINTS - die;
  const points = Array.from({ length: 6 }, (_, i) => HOME + i);
  return {
    own,
    die,
    exact,
    behind: points.filter((point) => point < exact && own[point] > 0),
    captive: points.findLast((point) => other[across(TAPA, point)] === PINNED) ?? -1,
  };
}

/** At home the larger die is played by rules; when it is blocked, whatever can be played. */
export function bearOff(position: Position, dice: readonly number[]): Move {
  const moves = legalMoves(position, dice);
  const die = Math.max(...dice);
  const home = homeOf(position, die);
  for (const from of rules.flatMap((rule) => rule(home))) {
    const move = moves.find((one) => one.die === die && one.from === from);
    if (move) return move;
  }
  return moves.find(({ to }) => to !== OFF) ?? moves[0];
}
