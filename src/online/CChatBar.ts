import type { LobbyWindow } from "./LobbyWindow.ts";
import { CheckSymbols, oneLine } from "../framework/checks.ts";
import { Drawable } from "../framework/Drawable.ts";
import { type ChatPart, emoteCodes, formatMessage } from "../framework/emotes.ts";
import { getCTime } from "../framework/stamps.ts";
import { findTarget } from "./chat/chatCommands.ts";
import { decideKick } from "./chat/kickPlayer.ts";
import { TranslateMessage } from "./chat/serverPhrases.ts";
import { WatchersPanel } from "./chat/WatchersPanel.ts";
import { isGuest, isVip, refuse } from "./lobby/ownLevel.ts";

/** The server passes on no more of a line, its sender's name included. */
const LONGEST_LINE = 300;
/** A longer text is sent without waiting for the user. */
const LONGEST_INPUT = 100;

export interface ChatLine {
  /** When it came. */
  readonly time: string;
  readonly parts: readonly ChatPart[];
}

/** The chat of a table, and its watchers. */
export class CChatBar extends Drawable {
  readonly #win: LobbyWindow;
  /** The own name in chat lines. */
  nick = "";
  /** The server lets the user chat. */
  enable_chat = true;
  /** In the order in which they came. */
  watchers: readonly string[] = [];
  /** What is being typed. */
  m_text = "";
  /** The lines of every table since the app started, the newest last. */
  readonly m_history: ChatLine[] = [];
  readonly m_watch: WatchersPanel;

  constructor(win: LobbyWindow) {
    super();
    this.#win = win;
    this.m_watch = new WatchersPanel(win, this);
  }

  // What others say

  AddMessage(line: string): void {
    this.#add(TranslateMessage(line));
  }

  #add(line: string): void {
    this.m_history.push({ time: getCTime(), parts: formatMessage(line) });
    this.Invalidate();
  }

  /** The server has blocked the own chat, or freed it. */
  EnableChat(allowed: boolean): void {
    this.enable_chat = allowed;
  }

  // Watchers

  ClearWatchers(): void {
    this.watchers = [];
    this.m_watch.selectUsername("");
    this.Invalidate();
  }

  logInWatchUser(user: string): void {
    this.watchers = [...this.watchers, user];
    this.Invalidate();
  }

  logOutWatchUser(user: string): void {
    this.DeleteString(user);
    this.ChatOff(user, true, false);
  }

  DeleteString(user: string): void {
    const first = this.watchers.indexOf(user);
    this.watchers = this.watchers.filter((_, i) => i !== first);
    if (user === this.m_watch.selectedUser) this.m_watch.selectUsername("");
    this.Invalidate();
  }

  /** Turns a user's chat on or off; with `send` the others learn of it. */
  ChatOff(user: string, on: boolean, send: boolean): void {
    void this.m_watch.ChatOff(user, on, send);
  }

  // Typing

  async onChangeChatText(text: string): Promise<void> {
    const level = this.#win.m_dbo.EnableChatMessagesForSelectedRoom();
    if (isGuest(this.#win) && level !== "GUEST") {
      await this.#forbid(
        "In order to be able to write chat messages in this room you must log in with your username.",
      );
    } else if (level === "VIP" && !isVip(this.#win)) {
      await this.#forbid("You must be a VIP user to write chat messages in this room.");
    } else {
      this.#type(text);
    }
  }

  onEmote(emote: number): void {
    this.#type(this.m_text + emoteCodes[emote]);
  }

  /** While it is typed a text stays as it is: another one would move the cursor to its end. */
  #type(text: string): void {
    this.m_text = text.slice(0, LONGEST_LINE - `${this.nick} : `.length);
    this.Invalidate();
    if (this.m_text.length > LONGEST_INPUT) this.SendMessage();
  }

  #clear(): void {
    this.m_text = "";
    this.Invalidate();
  }

  /** Tells why the typed text is of no use, and takes it away. */
  async #forbid(reason: string): Promise<void> {
    await refuse(this.#win, reason);
    this.#clear();
  }

  // Sending

  /** Sends a text that has grown long. */
  SendMessage(): void {
    const silent = findTarget("(chatoff) ", this.m_text);
    const heard = findTarget("(chaton) ", this.m_text);
    if (silent !== undefined) this.ChatOff(silent, false, true);
    else if (heard !== undefined) this.ChatOff(heard, true, true);
    else void this.OnStaticSend();
  }

  /** Sends a command in place of what is being typed; false when it could not go out. */
  post(command: string): Promise<boolean> {
    this.m_text = command;
    return this.OnStaticSend();
  }

  /** Sends what was typed; false when it could not go out. */
  async OnStaticSend(): Promise<boolean> {
    // What others will read is checked, and searched for commands.
    const text = oneLine(this.m_text);
    if (!this.enable_chat) {
      await this.#forbid("Your chat is blocked!");
      return false;
    }
    if (text === "") return false;
    // Comes first: nobody pays for a line that can't be sent.
    if (!CheckSymbols(text)) {
      await refuse(this.#win, "Unacceptable characters");
      return false;
    }
    const target = findTarget("(kick) ", text);
    const fate = target === undefined ? "send" : await decideKick(this.#win, target);
    if (fate === "send") this.kick(text);
    if (fate === "drop") this.#clear();
    return fate === "send";
  }

  /** Sends a line to everybody at the table. The server reads it for commands. */
  kick(text: string): void {
    const line = `${this.nick} : ${text}`;
    this.#add(line);
    this.#win.wire.SendGame(`K|${line}`);
    this.#clear();
  }
}
