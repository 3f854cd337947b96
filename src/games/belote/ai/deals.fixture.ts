import { DeleteCard } from "../../../framework/cards/flight.ts";
import { RandKoiZapochva, randomShuffle } from "../../../framework/chance.ts";
import { seeded } from "../../../platform/chance.fixture.ts";
import { setRandom } from "../../../platform/chance.ts";
import { SortCards } from "../cards.ts";
import { noteLead, noteVoids } from "../inference.ts";
import { freshKnowledge } from "../knowledge.ts";
import { ProverkaCursor } from "../legality.ts";
import { type Contract, type Seat, seatAfter } from "../table.ts";
import { Strelka } from "../tricks.ts";
import { computerCard } from "./computerCard.ts";

const byPlace = ["ParviPuska", "VtoriPuska", "TretiPuska", "ChetvartiPuska"] as const;
const emptyTrick = { ParviPuska: 0, VtoriPuska: 0, TretiPuska: 0, ChetvartiPuska: 0 };

function newDeal(contract: Contract) {
  const deck = randomShuffle(
    [1, 2, 3, 4].flatMap((suit) => [1, 2, 3, 4, 5, 6, 7, 8].map((face) => 10 * suit + face)),
  );
  const Pkazal = [0, 1, 2, 3, 4].map(() => Array<boolean>(7).fill(false));
  Pkazal[RandKoiZapochva(4)][contract] = true;
  const leader: Seat = seatAfter(RandKoiZapochva(4));
  return {
    k: SortCards([0, ...deck], contract),
    hand: 0,
    Naddavane: contract,
    KoiPuskaParvi: leader,
    KoiENaRed: leader,
    ...emptyTrick,
    Pkazal,
    knowledge: freshKnowledge(),
  };
}

/** Lets the computer play all four hands of many deals, in all contracts by turns, and watches each card and its time. */
export function playDeals(deals: number): {
  deals: number;
  decisions: number;
  /** The cards in their order. */
  chosen: readonly number[];
  time: number;
  longest: number;
} {
  const chosen: number[] = [];
  let time = 0;
  let longest = 0;
  for (let seed = 1; seed <= deals; seed++) {
    setRandom(seeded(seed));
    const table = newDeal(((seed % 6) + 1) as Contract);
    while (table.hand < 8) {
      for (const place of byPlace) {
        const seat = table.KoiENaRed;
        const start = performance.now();
        const slot = computerCard(table, table.knowledge, seat);
        const taken = performance.now() - start;
        time += taken;
        longest = Math.max(longest, taken);
        const card = table.k[slot];
        const isOwn = Math.ceil(slot / 8) === seat && card > 0;
        if (!isOwn || !ProverkaCursor(table, slot))
          throw new Error(
            `Seed ${seed}, trick ${table.hand + 1}: seat ${seat} plays ${card} from slot ${slot}`,
          );
        chosen.push(card);
        table[place] = card;
        if (place === "ParviPuska") noteLead(table, card);
        else noteVoids(table, seat, card);
        DeleteCard(table.k, slot, 8);
        table.KoiENaRed = seatAfter(seat);
      }
      const { winner } = Strelka(table);
      Object.assign(table, emptyTrick, { KoiPuskaParvi: winner, KoiENaRed: winner, hand: table.hand + 1 });
    }
  }
  setRandom();
  return { deals, decisions: chosen.length, chosen, time, longest };
}
