import { CDialog } from "../../framework/CDialog.ts";
import type { CBlato } from "./CBlato.ts";
import { type Choice, NO_TRUMPS, PASS, suits } from "./table.ts";

/** The user starts the deal and chooses the game (obiaviavane: announcement). */
export class DlgObiaviavaneBla extends CDialog {
  override readonly endsWithTable = true;
  override readonly needsAnswer = true;
  /** Whose cards the user looks at. */
  readonly game: CBlato;
  #choice: Choice = PASS;

  constructor(game: CBlato) {
    super(game.win);
    this.game = game;
  }

  /** However else the dialog is closed, the user passes; who can't is asked again. */
  async DoModal(): Promise<Choice> {
    do {
      this.#choice = PASS;
      await this.m_pwin.stay(this.modal());
    } while (!this.allows(this.#choice));
    return this.#choice;
  }

  /** Each may pass once in a match; only to 21 points a game can be chosen again. */
  allows(choice: Choice): boolean {
    const { Obiavi, type } = this.game;
    return !Obiavi[1][choice] || (choice !== PASS && type === 21);
  }

  choose(choice: Choice): void {
    if (!this.allows(choice)) return;
    this.#choice = choice;
    this.close(true);
  }

  /** The time is over: a game that the user has not had yet. */
  AutoObiava(): void {
    const games = [...suits, NO_TRUMPS] as const;
    this.choose(games.find((game) => !this.game.Obiavi[1][game]) ?? games[0]);
  }
}
