import { isPerson } from "../framework/isPerson.ts";
import { ONLINE_VERSION } from "../framework/AppConstants.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { findGame } from "../games/games.ts";

/** What a computer seat counts for where the game says nothing. */
const OTHER_RATING = 40;

/** Asks the server who the players are. The answers go to the current game. */
export class PlayerRequests {
  readonly #win: CCardGamesView;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** Somebody has taken the seat: asks for his rating and his details. */
  GetPlayerRating(seat: number): void {
    const { current, game, wire } = this.#win;
    if (!current || game === "") return;
    const name = current.Name[seat];
    if (isPerson(name)) wire.SendGame(`Z|${name}`);
    else current.rating[seat] = findGame(game)?.computerRating ?? OTHER_RATING;
    this.GetPlayerParameters(seat);
  }

  GetPlayerParameters(seat: number): void {
    const { current } = this.#win;
    if (!current) return;
    const name = current.Name[seat];
    if (!isPerson(name)) current.details[seat] = { version: ONLINE_VERSION };
    this.GetPlayerParametersString(name);
  }

  GetPlayerParametersString(name: string): void {
    if (isPerson(name)) this.#win.wire.SendGame(`*|B|${name}`);
  }

  /** Whether the user plays at this table, at a seat other than the own one. */
  FindUsernameInTable(user: string): boolean {
    const { current } = this.#win;
    if (!current || user.includes("Computer")) return false;
    return current.Name.slice(2, current.Players + 1).includes(user);
  }
}
