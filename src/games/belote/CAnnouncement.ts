import { CDialog } from "../../framework/CDialog.ts";

/** Asks the user which combinations he announces with the card that he plays. */
export class CAnnouncement extends CDialog {
  override readonly endsWithTable = true;
  override readonly needsAnswer = true;
  /** A switch for each combination, already translated; one without a text is not offered. */
  rows: readonly { readonly text: string; readonly announced: boolean }[] = [];

  /** Which of them are announced. What the user does not touch is, however the dialog is closed. */
  async DoModal(texts: readonly string[]): Promise<readonly boolean[]> {
    this.rows = texts.map((text) => ({ text, announced: true }));
    await this.modal();
    return this.rows.map(({ announced }) => announced);
  }

  toggle(row: number): void {
    this.rows = this.rows.map((old, i) => (i === row ? { ...old, announced: !old.announced } : old));
    this.Invalidate();
  }

  /** "OK" */
  Exit(): void {
    this.close(true);
  }
}
