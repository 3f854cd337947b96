import {
  CARD_HEIGHT,
  CARD_WIDTH,
  PLAYER_CARD_HEIGHT,
  PLAYER_CARD_WIDTH,
} from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { faceOf } from "./cards.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { dealOrder, isInDeck } from "./dealing.ts";
import { ownCardX, trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { firstSlot, seatAfter, seats } from "./table.ts";

/** A card on the table surface, where it lies or where it is flying to. */
export interface ShownCard {
  /** 100 × suit + 7 to 14. No other card has it, so each can be followed from the deck to the end of its trick. */
  readonly face: number;
  readonly x: number;
  readonly y: number;
  readonly isOpen: boolean;
  /** The cards of the own hand and of the trick are larger. */
  readonly isLarge: boolean;
  /** It vanishes on its way there. */
  readonly isGone: boolean;
  /** Higher ones cover the others. */
  readonly height: number;
}

/** Each layer of cards covers the one before. */
const layers = { deck: 0, hands: 32, trick: 64, collected: 68 };

export function shownCards(game: CBelot4Players): ShownCard[] {
  const isOver = game.Faza === Phase.waiting && !game.Razdavane1;
  if (game.KoiENaRed <= 0 || isOver) return [];
  return [...handCards(game), ...trickCards(game), ...collectedCards(game)];
}

function handCards(game: CBelot4Players): ShownCard[] {
  const contract = game.Faza > Phase.secondRoundDealt ? game.Naddavane : 0;
  const order = dealOrder(game.KoiZapochva);
  return order.flatMap((slot, dealt) => {
    if (game.k[slot] === 0) return [];
    const card = { face: faceOf(game.k[slot], contract), isGone: false };
    const isFlying = game.Move && game.Mcard === slot;
    if (isInDeck(game, slot) && !isFlying) {
      const [deck] = game.CardsPos;
      const height = order.length - dealt;
      const place = { x: deck.x - 0.25 * height, y: deck.y - 0.5 * height };
      return [{ ...card, ...place, isOpen: false, isLarge: false, height: layers.deck + height }];
    }
    const { x, y } = game.CardsPos[slot];
    const isOwn = slot <= 8;
    return [
      {
        ...card,
        x: isOwn ? ownCardX(slot, x) : x,
        y,
        isOpen: isOwn || CGlobalSettings.OtkritiKarti === 1,
        isLarge: isOwn,
        height: layers.hands + slot,
      },
    ];
  });
}

/** A large card lies around the place of a small one. */
const LARGER = {
  x: (PLAYER_CARD_WIDTH - CARD_WIDTH) / 2,
  y: (PLAYER_CARD_HEIGHT - CARD_HEIGHT) / 2,
};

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
        // The upper card would cover the name above it.
        y: seat === 3 ? y : y - LARGER.y,
        isOpen: true,
        isLarge: true,
        isGone: false,
        height: layers.trick + places,
      },
    ];
  });
}

/** The last trick on its way to the seat that has taken it. */
function collectedCards(game: CBelot4Players): ShownCard[] {
  const { kd, vz, collected, CardsPos } = game;
  const winner = vz[collected];
  // Who has just begun to watch has not seen it.
  if (!winner) return [];
  const { x, y } = CardsPos[firstSlot(winner) + 3];
  const played = kd.length - seats.filter((seat) => game.laid(seat) > 0).length;
  return kd.slice(Math.max(0, played - 4), played).map((code, place) => ({
    face: faceOf(code, 5),
    x,
    y,
    isOpen: true,
    isLarge: false,
    isGone: true,
    height: layers.collected + place,
  }));
}
