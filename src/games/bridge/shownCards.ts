import { isInDeck } from "../../framework/cards/flight.ts";
import { collected, inHand, inPile, inTrick, type ShownCard } from "../../framework/cards/ShownCard.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { faceOf, suitOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { dealOrder } from "./dealing.ts";
import { laidOut, trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { trickOf } from "./rules.ts";
import { firstSlot, HAND, type Seat } from "./table.ts";

export function shownCards(game: CBridge): ShownCard[] {
  if (game.KoiENaRed <= 0) return [];
  if (game.Faza < Phase.auction) return dealtCards(game);
  return [...hands.flatMap((seat) => handCards(game, seat)), ...trickCards(game), ...collectedCards(game)];
}

/** Each hand covers those before it. */
const hands: readonly Seat[] = [2, 4, 3, 1];

/** While cards are dealt, each has the place in which it comes. */
function dealtCards(game: CBridge): ShownCard[] {
  const order = dealOrder(game.KoiZapochva);
  return order.flatMap((slot, dealt) => {
    const face = game.k[slot];
    if (face === 0) return [];
    const isFlying = game.Move && game.Mcard === slot;
    if (isInDeck(game, slot) && !isFlying) return [inPile(face, game.CardsPos[0], order.length - dealt)];
    const isOwn = slot <= HAND;
    const isOpen = isOwn || CGlobalSettings.OtkritiKarti === 1;
    return [inHand(face, game.CardsPos[slot], { slot, isOpen, isLarge: isOwn })];
  });
}

/** The own hand, the dummy, and all hands after the last trick. */
const isLaidOut = ({ Faza, Mor }: CBridge, seat: Seat): boolean =>
  seat === 1 || Faza >= Phase.shown || (seat === Mor && Faza >= Phase.play);

/** While the partner plays both hands, the user only looks on. */
const isDummy = ({ Faza, Mor }: CBridge): boolean => Mor === 1 && Faza >= Phase.lead && Faza <= Phase.play;

/**
 * Hands that are laid out are large, but for the user's as the dummy, and lie by suits, each from its highest card on;
 * the own one stays as it is sorted.
 */
export function handCards(game: CBridge, seat: Seat): ShownCard[] {
  const first = firstSlot(seat);
  const faces = game.k
    .slice(first, first + HAND)
    .flatMap((code) => (code > 0 ? [faceOf(code, game.Naddavane)] : []));
  const isLaid = isLaidOut(game, seat);
  if (isLaid && seat !== 1) faces.reverse();
  const places = isLaid ? laidOut(faces.map(suitOf), seat) : game.CardsPos.slice(first);
  const isOpen = isLaid || CGlobalSettings.OtkritiKarti === 1;
  const isLarge = isLaid && !(seat === 1 && isDummy(game));
  const height = HAND * hands.indexOf(seat);
  return faces.map((face, i) => inHand(face, places[i], { slot: height + i, isOpen, isLarge }));
}

/** In playing order, each over the one before. */
function trickCards(game: CBridge): ShownCard[] {
  const trick = trickOf(game);
  return trick.map((code, place) => {
    const seat = [1, 2, 3, 4].find((seat) => game.laid(seat) === code) ?? 1;
    return inTrick(faceOf(code, game.Naddavane), game.CardsPos[trickSlot(seat)], place, seat === 3);
  });
}

/** The last trick flies to the seat that has taken it, which leads the next one. */
function collectedCards(game: CBridge): ShownCard[] {
  const trick = trickOf(game).length;
  const last = game.kd.slice(0, game.kd.length - trick).slice(-4);
  // Who has just begun to watch has not seen it.
  if (trick === 4 || last.length < 4 || game.Faza >= Phase.shown) return [];
  const place = game.CardsPos[firstSlot(game.KoiPuskaParvi) + 6];
  return last.map((code, i) => collected(faceOf(code, game.Naddavane), place, i));
}
