import { WriteProfileInt, WriteProfileString } from "../framework/profile.ts";
import { type CardDesign, savedCardDesign } from "../framework/cardDesign.ts";
import { CDialog } from "../framework/CDialog.ts";
import { type AssetFolder, CGlobalSettings } from "../framework/CGlobalSettings.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

export const faceDesigns = [
  { design: "cards_1", label: "Kelvaris" },
  { design: "cards_2", label: "Kelvaris New" },
  { design: "cards_4", label: "Poker playing cards" },
  { design: "cards_5", label: "Large Index" },
  { design: "cards_8", label: "Classic" },
  { design: "cards_11", label: "Kelvaris2" },
];

const folders: readonly AssetFolder[] = ["files_1.0", "files_1.5", "files_2.0"];

/** Backs that exist in the smallest resolution only are offered only there. */
const backDesigns = [
  { design: "back_1", pictures: 7, label: "Kelvaris", everywhere: true },
  { design: "back_2", pictures: 6, label: "", everywhere: false },
  { design: "back_3", pictures: 1, label: "", everywhere: false },
  { design: "back_4", pictures: 3, label: "", everywhere: false },
  { design: "back_5", pictures: 7, label: "Art", everywhere: true },
  { design: "back_6", pictures: 6, label: "Kelvaris2", everywhere: true },
  { design: "back_8", pictures: 8, label: "Taro", everywhere: true },
];

/** The choice of the cards' faces and backs (karti: cards). */
export class DlgKarti extends CDialog<CCardGamesView> {
  chosen: CardDesign = { face: "cards_1", back: "back_1", grab: 1 };

  get backs(): typeof backDesigns {
    return backDesigns.filter(({ everywhere }) => everywhere || CGlobalSettings.folder === "files_1.0");
  }

  choose(design: Partial<CardDesign>): void {
    this.chosen = { ...this.chosen, ...design };
    this.Invalidate();
  }

  /** "Save" */
  OnOK(): void {
    this.close(true);
  }

  OnCancel(): void {
    this.close();
  }

  /** Lets the user choose, keeps the choice and shows it at once. */
  async DoModal(): Promise<void> {
    this.chosen = await savedCardDesign();
    if (!(await this.modal())) return;
    const { face, back, grab } = this.chosen;
    const everywhere = backDesigns.some(({ design, everywhere }) => design === back && everywhere);
    for (const folder of everywhere ? folders : [CGlobalSettings.folder]) {
      await WriteProfileString(`backnew${folder}`, back);
      await WriteProfileInt(`grabnew${folder}`, grab);
    }
    await WriteProfileString("facenew", face);
    await this.m_pwin.ReloadImages();
  }
}
