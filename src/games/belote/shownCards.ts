import { isInDeck } from "../../framework/cards/flight.ts";
import { collected, inHand, inPile, inTrick, type ShownCard } from "../../framework/cards/ShownCard.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { faceOf } from "./cards.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { dealOrder } from "./dealing.ts";
import { ownCardX, trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { firstSlot, seatAfter, seats } from "./table.ts";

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
    const face = faceOf(game.k[slot], contract);
    const isFlying = game.Move && game.Mcard === slot;
    if (isInDeck(game, slot) && !isFlying) return [inPile(face, game.CardsPos[0], order.length - dealt)];
    const { x, y } = game.CardsPos[slot];
    const isOwn = slot <= 8;
    const isOpen = isOwn || CGlobalSettings.OtkritiKarti === 1;
    return [inHand(face, { x: isOwn ? ownCardX(slot, x) : x, y }, { slot, isOpen, isLarge: isOwn })];
  });
}

function trickCards(game: CBelot4Players): ShownCard[] {
  return [0, 1, 2, 3].flatMap((places) => {
    const seat = seatAfter(game.KoiPuskaParvi, places);
    const card = game.laid(seat);
    if (card === 0) return [];
    return [inTrick(faceOf(card, game.Naddavane), game.CardsPos[trickSlot(seat)], places, seat === 3)];
  });
}

function collectedCards(game: CBelot4Players): ShownCard[] {
  const { kd, vz, CardsPos } = game;
  const winner = vz[game.collected];
  // Who has just begun to watch has not seen it.
  if (!winner) return [];
  const played = kd.length - seats.filter((seat) => game.laid(seat) > 0).length;
  return kd
    .slice(Math.max(0, played - 4), played)
    .map((code, place) => collected(faceOf(code, 5), CardsPos[firstSlot(winner) + 3], place));
}
