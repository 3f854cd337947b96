import { randomBytes, scryptSync, timingSafeEqual } from "node:crypto";
import type { Level } from "./rooms.ts";

export interface Account {
  readonly name: string;
  readonly isGuest: boolean;
  fullName: string;
  country: string;
  language: string;
  picture: string;
  chips: number;
  /** When the VIP rights end, in milliseconds. */
  vipUntil: number;
  readonly ratings: Map<string, number>;
  readonly ignored: Set<string>;
  readonly friends: Set<string>;
  /** Only a salted hash of the password is kept. */
  password: { readonly salt: Buffer; readonly hash: Buffer } | undefined;
}

const DAY = 86_400_000;
const CHIPS = 10_000;
const RATING = 1500;

/** Short ones, so that the tests stay quick: nothing of value is kept here. */
const hashOf = (password: string, salt: Buffer): Buffer => scryptSync(password, salt, 32, { N: 1024 });

export const ratingOf = (account: Account, game: string): number => account.ratings.get(game) ?? RATING;

export const levelOf = (account: Account): Level => {
  if (account.isGuest) return "GUEST";
  return account.vipUntil > Date.now() ? "VIP" : "NOVIP";
};

export const vipMinutes = (account: Account): number =>
  Math.max(0, Math.ceil((account.vipUntil - Date.now()) / 60_000));

export const addVipDays = (account: Account, days: number): void => {
  account.vipUntil = Math.max(Date.now(), account.vipUntil) + days * DAY;
};

/** A name that is no command and no computer's: it goes through every message. */
export const isUserName = (name: string): boolean => /^[\w-]{3,10}$/.test(name) && !/computer/i.test(name);
export const isPassword = (password: string): boolean => /^[\w-]{3,12}$/.test(password);

/** Users, in memory. */
export class Accounts {
  readonly #byName = new Map<string, Account>();
  readonly #byProvider = new Map<string, Account>();
  #made = 0;

  get registered(): number {
    return [...this.#byName.values()].filter(({ isGuest }) => !isGuest).length;
  }

  find(name: string): Account | undefined {
    return this.#byName.get(name.toLowerCase());
  }

  #add(name: string, isGuest: boolean): Account {
    const account: Account = {
      name,
      isGuest,
      fullName: "-",
      country: "Bulgaria",
      language: "English",
      picture: "-",
      chips: isGuest ? 0 : CHIPS,
      vipUntil: 0,
      ratings: new Map(),
      ignored: new Set(),
      friends: new Set(),
      password: undefined,
    };
    this.#byName.set(name.toLowerCase(), account);
    return account;
  }

  /** Nothing when the name is taken. */
  register(name: string, password: string): Account | undefined {
    if (this.find(name)) return undefined;
    const account = this.#add(name, false);
    this.setPassword(account, password);
    return account;
  }

  setPassword(account: Account, password: string): void {
    const salt = randomBytes(16);
    account.password = { salt, hash: hashOf(password, salt) };
  }

  hasPassword({ password }: Account, typed: string): boolean {
    return password !== undefined && timingSafeEqual(password.hash, hashOf(typed, password.salt));
  }

  #freeName(begin: string): string {
    let name: string;
    do name = `${begin}${++this.#made}`;
    while (this.find(name));
    return name;
  }

  guest(): Account {
    return this.#add(this.#freeName("guest"), true);
  }

  /** The account of somebody whom a provider knows, made at his first visit. */
  ofProvider(id: string, email: string): Account {
    const known = this.#byProvider.get(id);
    if (known) return known;
    const begin = email
      .split("@")[0]
      .replace(/[^\w-]/g, "")
      .slice(0, 5);
    const account = this.#add(this.#freeName(isUserName(begin) ? begin : "user"), false);
    this.#byProvider.set(id, account);
    return account;
  }

  remove(account: Account): void {
    this.#byName.delete(account.name.toLowerCase());
    for (const [id, known] of this.#byProvider) if (known === account) this.#byProvider.delete(id);
  }
}
