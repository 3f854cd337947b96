import type { GameDefinition } from "./games.ts";
import type { Person, Role } from "./Person.ts";
import type { Receivers } from "../../src/framework/relay.ts";
import type { Session } from "./Session.ts";

export const COMPUTER = "Computer";

/** Who is at a table, and who sits where as each of them sees it. */
export class Seating {
  readonly game: GameDefinition;
  /** Created the table or took it over; deals and plays for the computers. */
  host: Person;
  protected readonly members: Set<Person>;

  constructor(game: GameDefinition, host: Person) {
    this.game = game;
    this.host = host;
    this.members = new Set([host]);
  }

  people(): readonly Person[] {
    return [...this.members];
  }

  person(session: Session): Person | undefined {
    return this.people().find((person) => person.session === session);
  }

  with(...roles: readonly Role[]): Person[] {
    return this.people().filter(({ role }) => roles.includes(role));
  }

  at(place: number, ...roles: readonly Role[]): Person | undefined {
    return this.with(...roles).find((person) => person.place === place);
  }

  /** The seat of a place, as a person numbers them: everybody begins with himself. */
  seatOf(place: number, viewer: Person): number {
    const { seats } = this.game;
    return ((place - viewer.place + seats) % seats) + 1;
  }

  placeOf(seat: number, viewer: Person): number {
    return (viewer.place + seat - 1) % this.game.seats;
  }

  /** The place of a seat that the host names. */
  protected hostsPlace(seat: number): number {
    return this.placeOf(seat, this.host);
  }

  /** The seats after the host's. */
  protected get otherSeats(): number[] {
    return Array.from({ length: this.game.seats - 1 }, (_, i) => i + 2);
  }

  /** The names in the host's order, his own first. */
  get names(): string[] {
    const others = this.otherSeats.map((seat) => this.at(this.hostsPlace(seat), "player")?.name ?? COMPUTER);
    return [this.host.name, ...others];
  }

  /** The people whom a rule means; nobody hears himself. */
  receivers(to: Receivers, sender: Person, [first]: readonly string[]): Person[] {
    const seated = (seat: number, ...roles: readonly Role[]): Person[] =>
      this.with(...roles).filter(({ place }) => place === this.placeOf(seat, sender));
    const meant = (): Person[] => {
      switch (to) {
        case "all":
          return this.with("player", "watcher");
        case "watchers":
          return this.with("watcher");
        case "host":
          return [this.host];
        case "new":
          return this.with("newcomer");
        case "#":
          return this.with("watcher").filter(({ index }) => String(index) === first);
        case "@":
          return first === "1" ? this.with("watcher") : seated(Number(first), "player", "newcomer");
        default:
          return seated(to, "player");
      }
    };
    return meant().filter((person) => person !== sender);
  }
}
