import { CDialog } from "../../framework/CDialog.ts";
import { plainCode, plainSuit } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { noRequests, type Requests } from "./exchange.ts";
import { handOf, type Suit, suits } from "./table.ts";

type Giver = 2 | 3;
export const givers: readonly Giver[] = [2, 3];

/** A card that the user draws: its suit and who gives it, as far as he has chosen. */
export interface Draw {
  readonly suit?: Suit;
  readonly giver?: Giver;
}

/** The user made too many tricks in the last deal and draws cards from those who made too few. */
export class CBlatoGetCards extends CDialog {
  override readonly endsWithTable = true;
  override readonly needsAnswer = true;
  readonly game: CBlato;
  draws: readonly Draw[] = [];

  constructor(game: CBlato) {
    super(game.win);
    this.game = game;
  }

  /** What he has chosen when the dialog is closed, however that happens; an empty row asks for nothing. */
  async DoModal(): Promise<Requests> {
    this.draws = Array.from({ length: this.game.LastResult[1] }, () => ({}));
    await this.modal();
    const requests = noRequests();
    for (const { suit, giver } of this.draws) if (suit && giver) requests[suit][giver]++;
    return requests;
  }

  /** The cards that he gives for those that he draws. */
  get given(): number[] {
    return suits.flatMap((suit) => this.cardsOf(suit).slice(0, this.#asked(suit)));
  }

  #asked(suit: Suit): number {
    return this.draws.filter((draw) => draw.suit === suit).length;
  }

  /** The user's cards of a suit, from the lowest. */
  cardsOf(suit: Suit): number[] {
    const { k, Naddavane } = this.game;
    return handOf(k, 1)
      .map((code) => plainCode(code, Naddavane))
      .filter((code) => plainSuit(code) === suit)
      .sort((a, b) => a - b);
  }

  /** The cards that this seat still has to give. */
  owes(giver: Giver): number {
    return -this.game.LastResult[giver] - this.draws.filter((draw) => draw.giver === giver).length;
  }

  /** Trumps can't be drawn, and of no suit more cards than he holds. */
  mayDraw(row: number, suit: Suit): boolean {
    const isLeft = this.#asked(suit) < this.cardsOf(suit).length;
    return suit !== this.game.Naddavane && (this.draws[row].suit === suit || isLeft);
  }

  mayAsk(row: number, giver: Giver): boolean {
    return this.draws[row].giver === giver || this.owes(giver) > 0;
  }

  /** A suit or a giver; the other half of a row is filled in where it can be. */
  choose(row: number, choice: Draw): void {
    if (choice.suit && !this.mayDraw(row, choice.suit)) return;
    if (choice.giver && !this.mayAsk(row, choice.giver)) return;
    this.#set(row, choice);
    this.#complete();
    this.Invalidate();
    this.game.Invalidate();
  }

  #set(row: number, choice: Draw): void {
    this.draws = this.draws.map((draw, i) => (i === row ? { ...draw, ...choice } : draw));
  }

  #complete(): void {
    for (const [row, { suit, giver }] of this.draws.entries()) {
      const free = suit && !giver && givers.find((other) => this.mayAsk(row, other));
      if (free) {
        this.#set(row, { giver: free });
        return;
      }
    }
    for (const [row, { suit, giver }] of this.draws.entries()) {
      const free = giver && !suit && suits.find((other) => this.mayDraw(row, other));
      if (free) {
        this.#set(row, { suit: free });
        return;
      }
    }
  }

  OnOk(): void {
    this.close(true);
  }
}
