import { CDialog } from "../../framework/CDialog.ts";
import type { CBridge } from "./CBridge.ts";
import { MATCH_DEALS } from "./imps.ts";

/** A deal of an IMP match. */
interface ImpRow {
  /** How the match stands after it: above 0 the own side leads. */
  readonly balance: number;
  /** Who has played it, and what it gave; empty when that wasn't told. */
  readonly line: string;
}

/** The score sheet of an IMP match. */
export class CImpResult extends CDialog {
  override readonly endsWithTable = true;
  result1: readonly ImpRow[] = [];
  /** It tells who is vulnerable. */
  readonly game: CBridge;

  constructor(game: CBridge) {
    super(game.win);
    this.game = game;
  }

  /** Above 0 the own side leads (impove: IMPs). */
  get impove(): number {
    return this.result1.at(-1)?.balance ?? 0;
  }

  get isOver(): boolean {
    return this.result1.length >= MATCH_DEALS && this.impove !== 0;
  }

  get hasRows(): boolean {
    return this.result1.length > 0;
  }

  add(row: ImpRow): void {
    this.result1 = [...this.result1, row];
    this.Invalidate();
  }

  clear(): void {
    this.result1 = [];
    this.Invalidate();
  }

  async DoModal(): Promise<void> {
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }
}
