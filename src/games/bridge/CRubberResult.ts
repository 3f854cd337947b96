import { CDialog } from "../../framework/CDialog.ts";
import { isRubberOver, type Row, type RubberSheet, zoneAfter } from "./rubber.ts";

/** The score sheet of a rubber. */
export class CRubberResult extends CDialog implements RubberSheet {
  override readonly endsWithTable = true;
  UnderResult: readonly Row[] = [];
  UpResult: readonly Row[] = [];

  get isOver(): boolean {
    return isRubberOver(this);
  }

  get hasRows(): boolean {
    return this.UnderResult.length + this.UpResult.length > 0;
  }

  /** Who is vulnerable. */
  get zone(): number {
    return zoneAfter(this);
  }

  set({ UnderResult, UpResult }: RubberSheet): void {
    this.UnderResult = UnderResult;
    this.UpResult = UpResult;
    this.Invalidate();
  }

  /** A row that somebody else has told. */
  add(isUnder: boolean, row: Row): void {
    if (isUnder) this.UnderResult = [...this.UnderResult, row];
    else this.UpResult = [...this.UpResult, row];
    this.Invalidate();
  }

  clear(): void {
    this.set({ UnderResult: [], UpResult: [] });
  }

  async DoModal(): Promise<void> {
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }
}
