import { RandNumber } from "../../framework/chance.ts";
import { canPause } from "../../framework/table/touches.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import type { Play } from "../play.fixture.ts";
import type { CSantase } from "./CSantase.ts";
import { ownCardX } from "./layout.ts";
import { legalSlots } from "./play.ts";
import { mayTouchTalon } from "./rules.ts";
import { shownCards } from "./shownCards.ts";
import { firstSlot, HAND, OPEN_TRUMP, TALON } from "./table.ts";

function act(game: CSantase): void {
  const { x, y } = game.CardsPos[OPEN_TRUMP];
  if (game.m_rez.shown) game.m_rez.OnOK();
  else if (game.watch && RandNumber(200) === 0) askForSeat(game);
  else if (canPause(game) && RandNumber(50) === 0) pressPause(game);
  else if (!game.isUsersTurn) return;
  else if (mayTouchTalon(game, 1) && RandNumber(10) === 0) touch(game, x, y);
  else {
    const slots = legalSlots(game);
    const slot = slots[RandNumber(slots.length)];
    touch(game, ownCardX(slot, game.CardsPos[slot].x), game.CardsPos[slot].y);
  }
}

export const play: Play<CSantase> = {
  act,
  shown: (game) => shownCards(game).map(({ face }) => face),
  progress: ({ Faza, kd, total }) => [total, kd.length, Faza].join(),
  finished: ({ finished }) => finished,
  dealt: ({ Faza, k }, byPlace) => {
    const hand = (seat: number) => k.slice(firstSlot(seat), firstSlot(seat) + HAND).sort((a, b) => a - b);
    return Faza < 2 && !k.includes(0, 1) ? byPlace(hand).join() : undefined;
  },
  played: ({ kd }) => kd.length,
  isOver: ({ endgame }) => endgame,
  account: (game, byPlace) => ({
    cards: game.kd.join(),
    close: byPlace((seat) => game.close === seat),
    points: byPlace((seat) => game.points[seat - 1]),
    totals: byPlace((seat) => game.total[seat - 1]),
  }),
  state: ({ awaited, k, kd, m_rez }, byPlace) =>
    awaited === 0 || kd.length > 0 || m_rez.shown
      ? undefined
      : {
          cards: byPlace((seat) => k.slice(firstSlot(seat), firstSlot(seat) + HAND).sort((a, b) => a - b)),
          talon: k.slice(TALON),
        },
  isQuick: true,
  // A closing can wait in the host's queue while his snapshot is written.
  seenByWatchers: [],
};
