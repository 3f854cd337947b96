import { CGlobalSettings } from "./CGlobalSettings.ts";
import type { AppWindow } from "./AppWindow.ts";
import { Drawable } from "./Drawable.ts";
import { CPoint, CRect } from "./geometry.ts";
import { isPerson } from "./isPerson.ts";
import type { Messages } from "./messages.ts";
import { MoveQueue } from "./MoveQueue.ts";
import { loadGlobalOptions } from "./options.ts";
import { pictureAddress } from "./pictureAddress.ts";
import { GetProfileInt, GetProfileString } from "./profile.ts";
import { clockStep } from "./table/clock.ts";
import { letWait } from "./table/people.ts";
import { hover, longPress, tapTable } from "./table/touches.ts";
import { emptySeat, type UserDetails, type SeatDetails } from "./UserDirectory.ts";

/** Seats count from 1; the money games have up to ten. */
const SEATS = 10;

const perSeat = <T>(value: (seat: number) => T): T[] =>
  Array.from({ length: SEATS + 1 }, (_, seat) => value(seat));

/** The voices of the seats' sounds, 0 a man's and 1 a woman's, until the user's details tell better. */
const VOICES = [0, 0, 1, 0, 1, 1, 0, 0, 1, 0, 1];

/** 1: units that a flying card moves each 10 ms; 2 to 4: the pace of these timers in tenths of a second. */
export const SPEEDS: readonly number[] = [0, 80, 10, 10, 15];

/**
 * What every game has: its seats, who plays there, the moves that wait and the move clock.
 * Each table is a new object: nothing of an earlier one is left, and what still waits for an old one harms nobody.
 * The operations that the main window calls and a game has no use for do nothing.
 */
export abstract class CMain extends Drawable {
  protected readonly m_pwin: AppWindow;

  /** Seat 1 is the local user, or the player whom he watches. */
  Name = perSeat(() => "");
  /** The person who last took the seat. */
  last_Name = perSeat(() => "");
  /** -1 while none is known. */
  rating = perSeat(() => -1);
  details: SeatDetails[] = perSeat(emptySeat);
  /** Seats of the current game. */
  Players = 0;
  /** The seat on turn (KoiENaRed: who is on turn), 0 for none. */
  KoiENaRed = 0;
  /** The seat that starts (KoiZapochva: who starts). */
  KoiZapochva = 0;
  /** The phase of the game. */
  Faza = 0;
  /** The seat at which the arrow points. */
  strelka = 0;
  NamePos = perSeat(() => new CPoint(0, 0));
  PosNaddavane = perSeat(() => new CPoint(0, 0));
  StrelkaPos = perSeat(() => new CPoint(0, 0));

  /** Cards played at the other seats, and their bids and announcements, until the table shows them. */
  readonly message = new MoveQueue();
  readonly amessage = new MoveQueue();

  /** An online table; a game against computer seats. */
  OP = false;
  SP = false;
  /** This client created the table and hosts it. */
  Server = false;
  /** This client only watches. */
  watch = false;
  /** A watcher has asked for the table's state. */
  HaveWatch = false;
  /** The seats that people at other clients hold ("P2OP" to "P10OP"), and who is ready for the next deal. */
  POP = perSeat(() => false);
  PG = perSeat(() => false);
  /** The server knows that this match has begun. */
  op_start = false;

  /** Seconds left for a move, and what they start from. */
  online_timer = 30;
  online_timer_time = 30;
  pause_player = "";
  pause = 0;
  pause_rect = new CRect(676, 478, 700, 498);
  /** Moves in a row that the clock made for the local player; at `sit_out_drop` he leaves the table. */
  sit_out_count = 0;
  sit_out_drop = 3;
  /** Seats whose asker or returning player is awaited, and his name. */
  wait_opplayers = perSeat(() => false);
  wait_opnames = perSeat(() => "");
  /** Watchers to whom the host has offered a seat. */
  readonly invited = new Set<string>();

  chat_message = perSeat(() => "");
  show_user = perSeat(() => false);
  /** The voice of each seat's sounds: 0 a man's, 1 a woman's. */
  pls = [...VOICES];
  Speed = [...SPEEDS];
  cursor = "default";

  /** What the host and the other players send, by its letter; a game that is not played here reads nothing. */
  readonly messages: Messages | undefined = undefined;
  /** The game's name in the server's log. */
  readonly shortName: string = "";

  /** Under which key the profile keeps the finished matches. */
  get historyKey(): string {
    return this.m_pwin.game;
  }

  /** Until the options are read the table is neither drawn nor moved. */
  loadingMain = true;
  /** The game sets up a table; it is not drawn yet. */
  loading = false;

  constructor(m_pwin: AppWindow) {
    super();
    this.m_pwin = m_pwin;
  }

  get win(): AppWindow {
    return this.m_pwin;
  }

  /** Reads what the user has chosen. */
  async InitMain(): Promise<void> {
    CGlobalSettings.OtkritiKarti = 0;
    this.Name[1] = await GetProfileString("Name[1]", "Player1");
    await loadGlobalOptions();
    for (let seat = 1; seat <= SEATS; seat++)
      this.pls[seat] = await GetProfileInt(`pl${seat}s`, VOICES[seat]);
    for (let n = 1; n <= 4; n++) this.Speed[n] = await GetProfileInt(`Speed[${n}]`, this.Speed[n]);
    this.loadingMain = false;
  }

  /** Sets the move clock. */
  InitTimer(seconds: number): void {
    this.online_timer = this.online_timer_time = seconds;
  }

  SetPlayerRating(user: string, rating: number): void {
    for (const seat of this.seatsOf(user)) this.rating[seat] = rating;
    this.Invalidate();
  }

  SetPlayerParameters(user: UserDetails): void {
    for (const seat of this.seatsOf(user.user)) {
      this.details[seat] = { ...user };
      if (user.sex === "1" || user.sex === "2") this.pls[seat] = Number(user.sex) - 1;
    }
    this.Invalidate();
  }

  /** What a player has said, beside his seat. The user's own lines need no bubble. */
  SetChatMessage(user: string, text: string): void {
    for (const seat of this.seatsOf(user)) if (seat > 1 || this.watch) this.chat_message[seat] = text;
    this.Invalidate();
  }

  // What everybody who moves a table on asks and tells

  /** The seats that people at other clients can take. */
  get otherSeats(): readonly number[] {
    return Array.from({ length: this.Players - 1 }, (_, i) => i + 2);
  }

  /** The seat that plays so many places after another one. */
  seatAfter(seat: number, places = 1): number {
    return ((seat - 1 + places) % this.Players) + 1;
  }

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
    return !this.Server || this.otherSeats.some((seat) => this.POP[seat] || this.wait_opplayers[seat]);
  }

  /** All others are ready for the next deal. */
  get isEveryoneReady(): boolean {
    return this.otherSeats.every((seat) => this.PG[seat]);
  }

  /** What stands on the plates at the seats. */
  get plates(): readonly string[] {
    return this.Name.slice(0, this.Players + 1);
  }

  /** Somebody else sits there now. */
  nameSeat(seat: number, name: string): void {
    this.Name[seat] = name;
    if (isPerson(name)) this.last_Name[seat] = name;
    this.chat_message[seat] = "";
    this.show_user[seat] = false;
    this.win.players.GetPlayerRating(seat);
    this.Invalidate();
  }

  /** What is shown beside the names. */
  askRatings(): void {
    for (let seat = 1; seat <= this.Players; seat++) this.win.players.GetPlayerRating(seat);
  }

  /** Another match begins: the user can pause again, and who has left the last one counts as a stranger. */
  forgetMatch(): void {
    this.pause = 0;
    this.pause_player = "";
    this.last_Name = [...this.Name];
  }

  /** A move begins: the clock starts anew, with more time for what takes longer. */
  restartClock(times = 1): void {
    this.online_timer = times * this.online_timer_time;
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
    if (!this.OP || this.op_start || this.hasScore) return;
    this.op_start = true;
    this.tell("L");
  }

  log(text: string): void {
    this.win.wire.SendErrorToLog(text);
  }

  protected seatsOf(user: string): number[] {
    return Array.from({ length: this.Players }, (_, i) => i + 1).filter((seat) => this.Name[seat] === user);
  }

  // Starting

  /** Seconds for a move at an online table. */
  protected readonly moveTime: number = 20;
  protected readonly seats: number = 4;
  /** Whoever may have a seat plays at once: the server keeps no seat for an asker who has gone. */
  readonly sitsAtOnce: boolean = false;

  /** Sets up the table and its first deal. */
  protected async setUp(_variant?: number): Promise<void> {}

  /** Against computer seats. */
  async InitSP(variant?: number): Promise<void> {
    this.#begin({ isOnline: false });
    for (const seat of this.otherSeats)
      this.Name[seat] = await this.win.stay(GetProfileString(`Name[${seat}]`, `Computer${seat}`));
    await this.#setUp(variant);
  }

  async InitOP(isServer: boolean, variant?: number): Promise<void> {
    this.#begin({ isOnline: true });
    this.Server = isServer;
    await this.#setUp(variant);
    this.InitTimer(this.moveTime);
    this.Invalidate();
  }

  #begin({ isOnline }: { isOnline: boolean }): void {
    this.loading = true;
    this.OP = isOnline;
    this.SP = !isOnline;
    this.Players = this.seats;
  }

  async #setUp(variant?: number): Promise<void> {
    await this.win.stay(this.LoadBitmaps());
    for (const seat of this.otherSeats) this.PG[seat] = !this.POP[seat];
    await this.setUp(variant);
    this.loading = false;
  }

  /** The host's first messages to the table, after `InitOP`. */
  sendOpening(): void {}

  /** The pictures' names follow the chosen designs. */
  async LoadBitmaps(): Promise<void> {}

  /** What the table draws besides its cards, in these designs: it is fetched while there is a network. */
  get pictures(): readonly string[] {
    return [
      "names/left",
      "names/right",
      "arrow/who",
      "arrow/left",
      "arrow/right",
      "arrow/up",
      "arrow/down",
    ].map((name) => pictureAddress(`${name}.png`));
  }

  // What each game answers in its own way

  /** The seat whose move everybody waits for, 0 while none is. */
  get awaited(): number {
    return 0;
  }

  /** The user can make a move on the table. */
  get isUsersTurn(): boolean {
    return this.awaited === 1;
  }

  /** He is warned when little time is left for it. */
  get isWarned(): boolean {
    return this.isUsersTurn;
  }

  /** The seconds that he has left are shown. */
  get isTimed(): boolean {
    return this.awaited === 1;
  }

  /** Cards are being dealt: in the background the deal is laid out at once. */
  dealing(): boolean {
    return false;
  }

  /** Somebody has points in this match. */
  protected get hasScore(): boolean {
    return false;
  }

  /** A deal is over, and the next has not begun. */
  get isBetweenDeals(): boolean {
    return false;
  }

  /** The time is over: answers a dialog in place of the user. False when none was open. */
  closeForgotten(): boolean {
    return false;
  }

  /** Somebody may have a computer's seat: usually from the next deal on. */
  admit(seat: number, _user: string): void {
    letWait(this, seat);
  }

  /** The table for a watcher. */
  SendWatchGameInitialization(_watcher: string): void {}
  ReceiveWachGameInitialization(_snapshot: string): void {}

  /** The user touches the table: he may want to make a move. */
  async tap(_point: CPoint): Promise<void> {}
  /** What the pointer of a page says there. */
  cursorAt(_point: CPoint): string {
    return "default";
  }

  // What the main window calls on the current game

  /** What the timers drive. While a table is set up it stands still. */
  get isReady(): boolean {
    return !this.loading && !this.loadingMain;
  }

  async Timer1(): Promise<void> {}
  async Timer2(): Promise<void> {}
  async Timer3(): Promise<void> {}
  async Timer4(): Promise<void> {}
  /** Each second at an online table; in the background several may have passed. */
  async Timer7(seconds: number): Promise<void> {
    clockStep(this, seconds);
  }
  ChangeTitle(): void {}

  /** Touches, in screen units from the surface's corner: a tap, a second tap within half a second, a long press. */
  async OnLButtonDown(point: CPoint): Promise<void> {
    if (tapTable(this, point)) await this.tap(point);
  }
  /** Two quick taps are two taps. The second comes through open dialogs, too. */
  async OnLButtonDblClk(point: CPoint): Promise<void> {
    if (!this.win.dialogs.haveOpenDialog()) await this.OnLButtonDown(point);
  }
  /** For whoever plays, a slow tap is a tap; watchers ask for a seat with it. It comes through open dialogs, too. */
  async OnRButtonDown(point: CPoint): Promise<void> {
    if (this.watch) longPress(this, point);
    else if (!this.win.dialogs.haveOpenDialog()) await this.OnLButtonDown(point);
  }
  OnMouseMove(point: CPoint): void {
    hover(this, point);
  }

  /** Shows the score so far. */
  async showScore(): Promise<void> {}
}
