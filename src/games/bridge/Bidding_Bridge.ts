import { CDialog } from "../../framework/CDialog.ts";
import { mayCall } from "./auction.ts";
import { PASS } from "./calls.ts";
import type { CBridge } from "./CBridge.ts";

/** The user's turn in the auction. */
export class Bidding_Bridge extends CDialog {
  override readonly endsWithTable = true;
  override readonly needsAnswer = true;
  #call = PASS;
  /** Whose cards the user looks at, and what has been said. */
  readonly game: CBridge;

  constructor(game: CBridge) {
    super(game.win);
    this.game = game;
  }

  /** Gives the user's call. However else the dialog is closed, he passes. */
  async DoModal(): Promise<number> {
    this.#call = PASS;
    await this.modal();
    return this.#call;
  }

  allows(call: number): boolean {
    return mayCall(this.game.Anon, call);
  }

  say(call: number): void {
    this.#call = call;
    this.close(true);
  }

  OnPass(): void {
    this.say(PASS);
  }
}
