import { isDeepStrictEqual } from "node:util";
import type { CMain } from "../../src/framework/CMain.ts";
import type { ByPlace, Play } from "../../src/games/play.fixture.ts";
import type { Person } from "./Person.ts";

/** Steps for which a table may stand still: somebody pauses, and has his time anew whenever others come or go. */
const LONGEST_WAIT = 800;
/** Whoever has asked for a seat sees nothing until the deal is over. */
const LONGEST_DEAL = 2000;
/** Steps for which people at a table may differ while nothing changes: so long something is on its way to some. */
const LONGEST_DOUBT = { names: 40, state: 10 };

/** Seats as somebody at this place counts them, in the order of the places. */
const byPlace =
  (place: number, seats: number): ByPlace =>
  (ofSeat) =>
    Array.from({ length: seats }, (_, other) => ofSeat(((other - place + seats) % seats) + 1));

/** A deal in somebody's hands. */
interface Dealt {
  readonly deck: string;
  /** From which place he sees it. */
  readonly place: number;
  readonly played: number;
  readonly isTold: boolean;
}

/** He plays here or watches. */
const isSeated = ({ seat }: Person): boolean =>
  seat?.table.isRunning === true && ["player", "watcher"].includes(seat.member.role);

/** Looks over the shoulders of all who play, and throws when something is wrong. */
export class Witness {
  readonly #play: Play<CMain>;
  /** Matches played to their end. */
  matches = 0;
  /** How often a player or a watcher has told the same of a deal as another player, or seen his table as its host does. */
  readonly agreed = { players: 0, watchers: 0, tables: 0 };
  /** What the first player has told of a deal, by its deck. */
  readonly #accounts = new Map<string, { readonly name: string; readonly deal: Record<string, unknown> }>();
  /** By name: the present deal; what his table looked like, and for how long. */
  readonly #deals = new Map<string, Dealt>();
  readonly #looks = new Map<string, { readonly look: string; steps: number }>();
  readonly #doubts = new Map<string, { readonly difference: string; readonly steps: number }>();
  readonly #finished = new Map<string, number>();
  readonly #tables = new Map<string, CMain | undefined>();

  constructor(play: Play<CMain>) {
    this.#play = play;
  }

  /** Whoever has come to a table, to play or to watch, must see what its host sees. */
  compare(people: readonly Person[]): void {
    for (const person of people) {
      const host = person.seat?.table.host.name;
      const other = people.find(({ name }) => name === host);
      if (!other || other === person) continue;
      const [seen, real] = [this.#stateOf(person), this.#stateOf(other)];
      // Where one of them can't be asked there is no difference.
      this.#expect(person.name, "state", real && seen, seen && real);
      const isInPlay = seen !== undefined && Object.keys(seen).length > 1;
      if (isInPlay && isDeepStrictEqual(seen, real)) this.agreed.tables++;
    }
  }

  #stateOf(person: Person): Readonly<Record<string, unknown>> | undefined {
    const { seat, win } = person;
    const game = win.current;
    if (!seat || !isSeated(person) || person.isStill) return undefined;
    if (!game?.isReady) return {};
    if (game.dealing()) return { dealing: this.#play.progress(game) };
    return this.#play.state(game, byPlace(seat.member.place, game.Players));
  }

  /** What differs may do so for a while after the last change. */
  #expect(name: string, what: keyof typeof LONGEST_DOUBT, seen: unknown, real: unknown): void {
    const key = `${name}, ${what}`;
    const last = this.#doubts.get(key);
    const difference = `${name} sees ${JSON.stringify(seen)}, and it is ${JSON.stringify(real)}`;
    const steps = isDeepStrictEqual(seen, real) ? 0 : last?.difference === difference ? last.steps + 1 : 1;
    this.#doubts.set(key, { difference, steps });
    if (steps > LONGEST_DOUBT[what]) throw new Error(difference);
  }

  /** Looks at one person between two steps. */
  look(person: Person): void {
    const { name, win } = person;
    const game = win.current;
    if (game !== this.#tables.get(name)) {
      for (const kept of [this.#deals, this.#looks, this.#finished]) kept.delete(name);
      for (const key of this.#doubts.keys()) if (key.startsWith(`${name}, `)) this.#doubts.delete(key);
    }
    this.#tables.set(name, game);
    if (!game || game.loading) return;
    this.#countMatches(name, game);
    this.#checkShown(name, game);
    this.#checkDeal(person, game);
    // Computers wait for him.
    const isPatient = person.isAsleep && (game.SP || !game.hasCompany);
    if (!win.m_d432.shown && !game.watch && !isPatient) this.#checkProgress(person, game);
    this.#checkNames(person, game);
  }

  /** At a table its host counts. */
  #countMatches(name: string, game: CMain): void {
    const finished = this.#play.finished(game);
    if (game.SP || game.Server) this.matches += finished - (this.#finished.get(name) ?? finished);
    this.#finished.set(name, finished);
  }

  #checkShown(name: string, game: CMain): void {
    const shown = this.#play.shown(game);
    if (new Set(shown).size < shown.length) throw new Error(`${name} sees something twice: ${shown.join()}`);
  }

  #checkDeal(person: Person, game: CMain): void {
    const { name } = person;
    const dealt = this.#follow(person, game);
    if (!dealt || dealt.isTold || !this.#play.isOver(game)) return;
    this.#deals.set(name, { ...dealt, isTold: true });
    const deal = this.#play.account(game, byPlace(dealt.place, game.Players));
    if (game.OP) this.#compare(name, game.watch, dealt.deck, deal);
  }

  /** The deal that he sees now. */
  #follow({ name, seat }: Person, game: CMain): Dealt | undefined {
    const last = this.#deals.get(name);
    // He may not know yet that his connection is lost.
    const place = seat?.member.place ?? last?.place ?? 0;
    const played = this.#play.played(game);
    const dealtNow = this.#play.dealt(game, byPlace(place, game.Players));
    // He has missed how this one was dealt, or sees the rest of it from the place of another host.
    const isMoved = game.watch && last !== undefined && last.played > 0 && last.place !== place;
    if (!dealtNow && last && (played < last.played || isMoved)) this.#deals.delete(name);
    const deck = dealtNow ?? this.#deals.get(name)?.deck;
    if (!deck) return undefined;
    const isSame = deck === last?.deck;
    const dealt = {
      deck,
      // Until the first card is played, a watcher can still move to the place of another host.
      place: isSame && played > 0 ? last.place : place,
      played,
      isTold: isSame && last.isTold,
    };
    this.#deals.set(name, dealt);
    return dealt;
  }

  #compare(name: string, isWatcher: boolean, deck: string, deal: Record<string, unknown>): void {
    const first = this.#accounts.get(deck);
    if (!first) {
      if (!isWatcher) this.#accounts.set(deck, { name, deal });
      return;
    }
    for (const key of isWatcher ? this.#play.seenByWatchers : Object.keys(deal))
      if (!isDeepStrictEqual(deal[key], first.deal[key]))
        throw new Error(
          `${name} and ${first.name} differ in the ${key}: ${JSON.stringify(deal[key])} and ${JSON.stringify(first.deal[key])}`,
        );
    this.agreed[isWatcher ? "watchers" : "players"]++;
  }

  /** Nobody waits for ever. */
  #checkProgress(person: Person, game: CMain): void {
    const { name, seat } = person;
    const most = seat && !isSeated(person) ? LONGEST_DEAL : LONGEST_WAIT;
    // With his seat he begins to wait anew.
    const look = `${seat?.member.role} ${this.#play.progress(game)}`;
    const last = this.#looks.get(name);
    if (last?.look !== look) this.#looks.set(name, { look, steps: 0 });
    else if (++last.steps > most) throw new Error(`The table of ${name} stands still: ${look}`);
  }

  /** Everybody knows who sits where. */
  #checkNames(person: Person, game: CMain): void {
    const { name, seat } = person;
    if (!seat || !isSeated(person)) return;
    const order = byPlace(seat.member.place, game.Players);
    const seen = order((of) => game.Name[of].replace(/\d$/, ""));
    const real = seen.map((_, place) => seat.table.at(place, "player")?.name ?? "Computer");
    this.#expect(name, "names", seen, real);
  }
}
