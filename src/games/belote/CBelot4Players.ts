import type { CCardGamesView } from "../../app/CCardGamesView.ts";
import { type CardDesign, savedCardDesign } from "../../framework/cardDesign.ts";
import { RandKoiZapochva } from "../../framework/chance.ts";
import { CMain } from "../../framework/CMain.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { GetProfileString } from "../../framework/profile.ts";
import { bidStep } from "./bidding.ts";
import { CAnnouncement } from "./CAnnouncement.ts";
import { clockStep } from "./clock.ts";
import { dealStep, shuffledDeck } from "./dealing.ts";
import { DlgNaddavane } from "./DlgNaddavane.ts";
import { DlgORezultat } from "./DlgORezultat.ts";
import { DlgRezultat } from "./DlgRezultat.ts";
import { SendCards, SendKoiENaRed, SendNames } from "./host.ts";
import { freshKnowledge } from "./knowledge.ts";
import { layout } from "./layout.ts";
import { beloteMessages } from "./messages.ts";
import { Phase } from "./phases.ts";
import { playStep } from "./play.ts";
import { type Contract, otherSeats, seatAfter, seats } from "./table.ts";
import { hover, longPress, tap } from "./touches.ts";
import { collectStep } from "./trickEnd.ts";

/** Seconds for a move at an online table. */
const MOVE_TIME = 20;

const perSeat = <T>(value: () => T): T[] => Array.from({ length: 5 }, value);

/**
 * Belote for four. The object holds the state of the table; the files beside it move it on. Every client of an
 * online table has the whole table, seen from its own seat, and makes every move itself.
 */
export class CBelot4Players extends CMain {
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

  design: CardDesign = { face: "cards_1", back: "back_1", grab: 1 };

  constructor(win: CCardGamesView) {
    super(win);
    this.m_n = new DlgNaddavane(this);
    this.m_ann = new CAnnouncement(win);
    this.m_rez = new DlgRezultat(win);
    this.m_orez = new DlgORezultat(win);
  }

  // The start of a table and of a deal

  override initConstructor(): void {
    this.OP = this.SP = this.Server = this.Move = false;
    this.last_Name = this.last_Name.map(() => "");
    this.wait_opnames = this.wait_opnames.map(() => "");
    this.message.Clear();
    this.amessage.Clear();
    this.Visiashti = 0;
    this.m_orez.clear();
    this.m_orez.m_pobedi = this.m_orez.m_zagubi = 0;
  }

  /** Against three computer seats. */
  override async InitSP(): Promise<void> {
    this.loading = true;
    this.SP = true;
    this.OP = false;
    const names = otherSeats.map((seat) => GetProfileString(`Name[${seat}]`, `Computer${seat}`));
    for (const [i, name] of (await this.win.stay(Promise.all(names))).entries()) this.Name[i + 2] = name;
    await this.#start();
  }

  override async InitOP(isServer: boolean): Promise<void> {
    this.loading = true;
    this.Server = isServer;
    this.OP = true;
    this.SP = false;
    await this.#start();
    this.InitTimer(MOVE_TIME);
    this.Invalidate();
  }

  async #start(): Promise<void> {
    void this.win.start.ShowInfoBar(true);
    await this.win.stay(this.LoadBitmaps());
    Object.assign(this, layout);
    this.Players = 4;
    for (const seat of otherSeats) this.PG[seat] = !this.POP[seat];
    if (this.deals) this.KoiZapochva = RandKoiZapochva(4);
    this.InitGame4();
    this.loading = false;
  }

  /** The next deal: the seat after the last starter starts it. */
  InitGame4(): void {
    this.win.m_info_bar.AddNewGame();
    this.message.Clear();
    this.amessage.Clear();
    this.#forgetDeal();
    this.KoiZapochva = seatAfter(this.KoiZapochva);
    if (this.deals) {
      this.letStart(this.KoiZapochva);
      this.k = [0, ...shuffledDeck()];
      this.LoadCards(true);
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
    SendCards(this);
  }

  override async LoadBitmaps(): Promise<void> {
    this.design = await savedCardDesign();
  }

  override LoadCards(withSound: boolean): void {
    if (withSound) this.win.m_sndSound.PlayFile("deal");
    this.Invalidate();
  }

  // What the files beside this one ask and tell

  /** This client shuffles and deals. */
  get deals(): boolean {
    return this.SP || this.Server;
  }

  /** The seat's moves are made here, by the computer. */
  plays(seat: number): boolean {
    return seat !== 1 && this.deals && !this.POP[seat];
  }

  /** Somebody else plays here, or is about to: then the clock runs. */
  get hasCompany(): boolean {
    return !this.Server || otherSeats.some((seat) => this.POP[seat] || this.wait_opplayers[seat]);
  }

  /** The user can play a card, if it is legal. */
  get isUsersTurn(): boolean {
    return (
      this.Faza === Phase.play &&
      this.strelka === 0 &&
      !this.Move &&
      this.KoiENaRed === 1 &&
      this.P1puska === 0
    );
  }

  /** Nobody has a bid left: three have passed a contract, or all have passed. */
  get isBiddingOver(): boolean {
    return this.BrPas === (this.Naddavane > 0 ? 3 : 4);
  }

  /** The seat whose move everybody waits for, 0 while cards are dealt or collected. */
  get awaited(): number {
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

  /** Somebody else sits there now. */
  nameSeat(seat: number, name: string): void {
    this.Name[seat] = name;
    this.show_user[seat] = false;
    this.win.players.GetPlayerRating(seat);
    this.Invalidate();
  }

  /** The card that the seat has laid to the trick, 0 for none. */
  laid(seat: number): number {
    return [0, this.P1puska, this.P2puska, this.P3puska, this.P4puska][seat];
  }

  clearTrick(): void {
    this.P1puska = this.P2puska = this.P3puska = this.P4puska = 0;
    this.ParviPuska = this.VtoriPuska = this.TretiPuska = this.ChetvartiPuska = 0;
    this.showBelot = perSeat(() => false);
  }

  /** A move begins: the clock starts anew. */
  restartClock(): void {
    this.online_timer = this.online_timer_time;
  }

  /** The next step of a timer comes a whole interval from now. */
  pace(timer: 2 | 3 | 4): void {
    this.win.timers.SetTimer(timer, 100 * this.Speed[timer]);
  }

  /** Sends to the table; against the computer there is nobody to tell. */
  tell(text: string): void {
    if (this.OP && !this.watch) this.win.wire.SendGame(text);
  }

  /** The server learns once that the match has begun. */
  tellStart(): void {
    if (!this.OP || this.op_start || this.m_orez.m_rez1 > 0 || this.m_orez.m_rez2 > 0) return;
    this.op_start = true;
    this.tell("L");
  }

  log(text: string): void {
    this.win.wire.SendErrorToLog(text);
  }

  // What the main window calls

  get #isReady(): boolean {
    return !this.loading && !this.loadingMain;
  }

  override dealing(): boolean {
    return this.Razdavane1 || this.Razdavane2;
  }

  override async Timer1(): Promise<void> {
    if (this.#isReady) dealStep(this);
  }

  override async Timer2(): Promise<void> {
    if (this.#isReady) await bidStep(this);
  }

  override async Timer3(): Promise<void> {
    if (this.#isReady) await playStep(this);
  }

  override async Timer4(): Promise<void> {
    if (this.#isReady) await collectStep(this);
  }

  override async Timer7(): Promise<void> {
    if (this.#isReady) clockStep(this);
  }

  override OnLButtonDown(point: CPoint): Promise<void> {
    return tap(this, point);
  }

  override async OnRButtonDown(point: CPoint): Promise<void> {
    longPress(this, point);
  }

  OnMouseMove(point: CPoint): void {
    hover(this, point);
  }

  override async showScore(): Promise<void> {
    await this.m_orez.DoModal(this.Name, 4);
  }
}
