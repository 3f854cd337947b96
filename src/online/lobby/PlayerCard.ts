import type { LobbyWindow } from "../LobbyWindow.ts";
import { Drawable } from "../../framework/Drawable.ts";
import type { UserDetails } from "../../framework/UserDirectory.ts";

/** The people whom a table's description names, such as "bob, cid, Computer". */
export function playersOf(description: string): readonly string[] {
  let text = description;
  // What stands before a ">" marks the player behind it.
  for (let mark = text.indexOf(">"); mark > 0; mark = text.indexOf(">"))
    text = text.slice(0, mark - 1) + text.slice(mark + 1);
  const end = text.indexOf("/");
  if (end > 0) text = text.slice(0, end - 1);
  return text
    .replaceAll(",", "")
    .replaceAll(" Computer", "")
    .split(" ")
    .filter((name) => name !== "");
}

/** One player of the selected table. The server describes him when it is asked. */
export class PlayerCard extends Drawable {
  readonly #win: LobbyWindow;
  #players: readonly string[] = [];
  /** Which of the table's players is wanted, counted from 1. */
  show_player = 1;
  /** Whose card is shown; empty while there is none. */
  sel_player = "";
  /** Unknown until they have arrived. */
  details: UserDetails | undefined;

  constructor(win: LobbyWindow) {
    super();
    this.#win = win;
  }

  /** Another table is selected: once its players are known, the first of them is shown. */
  begin(): void {
    this.#players = [];
    this.show_player = 1;
    this.#empty();
  }

  /** The selected table's players, or none while there is no table. */
  setPlayers(description: string): void {
    this.#players = playersOf(description);
    if (description === "") this.HidePlayerInfo();
    else this.ShowPlayerInfo();
  }

  /** Behind the last player he is the one who counts. */
  GetUsername(position: number): string {
    return this.#players[Math.min(position, this.#players.length) - 1] ?? "";
  }

  /** Asks for the details of the wanted player. */
  ShowPlayerInfo(): void {
    const name = this.GetUsername(this.show_player);
    if (name !== "" && name !== "Computer") this.#win.wire.SendGame(`*|B|${name}`);
  }

  /** The answer; one to an older question is of no use any more. */
  SetPlayerInfo(details: UserDetails): void {
    if (details.user !== this.GetUsername(this.show_player)) return;
    this.sel_player = details.user;
    this.details = details;
    this.Invalidate();
  }

  HidePlayerInfo(): void {
    this.sel_player = "";
    this.#empty();
  }

  /** The card stays, without its details, until the next ones arrive. */
  #empty(): void {
    this.details = undefined;
    this.Invalidate();
  }

  OnButtonPrev(): void {
    this.#turn(Math.max(this.show_player - 1, 1));
  }

  OnButtonNext(): void {
    this.#turn(this.show_player + 1);
  }

  #turn(position: number): void {
    this.#empty();
    this.show_player = position;
    this.ShowPlayerInfo();
  }
}
