import {
  type Choice,
  GULBARA,
  legalMoves,
  mayBearOff,
  type Move,
  OFF,
  ORDINARY,
  type Position,
  TAPA,
  type Variant,
} from "../board.ts";
import { takequefdu } from "./gulbara.ts";
import { bestOfDouble } from "./gulbaraDoubles.ts";
import { TakeQuefOb } from "./ordinary.ts";
import { best, type Evaluate, extended, playedOut, type Reached, type Search, start } from "./search.ts";
import { takequef } from "./tapa.ts";
import { bearOff } from "./tapaBearingOff.ts";

/** What positions are worth that are reached from the present one. */
const evaluations: Readonly<Record<Variant, (now: Position) => Evaluate>> = [
  () => TakeQuefOb,
  takequef,
  takequefdu,
];

/** Two different dice in either order, the first one's moves before the second one's. */
function* withTwoDice(now: Position, dice: readonly number[], evaluate: Evaluate): Search<Reached> {
  const [one, two] = dice;
  const legal = legalMoves(now, dice);
  const isLegal = ({ first }: Reached) =>
    legal.some(({ from, die }) => from === first.from && die === first.die);
  const ones = start(now, one).filter(isLegal);
  const twos = start(now, two).filter(isLegal);
  const both = [...(yield* extended(ones, two)), ...(yield* extended(twos, one))];
  if (both.length > 0) return yield* best(both, evaluate);
  if (now.variant === ORDINARY) return yield* best([...ones, ...twos], evaluate);
  return yield* best(twos.length > 0 ? twos : ones, evaluate);
}

/** The move of the computer, which can make one. It is chosen anew after each of them. */
export function* chooseMove({ position, thrown, dice, turns }: Choice): Search<Move> {
  // Only what goes off in this turn counts for the choice.
  const now = { ...position, own: position.own.map((count, place) => (place === OFF ? 0 : count)) };
  const { variant } = now;
  if (variant === TAPA && mayBearOff(now)) return bearOff(now, dice);
  const isDouble = thrown[0] === thrown[1];
  if (isDouble && variant === GULBARA) return yield* bestOfDouble(now, dice, turns);
  const evaluate = evaluations[variant](now);
  if (dice.length > 1 && !isDouble) {
    const inOrder = variant === ORDINARY ? dice : thrown;
    return (yield* withTwoDice(now, inOrder, evaluate)).first;
  }
  return (yield* best(yield* playedOut(now, dice), evaluate)).first;
}
