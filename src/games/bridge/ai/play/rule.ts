/** A rule names the card to play, or 0 when it has nothing to say. */
export type Rule<Turn> = (turn: Turn) => number;

/** The first card that one of the items gives, else 0. */
export function firstCard<Item>(items: readonly Item[], cardOf: (item: Item) => number): number {
  for (const item of items) {
    const card = cardOf(item);
    if (card > 0) return card;
  }
  return 0;
}

/** The rules in their order: the first that names a card decides. */
export const firstOf =
  <Turn>(...rules: readonly Rule<Turn>[]): Rule<Turn> =>
  (turn) =>
    firstCard(rules, (rule) => rule(turn));

/** Rules that count only sometimes. */
export const when = <Turn>(isTime: (turn: Turn) => boolean, ...rules: readonly Rule<Turn>[]): Rule<Turn> => {
  const rule = firstOf(...rules);
  return (turn) => (isTime(turn) ? rule(turn) : 0);
};
