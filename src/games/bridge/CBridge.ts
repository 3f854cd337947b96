import type { AppWindow } from "../../framework/AppWindow.ts";
import { CCardGame } from "../../framework/cards/CCardGame.ts";
import { settle } from "../../framework/cards/catchUp.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { RandKoiZapochva } from "../../framework/chance.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { SendCards, SendNames } from "../../framework/table/host.ts";
import { isAuctionOver, standingOf } from "./auction.ts";
import { bidStep } from "./bidding.ts";
import { Bidding_Bridge } from "./Bidding_Bridge.ts";
import { CImpResult } from "./CImpResult.ts";
import { CRubberResult } from "./CRubberResult.ts";
import { dealStep, shuffledDeck } from "./dealing.ts";
import { zoneOfDeal } from "./imps.ts";
import { layout } from "./layout.ts";
import { bridgeMessages, SendKoiObiaviava } from "./messages.ts";
import { isVulnerable } from "./outcome.ts";
import { Phase } from "./phases.ts";
import { playStep } from "./play.ts";
import { trickOf } from "./rules.ts";
import { readSnapshot, snapshotOf } from "./snapshot.ts";
import {
  type BridgeTable,
  HAND,
  type LastBid,
  nothingKnown,
  partnerOf,
  type PlayerInfo,
  type Side,
  sideOf,
} from "./table.ts";
import { cursorAt, tapCard } from "./touches.ts";
import { collectStep } from "./trickEnd.ts";

/** A rubber, or a match of deals that are compared with what each side was expected to score. */
type Match = 1 | 2;

/**
 * Bridge for four. The object holds the state of the table; the files beside it move it on. Every client of an online
 * table has the whole table, seen from its own seat, and makes every move itself.
 */
export class CBridge extends CCardGame implements BridgeTable {
  override readonly shortName = "bridge";
  override readonly messages = bridgeMessages(this);
  /** A rubber or an IMP match. */
  type: Match = 1;

  // The auction: all but the calls themselves follows from them, as `standingOf` says.
  Anon: readonly number[] = [];
  LastSays: LastBid = [0, 0, 0];
  level = 0;
  BrPas = 0;
  kojkazal = 0;
  Mor = 0;
  /** The seat whose call is awaited, 0 while the user's bidding dialog is open (KoiObiaviava: who bids). */
  KoiObiaviava = 0;
  PlayerI: readonly PlayerInfo[] = [];

  hand1: readonly Side[] = [];
  /** The cards of the deal in the order in which they were played. */
  kd: number[] = [];
  /** The hands as they were dealt, in order (nachalni karti: first cards). */
  NachalniKarti: readonly number[] = [];

  /** Who is vulnerable: 0 nobody, 1 the own side, 2 the other one, 3 both. */
  zone = 0;
  /** The same in the first deal of an IMP match. */
  fzone = 0;
  /** Matches finished at this table. */
  finished = 0;

  readonly bidd: Bidding_Bridge;
  readonly rubber_result: CRubberResult;
  readonly imp_result: CImpResult;

  constructor(win: AppWindow) {
    super(win);
    this.bidd = new Bidding_Bridge(this);
    this.rubber_result = new CRubberResult(win);
    this.imp_result = new CImpResult(this);
  }

  // The start of a table and of a deal

  protected override async setUp(variant?: number): Promise<void> {
    void this.win.start.ShowInfoBar(true);
    Object.assign(this, layout);
    this.type = variant === 2 ? 2 : 1;
    if (this.deals) {
      this.KoiZapochva = RandKoiZapochva(4);
      this.InitGame();
    }
  }

  /** The next deal: the seat after the last dealer deals. */
  InitGame(): void {
    this.win.m_info_bar.AddNewGame();
    this.message.Clear();
    this.amessage.Clear();
    if (this.sheet.isOver) this.forgetMatch();
    this.#forgetDeal();
    if (this.deals) {
      this.#setZone();
      this.letDeal(this.seatAfter(this.KoiZapochva));
      this.k = [0, ...shuffledDeck()];
      this.LoadCards();
      this.Razdavane1 = true;
    }
    // The server counts the deals.
    this.tell("$|y");
    for (const seat of [1, ...this.otherSeats]) this.last_Name[seat] ||= this.Name[seat];
    this.Invalidate();
  }

  override forgetMatch(): void {
    super.forgetMatch();
    // A second line stands between two matches.
    this.win.m_info_bar.AddNewGame();
    this.rubber_result.clear();
    this.imp_result.clear();
    this.op_start = false;
  }

  #forgetDeal(): void {
    CGlobalSettings.OtkritiKarti = 0;
    this.Faza = Phase.dealing;
    this.Razdavane1 = this.Move = false;
    this.k = Array<number>(53).fill(0);
    this.CardsPoint = this.CardsPoint.map((point, slot) => (slot <= 52 ? this.CardsPos[0] : point));
    this.setCalls([]);
    this.PlayerI = Array<PlayerInfo>(5).fill(nothingKnown);
    this.hand = this.strelka = 0;
    this.hand1 = [];
    this.kd = [];
    this.clearTrick();
  }

  /** In a rubber it follows from the games; in an IMP match who doesn't deal first is vulnerable first. */
  #setZone(): void {
    if (this.type === 1) {
      this.zone = this.rubber_result.zone;
      return;
    }
    const deals = this.imp_result.result1.length;
    if (deals === 0) this.fzone = sideOf(this.KoiZapochva);
    this.zone = zoneOfDeal(deals, this.fzone);
  }

  letDeal(seat: number): void {
    this.KoiZapochva = this.KoiPuskaParvi = this.KoiObiaviava = this.KoiENaRed = seat;
  }

  /** The host's first messages. */
  override sendOpening(): void {
    SendNames(this);
    SendKoiObiaviava(this);
    SendCards(this, HAND);
  }

  // What the files beside this one ask and tell

  setCalls(calls: readonly number[]): void {
    this.Anon = calls;
    Object.assign(this, standingOf(calls));
  }

  letLead(seat: number): void {
    this.KoiENaRed = this.KoiPuskaParvi = this.strelka = seat;
  }

  /** The score of the match. */
  get sheet(): CRubberResult | CImpResult {
    return this.type === 1 ? this.rubber_result : this.imp_result;
  }

  /** A card is awaited. */
  get isTrickOpen(): boolean {
    return (this.Faza === Phase.lead || this.Faza === Phase.play) && trickOf(this).length < 4;
  }

  /** The seat whose move everybody waits for, 0 while cards are dealt or collected. The declarer plays the dummy's cards. */
  override get awaited(): number {
    if (this.Faza === Phase.auction) return isAuctionOver(this) ? 0 : this.KoiObiaviava || 1;
    if (!this.isTrickOpen) return 0;
    return this.KoiENaRed === this.Mor ? partnerOf(this.Mor) : this.KoiENaRed;
  }

  /** The user can play a card, if it is legal. */
  override get isUsersTurn(): boolean {
    return this.isTrickOpen && super.isUsersTurn;
  }

  protected override get hasScore(): boolean {
    return this.sheet.hasRows;
  }

  override get isInPlay(): boolean {
    return (this.Razdavane1 || this.Faza > Phase.dealing) && this.Faza < Phase.scoring;
  }

  override get isBetweenDeals(): boolean {
    return this.Faza === Phase.waiting;
  }

  override get historyKey(): string {
    return this.type === 1 ? "Bridge Rubber" : "Duplicate Bridge";
  }

  /** The names of vulnerable seats have a star. */
  override get plates(): readonly string[] {
    return super.plates.map((name, seat) =>
      name !== "" && isVulnerable(this.zone, sideOf(seat)) ? `${name}*` : name,
    );
  }

  /**
   * A forgotten score has been read, unless he only waits for others; it may lie over the auction of a new deal. A
   * forgotten call is a pass.
   */
  override closeForgotten(): boolean {
    if (this.sheet.shown && this.isAwaited(Phase.scoring)) this.sheet.OnOK();
    else if (this.bidd.shown) this.bidd.OnPass();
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

  override async tap(point: CPoint): Promise<void> {
    tapCard(this, point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }

  override async showScore(): Promise<void> {
    await this.sheet.DoModal();
  }
}
