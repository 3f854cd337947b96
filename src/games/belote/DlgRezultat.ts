import { CDialog } from "../../framework/CDialog.ts";
import { Translation } from "../../translations/Translation.ts";
import { StringTerci } from "./declarations.ts";
import type { DealScore, PlayedDeal } from "./scoring.ts";
import { seats } from "./table.ts";

/** What a seat has scored apart from its cards. */
interface SeatLine {
  readonly name: string;
  readonly belotes: string;
  readonly declarations: readonly { readonly text: string; readonly counts: boolean }[];
}

function belotes(count: number): string {
  return count === 0 ? "" : `${count} ${Translation.t(count === 1 ? "Belote" : "Belotes")}`;
}

/** What there is to say about the game points. */
function remarks({ capot, received, inside, level, Visiashti }: DealScore): string {
  return [
    capot && Translation.t("Capot"),
    received > 0 && `+ ${received} ${Translation.t("Drawn game")}`,
    inside && ` - ${Translation.t("Inside")}`,
    level && ` , ${Visiashti} ${Translation.t("Drawn game")}`,
  ]
    .filter((words) => words !== false)
    .join("");
}

/** How a deal was scored (rezultat: result). */
export class DlgRezultat extends CDialog {
  override readonly endsWithTable = true;
  lines: readonly SeatLine[] = [];
  /** Of the own side and of the other one: all points of the deal, and what goes into the match score. */
  points: readonly number[] = [0, 0];
  gamePoints: readonly number[] = [0, 0];
  m_info = "";

  async DoModal(names: readonly string[], deal: PlayedDeal, score: DealScore): Promise<void> {
    this.lines = seats.map((seat) => ({
      name: names[seat],
      belotes: belotes(deal.Belot[seat]),
      declarations: deal.PTerci[seat].map((code, place) => ({
        text: StringTerci(code),
        counts: score.counts[seat][place],
      })),
    }));
    this.points = score.points;
    this.gamePoints = score.gamePoints;
    this.m_info = remarks(score);
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }
}
