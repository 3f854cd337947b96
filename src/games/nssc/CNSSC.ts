import { RandKoiZapochva } from "../../framework/chance.ts";
import { CMain } from "../../framework/CMain.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { dicePictures, pictureAddress } from "../../framework/pictureAddress.ts";
import { GetProfileInt } from "../../framework/profile.ts";
import { SendKoiENaRed, SendNames } from "../../framework/table/host.ts";
import { layout } from "./board.ts";
import { nsscMessages } from "./messages.ts";
import { seatNewcomers } from "./newcomers.ts";
import { nextGame } from "./gameEnd.ts";
import { Phase } from "./phases.ts";
import { playStep } from "./play.ts";
import { allInBase, type Position } from "./rules.ts";
import { readWatchSnapshot, watchSnapshot } from "./snapshot.ts";
import { changeDie, cursorAt, tapDieOrPawn } from "./touches.ts";

/** Ludo for four. Every client of an online table has the whole board and makes every move itself. */
export class CNSSC extends CMain implements Position {
  override readonly shortName = "nss4";
  override readonly messages = nsscMessages(this);
  protected override readonly moveTime = 15;
  override readonly sitsAtOnce = true;

  PPos = allInBase();
  dice1 = 6;
  mdice1 = 0;
  /** What was thrown in this game, as far as it was seen here. */
  throws: readonly number[] = [];
  /** The board before the last move: a pawn is seen on its way from there. */
  lastPPos = this.PPos;
  /** Who has won, until it is shown. */
  result = "";
  /** Games finished at this table. */
  finished = 0;

  /** The colour of seat 1, from 1 to 4; the next seats have the next ones. */
  color_index = 1;
  /** The die's design, from 1 to 4. */
  diceColor = 1;
  dice_point = layout.dice_point;

  override get historyKey(): string {
    return "Ludo";
  }

  protected override async setUp(): Promise<void> {
    Object.assign(this, layout);
    if (this.deals) this.KoiZapochva = RandKoiZapochva(this.Players);
    this.InitGame();
  }

  override async LoadBitmaps(): Promise<void> {
    this.diceColor = await GetProfileInt("dicenssc", 1);
  }

  /** Against the computer the user always has the first colour. */
  override get pictures(): readonly string[] {
    return [
      ...super.pictures,
      ...dicePictures(this.diceColor),
      pictureAddress("nssc/board1.gif"),
      ...[1, 2, 3, 4].map((colour) => pictureAddress(`nssc/pn${colour}.png`, "files_2.0")),
    ];
  }

  /** All pawns go back. The seats start by turns; who is no host learns from it who does. */
  InitGame(): void {
    this.op_start = false;
    this.KoiZapochva = this.seatAfter(this.KoiZapochva);
    if (this.deals) this.letStart(this.KoiZapochva);
    this.lastPPos = this.PPos;
    this.PPos = allInBase();
    this.dice1 = 6;
    this.mdice1 = 0;
    this.throws = [];
    this.result = "";
    // The server counts the games.
    this.tell("$|y");
    this.last_Name = this.last_Name.map((name, seat) => name || this.Name[seat]);
    this.Invalidate();
  }

  /** The next game at this table. */
  InitNewGame(): void {
    this.InitGame();
    this.forgetMatch();
  }

  letStart(seat: number): void {
    this.KoiZapochva = this.KoiENaRed = seat;
    this.Faza = Phase.play;
  }

  /** Takes over what the rules have made of the position. This ends a pause: the clock starts anew. */
  become({ KoiENaRed, PPos, dice1, mdice1 }: Position): void {
    if (PPos !== this.PPos) this.lastPPos = this.PPos;
    Object.assign(this, { KoiENaRed, PPos, dice1, mdice1, pause_player: "" });
    this.restartClock();
    this.Invalidate();
  }

  override sendOpening(): void {
    SendNames(this);
    SendKoiENaRed(this);
  }

  override get awaited(): number {
    return this.Faza === Phase.play ? Math.max(0, this.KoiENaRed) : 0;
  }

  override get isUsersTurn(): boolean {
    return super.isUsersTurn && !this.watch;
  }

  /** This client throws and moves for the seat. */
  movesHere(seat: number): boolean {
    return seat === 1 ? !this.watch : seat > 1 && this.plays(seat);
  }

  override get isBetweenDeals(): boolean {
    return this.Faza === Phase.ready;
  }

  /** He sits down as soon as nobody else can make a move. */
  override admit(seat: number, _user: string): void {
    this.wait_opplayers[seat] = true;
    seatNewcomers(this);
  }

  override SendWatchGameInitialization(watcher: string): void {
    this.tell(`$|z|${watcher}|${watchSnapshot(this)}`);
  }

  override ReceiveWachGameInitialization(snapshot: string): void {
    readWatchSnapshot(this, snapshot);
  }

  // What the main window calls

  override async Timer1(): Promise<void> {
    seatNewcomers(this);
    nextGame(this);
  }

  override Timer3(): Promise<void> {
    return playStep(this);
  }

  override async tap(point: CPoint): Promise<void> {
    tapDieOrPawn(this, point);
  }

  override async OnRButtonDown(point: CPoint): Promise<void> {
    if (!changeDie(this, point)) await super.OnRButtonDown(point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }
}
