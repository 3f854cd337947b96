import { CDialog } from "../../framework/CDialog.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { ALL_TRUMPS, type Contract, DOUBLE, PASS, REDOUBLE } from "./table.ts";

/** What can be said in the bidding. */
export interface Choices {
  /** What the others have said since the user's last turn. */
  readonly said: readonly { readonly name: string; readonly bid: number }[];
  /** The contract on the table: only a higher one can be bid. */
  readonly naddavane: Contract;
  /** Doubling and redoubling are allowed. */
  readonly kontra: boolean;
  readonly rekontra: boolean;
}

/** The user's turn in the bidding (naddavane). */
export class DlgNaddavane extends CDialog {
  override readonly endsWithTable = true;
  override readonly needsAnswer = true;
  choices: Choices = { said: [], naddavane: 0, kontra: false, rekontra: false };
  #bid = PASS;
  /** Whose cards the user looks at. */
  readonly game: CBelot4Players;

  constructor(game: CBelot4Players) {
    super(game.win);
    this.game = game;
  }

  /** Gives the code of the bid. However else the dialog is closed, the user passes. */
  async DoModal(choices: Choices): Promise<number> {
    this.choices = choices;
    this.#bid = PASS;
    if (this.#canSaySomething()) await this.modal();
    return this.#bid;
  }

  #canSaySomething(): boolean {
    const { naddavane, kontra, rekontra } = this.choices;
    return naddavane < ALL_TRUMPS || kontra || rekontra;
  }

  allows(bid: number): boolean {
    const { naddavane, kontra, rekontra } = this.choices;
    if (bid === DOUBLE) return kontra;
    if (bid === REDOUBLE) return rekontra;
    return bid === PASS || bid > naddavane;
  }

  say(bid: number): void {
    this.#bid = bid;
    this.close(true);
  }
}
