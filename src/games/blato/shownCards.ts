import { isInDeck } from "../../framework/cards/flight.ts";
import { collected, inHand, inPile, inTrick, type ShownCard } from "../../framework/cards/ShownCard.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { plainCode } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { dealOrder } from "./dealing.ts";
import { ownCardX, trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { firstSlot, HAND, handOf, seats, seatsFrom, TALON } from "./table.ts";

export function shownCards(game: CBlato): ShownCard[] {
  const isOver = game.Faza === Phase.waiting && !game.Razdavane1;
  if (game.KoiENaRed <= 0 || isOver) return [];
  return [...dealtCards(game), ...trickCards(game), ...collectedCards(game)];
}

/** A picked card of the talon stands out. */
const PICKED = 12;

function dealtCards(game: CBlato): ShownCard[] {
  const { CardsPos, k, Naddavane, OtkritTalon, SelectT } = game;
  const order = dealOrder(game.KoiZapochva);
  const own = game.dealing() || game.Faza === Phase.lastCard ? HAND : handOf(k, 1).length;
  return order.flatMap((slot, dealt) => {
    if (k[slot] === 0) return [];
    const face = plainCode(k[slot], Naddavane);
    const isFlying = game.Move && game.Mcard === slot;
    if (isInDeck(game, slot) && !isFlying) return [inPile(face, CardsPos[0], order.length - dealt)];
    const { x, y } = CardsPos[slot];
    if (slot >= TALON)
      return [
        inHand(
          face,
          { x, y: slot === SelectT ? y - PICKED : y },
          { slot, isOpen: OtkritTalon, isLarge: OtkritTalon },
        ),
      ];
    const isOwn = slot <= HAND;
    const isOpen = isOwn || CGlobalSettings.OtkritiKarti === 1;
    return [inHand(face, { x: isOwn ? ownCardX(slot, own) : x, y }, { slot, isOpen, isLarge: isOwn })];
  });
}

function trickCards(game: CBlato): ShownCard[] {
  return seatsFrom(game.KoiPuskaParvi).flatMap((seat, place) => {
    const card = game.laid(seat);
    if (card === 0) return [];
    return [inTrick(plainCode(card, game.Naddavane), game.CardsPos[trickSlot(seat)], place, seat === 3)];
  });
}

function collectedCards(game: CBlato): ShownCard[] {
  const { CardsPos, kd, strelka, vz } = game;
  const winner = vz[vz.length - (strelka > 0 ? 2 : 1)];
  // Who has just begun to watch has not seen it.
  if (!winner) return [];
  const played = kd.length - seats.filter((seat) => game.laid(seat) > 0).length;
  return kd
    .slice(Math.max(0, played - 3), played)
    .map((face, place) => collected(face, CardsPos[firstSlot(winner) + HAND / 2], place));
}
