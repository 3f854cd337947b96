import { ShowOK } from "../../framework/boxes.ts";
import { addToHistory } from "../../framework/history.ts";
import { describeMatch, startAgain } from "../../framework/table/matchEnd.ts";
import type { CBridge } from "./CBridge.ts";
import { describeDeal, pair } from "./dealText.ts";
import { scoreImpDeal } from "./imps.ts";
import { nextDeal } from "./nextDeal.ts";
import { outcomeOf } from "./outcome.ts";
import { Phase } from "./phases.ts";
import { PisaneRubber, rubberWinner, totalsOf } from "./rubber.ts";
import { inColumns } from "./scoreMessages.ts";
import type { Side } from "./table.ts";
import { t } from "./words.ts";

/** The partners of a side. */
const partners = (names: readonly string[], side: Side): string =>
  `${names[side]} ${t("and")} ${names[side + 2]}`;

/** The deal is scored, and the next deal or the end of the match follows. */
export async function endDeal(game: CBridge): Promise<void> {
  game.Faza = Phase.scoring;
  const names = [...game.Name];
  game.tellStart();
  const result = score(game, names);
  game.Invalidate();
  if (game.watch) {
    nextDeal(game);
    return;
  }

  const { isOver } = game.sheet;
  const { totals, winner } = standing(game);
  const isWon = winner === 1;
  // A decided match counts even if the user leaves the table now.
  if (isOver)
    void addToHistory(game.historyKey, describeMatch(partners(names, 1), partners(names, 2), totals), isWon);
  game.tell(`X|${totals.join(" : ")}`);
  game.restartClock();
  await game.win.stay(ShowOK(game.win, result));
  game.restartClock();
  if (!game.sheet.shown) await game.win.stay(game.sheet.DoModal());
  if (isOver) {
    game.finished++;
    const message = `${t("The game profit")} ${partners(names, winner)}`;
    if (!(await startAgain(game, { isWon, score: totals, message }))) return;
  }
  // A new host may have dealt before the score was read.
  if (game.SP || game.Faza === Phase.scoring) nextDeal(game);
}

/** Writes the deal on the sheet, and tells it. */
function score(game: CBridge, names: readonly string[]): string {
  const { imp_result, NachalniKarti, rubber_result, zone } = game;
  const outcome = game.level > 0 ? outcomeOf(game, zone) : undefined;
  if (game.type === 1) {
    if (outcome) rubber_result.set(PisaneRubber(rubber_result, outcome, NachalniKarti));
    return describeDeal(names, outcome);
  }
  const deal = scoreImpDeal(NachalniKarti, { outcome, zone });
  imp_result.add({
    balance: imp_result.impove + (deal.side === 1 ? deal.imps : -deal.imps),
    line: `${pair(names, deal.side)} ${t("Made")}: ${deal.imps} ${t("Imps")}`,
  });
  return describeDeal(names, outcome, deal);
}

/** What both sides have in the match, and who leads. */
function standing({ imp_result: { impove }, rubber_result, type }: CBridge): {
  readonly totals: [number, number];
  readonly winner: Side;
} {
  if (type === 1) return { totals: totalsOf(rubber_result), winner: rubberWinner(rubber_result) };
  return { totals: inColumns(impove), winner: impove > 0 ? 1 : 2 };
}
