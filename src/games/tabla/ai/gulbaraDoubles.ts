import { type Move, play, type Position, TURNS_BEFORE_NEXT_DOUBLE } from "../board.ts";
import { takequefdu } from "./gulbara.ts";
import { keyOf, movesWith, type Reached, type Search } from "./search.ts";

/** A level of the search holds so many positions; then only the best of them go on. */
const FULL = 1000;
const KEPT = 100;

interface Node extends Reached {
  readonly key: number;
  readonly score: number;
}

/** Late in the game the next higher doubles follow. */
const diceAhead = (dice: readonly number[], turns: number): number[] => {
  const ahead = [...dice];
  if (turns >= TURNS_BEFORE_NEXT_DOUBLE)
    for (let die = dice[0] + 1; die <= 6; die++) ahead.push(die, die, die, die);
  return ahead;
};

/** Brings the best to the front, where each newcomer takes the place of what is worth less, and drops the others. */
function keepBest(nodes: Node[]): void {
  let least = -Infinity;
  for (const newcomer of nodes.splice(KEPT)) {
    if (newcomer.score <= least) continue;
    least = Infinity;
    let moving = newcomer;
    for (let place = 0; place < KEPT; place++) {
      const node = nodes[place];
      if (moving.score > node.score) {
        nodes[place] = moving;
        moving = node;
      }
      least = Math.min(least, nodes[place].score);
    }
  }
}

const bestOf = (nodes: readonly Node[]): Node =>
  nodes.reduce((best, node) => (node.score > best.score ? node : best));

/** All the dice ahead are played through; it can be worth more to get stuck before their end. */
export function* bestOfDouble(now: Position, dice: readonly number[], turns: number): Search<Move> {
  const evaluate = takequefdu(now);
  const stuck = new Map<number, Node>();

  /** The nodes that a die leads to and that the level doesn't have yet. */
  function expand(before: Position, die: number, seen: Set<number>, from?: Node): Node[] {
    const moves = movesWith(before, die);
    if (from && moves.length === 0 && stuck.size < FULL && !stuck.has(from.key)) stuck.set(from.key, from);
    const found: Node[] = [];
    for (const move of moves) {
      const position = play(before, move);
      const key = keyOf(position);
      if (seen.has(key)) continue;
      seen.add(key);
      found.push({ first: from?.first ?? move, position, key, score: evaluate(position) });
    }
    return found;
  }

  const [firstDie, ...ahead] = diceAhead(dice, turns);
  let level = expand(now, firstDie, new Set());
  for (const die of ahead) {
    const next: Node[] = [];
    let seen = new Set<number>();
    for (const node of level) {
      if (next.length < FULL) next.push(...expand(node.position, die, seen, node));
      else {
        keepBest(next);
        seen = new Set(next.map(({ key }) => key));
      }
      yield;
    }
    if (next.length === 0) break;
    level = next;
  }
  return bestOf([bestOf(level), ...stuck.values()]).first;
}
