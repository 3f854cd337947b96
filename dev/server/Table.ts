import type { GameDefinition } from "./games.ts";
import { Limit } from "./Limit.ts";
import { Person, type Role } from "./Person.ts";
import { COMPUTER, Seating } from "./Seating.ts";
import type { Session } from "./Session.ts";

export type TableChange = "new" | "changed" | "gone";

interface Options {
  readonly password: string;
  readonly mayWatch: boolean;
  readonly type: string;
  readonly room: string;
  /** The host's matches count for the tournament. */
  readonly isInTournament: boolean;
}

/** Milliseconds between two questions about the same user. */
const ASK_AGAIN = 30_000;
/** If he has been let in before: on a bad line he is soon back. */
const BACK_AGAIN = 5000;
/** Guests about whom the host is asked in that time. */
const MOST_GUESTS = 4;
/** Milliseconds in which the host hears that somebody has gone, and his last answer arrives. */
const ANSWER_ON_ITS_WAY = 1000;

/** A table: people come and go, and its host answers those who ask. */
export class Table extends Seating {
  readonly room: string;
  readonly type: string;
  #password: string;
  #mayWatch: boolean;
  /** The host has pressed "Start". */
  isRunning = false;
  /** His board stands since his first deal: now he can answer. */
  #isSetUp = false;
  #dealtAt = 0;
  #isGameOver = false;
  /** A new host is told once more who is ready. */
  #isHostUnsure = false;
  #lastIndex = 0;
  /** When an asker has last gone. */
  #askerLeftAt = 0;
  /** Askers who left before the host answered, by their place. */
  readonly #gone = new Map<number, string>();
  /** Which place those had who were let in and have left. */
  readonly #left = new Map<string, number>();
  /** From when on somebody who has gone may ask for a seat again. */
  readonly #askAgain = new Map<string, number>();
  /** Each login gives a guest another name. */
  readonly #guests = new Limit(MOST_GUESTS, ASK_AGAIN);
  /** Whom a VIP player has sent away: he stays out. */
  readonly #kicked = new Set<string>();
  /** Tells the lobby that the table's row is new, has changed or is gone. */
  readonly #changed: (change: TableChange, owner: string) => void;

  constructor(
    session: Session,
    game: GameDefinition,
    { password, mayWatch, type, room, isInTournament }: Options,
    changed: (table: Table, change: TableChange, owner: string) => void,
  ) {
    super(game, new Person(session, game, "player", isInTournament));
    this.host.place = 0;
    session.table = this;
    this.#password = password;
    this.#mayWatch = mayWatch;
    this.type = type;
    this.room = room;
    this.#changed = (change, owner) => changed(this, change, owner);
    this.#changed("new", this.owner);
  }

  get owner(): string {
    return this.host.name;
  }

  /** What the lobby shows of the table. */
  get row(): string[] {
    const people = this.with("player", "candidate", "newcomer").length;
    return [
      this.owner,
      this.game.name,
      `${people}/${this.game.seats}`,
      this.isRunning ? "Play" : "Wait",
      String(this.host.session.rating(this.game.name)),
      this.#mayWatch ? "1" : "0",
      this.#password === "-" ? "0" : "1",
      this.room,
      this.names.slice(1).join(", "),
      this.type,
    ];
  }

  set password(password: string) {
    this.#password = password;
    this.#changed("changed", this.owner);
  }

  set mayWatch(mayWatch: boolean) {
    this.#mayWatch = mayWatch;
    this.#changed("changed", this.owner);
  }

  // Coming

  #add(session: Session, role: "candidate" | "asker" | "watcher", isInTournament = false): Person {
    const person = new Person(session, this.game, role, isInTournament);
    this.members.add(person);
    session.table = this;
    return person;
  }

  #isOpenTo({ name }: Session, password: string): boolean {
    return !this.#kicked.has(name) && (this.#password === "-" || password === this.#password);
  }

  #mayAsk({ account, name }: Session): boolean {
    if (Date.now() < (this.#askAgain.get(name) ?? 0)) return false;
    return !account?.isGuest || this.#guests.allows();
  }

  /** False when he can't join. */
  join(session: Session, password: string, isInTournament: boolean): boolean {
    if (!this.#isOpenTo(session, password)) return false;
    if (this.isRunning) {
      if (!this.#mayAsk(session)) return false;
      const asker = this.#add(session, "asker", isInTournament);
      if (this.#isSetUp) this.#askFor(asker);
      return true;
    }
    if (this.with("player", "candidate").length >= this.game.seats) return false;
    this.#add(session, "candidate", isInTournament);
    this.host.session.send("F", session.name);
    for (const watcher of this.with("watcher")) session.send("*J", watcher.name);
    this.#changed("changed", this.owner);
    return true;
  }

  /** A computer's seat for which no question is open: for a player who is back his own, if he can have it. */
  #freePlaceFor(user: string): number | undefined {
    const isReserved = (place: number): boolean => !this.game.sitsAtOnce && this.#gone.has(place);
    const free = this.otherSeats
      .map((seat) => this.hostsPlace(seat))
      .filter((place) => !isReserved(place) && !this.at(place, "player", "asker", "newcomer"));
    return free.find((place) => place === this.#left.get(user)) ?? free[0];
  }

  /** Asks the host for those who had to wait with their question. */
  askForWaiting(): void {
    if (!this.#isSetUp) return;
    for (const asker of this.with("asker")) if (asker.place < 0) this.#askFor(asker);
  }

  /** An answer that names nobody could still be meant for somebody who has just gone. */
  get #isAnswerUnclear(): boolean {
    const { seats, sitsAtOnce } = this.game;
    return sitsAtOnce === true && seats === 2 && Date.now() < this.#askerLeftAt + ANSWER_ON_ITS_WAY;
  }

  /** Asks the host whether somebody may have a computer's seat. */
  #askFor(asker: Person): void {
    if (this.#isAnswerUnclear) return;
    if (asker.place < 0) asker.place = this.#freePlaceFor(asker.name) ?? -1;
    if (asker.place < 0) {
      this.#remove(asker);
      asker.session.send("O");
      return;
    }
    asker.askedAt = Date.now();
    const rating = String(asker.session.rating(this.game.name));
    const seat = String(this.seatOf(asker.place, this.host));
    this.host.hear("p", this.game.seats === 2 ? [asker.name, rating] : [asker.name, seat, rating]);
  }

  /** False when he can't watch. */
  watch(session: Session, password: string): boolean {
    if (!this.#mayWatch || !this.#isOpenTo(session, password)) return false;
    const watcher = this.#add(session, "watcher");
    this.#lastIndex = (this.#lastIndex % 999) + 1;
    watcher.index = this.#lastIndex;
    watcher.loseSight();
    this.tellOthers(watcher, `${session.name} <Watch Table>`);
    this.showTable();
    return true;
  }

  /** Asks the host for what watchers have yet to see, as soon as he can show it. */
  showTable(): void {
    const { ask, after = 0 } = this.game.snapshot;
    if (!this.#isSetUp || Date.now() < this.#dealtAt + after) return;
    for (const watcher of this.with("watcher").filter(({ seesNothing }) => seesNothing)) {
      watcher.place = this.host.place;
      watcher.awaitSnapshot();
      this.host.hear(ask, [String(watcher.index)]);
    }
  }

  /** The host offers a watcher a seat: then he may ask for it at once. */
  invite(user: string): void {
    const watcher = this.with("watcher").find(({ name }) => name === user);
    if (!watcher) return;
    this.#askAgain.delete(user);
    watcher.session.send("*K", this.owner, this.owner);
  }

  // The start

  start(): void {
    this.isRunning = true;
    this.#changed("changed", this.owner);
  }

  /** The host has given a seat to a candidate, who may have left since. */
  seat(seat: number, user: string): void {
    const candidate = this.with("candidate").find(({ name }) => name === user);
    const place = this.hostsPlace(seat);
    if (!candidate || !this.otherSeats.includes(seat) || this.at(place, "player")) return;
    candidate.role = "player";
    candidate.place = place;
  }

  /** The host asks only for people whom it has seated; with two seats it says no more than that. */
  asksFor(session: Session, user: string): void {
    if (this.game.seats === 2 && session === this.host.session && this.isRunning && !this.#isSetUp)
      this.seat(2, user);
  }

  /** The cards of a deal are out. With the host's first ones the table stands. */
  beginDeal(sender: Person): void {
    if (sender !== this.host || !this.isRunning) return;
    this.#dealtAt = Date.now();
    this.#isGameOver = false;
    if (this.#isSetUp) return;
    this.#isSetUp = true;
    for (const late of this.with("candidate")) {
      this.#remove(late);
      late.session.send("K");
    }
    for (const asker of this.with("asker")) this.#askFor(asker);
    this.showTable();
    this.#changed("changed", this.owner);
  }

  /** Each player tells his own result. */
  record(sender: Person, isWon: boolean): void {
    this.#isGameOver = true;
    sender.session.recordResult(this.game.name, isWon, sender.isInTournament);
  }

  // The host's answers

  /** He lets an asker wait for the seat, or doesn't. */
  answer(seat: number, isAccepted: boolean): void {
    const place = this.hostsPlace(seat);
    const asker = this.at(place, "asker");
    const gone = this.#gone.get(place);
    this.#gone.delete(place);
    if (asker && !isAccepted) {
      // Now he counts as a stranger.
      this.#left.delete(asker.name);
      this.#remove(asker);
      asker.session.send("$", "q", "0");
    } else if (asker && !this.game.sitsAtOnce) {
      asker.role = "newcomer";
      asker.session.send("$", "q", "1");
      this.#changed("changed", this.owner);
    } else if (!asker && gone && isAccepted) this.#tellGone(gone);
  }

  /** He ignores this user. */
  refuse(user: string): void {
    const refused = this.with("candidate", "asker", "watcher").find(({ name }) => name === user);
    for (const [place, name] of this.#gone) if (name === user) this.#gone.delete(place);
    if (!refused) return;
    this.#remove(refused);
    refused.session.send("$", "q", "2");
    if (refused.role === "watcher") this.tellOthers(refused, `${user} <Logout>`);
    this.#changed("changed", this.owner);
  }

  /** Somebody plays from now on; the host may name him. */
  sit(seat: number, user?: string): boolean {
    const place = this.hostsPlace(seat);
    const person = this.at(place, this.game.sitsAtOnce ? "asker" : "newcomer");
    if (!person || (user !== undefined && person.name !== user)) {
      const gone = user ?? this.#gone.get(place);
      if (gone) this.#tellGone(gone);
      return false;
    }
    person.role = "player";
    person.isReady = !this.game.sitsAtOnce || this.#isGameOver;
    for (const watcher of this.with("watcher")) {
      person.session.send("*J", watcher.name);
      if (this.game.seats === 2)
        watcher.hear("p", [person.name, String(person.session.rating(this.game.name))]);
    }
    this.#changed("changed", this.owner);
    return true;
  }

  /** Whether the user whom the host names still is there. */
  isSeated(seat: number, user: string): boolean {
    const isThere = this.at(this.hostsPlace(seat), "player")?.name === user;
    if (!isThere) this.#tellGone(user);
    return isThere;
  }

  /** Whether this is the name of a person who does not play here any more. A snapshot has numbers, too. */
  hasLeft(name: string): boolean {
    return (
      /\D/.test(name) &&
      !name.startsWith(COMPUTER) &&
      !this.with("player").some((player) => player.name === name)
    );
  }

  /** The host has taken in somebody who had gone: it would wait for the moves of an empty seat. */
  #tellGone(user: string): void {
    this.host.hear("g", [user]);
  }

  // Between two deals

  /** A player waits for the next deal: the host counts them. */
  ready(session: Session): void {
    const player = this.person(session);
    if (player?.role !== "player" || player === this.host) return;
    player.isReady = true;
    this.host.hear("hij"[this.seatOf(player.place, this.host) - 2], []);
  }

  /** The running score is out: the deal is over at this client. */
  endDeal(session: Session): void {
    if (!this.#isHostUnsure || session !== this.host.session) return;
    this.#isHostUnsure = false;
    this.#tellReady();
  }

  // Talk

  /** Newcomers learn with their seats who watches: until then they hear only what is said. */
  tellOthers(sender: Person, line: string, ...more: readonly Role[]): void {
    for (const person of this.with("player", "candidate", "watcher", ...more))
      if (person !== sender) person.session.send("S", line);
  }

  /** A player needs a moment. */
  pause(session: Session): void {
    if (this.person(session)?.role !== "player") return;
    for (const person of this.with("player", "watcher"))
      if (person.session !== session) person.session.send("*C", session.name);
  }

  // Leaving

  #remove(person: Person): void {
    this.members.delete(person);
    person.session.table = undefined;
    if (person.role === "player" || person.role === "newcomer") this.#left.set(person.name, person.place);
    const wait = this.#left.has(person.name) ? BACK_AGAIN : ASK_AGAIN;
    if (person.askedAt > 0) this.#askAgain.set(person.name, person.askedAt + wait);
    // The client would keep it at its next table.
    if (person.isMuted) person.session.send("*M", "1");
  }

  kick({ name, session }: Person): void {
    this.#kicked.add(name);
    session.kick();
  }

  leave(session: Session): void {
    const person = this.person(session);
    if (!person) return;
    this.#remove(person);
    if (person === this.host) {
      this.#changeHost(person);
      return;
    }
    if (person.role === "player") this.#tellLeft(person);
    else if (person.role === "watcher") this.tellOthers(person, `${person.name} <Logout>`);
    else if (person.role === "candidate" || person.place >= 0) this.host.hear("g", [person.name]);
    if (person.role === "asker" && person.place >= 0) {
      this.#gone.set(person.place, person.name);
      this.#askerLeftAt = Date.now();
    }
    this.#changed("changed", this.owner);
  }

  #tellLeft({ name }: Person): void {
    for (const other of this.with("player", "newcomer", "watcher")) other.hear("g", [name]);
  }

  /** Somebody who knows the whole table takes it over; without him it ends. */
  #changeHost(oldHost: Person): void {
    // Without the old host nobody deals them the missing cards, or shows them the board.
    const stranded = this.with("player").filter(
      ({ isInDeal, knowsTable }) => isInDeal || (this.game.sitsAtOnce && !knowsTable),
    );
    for (const player of stranded) {
      this.#remove(player);
      player.session.send("$", "q", "2");
    }
    const heirs = this.with("player").filter(({ knowsTable }) => knowsTable);
    // A client that waits for the next deal would begin it at once, whoever still looks at the last one.
    const heir = heirs.find(({ isReady }) => !isReady) ?? heirs[0];
    if (!heir) {
      this.#end(oldHost.name);
      return;
    }
    this.host = heir;
    for (const person of [oldHost, ...stranded]) this.#tellLeft(person);
    for (const seat of this.otherSeats) heir.hear("k", [this.#codeOf(seat, this.#isComputer(seat))]);
    this.#tellReady();
    heir.hear("l", ["1"]);
    this.#isHostUnsure = this.game.tellsReady === "twice";
    for (const watcher of this.with("watcher")) watcher.loseSight();
    this.showTable();
    this.#gone.clear();
    this.#askerLeftAt = 0;
    for (const asker of this.with("asker", "newcomer")) {
      asker.role = "asker";
      this.#askFor(asker);
    }
    heir.session.send("*H", this.#password === "-" ? "1" : "0");
    heir.session.send("*H", this.#mayWatch ? "3" : "4");
    this.#changed("gone", oldHost.name);
    this.#changed("new", this.owner);
  }

  #isComputer(seat: number): boolean {
    return !this.at(this.hostsPlace(seat), "player");
  }

  /** A seat and a yes or no in one digit: 2 to 4, and the same from 5 on. */
  #codeOf(seat: number, isPlain: boolean): string {
    return String(isPlain ? seat : seat + 3);
  }

  #tellReady(): void {
    if (this.game.tellsReady === "never") return;
    for (const seat of this.otherSeats) {
      const player = this.at(this.hostsPlace(seat), "player");
      this.host.hear("o", [this.#codeOf(seat, player?.isReady === false)]);
    }
  }

  #end(owner: string): void {
    for (const person of this.people()) {
      this.#remove(person);
      if (person.role === "watcher" && this.isRunning) person.session.send("$", "t");
      else person.session.send("$", "q", "2");
    }
    this.#changed("gone", owner);
  }
}
