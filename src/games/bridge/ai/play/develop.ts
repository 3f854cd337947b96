import { firstCard, firstOf } from "./rule.ts";
import { inSuits, low, type DeclarerRule, type DeclarerSuit } from "./declarer.ts";
import { anyWinner } from "./winners.ts";

/** How the declaring side leads suits that have yet to give tricks, in every contract. */

const isOneOrTwo = (count: number) => count === 1 || count === 2;

/** The best card of either hand is the second best of all. */
const forceOutMaster = low(
  ({ OverOwn1, OverPartner1, OwnCount, PartnerCount }) =>
    OverOwn1 === 1 && OverPartner1 === 1 && OwnCount > 0 && PartnerCount > 0 && OwnCount + PartnerCount > 2,
);

/** The partner's highest cards, each told by how many the opponents still have above it. */
const hasAbove = (
  { PartnerCount, OverPartner1, OverPartner2, OverPartner3 }: DeclarerSuit,
  over: readonly number[],
) =>
  PartnerCount >= over.length &&
  over.every((count, place) => [OverPartner1, OverPartner2, OverPartner3][place] === count);

const towards = (...over: readonly number[]) => low((suit) => hasAbove(suit, over));

// The names tell what the partner holds of a fresh suit.
const towardsKQ = towards(1, 1);
const towardsAQJ = towards(0, 1, 1);
const towardsAKJ = low((suit) => hasAbove(suit, [0, 0, 1]) && suit.OpposingCount > 5);
const towardsAQ = towards(0, 1);
export const towardsTenace = firstOf(forceOutMaster, towardsKQ, towardsAQJ, towardsAKJ, towardsAQ);

const towardsKJ = towards(1, 2);
const towardsAJ = towards(0, 2);
const towardsQJ = towards(2, 2);
const towardsHonour = low(
  ({ PartnerCount, OverPartner1, OverOwn1, OverOwn2 }) =>
    PartnerCount > 0 && OverPartner1 <= 2 && (isOneOrTwo(OverOwn1) || isOneOrTwo(OverOwn2)),
);
export const towardsBrokenTenace = firstOf(towardsKJ, towardsAJ, towardsQJ, towardsHonour);

const hasOwnTenace = ({ OverOwn1, OverOwn2, OverOwn3 }: DeclarerSuit) =>
  (OverOwn1 === 0 && (OverOwn2 === 1 || OverOwn3 === 1)) ||
  (OverOwn1 === 1 && (OverOwn2 === 1 || OverOwn3 === 2));

/** Over to the partner, who can lead towards the seat's own tenace. */
const toPartnersEntry: DeclarerRule = ({ sideSuits }) => {
  const EntrySuits = sideSuits.filter(
    ({ SideWinners, PartnerWinners }) => SideWinners > 1 && PartnerWinners > 0,
  );
  if (EntrySuits.length === 0) return 0;
  const needed = EntrySuits.length === 1 ? 2 : 1;
  return firstCard(sideSuits, (suit) =>
    suit.PartnerCount >= needed && hasOwnTenace(suit)
      ? firstCard([...EntrySuits.filter((entry) => entry !== suit), suit], ({ lowest }) => lowest)
      : 0,
  );
};

const fromLength = low(({ longer, together }) => longer > Math.floor(together / 2) + 1);

const fromWeakness = low(({ OverOwn1, OverPartner1 }) => OverOwn1 > 1 && OverPartner1 > 1);

const towardsK = low(({ OverPartner1 }) => OverPartner1 === 1);

const longestTogether: DeclarerRule = ({ sideSuits }) =>
  sideSuits.reduce((best, suit) => (suit.together > best.together ? suit : best)).lowest;

export const developAny = firstOf(
  toPartnersEntry,
  fromLength,
  inSuits(anyWinner),
  fromWeakness,
  towardsK,
  longestTogether,
);
