import type { LobbyWindow } from "../LobbyWindow.ts";
import { Drawable } from "../../framework/Drawable.ts";
import type { CChatBar } from "../CChatBar.ts";
import { isVipOrTold, refuse } from "../lobby/ownLevel.ts";
import { userPage } from "../../framework/sitePages.ts";

/** The most users whose chat can be off. */
const MOST_SILENT = 100;

interface PanelButton {
  /** A translation key. */
  readonly label: string;
  readonly icon: "account-minus" | "account-plus" | "chat-remove" | "chat" | "information-outline";
  readonly isEnabled: boolean;
  readonly press: () => unknown;
}

/** The watchers of the table, and what can be done with the selected one. */
export class WatchersPanel extends Drawable {
  readonly #win: LobbyWindow;
  readonly #chat: CChatBar;
  /** Empty for none. */
  selectedUser = "";
  /** Whose chat is off, in the order of the commands; two commands for one user count twice. */
  chat_off: readonly string[] = [];

  constructor(win: LobbyWindow, chat: CChatBar) {
    super();
    this.#win = win;
    this.#chat = chat;
  }

  get buttons(): readonly PanelButton[] {
    const isSelected = this.selectedUser !== "";
    const mayAct = isSelected && !this.#win.m_main.watch;
    return [
      {
        label: "Kick",
        icon: "account-minus",
        isEnabled: mayAct,
        press: () => this.OnStaticKick(),
      },
      {
        label: "Invite",
        icon: "account-plus",
        isEnabled: mayAct && this.#win.tables.HaveFreePositionsToTable(),
        press: () => this.OnStaticAdd(),
      },
      {
        label: "Start/Stop Chat",
        icon: this.EnableChat(this.selectedUser) ? "chat-remove" : "chat",
        isEnabled: mayAct,
        press: () => this.OnStaticChat(),
      },
      {
        label: "Information",
        icon: "information-outline",
        isEnabled: isSelected,
        press: () => this.OnStaticShow(),
      },
    ];
  }

  selectUsername(user: string): void {
    this.selectedUser = user;
    this.Invalidate();
  }

  /** Whether the user's chat is on. */
  EnableChat(user: string): boolean {
    return !this.chat_off.includes(user);
  }

  /** Turns a user's chat on or off. With `send` the table has to learn of it first. */
  async ChatOff(user: string, on: boolean, send: boolean): Promise<void> {
    if (on ? this.EnableChat(user) : this.chat_off.length >= MOST_SILENT) return;
    if (send && !(await this.#chat.post(`(${on ? "chaton" : "chatoff"}) ${user}`))) return;
    const first = this.chat_off.indexOf(user);
    this.chat_off = on ? this.chat_off.filter((_, i) => i !== first) : [...this.chat_off, user];
    this.Invalidate();
  }

  /** "Kick" */
  async OnStaticKick(): Promise<void> {
    if (this.#win.m_main.watch) return;
    const isVip = await isVipOrTold(this.#win, {
      guest: "In order to be able to kick watchers from the table, you must log in with your username.",
      noVip: "In order to be able to kick watchers from the table, you must be a VIP user.",
    });
    const user = this.selectedUser;
    if (isVip && user !== "" && (await this.#chat.post(`(kick) ${user}`))) this.#chat.DeleteString(user);
  }

  /** "Invite": offers a computer's seat to the watcher. The table loses its password, or he could not come. */
  async OnStaticAdd(): Promise<void> {
    if (this.#win.m_main.watch) return;
    const { current, tables, tableSwitches, wire } = this.#win;
    const isVip = await isVipOrTold(this.#win, {
      guest: "In order to be able to invite watchers, you must log in with your username.",
      noVip: "In order to be able to invite watchers, you must be a VIP user.",
    });
    if (!isVip) return;
    if (!tables.IsGameOnlineServer()) {
      await refuse(this.#win, "Only the creator of the game can invite other users.");
      return;
    }
    const user = this.selectedUser;
    if (!current || user === "" || !tables.HaveFreePositionsToTable()) return;
    current.invited.add(user);
    tableSwitches.locked = false;
    wire.SendGame("*|E|1");
    wire.SendGame(`*|G|${user}`);
    this.#win.Invalidate();
  }

  /** "Start/Stop Chat" */
  async OnStaticChat(): Promise<void> {
    if (this.#win.m_main.watch) return;
    const isVip = await isVipOrTold(this.#win, {
      guest:
        "In order to be able to stop the chat of watchers from the table, you must log in with your username.",
      noVip: "In order to be able to stop the chat of watchers from the table, you must be a VIP user.",
    });
    const user = this.selectedUser;
    if (isVip && user !== "") await this.ChatOff(user, !this.EnableChat(user), true);
  }

  /** "Information" */
  OnStaticShow(): void {
    if (this.selectedUser !== "") this.#win.webPages.openPage(userPage(this.selectedUser));
  }
}
