import { bidName } from "../../framework/bidNames.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { Anonsi1 } from "./ai/Anonsi1.ts";
import { SortCards } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { dealAfterPass } from "./dealing.ts";
import { drawStep } from "./drawing.ts";
import { Phase } from "./phases.ts";
import { type Choice, NO_TRUMPS, PASS, perSeat, type Seat } from "./table.ts";
import { openTalon, talonStep } from "./talon.ts";

/** One step between the dealing and the first trick. */
export async function chooseStep(game: CBlato): Promise<void> {
  if (game.Move) return;
  if (game.Faza === Phase.dealt) beginChoice(game);
  else if (game.Faza === Phase.choice) await choose(game);
  else if (game.Faza === Phase.exchange) await drawStep(game);
  else if (game.Faza === Phase.exchanged) openTalon(game);
  else if (game.isPassed) dealAfterPass(game);
  else if (game.Faza === Phase.othersSwap) talonStep(game);
}

function beginChoice(game: CBlato): void {
  game.Faza = Phase.choice;
  game.restartClock();
  game.Invalidate();
}

async function choose(game: CBlato): Promise<void> {
  const starter = game.KoiZapochva as Seat;
  if (starter === 1 && !game.watch) {
    if (!game.obiaviavane) await askUser(game);
    return;
  }
  const received = game.amessage.Read();
  if (received !== undefined) {
    if (game.plays(starter)) game.log(`Obiaviavane ot izliazal Client PL2 LU:${game.last_Name[starter]}`);
    Obiaviavane(game, starter, _ttoi(received) as Choice);
  } else if (game.plays(starter)) {
    const choice = Anonsi1(game, starter);
    game.tell(`$|m|${choice}`);
    Obiaviavane(game, starter, choice);
  }
}

async function askUser(game: CBlato): Promise<void> {
  game.obiaviavane = true;
  game.restartClock();
  const choice = await game.win.stay(game.m_obbla.DoModal());
  game.obiaviavane = false;
  game.tell(`$|m|${choice}`);
  apply(game, 1, choice);
  if (choice === PASS) dealAfterPass(game);
}

/** Shows the choice of another starter (obiaviavane: announcement). */
function Obiaviavane(game: CBlato, starter: Seat, choice: Choice): void {
  game.win.m_sndSound.Play(choice + 2, game.pls[starter]);
  apply(game, starter, choice);
}

function apply(game: CBlato, starter: Seat, choice: Choice): void {
  game.win.m_info_bar.AddToInfoBar(game.Name[starter], bidName(choice));
  game.Obiavi[starter][choice] = true;
  game.Naddavane = choice;
  if (choice === PASS) {
    game.Faza = Phase.othersSwap;
    if (!game.deals) game.tell("R");
  } else {
    game.Faza = Phase.exchange;
    game.k = SortCards(game.k, choice);
    // Without trumps nobody draws cards.
    if (choice === NO_TRUMPS) game.LastResult = perSeat(() => 0);
    game.is = true;
  }
  game.restartClock();
  game.Invalidate();
}
