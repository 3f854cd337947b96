import { CDialog } from "../framework/CDialog.ts";
import { CONNECT_SOUND } from "../framework/signals.ts";
import type { LobbyWindow } from "./LobbyWindow.ts";

export const COMPUTER = "Computer";

const nobody = (): string[] => ["", "", COMPUTER, COMPUTER, COMPUTER];

/** Who sits where at the table that this client creates. */
export class Dlg432Players extends CDialog<LobbyWindow> {
  override readonly endsWithTable = true;
  Title = "";
  Players = 4;
  /** The host's own name, at seat 1. */
  m_pl1 = "";
  /** By seat: "Computer", or a user who has asked to join. */
  Name = nobody();
  /** Who has asked to join, in this order. */
  readonly #users = new Set<string>();

  /** True when the host has pressed "Start". */
  async DoModal(): Promise<boolean> {
    this.Name = nobody();
    this.#users.clear();
    return this.modal();
  }

  /** The seats as they lie around the table: across from the host, and at his left and right. */
  get places(): { readonly top?: number; readonly sides?: readonly [left: number, right: number] } {
    if (this.Players === 2) return { top: 2 };
    if (this.Players === 3) return { sides: [3, 2] };
    return { top: 3, sides: this.m_pwin.game === "Bridge" ? [2, 4] : [4, 2] };
  }

  /** Who can be chosen for a seat. A table for two takes whoever has come. */
  get choices(): readonly string[] {
    return this.Players === 2 ? [this.Name[2]] : [COMPUTER, ...this.#users];
  }

  /** Somebody asks to join: he gets the first free seat. At a table for two he takes the place of the one before. */
  ConnectPlayer(user: string): void {
    this.#users.add(user);
    const seat = this.Players === 2 ? 2 : this.Name.indexOf(COMPUTER);
    if (seat >= 2 && seat <= this.Players) {
      this.Name[seat] = user;
      this.m_pwin.m_sndSound.Play(CONNECT_SOUND);
    }
    this.Invalidate();
  }

  DisconnectPlayer(user: string): void {
    this.#users.delete(user);
    this.#free(user);
    this.m_pwin.m_sndSound.Play(CONNECT_SOUND);
    this.Invalidate();
  }

  #free(user: string): void {
    this.Name = this.Name.map((name) => (name === user ? COMPUTER : name));
  }

  /** The host chooses who takes a seat. Nobody sits at two. */
  OnSelchangePlayer(seat: number, user: string): void {
    // He may have left while the list was open.
    if (!this.choices.includes(user)) return;
    this.#free(user);
    this.Name[seat] = user;
    this.Invalidate();
  }

  /** "Start" */
  OnStart(): void {
    this.close(true);
  }

  /** "Exit" */
  OnCancel(): void {
    this.close();
  }

  /** "Ignore Players" */
  OnIgnorePlayers(): Promise<void> {
    return this.m_pwin.lists.OnOnlinegameIgnorelist();
  }
}
