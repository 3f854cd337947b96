import { RandNumber } from "../../framework/chance.ts";
import { canPause } from "../../framework/table/touches.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import type { Play } from "../play.fixture.ts";
import type { CBlato } from "./CBlato.ts";
import { givers } from "./CBlatoGetCards.ts";
import { openTalonPlace, ownCardX, START_BUTTON } from "./layout.ts";
import { Phase } from "./phases.ts";
import { legalCards } from "./rules.ts";
import { shownCards } from "./shownCards.ts";
import { choices, handOf, HAND, LAST_SLOT, suits, TALON, talonOf } from "./table.ts";

const oneOf = <T>(list: readonly T[]): T => list[RandNumber(list.length)];

/** Taps on a card of the own hand. */
export function tapCard(game: CBlato, slot: number): void {
  touch(game, ownCardX(slot, handOf(game.k, 1).length), game.CardsPos[slot].y);
}

function askForCards({ get_cardsdlg: dialog }: CBlato): void {
  const row = RandNumber(dialog.draws.length);
  const choice = RandNumber(2) === 0 ? { suit: oneOf(suits) } : { giver: oneOf(givers) };
  if (RandNumber(2 + 2 * dialog.draws.length) === 0) dialog.OnOk();
  else dialog.choose(row, choice);
}

function swapWithTalon(game: CBlato): void {
  const { x, y } = openTalonPlace(TALON + RandNumber(4));
  if (RandNumber(5) === 0) touch(game, START_BUTTON.x, START_BUTTON.y);
  else if (game.SelectT > 0 && RandNumber(4) > 0) tapCard(game, 1 + RandNumber(HAND));
  else touch(game, x, y);
}

/** Usually a card that he may play. */
function playCard(game: CBlato): void {
  const hand = handOf(game.k, 1);
  tapCard(game, 1 + hand.indexOf(oneOf(RandNumber(5) === 0 ? hand : legalCards(game.ParviPuska, hand))));
}

function act(game: CBlato): void {
  if (game.m_obbla.shown) game.m_obbla.choose(oneOf(choices));
  else if (game.get_cardsdlg.shown) askForCards(game);
  else if (game.m_orez.shown) game.m_orez.OnOK();
  else if (game.watch && RandNumber(200) === 0) askForSeat(game);
  else if (game.watch) return;
  else if (canPause(game) && RandNumber(50) === 0) pressPause(game);
  else if (game.Faza === Phase.ownSwap) swapWithTalon(game);
  else if (game.isUsersTurn) playCard(game);
}

export const play: Play<CBlato> = {
  act,
  shown: (game) => shownCards(game).map(({ face }) => face),
  progress: ({ dealt, Faza, kd, m_orez, Mcard }) =>
    [dealt, m_orez.orez.length, kd.length, Faza, Mcard].join(),
  finished: ({ m_orez }) => m_orez.m_pobedi + m_orez.m_zagubi,
  dealt: ({ Faza, k }, byPlace) => {
    const hand = (seat: number) => handOf(k, seat).sort((a, b) => a - b);
    return Faza >= Phase.dealing && Faza <= Phase.choice && k[LAST_SLOT] > 0
      ? byPlace(hand).join()
      : undefined;
  },
  played: ({ kd }) => kd.length,
  isOver: ({ hand, kd, strelka, watch }) =>
    hand === HAND && strelka === 0 && (!watch || kd.length === 3 * HAND),
  account: (game, byPlace) => {
    const row = game.m_orez.orez.at(-1) ?? [];
    return {
      game: game.Naddavane,
      cards: game.kd.join(),
      tricks: byPlace((seat) => game.tricks[seat]),
      results: byPlace((seat) => game.LastResult[seat]),
      used: byPlace((seat) => game.Obiavi[seat]),
      score: byPlace((seat) => row[seat - 1]),
      deals: game.m_orez.orez.length,
    };
  },
  state: (game, byPlace) => {
    const { awaited, Faza, k, KoiZapochva, LastResult, m_orez, Naddavane, tricks, type } = game;
    // While he swaps cards with the talon, or reads who draws some from him, the others may be further.
    if (Faza === Phase.ownSwap || game.get_cards || m_orez.shown) return undefined;
    if (Faza !== Phase.choice && Faza !== Phase.play) return {};
    return {
      cards: byPlace((seat) => handOf(k, seat).sort((a, b) => a - b)),
      talon: [...talonOf(k)].sort((a, b) => a - b),
      starter: byPlace((seat) => seat === KoiZapochva),
      results: byPlace((seat) => LastResult[seat]),
      game: Naddavane,
      trick: byPlace((seat) => game.laid(seat)),
      tricks: byPlace((seat) => tricks[seat]),
      turn: byPlace((seat) => seat === awaited),
      score: m_orez.orez.map((row) => byPlace((seat) => row[seat - 1])),
      type,
    };
  },
  seenByWatchers: ["game", "cards"],
};
