import type { AppWindow } from "../../framework/AppWindow.ts";
import { RandKoiZapochva } from "../../framework/chance.ts";
import { CCardGame } from "../../framework/cards/CCardGame.ts";
import { settle } from "../../framework/cards/catchUp.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { SendCards, SendKoiENaRed, SendNames } from "../../framework/table/host.ts";
import { bidStep } from "./bidding.ts";
import { CAnnouncement } from "./CAnnouncement.ts";
import { dealStep, shuffledDeck } from "./dealing.ts";
import { DlgNaddavane } from "./DlgNaddavane.ts";
import { DlgORezultat } from "../../framework/table/DlgORezultat.ts";
import { DlgRezultat } from "./DlgRezultat.ts";
import { freshKnowledge } from "./knowledge.ts";
import { layout } from "./layout.ts";
import { beloteMessages } from "./messages.ts";
import { Phase } from "./phases.ts";
import { playStep } from "./play.ts";
import { readSnapshot, snapshotOf } from "./snapshot.ts";
import { type Contract, seats } from "./table.ts";
import { cursorAt, tapCard } from "./touches.ts";
import { collectStep } from "./trickEnd.ts";

const perSeat = <T>(value: () => T): T[] => Array.from({ length: 5 }, value);

/**
 * Belote for four. The object holds the state of the table; the files beside it move it on. Every client of an
 * online table has the whole table, seen from its own seat, and makes every move itself.
 */
export class CBelot4Players extends CCardGame {
  override readonly shortName = "b4";
  override readonly messages = beloteMessages(this);

  override Naddavane: Contract = 0;
  /** Which contracts each seat has bid in this deal (pokazal: has shown). */
  Pkazal = perSeat(() => Array<boolean>(7).fill(false));
  /** The seat whose bid is awaited, 0 while the user's bidding dialog is open (KoiObiaviava: who bids). */
  KoiObiaviava = 0;
  /** Passes since the last bid that was none (broi pasove: number of passes). */
  BrPas = 0;
  /** What has been said in the bidding. */
  bids: readonly { readonly seat: number; readonly bid: number }[] = [];

  /** How many belotes each seat has announced in this deal, and which seat has just done so. */
  Belot = perSeat(() => 0);
  showBelot = perSeat(() => false);
  /** Another seat has announced a belote in the trick of that number. */
  op_belot: boolean[] = [];
  /** Each seat's two best declarations, and whether it has announced them (terci: runs of three). */
  PTerci = perSeat(() => [0, 0]);
  terci = perSeat(() => [false, false]);

  /** Points that hang: the next side that wins a deal gets them. */
  Visiashti = 0;
  /** What the cards of the own side's tricks count in this deal, and those of the other side's. */
  cardPoints: [number, number] = [0, 0];
  /** Who took each trick of the deal (vziatki: tricks), and its cards in the order in which they were played. */
  vz: number[] = [];
  kd: number[] = [];
  /** What the computer seats know of the others. */
  knowledge = freshKnowledge();

  readonly m_n: DlgNaddavane;
  readonly m_ann: CAnnouncement;
  readonly m_rez: DlgRezultat;
  readonly m_orez: DlgORezultat;

  constructor(win: AppWindow) {
    super(win);
    this.m_n = new DlgNaddavane(this);
    this.m_ann = new CAnnouncement(win);
    this.m_rez = new DlgRezultat(win);
    this.m_orez = new DlgORezultat(win);
  }

  // The start of a table and of a deal

  protected override async setUp(): Promise<void> {
    void this.win.start.ShowInfoBar(true);
    Object.assign(this, layout);
    if (this.deals) {
      this.KoiZapochva = RandKoiZapochva(4);
      this.InitGame4();
    }
  }

  /** The next deal: the seat after the last starter starts it. */
  InitGame4(): void {
    this.win.m_info_bar.AddNewGame();
    this.message.Clear();
    this.amessage.Clear();
    this.#forgetDeal();
    this.KoiZapochva = this.seatAfter(this.KoiZapochva);
    if (this.deals) {
      this.letStart(this.KoiZapochva);
      this.k = [0, ...shuffledDeck()];
      this.LoadCards();
      this.Razdavane1 = true;
    }
    // The server counts the deals.
    this.tell("$|y");
    for (const seat of seats) this.last_Name[seat] ||= this.Name[seat];
    this.Invalidate();
  }

  #forgetDeal(): void {
    this.Faza = Phase.firstRound;
    this.Razdavane1 = this.Razdavane2 = this.Move = false;
    this.k = Array<number>(33).fill(0);
    this.CardsPoint = this.CardsPoint.map((point, slot) => (slot <= 32 ? this.CardsPos[0] : point));
    this.Naddavane = 0;
    this.Kontra = this.Rekontra = this.BrPas = this.hand = this.strelka = 0;
    this.clearTrick();
    this.bids = [];
    this.Pkazal = perSeat(() => Array<boolean>(7).fill(false));
    this.Belot = perSeat(() => 0);
    this.op_belot = [];
    this.PTerci = perSeat(() => [0, 0]);
    this.terci = perSeat(() => [false, false]);
    this.vz = [];
    this.kd = [];
    this.knowledge = freshKnowledge();
    this.cardPoints = [0, 0];
    this.op_start = false;
  }

  letStart(seat: number): void {
    this.KoiZapochva = this.KoiPuskaParvi = this.KoiObiaviava = this.KoiENaRed = seat;
  }

  /** The host's first messages. */
  override sendOpening(): void {
    SendNames(this);
    SendKoiENaRed(this);
    SendCards(this, 8);
  }

  // What the files beside this one ask and tell

  /** The user can play a card, if it is legal. */
  override get isUsersTurn(): boolean {
    return this.isInPlay && super.isUsersTurn && this.P1puska === 0;
  }

  /** Nobody has a bid left: three have passed a contract, or all have passed. */
  get isBiddingOver(): boolean {
    return this.BrPas === (this.Naddavane > 0 ? 3 : 4);
  }

  /** The seat whose move everybody waits for, 0 while cards are dealt or collected. */
  override get awaited(): number {
    if (this.Faza === Phase.bidding) return this.isBiddingOver ? 0 : this.KoiObiaviava || 1;
    return this.Faza === Phase.play && this.strelka === 0 && this.hand < 8 ? this.KoiENaRed : 0;
  }

  /** Tricks taken off the table. */
  get collected(): number {
    return this.strelka > 0 ? this.hand - 1 : this.hand;
  }

  /** The last bid of another seat, until there is a contract (obiaviavane: announcement). */
  get obiaviavaneRN(): { readonly seat: number; readonly bid: number } | undefined {
    const isOpen = this.Faza === Phase.bidding || this.Naddavane === 0;
    return isOpen ? this.bids.findLast(({ seat }) => seat > 1 || this.watch) : undefined;
  }

  /** The seat that bid the contract, 0 while there is none. */
  get bidder(): number {
    return this.Naddavane === 0 ? 0 : (seats.find((seat) => this.Pkazal[seat][this.Naddavane]) ?? 0);
  }

  override clearTrick(): void {
    super.clearTrick();
    this.showBelot = perSeat(() => false);
  }

  protected override get hasScore(): boolean {
    return this.m_orez.m_rez1 + this.m_orez.m_rez2 > 0;
  }

  override get isInPlay(): boolean {
    return this.Faza === Phase.play;
  }

  override get isBetweenDeals(): boolean {
    return this.Faza === Phase.waiting;
  }

  /** A forgotten bid is a pass, and a forgotten score has been read, unless he only waits for others. */
  override closeForgotten(): boolean {
    // An old score may lie over the bidding of a new deal.
    if (this.m_rez.shown) this.m_rez.OnOK();
    else if (this.m_orez.shown && this.isAwaited(Phase.scoring)) this.m_orez.OnOK();
    else if (this.m_n.shown) this.m_n.say(0);
    else return false;
    return true;
  }

  override SendWatchGameInitialization(watcher: string): void {
    // What still waits here has been told before, and not to him.
    settle(this);
    this.tell(`$|z|${watcher}|${snapshotOf(this)}`);
  }

  override ReceiveWachGameInitialization(snapshot: string): void {
    readSnapshot(this, snapshot);
  }

  // What the main window calls

  override async Timer1(): Promise<void> {
    dealStep(this);
  }

  override Timer2(): Promise<void> {
    return bidStep(this);
  }

  override Timer3(): Promise<void> {
    return playStep(this);
  }

  override Timer4(): Promise<void> {
    return collectStep(this);
  }

  override tap(point: CPoint): Promise<void> {
    return tapCard(this, point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }

  override async showScore(): Promise<void> {
    await this.m_orez.DoModal(this.Name, 4);
  }
}
