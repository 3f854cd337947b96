import { GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { Translation } from "../translations/Translation.ts";
import { CDialog } from "../framework/CDialog.ts";

/** Under which keys the profile keeps the finished matches, and how a list of all games names them. */
const histories: readonly (readonly [key: string, label: () => string])[] = [
  ["Belot4", "Belote 4 Players"],
  ["Bridge Rubber", "Bridge Rubber"],
  ["Duplicate Bridge", "Duplicate Bridge"],
  ["Domino4", "Domino 4 Players"],
  ["Domino3", "Domino 3 Players"],
  ["Domino2", "Domino 2 Players"],
  ["Belot3", "Belote 3 Players"],
  ["Belot2", "Belote 2 Players"],
  ["Santase", "Schnapsen (66)"],
  ["Tabla", "Backgammon"],
  ["Backgammon - Tapa", "Backgammon - Tapa"],
  ["Backgammon - Gulbara", "Backgammon - Gulbara"],
  ["Backgammon 3 in 1", ""],
  ["Blato", "Sergeant Major (3-5-8)"],
  ["OKEY", "OKEY"],
  ["Ludo", "Ludo"],
  ["Monopoly", "Monopoly"],
].map(([key, label]) => [
  key,
  () => (label ? Translation.t(label) : `${Translation.t("Backgammon")} 3 ${Translation.t("in")} 1`),
]);

/** The matches that were finished on this device. */
export class DlgStatistika extends CDialog {
  tableData: string[] = [];
  /** Matches won and lost. */
  m_pob = 0;
  m_zag = 0;
  #key = "";

  /** Shows the history of the current game, or of all. */
  async DoModal(): Promise<void> {
    this.#key = this.m_pwin.current?.historyKey ?? "";
    await this.InitTable();
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }

  async InitTable(): Promise<void> {
    this.#empty();
    if (this.#key) this.#add(await GetProfileString(this.#key, ""), "");
    else for (const [key, label] of histories) this.#add(await GetProfileString(key, ""), `${label()} : `);
    this.Invalidate();
  }

  #empty(): void {
    this.tableData = [];
    this.m_pob = this.m_zag = 0;
  }

  /** Each entry is a description, "w" for won or "l" for lost, and ";". */
  #add(history: string, label: string): void {
    for (const entry of history.split(";").slice(0, -1)) {
      if (entry.endsWith("w")) this.m_pob++;
      if (entry.endsWith("l")) this.m_zag++;
      this.tableData.push(label + entry.slice(0, -1));
    }
  }

  Delete(): void {
    this.#empty();
    for (const [key] of this.#key ? [[this.#key]] : histories) void WriteProfileString(key, "");
    this.Invalidate();
  }
}
