import { CDialog } from "../framework/CDialog.ts";

/** Asks before chips are spent. */
export class CYESNOChips extends CDialog {
  override readonly endsWithTable = true;
  /** Already translated. */
  title = "";
  info = "";
  /** The price; while the server has sent none, no amount is shown. */
  chips: number | undefined;

  /** True only when "Yes" was pressed. */
  DoModal(title: string, info: string, chips: number | undefined): Promise<boolean> {
    this.title = title;
    this.info = info;
    this.chips = chips;
    return this.modal();
  }

  OnOk(): void {
    this.close(true);
  }

  OnCancel(): void {
    this.close();
  }
}
