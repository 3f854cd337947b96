import { CDialog } from "../../framework/CDialog.ts";
import type { CSantase } from "./CSantase.ts";

/** The points of the deal and of the match (rezultat: result). */
export class DlgRezultatSantase extends CDialog {
  override readonly endsWithTable = true;
  rows: readonly (readonly string[])[] = [];

  async DoModal({ Name, points, total }: CSantase): Promise<void> {
    this.rows = [Name.slice(1, 3), points.map(String), total.map(String)];
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }
}
