import { RandKoiZapochva, RandNumber, randomShuffle } from "../../../../framework/chance.ts";
import { seeded } from "../../../../platform/chance.fixture.ts";
import { setRandom } from "../../../../platform/chance.ts";
import { Stopwatch } from "../Stopwatch.fixture.ts";
import { bids, levelOf, strainOf } from "../../calls.ts";
import { codeTrumps, FindCardIndex, handOf, SortCards } from "../../cards.ts";
import { legalCards, trickOf, trickWinner } from "../../rules.ts";
import {
  firstSlot,
  HAND,
  nothingKnown,
  partnerOf,
  type Seat,
  seatAfter,
  seats,
  type Side,
  sideOf,
  suits,
} from "../../table.ts";
import { computerCard } from "./computerCard.ts";

const byPlace = ["ParviPuska", "VtoriPuska", "TretiPuska", "ChetvartiPuska"] as const;
const emptyTrick = { ParviPuska: 0, VtoriPuska: 0, TretiPuska: 0, ChetvartiPuska: 0 };

/** A random deal after a random auction: some rising bids of any seats. */
function newDeal() {
  const deck = randomShuffle(
    suits.flatMap((suit) => Array.from({ length: HAND }, (_, i) => 100 * suit + i + 2)),
  );
  const made = [...new Set(Array.from({ length: RandKoiZapochva(6) }, () => RandNumber(bids.length)))]
    .sort((a, b) => a - b)
    .map((place) => ({ seat: RandKoiZapochva(4) as Seat, bid: bids[place] }));
  const { seat, bid } = made[made.length - 1];
  const level = levelOf(bid);
  const strain = strainOf(bid);
  const leader = seatAfter(seat);
  return {
    k: codeTrumps(SortCards([0, ...deck]), strain),
    Anon: [1000, ...made.map((call) => 1000 * call.seat + call.bid), 1000 * leader + 100],
    LastSays: [seat, level, strain] as const,
    level,
    Kontra: leader,
    Rekontra: 0,
    PlayerI: [0, ...seats].map(() => nothingKnown),
    Mor: partnerOf(seat),
    hand: 0,
    hand1: [] as Side[],
    KoiPuskaParvi: leader,
    KoiENaRed: leader,
    ...emptyTrick,
  };
}

/** Lets the computer play all four hands of many random deals, and watches each card and its time. */
export function playDeals(deals: number): Stopwatch {
  const watch = new Stopwatch();
  for (let seed = 1; seed <= deals; seed++) {
    setRandom(seeded(seed));
    const table = newDeal();
    while (table.hand < HAND) {
      for (const place of byPlace) {
        const seat = table.KoiENaRed;
        const card = watch.measure(() => computerCard(table, seat));
        const hand = handOf(table, seat);
        if (!hand.includes(card) || !legalCards(table.ParviPuska, hand).includes(card))
          throw new Error(
            `Seed ${seed}, trick ${table.hand + 1}: seat ${seat} plays ${card} from ${hand.join(" ")}`,
          );
        watch.chosen.push(card);
        table[place] = card;
        table.k.splice(FindCardIndex(table, card), 1);
        table.k.splice(firstSlot(seat) + HAND - 1, 0, 0);
        table.KoiENaRed = seatAfter(seat);
      }
      const winner = trickWinner(trickOf(table), table.KoiPuskaParvi);
      table.hand1.push(sideOf(winner));
      Object.assign(table, emptyTrick, { KoiPuskaParvi: winner, KoiENaRed: winner, hand: table.hand + 1 });
    }
  }
  setRandom();
  return watch;
}
