import { CARD_WIDTH, PLAYER_CARD_WIDTH } from "../AppConstants.ts";
import type { CPoint } from "../geometry.ts";

export interface Bid {
  readonly game: "Belote" | "Santase" | "Bridge" | "Blato";
  /** The contract; in Bridge its strain, 1 to 5. */
  readonly Naddavane: number;
  /** In Bridge, 1 to 7. */
  readonly level?: number;
  /** The seat that bid it (kojKazal: who said it), and those that doubled and redoubled; 0 for none. */
  readonly kojKazal: number;
  readonly Kontra: number;
  readonly Rekontra: number;
  /** Where the first card of each of these hands rests. */
  readonly positionBid: CPoint;
  readonly positionKontra: CPoint;
  readonly positionRekontra: CPoint;
}

export interface BidMark {
  readonly image: string;
  readonly x: number;
  readonly y: number;
}

/** The own hand has larger cards, so what stands at its first card moves left. */
const WIDER = CARD_WIDTH - PLAYER_CARD_WIDTH;
const OWN_HAND = (7 * WIDER) / 8;
const OWN_HAND_BRIDGE = (12 * WIDER) / 13;

const isBlack = (contract: number): boolean => [1, 4, 5].includes(contract);

/** The contract, the double and the redouble, each beside the hand of who said it. */
export function bidMarks(bid: Bid): { contract?: BidMark; double?: BidMark; redouble?: BidMark } {
  const { game, Naddavane, kojKazal, Kontra, Rekontra, positionBid, positionKontra, positionRekontra } = bid;
  const bridge = game === "Bridge";
  const color = isBlack(Naddavane) ? "n1" : "n2";
  const y = (point: CPoint, seat: number): number =>
    point.y + (bridge && (kojKazal === 2 || kojKazal === 3) ? -60 : 0) + (bridge || seat !== 4 ? 60 : 0);
  const own = bridge ? OWN_HAND_BRIDGE : OWN_HAND;
  const level = bid.level ? 32 : 0;

  const contractX = (): number => {
    if (kojKazal === 1) return game === "Belote" || bridge ? own : 0;
    if (kojKazal !== 3) return 0;
    if (bridge) return Kontra > 0 || Rekontra > 0 ? 5 : 25;
    return game === "Blato" ? 0 : 37;
  };
  const doubleX = (seat: number): number =>
    (seat === 3 ? 37 : 0) +
    level +
    (bridge && seat === 3 ? -12 : 0) +
    (bridge && kojKazal === 3 ? -20 : 0) +
    (seat === 1 ? own : 0);
  const samePlace = positionBid.x === positionRekontra.x && positionBid.y === positionRekontra.y;

  return {
    contract:
      Naddavane > 0 && kojKazal > 0
        ? {
            image: `bid/${Naddavane}-${bridge ? "bn" : "n"}.png`,
            x: positionBid.x + contractX(),
            y: y(positionBid, kojKazal),
          }
        : undefined,
    double:
      Kontra > 0
        ? { image: `bid/7-${color}.png`, x: positionKontra.x + doubleX(Kontra), y: y(positionKontra, Kontra) }
        : undefined,
    redouble:
      Rekontra > 0
        ? {
            image: `bid/8-${color}.png`,
            // A redoubler who made the contract has its mark there already.
            x: positionRekontra.x + doubleX(Rekontra) + (!bridge && samePlace ? 20 : 0),
            y: y(positionRekontra, Rekontra),
          }
        : undefined,
  };
}

export const levelColor = (contract: number): string => (isBlack(contract) ? "black" : "red");
