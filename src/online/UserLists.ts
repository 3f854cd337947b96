import { AddToProfileString, GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { Translation } from "../translations/Translation.ts";
import { ShowOK } from "../framework/boxes.ts";
import type { LobbyWindow } from "./LobbyWindow.ts";
import { isGuest } from "./lobby/ownLevel.ts";

type ListName = "ignore_list" | "friends_list";

/** The most users in a list. */
export const LONGEST_LIST = 300;

export const isIn = (list: readonly string[], user: string): boolean =>
  list.some((name) => name.toLowerCase() === user.toLowerCase());

/** The names of a stored list. */
export async function readList(key: string): Promise<readonly string[]> {
  const stored = await GetProfileString(key, "");
  return stored
    .split(";")
    .slice(0, -1)
    .filter((name) => name !== "");
}

/**
 * The users whom the own one ignores, and his friends. The server keeps both lists; the profile has a copy for each
 * own name, with a ";" behind every user.
 */
export class UserLists {
  readonly #win: LobbyWindow;

  constructor(win: LobbyWindow) {
    this.#win = win;
  }

  #keyOf(list: ListName): string {
    return `${list}_${this.#win.m_con.getUsername()}`;
  }

  async LoadIgnoreList(user: string): Promise<void> {
    this.#win.m_main.ignore_list = (await readList(`ignore_list_${user}`)).slice(0, LONGEST_LIST);
  }

  async LoadFriendsList(user: string): Promise<void> {
    this.#win.m_main.friends_list = await readList(`friends_list_${user}`);
  }

  /** The stored list has changed. */
  async #reload(list: ListName): Promise<void> {
    const user = this.#win.m_con.getUsername();
    await (list === "ignore_list" ? this.LoadIgnoreList(user) : this.LoadFriendsList(user));
    if (this.#win.pf.shown) await this.#win.pf.loadRows();
  }

  /** The server has sent the whole list, "-" for an empty one. */
  async replace(list: ListName, text: string): Promise<void> {
    await WriteProfileString(this.#keyOf(list), text === "-" ? "" : text);
    await this.#reload(list);
  }

  ExistInIgnoreList(user: string): boolean {
    return isIn(this.#win.m_main.ignore_list, user);
  }

  ExistInFriendsList(user: string): boolean {
    return isIn(this.#win.m_main.friends_list, user);
  }

  /** Somebody who is ignored wants to play or to watch. */
  refuse(user: string): void {
    const line = `${Translation.t("user")} ${user} ${Translation.t("is in the Ignore List")}!`;
    this.#win.wire.SendGame(`$|x|${user}`);
    this.#win.m_chat_bar.AddMessage(line);
  }

  async AddToIgnoreList(user: string): Promise<void> {
    this.#win.wire.SendGame(`*|M|+|${user}`);
    await AddToProfileString(this.#keyOf("ignore_list"), `${user};`);
    await this.#reload("ignore_list");
  }

  OnOnlinegameIgnorelist(): Promise<void> {
    const refusal = "To be able to add users to Ignore List you must log in with your username.";
    return this.#change("ignore_list", refusal);
  }

  OnOnlinegameFriendslist(): Promise<void> {
    const refusal = "In order to add friends you need to log in with your username.";
    return this.#change("friends_list", refusal);
  }

  async #change(list: ListName, refusal: string): Promise<void> {
    const { pf } = this.#win;
    if (isGuest(this.#win)) {
      await ShowOK(this.#win, refusal);
      return;
    }
    pf.list_type = list === "friends_list" ? "friends" : "ignore_list";
    pf.reg_key = this.#keyOf(list);
    await pf.DoModal();
    await this.#reload(list);
  }

  /** Whether a user who was to be added exists. The dialog takes over him whom it has asked for. */
  async onAnswer(exists: boolean, user: string): Promise<void> {
    const { pf } = this.#win;
    if (!pf.shown) return;
    if (exists) await pf.InsertUsername(user);
    else await ShowOK(this.#win, `${Translation.t("This username not exist")}!`);
  }
}
