import { CARD_HEIGHT, CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../../app/AppConstants.ts";
import { CGlobalSettings } from "../../app/CGlobalSettings.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { faceOf } from "./cards.ts";
import { dealOrder, isInDeck } from "./dealing.ts";
import { ownCardX, trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { seatAfter } from "./table.ts";

/** A card on the table surface. */
export interface ShownCard {
  /** 100 × suit + 7 to 14. No other card has it, so a card can be followed from the deck to the trick. */
  readonly face: number;
  readonly isOpen: boolean;
  readonly x: number;
  readonly y: number;
  /** The cards of the own hand and of the trick are larger. */
  readonly isLarge: boolean;
  /** Higher ones cover the others. */
  readonly height: number;
}

/** A large card lies around the place of a small one. */
const LARGER = {
  x: (PLAYER_CARD_WIDTH - CARD_WIDTH) / 2,
  y: (PLAYER_CARD_HEIGHT - CARD_HEIGHT) / 2,
};

/** All cards that are seen, each where it lies or where it is flying to. */
export function shownCards(game: CBelot4Players): ShownCard[] {
  const isOver = game.Faza === Phase.waiting && !game.Razdavane1;
  if (game.KoiENaRed <= 0 || isOver) return [];
  return [...handCards(game), ...trickCards(game)];
}

function handCards(game: CBelot4Players): ShownCard[] {
  const order = dealOrder(game.KoiZapochva);
  const isFlying = (slot: number): boolean => game.Move && game.Mcard === slot;
  return order.flatMap((slot, i) => {
    if (game.k[slot] === 0) return [];
    const face = faceOf(game.k[slot], game.Faza > Phase.secondRoundDealt ? game.Naddavane : 0);
    if (isInDeck(game, slot) && !isFlying(slot)) {
      const [deck] = game.CardsPos;
      const under = order.length - i;
      const place = { x: deck.x - 0.25 * under, y: deck.y - 0.5 * under };
      return [{ face, ...place, isOpen: false, isLarge: false, height: under }];
    }
    const { x, y } = game.CardsPos[slot];
    const isOwn = slot <= 8;
    return [
      {
        face,
        x: isOwn ? ownCardX(slot, x) : x,
        y,
        isOpen: isOwn || CGlobalSettings.OtkritiKarti === 1,
        isLarge: isOwn,
        height: order.length + slot,
      },
    ];
  });
}

function trickCards(game: CBelot4Players): ShownCard[] {
  return [0, 1, 2, 3].flatMap((places) => {
    const seat = seatAfter(game.KoiPuskaParvi, places);
    const card = game.laid(seat);
    if (card === 0) return [];
    const { x, y } = game.CardsPos[trickSlot(seat)];
    return [
      {
        face: faceOf(card, game.Naddavane),
        x: x - LARGER.x,
        // The upper card would cover the bids and names above it.
        y: seat === 3 ? y : y - LARGER.y,
        isOpen: true,
        isLarge: true,
        height: 100 + places,
      },
    ];
  });
}
