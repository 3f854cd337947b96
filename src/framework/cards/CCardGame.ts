import { type CardDesign, savedCardDesign } from "../cardDesign.ts";
import { CMain } from "../CMain.ts";
import { CPoint } from "../geometry.ts";
import { pictureAddress } from "../pictureAddress.ts";
import { closeNewsOf } from "../table/people.ts";

/** Places of cards: hands, deck and table, as each game numbers them. */
const SLOTS = 57;

const perSlot = (): CPoint[] => Array.from({ length: SLOTS + 1 }, () => new CPoint(0, 0));

/** Contracts, doubles and redoubles. */
const bidPictures = ["1-n", "2-n", "3-n", "4-n", "5-n", "6-n", "7-n1", "7-n2", "8-n1", "8-n2"];

/** What games with cards have besides: the hands, the trick, the contract and the card that flies. */
export abstract class CCardGame extends CMain {
  /** The seat that leads the trick (KoiPuskaParvi: who plays first). */
  KoiPuskaParvi = 0;
  /** Tricks played in this deal. */
  hand = 0;
  /** The contract (Naddavane: bid). */
  Naddavane = 0;
  /** The seats that doubled and redoubled, 0 for none. */
  Kontra = 0;
  Rekontra = 0;
  /** The card that each seat has put on the table in this trick. */
  P1puska = 0;
  P2puska = 0;
  P3puska = 0;
  P4puska = 0;
  /** The cards of the trick in playing order. */
  ParviPuska = 0;
  VtoriPuska = 0;
  TretiPuska = 0;
  ChetvartiPuska = 0;
  /** The card in each slot, coded by each game; 0 is an empty slot. */
  k: number[] = [];

  /** Where each slot's card is drawn now, and where it rests. */
  CardsPoint = perSlot();
  CardsPos = perSlot();

  /** The flight of a card: which slot's card flies, where to, where it is and its step. */
  Move = false;
  Mcard = 0;
  LPoint = new CPoint(0, 0);
  Movx = 0;
  Movy = 0;
  mx = 0;
  my = 0;
  /** The first and the second round of dealing are in progress. */
  Razdavane1 = false;
  Razdavane2 = false;

  design: CardDesign = { face: "cards_1", back: "back_1", grab: 1 };

  /** Starts the flight of a slot's card from where it is drawn now; `from` and `to` give the direction. */
  BeginMove(from: CPoint, to: CPoint, card: number): void {
    if (!(card > 0)) return;
    const step = this.Speed[1];
    const dx = to.x - from.x;
    const dy = to.y - from.y;
    const longer = Math.max(Math.abs(dx), Math.abs(dy));
    this.mx = longer === 0 ? 0 : (step * dx) / longer;
    this.my = longer === 0 ? 0 : (step * dy) / longer;
    this.Movx = this.CardsPoint[card].x;
    this.Movy = this.CardsPoint[card].y;
    this.LPoint = to;
    this.Mcard = card;
    this.Move = true;
  }

  /** One step of the flight. The card that has arrived lies exactly at its place. */
  MoveCard(playSound: boolean): void {
    const window = this.Speed[1] + 1;
    this.Movx += this.mx;
    this.Movy += this.my;
    const { x, y } = this.LPoint;
    if (Math.abs(this.Movx - x) < window && Math.abs(this.Movy - y) < window) {
      if (playSound) this.m_pwin.m_sndSound.PlayFile("card");
      this.Move = false;
      this.CardsPoint[this.Mcard] = new CPoint(x, y);
    } else {
      this.CardsPoint[this.Mcard] = new CPoint(this.Movx, this.Movy);
    }
  }

  /** The card that the seat has laid to the trick, 0 for none. */
  laid(seat: number): number {
    return [0, this.P1puska, this.P2puska, this.P3puska, this.P4puska][seat];
  }

  clearTrick(): void {
    this.P1puska = this.P2puska = this.P3puska = this.P4puska = 0;
    this.ParviPuska = this.VtoriPuska = this.TretiPuska = this.ChetvartiPuska = 0;
  }

  override get isUsersTurn(): boolean {
    return super.isUsersTurn && !this.Move;
  }

  /** The others wait for the user: for his move or, in the phase of that number, until he has read the score. */
  protected isAwaited(scoring: number): boolean {
    return this.awaited === 1 || this.Faza === scoring;
  }

  /** Cards are being dealt: in the background the deal is laid out at once. */
  override dealing(): boolean {
    return this.Razdavane1 || this.Razdavane2;
  }

  /** Cards are played, or can be. */
  get isInPlay(): boolean {
    return false;
  }

  override async LoadBitmaps(): Promise<void> {
    this.design = await savedCardDesign();
  }

  override get pictures(): readonly string[] {
    return [
      ...super.pictures,
      ...["left", "right"].map((side) => pictureAddress(`announcement/${side}.png`)),
      ...bidPictures.map((bid) => pictureAddress(`bid/${bid}.png`, "files_2.0")),
    ];
  }

  /** A round of dealing begins. */
  LoadCards(): void {
    this.win.m_sndSound.PlayFile("deal");
    // He has waited for these cards.
    closeNewsOf(this, this.Name[1]);
  }
}
