import { RandKoiZapochva } from "../../framework/chance.ts";
import { CCardGame } from "../../framework/cards/CCardGame.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { awaitedSeat, newDeal } from "./deal.ts";
import { dealStep, shuffledDeck } from "./dealing.ts";
import { DlgRezultatSantase } from "./DlgRezultatSantase.ts";
import { layout } from "./layout.ts";
import { santaseMessages, SendCards, SendKoiENaRed } from "./messages.ts";
import { collectStep, playStep } from "./play.ts";
import { MATCH } from "./scoring.ts";
import { readSnapshot, snapshotOf } from "./snapshot.ts";
import { laid, OPEN_TRUMP, otherSeat, Phase, type Points, type SantaseTable, type Seat } from "./table.ts";
import { cursorAt, isAtTalon, tapTalonOrCard } from "./touches.ts";

const noCards = Array<number>(OPEN_TRUMP).fill(0);

/** Santase for two. Every client of an online table has the whole table and makes every move itself. */
export class CSantase extends CCardGame implements SantaseTable {
  override readonly shortName = "m_san";
  override readonly messages = santaseMessages(this);
  protected override readonly seats = 2;
  protected override readonly moveTime = 25;

  // The deal
  points: Points = [0, 0];
  melded: 0 | 20 | 40 = 0;
  close = 0;
  vz: readonly number[] = [];
  kd: readonly number[] = [];
  /** It is over: its result is shown or awaited. */
  endgame = false;

  /** What each seat has in this match. */
  total: Points = [0, 0];

  readonly m_rez = new DlgRezultatSantase(this);

  protected override async setUp(): Promise<void> {
    Object.assign(this, layout);
    if (this.deals) this.KoiZapochva = RandKoiZapochva(2);
    this.InitGame();
  }

  /** The next deal, and with it a new match if one is over. The seats start by turns. */
  InitGame(): void {
    if (Math.max(...this.total) >= MATCH) this.forgetMatch();
    this.message.Clear();
    this.Move = this.endgame = this.op_start = false;
    this.KoiZapochva = otherSeat(this.KoiZapochva);
    const deck = this.deals ? shuffledDeck() : noCards;
    Object.assign(this, newDeal([0, ...deck], this.KoiZapochva));
    this.CardsPoint = this.CardsPos.map(() => this.CardsPos[0]);
    this.Razdavane1 = this.deals;
    if (this.deals) this.LoadCards();
    // The server counts the deals.
    this.tell("$|y");
    this.Invalidate();
  }

  override forgetMatch(): void {
    super.forgetMatch();
    this.total = [0, 0];
  }

  letStart(seat: Seat): void {
    this.KoiZapochva = this.KoiPuskaParvi = this.KoiENaRed = seat;
  }

  override sendOpening(): void {
    SendKoiENaRed(this);
    SendCards(this);
  }

  /** A host who plays against his own computer has nobody to tell. */
  tellOthers(text: string): void {
    if (!this.Server || this.POP[2] || this.HaveWatch) this.tell(text);
  }

  override laid(seat: number): number {
    return laid(this, seat);
  }

  override get awaited(): number {
    return awaitedSeat(this);
  }

  protected override get hasScore(): boolean {
    return Math.max(...this.total) > 0;
  }

  override get isInPlay(): boolean {
    return (this.dealing() || this.Faza > Phase.dealing) && !this.endgame;
  }

  override get isBetweenDeals(): boolean {
    return this.endgame;
  }

  /** A forgotten score has been read, unless he only waits for the other player. */
  override closeForgotten(): boolean {
    if (!this.endgame || this.PG[1] || !this.m_rez.shown) return false;
    this.m_rez.OnOK();
    return true;
  }

  override SendWatchGameInitialization(watcher: string): void {
    this.tell(`$|o|${watcher}|${snapshotOf(this)}`);
  }

  override ReceiveWachGameInitialization(snapshot: string): void {
    readSnapshot(this, snapshot);
  }

  // What the main window calls

  override async Timer1(): Promise<void> {
    dealStep(this);
  }

  override Timer3(): Promise<void> {
    return playStep(this);
  }

  override Timer4(): Promise<void> {
    return collectStep(this);
  }

  override async tap(point: CPoint): Promise<void> {
    tapTalonOrCard(this, point);
  }

  /** Whoever taps "Change" twice doesn't mean the "Close" that has just come there. */
  override async OnLButtonDblClk(point: CPoint): Promise<void> {
    if (!isAtTalon(this, point)) await super.OnLButtonDblClk(point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }

  override async showScore(): Promise<void> {
    await this.m_rez.DoModal();
  }
}
