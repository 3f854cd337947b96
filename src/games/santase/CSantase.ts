import type { AppWindow } from "../../framework/AppWindow.ts";
import { land } from "../../framework/cards/flight.ts";
import { RandKoiZapochva } from "../../framework/chance.ts";
import { CCardGame } from "../../framework/cards/CCardGame.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { dealStep, shuffledDeck } from "./dealing.ts";
import { DlgRezultatSantase } from "./DlgRezultatSantase.ts";
import { layout } from "./layout.ts";
import { santaseMessages, SendCards, SendKoiENaRed } from "./messages.ts";
import { playStep } from "./play.ts";
import { isOver, MATCH } from "./scoring.ts";
import { readSnapshot, snapshotOf } from "./snapshot.ts";
import { OPEN_TRUMP, otherSeat, Phase } from "./table.ts";
import { cursorAt, tapTalonOrCard } from "./touches.ts";
import { collectStep } from "./trickEnd.ts";

/** Santase for two. Every client of an online table has the whole table and makes every move itself. */
export class CSantase extends CCardGame {
  override readonly shortName = "m_san";
  override readonly messages = santaseMessages(this);
  protected override readonly seats = 2;
  protected override readonly moveTime = 25;

  /** What each seat has in this deal, and in the match. */
  points: [number, number] = [0, 0];
  total: [number, number] = [0, 0];
  /** Matches finished at this table. */
  finished = 0;
  /** Who took each trick of the deal (vziatki: tricks), and its cards in the order in which they were played. */
  vz: number[] = [];
  kd: number[] = [];
  /** The seat that has closed the talon, 0 for none. */
  close = 0;
  /** The seat whose drawn card is on its way, 0 for none. */
  draws = 0;
  /** The seat that takes the open trump for its nine, which is on its way, 0 for none. */
  exchanges = 0;
  /** What the seat that leads the trick has melded with its card: 20, 40 or 0. */
  melded: 0 | 20 | 40 = 0;
  /** The deal is over: its result is shown or awaited. */
  endgame = false;

  readonly m_rez: DlgRezultatSantase;

  constructor(win: AppWindow) {
    super(win);
    this.m_rez = new DlgRezultatSantase(win);
  }

  protected override async setUp(): Promise<void> {
    Object.assign(this, layout);
    if (this.deals) this.KoiZapochva = RandKoiZapochva(2);
    this.InitGame();
  }

  /** The next deal: the seats start it by turns. */
  InitGame(): void {
    if (Math.max(...this.total) >= MATCH) this.#forgetMatch();
    this.#forgetDeal();
    this.letStart(otherSeat(this.KoiZapochva));
    if (this.deals) {
      this.k = [0, ...shuffledDeck()];
      this.Naddavane = Math.floor(this.k[OPEN_TRUMP] / 10);
      this.LoadCards(true);
      this.Razdavane1 = true;
    }
    // The server counts the deals.
    this.tell("$|y");
    this.last_Name[2] ||= this.Name[2];
    this.Invalidate();
  }

  #forgetMatch(): void {
    this.total = [0, 0];
    this.pause = 0;
    this.pause_player = "";
  }

  #forgetDeal(): void {
    this.message.Clear();
    this.Faza = Phase.dealing;
    this.Razdavane1 = this.Move = this.endgame = this.op_start = false;
    this.k = Array<number>(25).fill(0);
    this.CardsPoint = this.CardsPoint.map((point, slot) => (slot <= OPEN_TRUMP ? this.CardsPos[0] : point));
    this.hand = this.strelka = this.close = this.draws = this.exchanges = 0;
    this.clearTrick();
    this.points = [0, 0];
    this.vz = [];
    this.kd = [];
  }

  letStart(seat: number): void {
    this.KoiZapochva = this.KoiPuskaParvi = this.KoiENaRed = seat;
  }

  clearTrick(): void {
    this.P1puska = this.P2puska = this.ParviPuska = this.VtoriPuska = this.melded = 0;
  }

  override sendOpening(): void {
    SendKoiENaRed(this);
    SendCards(this);
  }

  score(seat: number, points: number): void {
    this.points[seat - 1] += points;
  }

  /** The seat whose card everybody waits for, 0 while cards are dealt, drawn or collected. */
  override get awaited(): number {
    const isMoving = this.strelka + this.draws + this.exchanges > 0;
    const isOpen = this.Faza >= Phase.open && !isMoving && !this.endgame && !isOver(this);
    return isOpen && this.laid(this.KoiENaRed) === 0 ? this.KoiENaRed : 0;
  }

  protected override get hasScore(): boolean {
    return Math.max(...this.total) > 0;
  }

  override get isInPlay(): boolean {
    return this.Faza >= Phase.open && !this.endgame;
  }

  override get isBetweenDeals(): boolean {
    return this.endgame;
  }

  /** A forgotten score has been read. */
  override closeForgotten(): boolean {
    if (!this.endgame || !this.m_rez.shown) return false;
    this.m_rez.OnOK();
    return true;
  }

  override SendWatchGameInitialization(watcher: string): void {
    // A card that is drawn or exchanged belongs to no place yet.
    while (this.draws + this.exchanges > 0) {
      land(this);
      dealStep(this);
    }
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

  override async Timer4(): Promise<void> {
    collectStep(this);
  }

  override async tap(point: CPoint): Promise<void> {
    tapTalonOrCard(this, point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }

  override async showScore(): Promise<void> {
    await this.m_rez.DoModal(this);
  }
}
