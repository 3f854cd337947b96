import { expect } from "vitest";
import { type Client, Clients, create, enter, join, pass, start, watch } from "./clients.fixture.ts";
import { PATIENCE } from "./person.fixture.ts";
import { Phase } from "./phases.ts";

const NAMES = ["ann", "bob", "cid", "dan", "eve", "fay"];
const GAME = "Belote 4 Players";
const ROOM = "General Room";

/** Steps without any change at a table, however many of its people sleep. */
const LONGEST_WAIT = 400;

/** Somebody at the tables. */
interface Person extends Client {
  /** Steps for which he does nothing. */
  asleep: number;
  /** The cards of the present deal as they were dealt, until he has told of it. */
  deck: string;
}

const seatAt = ({ session, name }: Person) =>
  session()
    .table?.people()
    .find((person) => person.session.name === name);

/** The table as it looks from one place, whoever tells it. */
function fromPlace<T>(person: Person, ofSeat: (seat: number) => T): T[] {
  const place = seatAt(person)?.place ?? 0;
  return [0, 1, 2, 3].map((other) => ofSeat(((other - place + 4) % 4) + 1));
}

function deckOf(person: Person): string {
  const { k } = person.win.b4;
  const hand = (seat: number): string =>
    k
      .slice(8 * seat - 7, 8 * seat + 1)
      .toSorted((a, b) => a - b)
      .join();
  return fromPlace(person, hand).join(" ");
}

/** The deal as this client has seen it. */
function account(person: Person) {
  const { b4: game } = person.win;
  return {
    contract: game.Naddavane,
    doubled: fromPlace(person, (seat) => [game.Kontra === seat, game.Rekontra === seat]),
    cards: game.kd.join(),
    tricks: fromPlace(person, (seat) => game.vz.filter((winner) => winner === seat).length),
    belotes: fromPlace(person, (seat) => game.Belot[seat]),
    declarations: fromPlace(person, (seat) => game.PTerci[seat].join()),
    score: fromPlace(person, (seat) => game.m_rez.gamePoints[(seat + 1) % 2]),
    totals: fromPlace(person, (seat) => (seat % 2 === 1 ? game.m_orez.m_rez1 : game.m_orez.m_rez2)),
  };
}

/**
 * People who play, watch, leave, come back, fall asleep, put the app away and lose their connection. After each deal
 * all of them have to agree on it, and no table may stand still.
 */
export class Simulation {
  readonly clients: Clients;
  readonly #people: Person[] = [];
  /** What the first player has told of a deal, by its deck. */
  readonly #accounts = new Map<
    string,
    { readonly name: string; readonly deal: ReturnType<typeof account> }
  >();
  /** How each table looked at its last change, and for how many steps it has done so. */
  readonly #looks = new Map<string, { readonly look: string; steps: number }>();
  /** How often another player, or a watcher, has agreed on a deal. */
  readonly agreed = { players: 0, watchers: 0 };

  constructor(seed: number) {
    this.clients = new Clients(seed);
  }

  async run(minutes: number): Promise<void> {
    for (const name of NAMES) this.#people.push({ ...(await this.clients.logIn(name)), asleep: 0, deck: "" });
    for (let step = 0; step < (minutes * 60_000) / PATIENCE; step++) {
      await pass(PATIENCE);
      for (const person of this.#people) {
        this.#compare(person);
        await this.#live(person);
      }
      this.#checkProgress();
    }
  }

  /** True once in so many times. */
  #happens(times: number): boolean {
    return this.clients.random() * times < 1;
  }

  async #live(person: Person): Promise<void> {
    const { win, session } = person;
    if (person.asleep > 0) {
      person.asleep--;
      if (person.asleep === 0) win.setActive(true);
    } else if (win.game === "") {
      await this.#findTable(person);
    } else if (win.m_d432.shown) {
      if (this.#happens(20)) await start(person);
    } else if (this.#happens(250)) {
      win.tables.GoToLobby();
    } else if (this.#happens(600)) {
      session().close();
    } else if (this.#happens(200)) {
      person.asleep = Math.ceil(100 * this.clients.random());
      win.setActive(this.#happens(2));
    } else {
      person.act();
    }
  }

  async #findTable(person: Person): Promise<void> {
    const { win, name } = person;
    person.deck = "";
    if (win.dialogs.boxes.length > 0) person.act();
    else if (win.m_con.shown) await enter(win, name);
    else if (this.#happens(10)) {
      const tables = this.clients.server.tables(GAME, ROOM);
      const table = tables[Math.floor(this.clients.random() * tables.length)];
      if (!table || (tables.length < 2 && this.#happens(10))) await create(person);
      else await (this.#happens(4) ? watch : join)(person, table.owner);
    }
  }

  #compare(person: Person): void {
    const { b4: game } = person.win;
    if (game.Faza < Phase.play && !game.k.includes(0, 1)) person.deck = deckOf(person);
    const isOver = game.watch ? game.kd.length === 32 && game.hand === 8 : game.m_rez.shown;
    if (!isOver || person.deck === "" || !seatAt(person)) return;
    const deal = account(person);
    const first = this.#accounts.get(person.deck);
    if (first) {
      const { contract, cards, tricks } = first.deal;
      const told = `${person.name} and ${first.name}`;
      if (game.watch) expect(deal, told).toMatchObject({ contract, cards, tricks });
      else expect(deal, told).toEqual(first.deal);
      this.agreed[game.watch ? "watchers" : "players"]++;
    } else if (game.watch) {
      return;
    } else {
      this.#accounts.set(person.deck, { name: person.name, deal });
    }
    person.deck = "";
  }

  #checkProgress(): void {
    for (const { owner, isRunning } of this.clients.server.tables(GAME, ROOM)) {
      const host = this.#people.find(({ name }) => name === owner);
      if (!host || !isRunning) continue;
      const { b4: game } = host.win;
      const look = [game.m_orez.orez.length, game.kd.length, game.BrPas, game.KoiObiaviava, game.Faza].join();
      const last = this.#looks.get(owner);
      if (last?.look !== look) this.#looks.set(owner, { look, steps: 0 });
      else if (++last.steps > LONGEST_WAIT) expect.fail(`The table of ${owner} stands still: ${look}`);
    }
  }
}
