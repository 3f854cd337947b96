import { RandKoiZapochva } from "../../../framework/chance.ts";
import { seeded } from "../../../platform/chance.fixture.ts";
import { setRandom } from "../../../platform/chance.ts";
import { SortCards, sortHands } from "../cards.ts";
import { shuffledDeck } from "../dealing.ts";
import { noRequests, StartChangeCards } from "../exchange.ts";
import { noteTrick } from "../knowledge.ts";
import { legalCards, Strelka } from "../rules.ts";
import { IsGameFinished, type MatchType, type Rows } from "../scoring.ts";
import { swapWithTalon } from "../swap.ts";
import {
  type Choice,
  HAND,
  handOf,
  NO_TRUMPS,
  PASS,
  perSeat,
  quotaOf,
  type Seat,
  seatAfter,
  seats,
} from "../table.ts";
import { Anonsi1 } from "./Anonsi1.ts";
import { FindBestCards } from "./FindBestCards.ts";
import { IntelectCC } from "./IntelectCC.ts";
import { computerCard } from "./computerCard.ts";

const byPlace = ["ParviPuska", "VtoriPuska", "TretiPuska"] as const;
const emptyTrick = { ParviPuska: 0, VtoriPuska: 0, TretiPuska: 0 };

interface Match {
  /** The points of each deal. */
  readonly rows: Rows;
  /** The games that were chosen, passes too. */
  readonly games: readonly Choice[];
  /** Cards that changed hands before the play. */
  readonly drawn: number;
}

function playTricks(table: Parameters<typeof computerCard>[0] & Parameters<typeof noteTrick>[0]): number[] {
  const trick = table as { -readonly [Key in keyof typeof table]: (typeof table)[Key] };
  const tricks = perSeat(() => 0);
  for (let hand = 0; hand < HAND; hand++) {
    for (const [places, place] of byPlace.entries()) {
      const seat = seatAfter(trick.KoiPuskaParvi, places);
      const card = computerCard(trick, seat);
      const held = handOf(trick.k, seat);
      if (!legalCards(trick.ParviPuska, held).includes(card))
        throw new Error(`Seat ${seat} plays ${card} of ${held.join()} to ${trick.ParviPuska}`);
      trick[place] = card;
      trick.k = trick.k.map((code) => (code === card ? 0 : code));
    }
    const winner = Strelka(trick);
    noteTrick(trick);
    tricks[winner]++;
    Object.assign(trick, emptyTrick, { KoiPuskaParvi: winner });
  }
  return tricks;
}

/** Lets the computer play all three hands of a match, and watches every decision. */
export function playMatch(seed: number, type: MatchType): Match {
  setRandom(seeded(seed));
  const games: Choice[] = [];
  const Obiavi = perSeat(() => Array<boolean>(6).fill(false));
  let rows: Rows = [];
  let starter: Seat = RandKoiZapochva(3) as Seat;
  let drawn = 0;
  while (!IsGameFinished(type, rows)) {
    const LastResult = [0, ...(rows.at(-1) ?? [0, 0, 0])];
    const dealt = sortHands([0, ...shuffledDeck()]);
    const game = Anonsi1({ k: dealt, LastResult, Obiavi, type }, starter);
    if (Obiavi[starter][game] && (game === PASS || type !== 21))
      throw new Error(`Seat ${starter} chooses ${game} again`);
    Obiavi[starter][game] = true;
    games.push(game);
    if (game === PASS) continue;

    let k = SortCards(dealt, game);
    const requests = perSeat((seat) =>
      game !== NO_TRUMPS && LastResult[seat] > 0
        ? IntelectCC({ k, LastResult }, seat as Seat, game)
        : noRequests(),
    );
    const { k: changed, known } = StartChangeCards(k, requests, starter);
    drawn += known.length / 2;
    k = SortCards(changed, game);
    k = SortCards(swapWithTalon(k, starter, FindBestCards(k, starter, game)), game);
    const tricks = playTricks({
      k,
      Naddavane: game,
      KoiPuskaParvi: starter,
      ...emptyTrick,
      NiamaBoia: perSeat(() => Array<boolean>(5).fill(false)),
      SureCards: known,
    });
    rows = [...rows, seats.map((seat) => tricks[seat] - quotaOf(starter, seat))];
    starter = seatAfter(starter);
  }
  setRandom();
  return { rows, games, drawn };
}
