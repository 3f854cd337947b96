import { CDialog } from "../CDialog.ts";

/** The score of a match, deal by deal, for two sides or three players (obsht rezultat: overall result). */
export class DlgORezultat extends CDialog {
  override readonly endsWithTable = true;
  /** The points of each deal, the own side's first. */
  orez: readonly (readonly number[])[] = [];
  /** By seat. */
  Player: readonly string[] = [];
  Players = 4;
  /** Matches won and lost at this table. */
  m_pobedi = 0;
  m_zagubi = 0;

  get m_rez1(): number {
    return this.#total(0);
  }

  get m_rez2(): number {
    return this.#total(1);
  }

  get m_rez3(): number {
    return this.#total(2);
  }

  #total(side: number): number {
    return this.orez.reduce((sum, deal) => sum + (deal[side] ?? 0), 0);
  }

  add(points: readonly number[]): void {
    this.orez = [...this.orez, points];
    this.Invalidate();
  }

  clear(): void {
    this.orez = [];
    this.Invalidate();
  }

  /** Who plays in each column: partners share one. */
  get sides(): readonly (readonly string[])[] {
    const [, first, second, third, fourth] = this.Player;
    if (this.Players === 4) {
      return [
        [first, third],
        [second, fourth],
      ];
    }
    return this.Players === 3 ? [[first], [second], [third]] : [[first], [second]];
  }

  /** `player` are the names by seat. */
  async DoModal(player: readonly string[], players: number): Promise<void> {
    this.Player = player;
    this.Players = players;
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }
}
