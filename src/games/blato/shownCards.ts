import { isInDeck } from "../../framework/cards/flight.ts";
import { collected, inHand, inPile, inTrick, type ShownCard } from "../../framework/cards/ShownCard.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { plainCode } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { dealOrder } from "./dealing.ts";
import { openTalonPlace, ownCardX, trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { firstSlot, HAND, handOf, seats, seatsFrom, TALON } from "./table.ts";

export function shownCards(game: CBlato): ShownCard[] {
  const isOver = game.Faza === Phase.waiting && !game.Razdavane1;
  if (game.KoiENaRed <= 0 || isOver) return [];
  return [...dealtCards(game), ...trickCards(game), ...collectedCards(game)];
}

/** So much higher is a card that stands out. */
const RAISED = 10;

function dealtCards(game: CBlato): ShownCard[] {
  const { CardsPos, k, Naddavane } = game;
  const order = dealOrder(game.KoiZapochva);
  return order.flatMap((slot, dealt) => {
    if (k[slot] === 0) return [];
    const face = plainCode(k[slot], Naddavane);
    const isFlying = game.Move && game.Mcard === slot;
    if (isInDeck(game, slot) && !isFlying) return [inPile(face, CardsPos[0], order.length - dealt)];
    if (slot >= TALON) return [talonCard(game, slot, face)];
    if (slot <= HAND) return [ownCard(game, slot, face)];
    const isOpen = CGlobalSettings.OtkritiKarti === 1;
    return [inHand(face, CardsPos[slot], { slot, isOpen, isLarge: false })];
  });
}

function talonCard({ CardsPos, OtkritTalon, SelectT }: CBlato, slot: number, face: number): ShownCard {
  const { x, y } = OtkritTalon ? openTalonPlace(slot) : CardsPos[slot];
  const place = { x, y: slot === SelectT ? y - RAISED : y };
  return inHand(face, place, { slot, isOpen: OtkritTalon, isLarge: OtkritTalon });
}

/** The user sees what he gives for the cards that he draws, and what he has got from others and from the talon. */
function standsOut({ Faza, get_cardsdlg, kt, Naddavane, SureCards }: CBlato, face: number): boolean {
  if (get_cardsdlg.shown) return get_cardsdlg.given.includes(face);
  if (Faza === Phase.play) return false;
  const isDrawn = SureCards.some(({ card, seat }) => card === face && seat === 1);
  return isDrawn || kt.some((code) => plainCode(code, Naddavane) === face);
}

function ownCard(game: CBlato, slot: number, face: number): ShownCard {
  const isDealt = game.Faza > Phase.lastCard || game.Faza < Phase.dealing;
  const count = isDealt ? handOf(game.k, 1).length : HAND;
  const { y } = game.CardsPos[slot];
  const place = { x: ownCardX(slot, count), y: standsOut(game, face) ? y - RAISED : y };
  return inHand(face, place, { slot, isOpen: true, isLarge: true });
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
