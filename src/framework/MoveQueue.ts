/** More than the cards of any deal: a sender of more is not playing. */
const LONGEST = 100;

/**
 * Moves received from the other seats, as the texts that arrived, oldest first.
 * They come in bursts; the table takes one when it is ready to show it.
 */
export class MoveQueue {
  #moves: string[] = [];

  Write(move: string): void {
    if (this.#moves.length < LONGEST) this.#moves.push(move);
  }

  Read(): string | undefined {
    return this.#moves.shift();
  }

  /** Whether a move waits. */
  Check(): boolean {
    return this.#moves.length > 0;
  }

  Clear(): void {
    this.#moves = [];
  }

  /** All that waits, joined, for the server's log. */
  GetAll(): string {
    return this.#moves.join("");
  }
}
