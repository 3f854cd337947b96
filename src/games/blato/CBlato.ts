import type { AppWindow } from "../../framework/AppWindow.ts";
import { CCardGame } from "../../framework/cards/CCardGame.ts";
import { RandKoiZapochva } from "../../framework/chance.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { pictureAddress } from "../../framework/pictureAddress.ts";
import { SendCards, SendKoiENaRed, SendNames } from "../../framework/table/host.ts";
import { DlgORezultat } from "../../framework/table/DlgORezultat.ts";
import { CBlatoGetCards } from "./CBlatoGetCards.ts";
import { chooseStep } from "./choosing.ts";
import { dealStep, shuffledDeck } from "./dealing.ts";
import { DlgObiaviavaneBla } from "./DlgObiaviavaneBla.ts";
import { asksForCards, type KnownCard, noRequests } from "./exchange.ts";
import { layout } from "./layout.ts";
import { blatoMessages } from "./messages.ts";
import { Phase } from "./phases.ts";
import { playStep } from "./play.ts";
import { IsGameFinished, type MatchType } from "./scoring.ts";
import { readSnapshot } from "./snapshot.ts";
import type { Swap } from "./swap.ts";
import { type Choice, HAND, LAST_SLOT, PASS, perSeat, quotaOf, type Seat, seats } from "./table.ts";
import { endOwnSwap } from "./talon.ts";
import { cursorAt, isOnPicked, tapTable } from "./touches.ts";
import { collectStep } from "./trickEnd.ts";

/**
 * Blato for three: 8, 5 and 3 tricks have to be made. The object holds the state of the table; the files beside it
 * move it on. Every client of an online table has the whole table, seen from its own seat, and makes every move
 * itself.
 */
export class CBlato extends CCardGame {
  override readonly shortName = "bla";
  override readonly messages = blatoMessages(this);
  protected override readonly seats = 3;
  protected override readonly moveTime = 25;

  type: MatchType = 15;
  /** The game of the deal, 0 before the choice and after a pass. */
  override Naddavane: Choice = PASS;
  /** Deals begun at this table: what waits for an answer sees whether the table has gone on. */
  dealt = 0;
  /** What each seat made too many or too few in the last deal: it may draw so many cards, or has to give them. */
  LastResult = perSeat(() => 0);
  /** The games that each seat has chosen in this match (obiavi: announcements). */
  Obiavi = perSeat(() => Array<boolean>(6).fill(false));
  /** The user is asked for a game. */
  obiaviavane = false;

  /** The cards that each seat draws, and whether it has told all of them. */
  ChCards = perSeat(noRequests);
  GCPL = perSeat(() => false);
  /** The user has still to be asked for the cards that he draws. */
  is = false;
  /** The cards are changing hands. */
  get_cards = false;

  /** The talon as it was dealt, while the user swaps, and the slot that he has picked there, 0 for none. */
  kt: readonly number[] = [];
  SelectT = 0;
  /** What another starter swaps with the talon (smiana: swap), and whether he has told all. */
  smiana_talon: readonly Swap[] = [];
  talon_ready = false;

  /** The tricks that each seat has made in this deal. */
  tricks = perSeat(() => 0);
  /** Who took each trick (vziatki: tricks), and the cards in the order in which they were played. */
  vz: Seat[] = [];
  kd: number[] = [];
  /** The cards that changed hands and were not played yet: everybody knows who holds them. */
  SureCards: readonly KnownCard[] = [];
  /** Seats that did not follow a suit (niama boia: has none of the suit). */
  NiamaBoia = perSeat(() => Array<boolean>(5).fill(false));

  /** Watchers who have asked for the table and get it as soon as it can be shown. */
  askingWatchers: readonly string[] = [];

  readonly m_obbla: DlgObiaviavaneBla;
  readonly get_cardsdlg: CBlatoGetCards;
  readonly m_orez: DlgORezultat;

  constructor(win: AppWindow) {
    super(win);
    this.m_obbla = new DlgObiaviavaneBla(this);
    this.get_cardsdlg = new CBlatoGetCards(this);
    this.m_orez = new DlgORezultat(win);
  }

  // The start of a table and of a deal

  protected override async setUp(type?: number): Promise<void> {
    void this.win.start.ShowInfoBar(true);
    Object.assign(this, layout);
    this.type = type === 9 || type === 21 ? type : 15;
    if (this.deals) {
      this.KoiZapochva = RandKoiZapochva(3);
      this.InitGame();
    }
  }

  /** A deal begins. After a pass the same seat starts again, and the deal doesn't count. */
  InitGame(isRedeal = false): void {
    this.forgetFinishedMatch();
    this.#forgetDeal();
    this.LastResult = [0, ...(this.m_orez.orez.at(-1) ?? [0, 0, 0])];
    if (this.deals) {
      this.letStart(isRedeal ? this.KoiZapochva : this.seatAfter(this.KoiZapochva));
      this.k = [0, ...shuffledDeck()];
      this.LoadCards();
      this.Razdavane1 = true;
    }
    if (!isRedeal) {
      // The server counts the deals.
      this.tell("$|y");
      this.win.m_info_bar.AddNewGame();
    }
    for (const seat of seats) this.last_Name[seat] ||= this.Name[seat];
    this.Invalidate();
  }

  /** The score of a match stays on the table until the next one. */
  forgetFinishedMatch(): void {
    if (!IsGameFinished(this.type, this.m_orez.orez)) return;
    this.m_orez.clear();
    this.Obiavi = perSeat(() => Array<boolean>(6).fill(false));
    this.forgetMatch();
    // A second line stands between two matches.
    this.win.m_info_bar.AddNewGame();
  }

  #forgetDeal(): void {
    this.dealt++;
    this.message.Clear();
    this.amessage.Clear();
    this.Faza = Phase.dealing;
    this.pause_player = "";
    this.Razdavane1 = this.Move = this.op_start = false;
    this.k = Array<number>(LAST_SLOT + 1).fill(0);
    this.CardsPoint = this.CardsPoint.map((point, slot) => (slot <= LAST_SLOT ? this.CardsPos[0] : point));
    this.Naddavane = PASS;
    this.hand = this.strelka = 0;
    this.clearTrick();
    this.ChCards = perSeat(noRequests);
    this.GCPL = perSeat(() => false);
    this.obiaviavane = this.is = this.get_cards = this.talon_ready = false;
    this.kt = [];
    this.SelectT = 0;
    this.smiana_talon = [];
    this.tricks = perSeat(() => 0);
    this.vz = [];
    this.kd = [];
    this.SureCards = [];
    this.NiamaBoia = perSeat(() => Array<boolean>(5).fill(false));
  }

  letStart(seat: number): void {
    this.KoiZapochva = this.KoiPuskaParvi = this.KoiENaRed = seat;
  }

  /** The host's first messages. */
  override sendOpening(): void {
    SendNames(this);
    SendKoiENaRed(this);
    SendCards(this, HAND);
  }

  // What the files beside this one and the drawing ask

  override get pictures(): readonly string[] {
    return [...super.pictures, pictureAddress("blato/UP.png", "files_2.0")];
  }

  /** What the seat has to make in this deal. */
  limithand(seat: number): number {
    return quotaOf(this.KoiZapochva, seat);
  }

  /** The seat's score in this deal so far: its tricks less what it has to make. */
  points(seat: number): number {
    return this.tricks[seat] - this.limithand(seat);
  }

  /** The cards that the seat may draw in this deal; below 0 those that it has to give. Then it is done. */
  debt(seat: number): number {
    const isOpen = this.Faza === Phase.dealt || this.Faza === Phase.choice || this.Faza === Phase.exchange;
    return isOpen ? this.LastResult[seat] : 0;
  }

  get isPassed(): boolean {
    return this.Faza === Phase.othersSwap && this.Naddavane === PASS;
  }

  /** What another starter has chosen is said until he has swapped with the talon. */
  get obiaviavaneRN(): boolean {
    const isOwn = this.KoiZapochva === 1 && !this.watch;
    const isNew = this.Faza === Phase.exchange || this.Faza === Phase.exchanged;
    return !isOwn && (isNew || this.isPassed);
  }

  /** The talon lies open for the starter alone, and for those who watch him. */
  get OtkritTalon(): boolean {
    const isWatched = this.watch && this.Faza === Phase.othersSwap && this.KoiZapochva === 1;
    return this.Faza === Phase.ownSwap || (isWatched && !this.isPassed);
  }

  /** The cards that the seat draws have still to be named. */
  owesRequests(seat: number): boolean {
    return this.LastResult[seat] > 0 && !this.GCPL[seat];
  }

  hasAskedForCards(seat: number): boolean {
    return asksForCards(this.ChCards[seat]);
  }

  /** A card can be played. */
  get isTrickOpen(): boolean {
    return (
      this.Faza === Phase.play && this.strelka === 0 && this.hand < HAND && this.laid(this.KoiENaRed) === 0
    );
  }

  /** The seat whose move everybody waits for, 0 while cards are on their way. */
  override get awaited(): number {
    switch (this.Faza) {
      case Phase.choice:
      case Phase.ownSwap:
        return this.KoiZapochva;
      case Phase.othersSwap:
        return this.isPassed ? 0 : this.KoiZapochva;
      case Phase.exchange:
        return seats.find((seat) => this.owesRequests(seat)) ?? 0;
      default:
        return this.isTrickOpen ? this.KoiENaRed : 0;
    }
  }

  /** The user can play a card, if it is legal. */
  override get isUsersTurn(): boolean {
    return this.isTrickOpen && super.isUsersTurn;
  }

  /** A game and a swap take time, too. */
  override get isWarned(): boolean {
    return super.isUsersTurn;
  }

  /** The score closes by itself, and nobody has longer to read it: then the next deal begins. */
  override get isTimed(): boolean {
    return this.isAwaited(Phase.scoring) || this.isBetweenDeals;
  }

  protected override get hasScore(): boolean {
    return this.m_orez.orez.length > 0;
  }

  override get isInPlay(): boolean {
    return this.Faza === Phase.play;
  }

  override get isBetweenDeals(): boolean {
    return this.Faza === Phase.waiting;
  }

  /**
   * The score has been read, unless he only waits for others; the first game that is left is chosen, and the cards
   * asked for so far are drawn.
   */
  override closeForgotten(): boolean {
    if (this.m_orez.shown && this.isAwaited(Phase.scoring)) this.m_orez.OnOK();
    else if (this.m_obbla.shown) this.m_obbla.AutoObiava();
    else if (this.get_cardsdlg.shown) this.get_cardsdlg.OnOk();
    else if (this.Faza === Phase.ownSwap) endOwnSwap(this);
    else return false;
    return true;
  }

  override SendWatchGameInitialization(watcher: string): void {
    this.askingWatchers = [...this.askingWatchers, watcher];
  }

  override ReceiveWachGameInitialization(snapshot: string): void {
    readSnapshot(this, snapshot);
  }

  // What the main window calls

  override async Timer1(): Promise<void> {
    dealStep(this);
  }

  override Timer2(): Promise<void> {
    return chooseStep(this);
  }

  override async Timer3(): Promise<void> {
    playStep(this);
  }

  override Timer4(): Promise<void> {
    return collectStep(this);
  }

  override async tap(point: CPoint): Promise<void> {
    tapTable(this, point);
  }

  override async OnLButtonDblClk(point: CPoint): Promise<void> {
    if (!isOnPicked(this, point)) await super.OnLButtonDblClk(point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }

  override async showScore(): Promise<void> {
    await this.m_orez.DoModal(this.Name, 3);
  }
}
