import { isDeepStrictEqual } from "node:util";
import type { CBelot4Players } from "../../src/games/belote/CBelot4Players.ts";
import { Phase } from "../../src/games/belote/phases.ts";
import { shownCards } from "../../src/games/belote/shownCards.ts";
import type { Person } from "./Person.ts";

/** Steps without any change at a table, however many of its people sleep. */
const LONGEST_WAIT = 400;
/** Steps for which the names at a table may differ: so long a newcomer or a leaver is not known to all. */
const LONGEST_DOUBT = 20;

/** A list by seat, as somebody at this place counts them, in the order of the places: it is the same for all. */
const byPlace = <T>(place: number, ofSeat: (seat: number) => T): T[] =>
  [0, 1, 2, 3].map((other) => ofSeat(((other - place + 4) % 4) + 1));

function deckOf({ k }: CBelot4Players, place: number): string {
  const hand = (seat: number): string =>
    k
      .slice(8 * seat - 7, 8 * seat + 1)
      .toSorted((a, b) => a - b)
      .join();
  return byPlace(place, hand).join(" ");
}

/** The deal as somebody at this place has seen it. */
function account(game: CBelot4Players, place: number) {
  return {
    contract: game.Naddavane,
    doubled: byPlace(place, (seat) => [game.Kontra === seat, game.Rekontra === seat]),
    cards: game.kd.join(),
    tricks: byPlace(place, (seat) => game.vz.filter((winner) => winner === seat).length),
    belotes: byPlace(place, (seat) => game.Belot[seat]),
    declarations: byPlace(place, (seat) => game.PTerci[seat].join()),
    score: byPlace(place, (seat) => game.m_rez.gamePoints[(seat + 1) % 2]),
    totals: byPlace(place, (seat) => (seat % 2 === 1 ? game.m_orez.m_rez1 : game.m_orez.m_rez2)),
  };
}
type Account = ReturnType<typeof account>;

/** A watcher may have come in the middle of the deal. */
const seenByWatchers = ["contract", "cards"] as const;

/** What remains when all points of a deal are divided by ten, whatever was announced. */
const remainderOf = (contract: number): number => (contract < 5 ? 2 : contract === 5 ? 0 : 8);

/** A deal in somebody's hands. */
interface Dealt {
  readonly deck: string;
  /** From which place he sees it. */
  readonly place: number;
  /** He has been there since it was dealt. */
  readonly isWhole: boolean;
  readonly isInPlay: boolean;
  readonly isTold: boolean;
}

/** Looks over the shoulders of all who play Belote, and throws when something is wrong. */
export class BeloteWitness {
  /** Matches played to their end, and how often a player or a watcher has told the same of a deal as another player. */
  matches = 0;
  readonly agreed = { players: 0, watchers: 0 };
  /** What the first player has told of a deal, by its deck. */
  readonly #accounts = new Map<string, { readonly name: string; readonly deal: Account }>();
  /** By name: the present deal; what his table looked like, and for how long. */
  readonly #deals = new Map<string, Dealt>();
  readonly #looks = new Map<string, { readonly look: string; steps: number }>();
  readonly #doubts = new Map<string, number>();
  readonly #finished = new Map<string, number>();

  /** Looks at one person between two steps. */
  look(person: Person): void {
    if (person.win.game !== "Belot4" || person.win.b4.loading) {
      for (const kept of [this.#deals, this.#looks, this.#doubts, this.#finished]) kept.delete(person.name);
      return;
    }
    this.#countMatches(person);
    this.#checkCards(person);
    this.#checkDeal(person);
    this.#checkProgress(person);
    this.#checkNames(person);
  }

  /** At a table its host counts. */
  #countMatches({ name, win: { b4: game } }: Person): void {
    const { m_pobedi, m_zagubi } = game.m_orez;
    const finished = m_pobedi + m_zagubi;
    if (game.deals) this.matches += finished - (this.#finished.get(name) ?? finished);
    this.#finished.set(name, finished);
  }

  #checkCards({ name, win: { b4: game } }: Person): void {
    const faces = shownCards(game).map(({ face }) => face);
    if (new Set(faces).size < faces.length) throw new Error(`${name} sees a card twice: ${faces.join()}`);
  }

  #checkDeal(person: Person): void {
    const { name, win } = person;
    const { b4: game } = win;
    const dealt = this.#follow(person);
    const isOver = game.hand === 8 && (game.watch ? game.kd.length === 32 : game.m_rez.shown);
    if (!dealt || dealt.isTold || !isOver) return;
    this.#deals.set(name, { ...dealt, isTold: true });
    if (!game.watch) {
      const [ours, theirs] = game.m_rez.points;
      if ((ours + theirs) % 10 !== remainderOf(game.Naddavane))
        throw new Error(`${name} counts ${ours} and ${theirs} points in contract ${game.Naddavane}`);
    }
    if (game.OP) this.#compare(name, game, dealt);
  }

  /** The deal that he sees now. He must have seen the end of the one before. */
  #follow({ name, seat, win: { b4: game } }: Person): Dealt | undefined {
    const place = seat?.member.place ?? 0;
    const last = this.#deals.get(name);
    const isFresh = game.Faza < Phase.play && !game.k.includes(0, 1);
    const deck = isFresh ? deckOf(game, place) : last?.deck;
    if (!deck) return undefined;
    const isSame = deck === last?.deck;
    if (last && !isSame && game.watch && last.isWhole && last.isInPlay && !last.isTold)
      throw new Error(`${name} has not seen the end of a deal`);
    const dealt = {
      deck,
      // Until the first card is played, a watcher can still move to the place of another host.
      place: isSame && game.kd.length > 0 ? last.place : place,
      isWhole: last?.place === place && (last.isWhole || !isSame),
      isInPlay: game.Faza === Phase.play,
      isTold: isSame && last.isTold,
    };
    this.#deals.set(name, dealt);
    return dealt;
  }

  #compare(name: string, game: CBelot4Players, { deck, place }: Dealt): void {
    const deal = account(game, place);
    const first = this.#accounts.get(deck);
    if (!first) {
      if (!game.watch) this.#accounts.set(deck, { name, deal });
      return;
    }
    const compared = game.watch ? seenByWatchers : (Object.keys(deal) as (keyof Account)[]);
    for (const key of compared)
      if (!isDeepStrictEqual(deal[key], first.deal[key]))
        throw new Error(
          `${name} and ${first.name} differ in the ${key}: ${JSON.stringify(deal[key])} and ${JSON.stringify(first.deal[key])}`,
        );
    this.agreed[game.watch ? "watchers" : "players"]++;
  }

  /** Nobody waits for ever. */
  #checkProgress({ name, win: { b4: game, m_d432 } }: Person): void {
    if (m_d432.shown || game.watch) return;
    const look = [game.m_orez.orez.length, game.kd.length, game.BrPas, game.KoiObiaviava, game.Faza].join();
    const last = this.#looks.get(name);
    if (last?.look !== look) this.#looks.set(name, { look, steps: 0 });
    else if (++last.steps > LONGEST_WAIT) throw new Error(`The table of ${name} stands still: ${look}`);
  }

  /** Everybody knows who sits where. */
  #checkNames(person: Person): void {
    const { seat, name, win } = person;
    if (!seat || seat.member.role !== "player" || !seat.table.isRunning) return;
    const seen = byPlace(seat.member.place, (of) => win.b4.Name[of].replace(/\d$/, ""));
    const real = [0, 1, 2, 3].map((place) => seat.table.at(place, "player")?.name ?? "Computer");
    const doubt = isDeepStrictEqual(seen, real) ? 0 : (this.#doubts.get(name) ?? 0) + 1;
    this.#doubts.set(name, doubt);
    if (doubt > LONGEST_DOUBT) throw new Error(`${name} sees ${seen.join()} where ${real.join()} sit`);
  }
}
