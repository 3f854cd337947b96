import { isInDeck } from "../../framework/cards/flight.ts";
import { collected, inHand, inPile, inTrick, type ShownCard } from "../../framework/cards/ShownCard.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPoint } from "../../framework/geometry.ts";
import { faceOf } from "./cards.ts";
import type { CSantase } from "./CSantase.ts";
import { dealOrder } from "./dealing.ts";
import { ownCardX, trickSlot } from "./layout.ts";
import { firstSlot, HAND, OPEN_TRUMP, otherSeat, Phase, TALON } from "./table.ts";

export function shownCards(game: CSantase): ShownCard[] {
  if (game.KoiENaRed <= 0 || game.endgame) return [];
  return [...talonCards(game), ...handCards(game), ...trickCards(game), ...collectedCards(game)];
}

const faceAt = ({ Faza, k, Naddavane }: CSantase, slot: number): number =>
  faceOf(k[slot], Faza >= Phase.open ? Naddavane : 0);

/** Once the hands are dealt, the open trump lies beside the others. */
function talonCards(game: CSantase): ShownCard[] {
  const { CardsPos, close, k } = game;
  const slots = Array.from({ length: OPEN_TRUMP - TALON }, (_, i) => TALON + i).filter((slot) => k[slot] > 0);
  const pile = slots.map((slot, i) => inPile(faceAt(game, slot), CardsPos[0], slots.length - i));
  if (k[OPEN_TRUMP] === 0) return pile;
  const trump = inPile(faceAt(game, OPEN_TRUMP), CardsPos[0], 0);
  if (game.dealing()) return [trump, ...pile];
  const { x, y } = CardsPos[OPEN_TRUMP];
  return [{ ...trump, x, y, isOpen: close === 0 }, ...pile];
}

function handCards(game: CSantase): ShownCard[] {
  const order = dealOrder(game.KoiZapochva);
  return order.flatMap((slot, dealt) => {
    if (game.k[slot] === 0) return [];
    const isFlying = game.Move && game.Mcard === slot;
    // Also while the host's cards still arrive.
    const isWaiting = game.Faza === Phase.dealing && isInDeck(game, slot) && !isFlying;
    if (isWaiting) return [inPile(faceAt(game, slot), game.CardsPos[0], 12 + order.length - dealt)];
    const isOwn = slot <= HAND;
    const isOpen = isOwn || CGlobalSettings.OtkritiKarti === 1;
    const { x, y } = game.CardsPos[slot];
    const place = { x: isOwn ? ownCardX(slot, x) : x, y };
    return [inHand(faceAt(game, slot), place, { slot, isOpen, isLarge: isOwn })];
  });
}

/** The answer leaves the corner of the card that was led free. */
const ANSWER_SHIFT = 30;

const trickCards = (game: CSantase): ShownCard[] =>
  [game.KoiPuskaParvi, otherSeat(game.KoiPuskaParvi)]
    .filter((seat) => game.laid(seat) > 0)
    .map((seat, place) => {
      const { x, y } = game.CardsPos[trickSlot(seat)];
      const point = new CPoint(x + place * ANSWER_SHIFT, y);
      return inTrick(faceOf(game.laid(seat), game.Naddavane), point, place, seat === 2);
    });

/** The last trick goes to its winner, who leads the present one. */
function collectedCards(game: CSantase): ShownCard[] {
  const { CardsPos, kd, KoiPuskaParvi, Naddavane, ParviPuska, VtoriPuska } = game;
  const played = kd.length - [ParviPuska, VtoriPuska].filter((card) => card > 0).length;
  return kd
    .slice(Math.max(0, played - 2), played)
    .map((code, place) => collected(faceOf(code, Naddavane), CardsPos[firstSlot(KoiPuskaParvi) + 3], place));
}
