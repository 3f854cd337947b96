import { ShowOK } from "../../framework/boxes.ts";
import { RandKoiZapochva } from "../../framework/chance.ts";
import { CMain } from "../../framework/CMain.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { dicePictures, pictureAddress } from "../../framework/pictureAddress.ts";
import { ORDINARY, TAPA, type Variant } from "./board.ts";
import { type Designs, loadDesigns, showNextDesign } from "./designs.ts";
import { Drag } from "./Drag.ts";
import { layout } from "./layout.ts";
import { tablaMessages } from "./messages.ts";
import { letSitDown, startNext } from "./nextGame.ts";
import { describeScore, historyKey, isMatchOver, nextVariant, type Score } from "./scoring.ts";
import { SendKoiENaRed } from "./sending.ts";
import { readSnapshot, watchSnapshot } from "./snapshot.ts";
import { begin, otherSeat, type Seat, type State } from "./state.ts";
import { type Search, think } from "./thinking.ts";
import { carry, cursorAt, doubleTap, tap } from "./touches.ts";
import { turnStep } from "./turn.ts";

/** The number by which "Backgammon 3 in 1" is chosen. */
const THREE_IN_ONE = 3;

/** Backgammon for two. Every client of an online table has the whole game, and sees itself who can't move. */
export class CTabla extends CMain {
  override readonly shortName = "tab";
  override readonly messages = tablaMessages(this);
  protected override readonly seats = 2;
  protected override readonly moveTime = 20;
  override readonly sitsAtOnce = true;

  /** The game as it stands; nothing until the host has told it. */
  state: State | undefined;
  type: Variant = ORDINARY;
  /** A match in which the three variants take turns, and what each seat has in it (rezultat: result). */
  tab3 = false;
  rez: Score = [0, 0];
  /** Games begun, and matches finished, at this table. */
  begun = 0;
  finished = 0;
  /** The game is over: its result is shown or awaited. */
  endgame = false;
  /** The user is asked whether he gives up. */
  wait = false;

  /** The user's checker that is picked, -1 for none; the places to which it can go, and where the pointer holds it. */
  movepool = -1;
  Marked: readonly number[] = [];
  poolpoint: CPoint | undefined;
  readonly drag = new Drag(this);

  /** The computer thinks about its move. */
  search: Search | undefined;
  designs: Designs = { board: 1, poolsnew: 1, dicetabla: 1 };

  protected override async setUp(variant = 0): Promise<void> {
    Object.assign(this, layout);
    this.tab3 = variant === THREE_IN_ONE;
    this.type = this.tab3 ? TAPA : (variant as Variant);
    if (!this.deals) return;
    this.KoiZapochva = RandKoiZapochva(2);
    this.InitGame();
  }

  /** The next game: the seats start by turns. In a match of three variants it is played by the rules of the next one. */
  InitGame(starter: Seat = otherSeat(this.KoiZapochva)): void {
    if (!this.hasScore || isMatchOver(this.rez)) this.forgetMatch();
    if (this.tab3) this.type = nextVariant[this.type];
    this.KoiZapochva = starter;
    this.endgame = this.wait = this.op_start = false;
    this.begun++;
    this.change(begin(this.type, starter));
    // The server counts the games.
    this.tell("$|y");
  }

  override forgetMatch(): void {
    super.forgetMatch();
    if (this.tab3) this.type = TAPA;
    this.rez = [0, 0];
  }

  /** The game goes on. The next step comes a whole interval after a person's; the computer keeps its beat. */
  change(state: State): void {
    if (!this.state || !this.plays(this.state.seat)) this.pace(3);
    this.state = state;
    // Whoever had paused is back.
    this.pause_player = "";
    this.putBack();
    this.restartClock();
  }

  /** The user holds no checker any more. */
  putBack(): void {
    this.movepool = -1;
    this.Marked = [];
    this.poolpoint = undefined;
    this.Invalidate();
  }

  override async LoadBitmaps(): Promise<void> {
    this.designs = await loadDesigns();
  }

  override get pictures(): readonly string[] {
    const { board, dicetabla, poolsnew } = this.designs;
    return [
      ...super.pictures,
      ...dicePictures(dicetabla),
      ...[
        `board/${board}.gif`,
        `pools/${poolsnew}/bpool.png`,
        `pools/${poolsnew}/wpool.png`,
        "arrow/1.gif",
        "new_game.gif",
      ].map((name) => pictureAddress(`backgammon/${name}`)),
    ];
  }

  override sendOpening(): void {
    SendKoiENaRed(this);
  }

  override get awaited(): number {
    return this.endgame ? 0 : (this.state?.seat ?? 0);
  }

  override get isUsersTurn(): boolean {
    return super.isUsersTurn && !this.wait;
  }

  /** In a match of three variants somebody has points. */
  override get hasScore(): boolean {
    return Math.max(...this.rez) > 0;
  }

  override get isBetweenDeals(): boolean {
    return this.endgame;
  }

  override get historyKey(): string {
    return historyKey(this);
  }

  /** Whoever is accepted plays on at once; on a finished board there is nothing to play. */
  override admit(seat: number): void {
    if (this.endgame) this.wait_opplayers[seat] = true;
    else letSitDown(this);
  }

  override SendWatchGameInitialization(watcher: string): void {
    this.tell(`$|d|${watcher}|${watchSnapshot(this)}`);
  }

  override ReceiveWachGameInitialization(snapshot: string): void {
    readSnapshot(this, snapshot);
  }

  // What the main window calls

  override async Timer1(): Promise<void> {
    startNext(this);
    await think(this);
  }

  override Timer3(): Promise<void> {
    return turnStep(this);
  }

  override tap(point: CPoint): Promise<void> {
    return tap(this, point);
  }

  override async OnLButtonDblClk(point: CPoint): Promise<void> {
    if (!(await doubleTap(this, point))) await super.OnLButtonDblClk(point);
  }

  override async OnRButtonDown(point: CPoint): Promise<void> {
    // A checker that is dragged slowly goes on.
    if (this.drag.hasMoved) return;
    // Whoever has picked one means its place, however long his finger rests there.
    if (this.movepool >= 0 || !(await showNextDesign(this, point))) await super.OnRButtonDown(point);
  }

  override OnMouseMove(point: CPoint): void {
    super.OnMouseMove(point);
    void carry(this, point);
  }

  override cursorAt(point: CPoint): string {
    return cursorAt(this, point);
  }

  override async showScore(): Promise<void> {
    if (this.tab3) await ShowOK(this.win, describeScore(this.rez));
  }
}
