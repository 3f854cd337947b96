import type { CCardGamesView } from "../app/CCardGamesView.ts";
import { Drawable } from "../framework/Drawable.ts";

/** The chat of a table, and its watchers. */
export class CChatBar extends Drawable {
  protected readonly m_pwin: CCardGamesView;
  /** The own name in chat lines. */
  nick = "";
  /** This client only watches. */
  watch = false;
  watchers: string[] = [];

  constructor(win: CCardGamesView) {
    super();
    this.m_pwin = win;
  }

  AddMessage(_line: string): void {}
  ClearWatchers(): void {
    this.watchers = [];
    this.Invalidate();
  }
  logInWatchUser(_user: string): void {}
  logOutWatchUser(_user: string): void {}
  /** Mutes a user, or lets him speak again; with `send` the others learn of it. */
  ChatOff(_user: string, _on: boolean, _send: boolean): void {}
  /** The server has blocked the own chat, or freed it. */
  EnableChat(_allowed: boolean): void {}
}
