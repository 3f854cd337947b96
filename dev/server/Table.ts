import type { GameDefinition } from "./games.ts";
import { type Action, type Receivers, relay } from "./relay.ts";
import type { Session } from "./Session.ts";

/**
 * A player holds a seat. A candidate has asked to join before the table starts. An asker has asked for a
 * computer's seat, a newcomer was accepted and waits for the next deal. A watcher only looks on.
 */
type Role = "player" | "candidate" | "asker" | "newcomer" | "watcher";

export interface Person {
  readonly session: Session;
  role: Role;
  /** The fixed place, from 0. A watcher sees the table from the place of the host whose snapshot he got. */
  place: number;
  /** He has said that he is ready for the next deal. */
  isReady: boolean;
  /** Cards of the present deal that have not reached him yet, and whether he has ever had a whole deal. */
  missing: number;
  hadDeal: boolean;
  /** A watcher's number in the question for his snapshot, and what waits until he has it. */
  index: number;
  waiting: { readonly letter: string; readonly fields: readonly string[] }[] | undefined;
  /** His chat is blocked. */
  isMuted: boolean;
}

export type TableChange = "new" | "changed" | "gone";

interface Options {
  readonly password: string;
  readonly mayWatch: boolean;
  readonly type: string;
  readonly room: string;
}

const COMPUTER = "Computer";

/** The people of one table, and what they hear of each other. */
export class Table {
  readonly game: GameDefinition;
  readonly room: string;
  readonly type: string;
  password: string;
  mayWatch: boolean;
  /** The host has pressed "Start". */
  isRunning = false;
  /** His board is set up: now he can answer questions. */
  #isSetUp = false;
  host: Person;
  readonly #people = new Set<Person>();
  #lastIndex = 0;
  /** Seats whose asker has left before the host answered. */
  readonly #unanswered = new Map<number, string>();
  /** Tells the lobby that the table's row is new, has changed or is gone. */
  readonly #changed: (change: TableChange, owner: string) => void;

  constructor(
    session: Session,
    game: GameDefinition,
    { password, mayWatch, type, room }: Options,
    changed: (table: Table, change: TableChange, owner: string) => void,
  ) {
    this.game = game;
    this.password = password;
    this.mayWatch = mayWatch;
    this.type = type;
    this.room = room;
    this.#changed = (change, owner) => changed(this, change, owner);
    this.host = this.#add(session, "player", 0);
    this.#changed("new", this.owner);
  }

  get owner(): string {
    return this.host.session.name;
  }

  // Seats

  /** The seat of a place, as a person numbers them: everybody begins with himself. */
  seatOf(place: number, viewer: Person): number {
    const { seats } = this.game;
    return ((place - viewer.place + seats) % seats) + 1;
  }

  placeOf(seat: number, viewer: Person): number {
    return (viewer.place + seat - 1) % this.game.seats;
  }

  #with(...roles: Role[]): Person[] {
    return [...this.#people].filter(({ role }) => roles.includes(role));
  }

  #at(place: number, ...roles: Role[]): Person | undefined {
    return this.#with(...roles).find((person) => person.place === place);
  }

  /** The names in the host's order, his own first. */
  get names(): string[] {
    return Array.from({ length: this.game.seats }, (_, i) => {
      const player = this.#at(this.placeOf(i + 1, this.host), "player");
      return player?.session.name ?? COMPUTER;
    });
  }

  get row(): string[] {
    const people = this.#with("player", "candidate", "newcomer").length;
    return [
      this.owner,
      this.game.name,
      `${people}/${this.game.seats}`,
      this.isRunning ? "Play" : "Wait",
      String(this.host.session.rating(this.game.name)),
      this.mayWatch ? "1" : "0",
      this.password === "-" ? "0" : "1",
      this.room,
      this.names.slice(1).join(", "),
      this.type,
    ];
  }

  person(session: Session): Person | undefined {
    return [...this.#people].find((person) => person.session === session);
  }

  // Coming

  #add(session: Session, role: Role, place: number): Person {
    const person: Person = {
      session,
      role,
      place,
      isReady: false,
      missing: 0,
      hadDeal: false,
      index: 0,
      waiting: undefined,
      isMuted: false,
    };
    this.#people.add(person);
    session.table = this;
    return person;
  }

  /** False when there is no free seat, or the password is wrong. */
  join(session: Session, password: string): boolean {
    if (this.password !== "-" && password !== this.password) return false;
    if (!this.isRunning) {
      if (this.#with("player", "candidate").length >= this.game.seats) return false;
      this.#add(session, "candidate", -1);
      this.host.session.send("F", session.name);
      this.#changed("changed", this.owner);
      return true;
    }
    const places = Array.from({ length: this.game.seats }, (_, place) => place);
    const free = places.find(
      (place) => !this.#unanswered.has(place) && !this.#at(place, "player", "asker", "newcomer"),
    );
    if (free === undefined) return false;
    this.#askFor(this.#add(session, "asker", free));
    return true;
  }

  #askFor(asker: Person): void {
    if (!this.#isSetUp) return;
    const { name } = asker.session;
    const rating = String(asker.session.rating(this.game.name));
    const seat = String(this.seatOf(asker.place, this.host));
    this.host.session.send("$", "p", name, ...(this.game.seats === 2 ? [rating] : [seat, rating]));
  }

  watch(session: Session, password: string): boolean {
    if (!this.mayWatch || (this.password !== "-" && password !== this.password)) return false;
    const watcher = this.#add(session, "watcher", this.host.place);
    this.#lastIndex = (this.#lastIndex % 999) + 1;
    watcher.index = this.#lastIndex;
    watcher.waiting = [];
    this.tellOthers(watcher, `${session.name} <Watch Table>`);
    this.#askForSnapshot(watcher);
    return true;
  }

  #askForSnapshot(watcher: Person): void {
    watcher.waiting = [];
    watcher.place = this.host.place;
    if (this.#isSetUp) this.host.session.send("$", "u", String(watcher.index));
  }

  // The start

  start(): void {
    this.isRunning = true;
    this.#changed("changed", this.owner);
  }

  /** The host has given a seat to a candidate, who may have left since. */
  seat(seat: number, user: string): void {
    const candidate = this.#with("candidate").find(({ session }) => session.name === user);
    const place = this.placeOf(seat, this.host);
    if (!candidate || seat < 2 || seat > this.game.seats || this.#at(place, "player")) return;
    candidate.role = "player";
    candidate.place = place;
  }

  /** From now on the host's board answers. Candidates without a seat are too late. */
  #setUp(): void {
    if (this.#isSetUp) return;
    this.#isSetUp = true;
    for (const late of this.#with("candidate")) {
      this.#remove(late);
      late.session.send("K");
    }
    for (const asker of this.#with("asker")) this.#askFor(asker);
    for (const watcher of this.#with("watcher")) this.#askForSnapshot(watcher);
    this.#changed("changed", this.owner);
  }

  // Game messages

  receive(session: Session, letter: string, fields: readonly string[]): boolean {
    const sender = this.person(session);
    if (sender?.role !== "player") return true;
    return relay(this, sender, letter, fields);
  }

  /** What some messages do before they are delivered; false when there is nobody to deliver them to. */
  act(action: Action, sender: Person, letter: string, fields: readonly string[]): boolean {
    if (action === "record") {
      if (letter === "y" && sender === this.host && this.isRunning) this.#setUp();
      if (letter === "n") sender.session.recordResult(this.game.name, fields[0] === "1");
      return true;
    }
    if (action === "refuse") {
      const refused = this.#with("candidate", "asker", "watcher").find(
        ({ session }) => session.name === fields[0],
      );
      if (refused) this.#sendAway(refused);
      return true;
    }
    if (action === "name") return this.#isSeated(Number(fields[0]), fields[1]);
    const seat = this.game.seats === 2 ? 2 : Number(fields[0]);
    const place = this.placeOf(seat, this.host);
    if (action === "answer") return this.#answer(place, fields[fields.length - 1] === "1");
    const newcomer = this.#at(place, "newcomer", "asker");
    if (!newcomer) return false;
    newcomer.role = "player";
    newcomer.isReady = true;
    for (const watcher of this.#with("watcher")) newcomer.session.send("*", "J", watcher.session.name);
    this.#changed("changed", this.owner);
    return true;
  }

  /** The host names who has sat down; who has gone meanwhile is nobody's news but his. */
  #isSeated(seat: number, user: string): boolean {
    const isThere = this.#at(this.placeOf(seat, this.host), "player")?.session.name === user;
    if (!isThere) this.host.session.send("$", "g", user);
    return isThere;
  }

  #answer(place: number, isAccepted: boolean): boolean {
    const asker = this.#at(place, "asker");
    const gone = this.#unanswered.get(place);
    this.#unanswered.delete(place);
    if (!asker) {
      // The host has seated somebody who is gone, and has to hear it again.
      if (gone && isAccepted) this.host.session.send("$", "g", gone);
      return false;
    }
    if (isAccepted) {
      asker.role = "newcomer";
      asker.session.send("$", "q", "1");
    } else {
      this.#remove(asker);
      asker.session.send("$", "q", "0");
    }
    this.#changed("changed", this.owner);
    return true;
  }

  receivers(to: Receivers, sender: Person, fields: readonly string[]): Person[] {
    const others = (people: Person[]): Person[] => people.filter((person) => person !== sender);
    switch (to) {
      case "all":
        return others(this.#with("player", "watcher"));
      case "watchers":
        return this.#with("watcher");
      case "host":
        return others([this.host]);
      case "new":
        return this.#with("newcomer");
      case "#":
        return this.#with("watcher").filter(({ index }) => String(index) === fields[0]);
      case "@":
        if (fields[0] === "1") return this.#with("watcher");
        return others(
          [this.#at(this.placeOf(Number(fields[0]), sender), "player", "newcomer")].filter(
            (person) => !!person,
          ),
        );
      default:
        return others([this.#at(this.placeOf(to, sender), "player")].filter((person) => !!person));
    }
  }

  /** A watcher hears nothing before his snapshot; what the host himself tells meanwhile is part of it. */
  deliver(receiver: Person, sender: Person, letter: string, fields: readonly string[]): void {
    if (receiver.waiting) {
      if (letter !== "v") {
        if (sender !== this.host) receiver.waiting.push({ letter, fields });
        return;
      }
      receiver.session.send("$", letter, ...fields);
      const { waiting } = receiver;
      receiver.waiting = undefined;
      for (const kept of waiting) receiver.session.send("$", kept.letter, ...kept.fields);
      return;
    }
    this.#count(receiver, letter);
    receiver.session.send("$", letter, ...fields);
  }

  #count(receiver: Person, letter: string): void {
    if (letter === "b") {
      receiver.isReady = false;
      receiver.missing = this.game.cards;
    }
    if (letter !== "c" || receiver.missing === 0) return;
    receiver.missing--;
    receiver.hadDeal ||= receiver.missing === 0;
  }

  /** A player is ready for the next deal: the host counts them. */
  ready(session: Session): void {
    const player = this.person(session);
    if (!player || player.role !== "player" || player === this.host) return;
    player.isReady = true;
    this.host.session.send("$", ["h", "i", "j"][this.seatOf(player.place, this.host) - 2]);
  }

  // Chat

  tellOthers(sender: Person, line: string): void {
    for (const person of this.#people)
      if (person !== sender && person.role !== "asker" && person.role !== "newcomer")
        person.session.send("S", line);
  }

  people(): readonly Person[] {
    return [...this.#people];
  }

  changed(): void {
    this.#changed("changed", this.owner);
  }

  // Leaving

  #remove(person: Person): void {
    this.#people.delete(person);
    person.session.table = undefined;
  }

  /** Somebody is sent back to the lobby. */
  #sendAway(person: Person): void {
    this.leave(person.session);
    person.session.send("$", "q", "2");
  }

  leave(session: Session): void {
    const person = this.person(session);
    if (!person) return;
    this.#remove(person);
    const { name } = session;
    if (person === this.host) {
      this.#changeHost(name);
      return;
    }
    switch (person.role) {
      case "watcher":
        this.tellOthers(person, `${name} <Logout>`);
        break;
      case "player":
        for (const other of this.#with("player", "newcomer", "watcher"))
          this.deliver(other, person, "g", [name]);
        break;
      case "asker":
        this.#unanswered.set(person.place, name);
        this.host.session.send("$", "g", name);
        break;
      case "candidate":
      case "newcomer":
        this.host.session.send("$", "g", name);
    }
    this.#changed("changed", this.owner);
  }

  /** Somebody who knows the whole table takes it over; without him it ends. */
  #changeHost(oldHost: string): void {
    for (const player of this.#with("player").filter(({ missing }) => missing > 0)) {
      this.#remove(player);
      player.session.send("$", "q", "2");
    }
    const heirs = this.#with("player").filter(({ hadDeal }) => hadDeal);
    const heir = heirs.find(({ isReady }) => !isReady) ?? heirs[0];
    if (!heir || !this.isRunning) {
      this.#end(oldHost);
      return;
    }
    this.host = heir;
    for (const person of this.#with("player", "newcomer", "watcher")) person.session.send("$", "g", oldHost);
    this.#tellHost();
    for (const watcher of this.#with("watcher")) this.#askForSnapshot(watcher);
    this.#unanswered.clear();
    for (const asker of this.#with("asker", "newcomer")) {
      asker.role = "asker";
      this.#askFor(asker);
    }
    heir.session.send("*", "H", this.password === "-" ? "1" : "0");
    heir.session.send("*", "H", this.mayWatch ? "3" : "4");
    this.#changed("gone", oldHost);
    this.#changed("new", this.owner);
  }

  /** Who sits where, who is ready, and that he hosts the table now. */
  #tellHost(): void {
    const seats = Array.from({ length: this.game.seats - 1 }, (_, i) => i + 2);
    const playerAt = (seat: number) => this.#at(this.placeOf(seat, this.host), "player");
    const { session } = this.host;
    for (const seat of seats) session.send("$", "k", String(playerAt(seat) ? seat + 3 : seat));
    for (const seat of seats)
      session.send("$", "o", String(playerAt(seat)?.isReady === false ? seat : seat + 3));
    session.send("$", "l", "1");
  }

  #end(owner: string): void {
    for (const person of this.#people) {
      this.#remove(person);
      person.session.send("$", ...(person.role === "watcher" && this.isRunning ? ["t"] : ["q", "2"]));
    }
    this.#changed("gone", owner);
  }
}
