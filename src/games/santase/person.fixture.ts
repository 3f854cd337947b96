import { RandNumber } from "../../framework/chance.ts";
import { canPause } from "../../framework/table/touches.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import type { ByPlace, Play } from "../play.fixture.ts";
import type { CSantase } from "./CSantase.ts";
import { faceOf } from "./cards.ts";
import { ownCardX } from "./layout.ts";
import { legalCards, talonMove } from "./rules.ts";
import { MATCH } from "./scoring.ts";
import { shownCards } from "./shownCards.ts";
import { handOf, OPEN_TRUMP, Phase, TALON } from "./table.ts";

export function touchTalon(game: CSantase): void {
  const { x, y } = game.CardsPos[OPEN_TRUMP];
  touch(game, x, y);
}

export function touchCard(game: CSantase, card: number): void {
  const place = handOf(game, 1).indexOf(card) + 1;
  touch(game, ownCardX(place, game.CardsPos[place].x), game.CardsPos[place].y);
}

function act(game: CSantase): void {
  const cards = legalCards(game);
  if (game.m_rez.shown) game.m_rez.OnOK();
  else if (game.watch && RandNumber(200) === 0) askForSeat(game);
  else if (canPause(game) && RandNumber(50) === 0) pressPause(game);
  else if (!game.isUsersTurn) return;
  else if (talonMove(game, 1) && RandNumber(10) === 0) touchTalon(game);
  else touchCard(game, cards[RandNumber(cards.length)]);
}

/** The scores with which matches have ended at each table. */
const decided = new WeakMap<CSantase, Set<unknown>>();

function finished(game: CSantase): number {
  const scores = decided.get(game) ?? new Set();
  if (Math.max(...game.total) >= MATCH) scores.add(game.total);
  decided.set(game, scores);
  return scores.size;
}

/** The faces of both hands. */
const hands = (game: CSantase, byPlace: ByPlace): number[][] => {
  const trumps = game.Faza < Phase.open ? 0 : game.Naddavane;
  return byPlace((seat) =>
    handOf(game, seat)
      .map((card) => faceOf(card, trumps))
      .sort((a, b) => a - b),
  );
};

export const play: Play<CSantase> = {
  act,
  shown: (game) => shownCards(game).map(({ face }) => face),
  progress: ({ Faza, kd, Mcard, total }) => [total, kd.length, Faza, Mcard].join(),
  finished,
  dealt: (game, byPlace) => (game.k.includes(0, 1) ? undefined : hands(game, byPlace).join()),
  played: ({ kd }) => kd.length,
  isOver: ({ endgame }) => endgame,
  account: (game, byPlace) => ({
    cards: game.kd.join(),
    close: byPlace((seat) => game.close === seat),
    points: byPlace((seat) => game.points[seat - 1]),
    totals: byPlace((seat) => game.total[seat - 1]),
  }),
  state: (game, byPlace) => {
    const { awaited, close, endgame, Faza, k, m_rez, points, total } = game;
    if (m_rez.shown) return undefined;
    if (Faza < Phase.open || endgame) return {};
    return {
      cards: hands(game, byPlace),
      talon: k.slice(TALON),
      close: byPlace((seat) => seat === close),
      trick: byPlace((seat) => game.laid(seat)),
      turn: byPlace((seat) => seat === awaited),
      points: byPlace((seat) => points[seat - 1]),
      totals: byPlace((seat) => total[seat - 1]),
    };
  },
  seenByWatchers: ["close", "points", "totals"],
};
