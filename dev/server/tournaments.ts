import { type Account, levelOf } from "./accounts.ts";

/** Matches that everybody plays in a tournament. */
const MATCHES = 10;

interface Result {
  readonly played: number;
  readonly won: number;
}

/** A game's tournament: whoever wins most of his matches comes first. */
export class Tournament {
  readonly name: string;
  /** Chips for starting anew. */
  readonly price: number;
  /** Open to all users, and not to those with VIP rights only. */
  readonly isFree: boolean;
  readonly #results = new Map<Account, Result>();

  constructor(name: string, price: number, isFree: boolean) {
    this.name = name;
    this.price = price;
    this.isFree = isFree;
  }

  #mayPlay(account: Account): boolean {
    const level = levelOf(account);
    return this.isFree ? level !== "GUEST" : level === "VIP";
  }

  isOver(account: Account): boolean {
    return (this.#results.get(account)?.played ?? 0) >= MATCHES;
  }

  record(account: Account, isWon: boolean): void {
    if (!this.#mayPlay(account) || this.isOver(account)) return;
    const { played, won } = this.#results.get(account) ?? { played: 0, won: 0 };
    this.#results.set(account, { played: played + 1, won: won + (isWon ? 1 : 0) });
  }

  restart(account: Account): void {
    this.#results.delete(account);
  }

  /** How many take part, and the user's place among them. */
  standing(account: Account): [participants: string, place: string] {
    const own = this.#results.get(account);
    const better = [...this.#results.values()].filter(({ won }) => own && won > own.won);
    return [String(this.#results.size), own ? String(better.length + 1) : "-"];
  }
}

/** One for everybody and one for VIP users. */
export const createTournaments = (): ReadonlyMap<string, Tournament> =>
  new Map([
    ["Belote 4 Players", new Tournament("Winter Cup", 500, true)],
    ["Bridge Rubber", new Tournament("Masters", 1000, false)],
  ]);
