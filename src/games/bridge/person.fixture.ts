import { RandNumber } from "../../framework/chance.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import { canPause } from "../../framework/table/touches.ts";
import type { ByPlace, Play } from "../play.fixture.ts";
import { bids, DOUBLE, PASS, REDOUBLE } from "./calls.ts";
import { faceOf, handOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { Phase } from "./phases.ts";
import { isVulnerable } from "./outcome.ts";
import { legalNow } from "./play.ts";
import { totalsOf } from "./rubber.ts";
import { inColumns } from "./scoreMessages.ts";
import { shownCards } from "./shownCards.ts";
import { partnerOf, sideOf } from "./table.ts";

/** Mostly one of the lowest bids: else every contract would be a grand slam. */
function call({ bidd }: CBridge): void {
  const possible = [PASS, PASS, DOUBLE, REDOUBLE, ...bids].filter((call) => bidd.allows(call));
  bidd.say(possible[RandNumber(RandNumber(10) === 0 ? possible.length : Math.min(possible.length, 5))]);
}

/** Taps on a card, of the own hand or the dummy's. */
export function tapCard(game: CBridge, code: number): void {
  const card = shownCards(game).find(({ face }) => face === faceOf(code, game.Naddavane));
  if (card) touch(game, card.x, card.y);
}

/** Any card now and then, and mostly one that is allowed. */
function playCard(game: CBridge): void {
  const cards = RandNumber(5) === 0 ? handOf(game, game.KoiENaRed) : legalNow(game);
  tapCard(game, cards[RandNumber(cards.length)]);
}

function act(game: CBridge): void {
  if (game.bidd.shown) call(game);
  else if (game.sheet.shown) game.sheet.OnOK();
  else if (game.watch && RandNumber(200) === 0) askForSeat(game);
  else if (canPause(game) && RandNumber(50) === 0) pressPause(game);
  else if (game.isUsersTurn) playCard(game);
}

/** What each seat holds, in an order that doesn't depend on how it was dealt. */
const hands = (game: CBridge, byPlace: ByPlace): number[][] =>
  byPlace((seat) => handOf(game, seat).sort((a, b) => a - b));

/** What each seat's side has in the match. */
function score({ imp_result, rubber_result, type }: CBridge, byPlace: ByPlace): number[] {
  const totals = type === 1 ? totalsOf(rubber_result) : inColumns(imp_result.impove);
  return byPlace((seat) => totals[sideOf(seat) - 1]);
}

export const play: Play<CBridge> = {
  act,
  shown: (game) => shownCards(game).map(({ face }) => face),
  progress: ({ Anon, Faza, kd, Mcard, rubber_result, imp_result }) =>
    [rubber_result.UpResult.length, imp_result.result1.length, Anon.length, kd.length, Faza, Mcard].join(),
  finished: ({ finished }) => finished,
  dealt: (game, byPlace) =>
    game.Faza <= Phase.auction && !game.k.includes(0, 1) ? hands(game, byPlace).join() : undefined,
  played: ({ kd }) => kd.length,
  isOver: ({ Faza }) => Faza >= Phase.scoring,
  account: (game, byPlace) => {
    const { hand1, kd, Kontra, level, Mor, Naddavane, Rekontra, rubber_result } = game;
    return {
      contract: [level, Naddavane, Kontra > 0, Rekontra > 0],
      declarer: byPlace((seat) => level > 0 && seat === partnerOf(Mor)),
      cards: kd.join(),
      tricks: byPlace((seat) => hand1.map((side) => side === sideOf(seat))),
      score: score(game, byPlace),
      sheet: [rubber_result.UnderResult, rubber_result.UpResult].map((rows) =>
        rows.map(([, , code]) => code),
      ),
    };
  },
  state: (game, byPlace) => {
    const { awaited, Faza, fzone, hand1, Kontra, KoiZapochva, level, Mor, Naddavane, sheet, zone } = game;
    if (sheet.shown) return undefined;
    if (Faza < Phase.auction || Faza > Phase.play) return {};
    return {
      cards: hands(game, byPlace),
      dealer: byPlace((seat) => seat === KoiZapochva),
      contract: [level, Naddavane],
      doubled: byPlace((seat) => [Kontra === seat, game.Rekontra === seat]),
      dummy: byPlace((seat) => Faza === Phase.play && seat === Mor),
      trick: byPlace((seat) => game.laid(seat)),
      tricks: byPlace((seat) => hand1.filter((side) => side === sideOf(seat)).length),
      // Who has come during the auction learns from the first card who leads.
      turn: byPlace((seat) => Faza !== Phase.lead && seat === awaited),
      zones: [zone, fzone].map((zone) => byPlace((seat) => isVulnerable(zone, sideOf(seat)))),
      score: score(game, byPlace),
    };
  },
  // He can have moved to the place of another host: only what has no seats is the same then.
  seenByWatchers: ["contract", "cards", "sheet"],
};
