import { bidName } from "../../framework/bidNames.ts";
import { ShowOK } from "../../framework/boxes.ts";
import { Translation } from "../../translations/Translation.ts";
import { IntelectCC } from "./ai/IntelectCC.ts";
import { sortHands } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { StartChangeCards } from "./exchange.ts";
import { SendCHCards } from "./hostMessages.ts";
import { Phase } from "./phases.ts";
import { type Seat, seats, type Suit, suits } from "./table.ts";

/**
 * Whoever made too many tricks in the last deal draws cards from those who made too few. Once all have named what
 * they draw, each client carries out the same exchange.
 */
export async function drawStep(game: CBlato): Promise<void> {
  if (game.is) {
    game.is = false;
    if (game.owesRequests(1) && !game.watch) await askUser(game);
  }
  for (const seat of [2, 3] as const)
    if (game.plays(seat) && game.owesRequests(seat)) askComputer(game, seat);
  const isReady = !seats.some((seat) => game.owesRequests(seat));
  if (isReady && !game.get_cards) await exchange(game);
}

async function askUser(game: CBlato): Promise<void> {
  game.restartClock();
  game.ChCards[1] = await game.win.stay(game.get_cardsdlg.DoModal());
  game.restartClock();
  SendCHCards(game, 1);
}

/** What somebody has asked for before he left is what all others know. */
function askComputer(game: CBlato, seat: Seat): void {
  if (!game.hasAskedForCards(seat)) game.ChCards[seat] = IntelectCC(game, seat, game.Naddavane as Suit);
  SendCHCards(game, seat);
}

async function exchange(game: CBlato): Promise<void> {
  game.get_cards = true;
  const notice = game.watch ? "" : GetCardsAlert(game);
  if (notice !== "") await game.win.stay(ShowOK(game.win, notice));
  const { k, known } = StartChangeCards(game.k, game.ChCards, game.KoiZapochva);
  game.k = sortHands(k);
  game.SureCards = known;
  game.Faza = Phase.exchanged;
  game.get_cards = false;
  game.Invalidate();
}

/** Who draws what from the user. */
function GetCardsAlert({ ChCards, Name }: CBlato): string {
  const lines = ([2, 3] as const).map((taker) => {
    const counts = suits
      .map((suit) => ({ suit, count: ChCards[taker][suit][1] }))
      .filter(({ count }) => count > 0)
      .map(({ suit, count }) => `${count} ${Translation.t(`${bidName(suit)}${count === 1 ? "" : "s"}`)}`);
    return counts.length > 0 ? `${Name[taker]} ${Translation.t("draw from you")}: ${counts.join("  ")}` : "";
  });
  return lines.filter((line) => line !== "").join("\n");
}
