import { createHash } from "node:crypto";
import { format } from "node:util";
import { GameServer } from "../server/GameServer.ts";
import { BeloteWitness } from "./BeloteWitness.ts";
import { elapsed, pass } from "./clock.ts";
import { Person } from "./Person.ts";

const NAMES = ["ann", "bob", "cid", "dan", "eve", "fay"];

/** Milliseconds between two things that a person does. Two quick taps would be a double tap. */
const STEP = 600;

/** The same chance for the same seed. */
function seeded(seed: number): () => number {
  let state = seed;
  return () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
}

/** What the server notes when something has gone wrong. What is on its way to somebody who leaves his table is not. */
const FAULT = /has no effect|b4 : |Kart|Annons|Anons/;

/**
 * An evening at the game server: people play against each other and against the computer, watch, leave, come back,
 * fall asleep, put the app away and lose their connection.
 */
export class Simulation {
  readonly witness = new BeloteWitness();
  readonly #people: Person[] = [];
  readonly #sent = createHash("sha256");
  readonly #faults: string[] = [];

  /** `tell` hears everything that happens. */
  async run(seed: number, minutes: number, tell: (line: string) => void = () => {}): Promise<void> {
    const note = (text: string): void => {
      const line = `${(elapsed() / 1000).toFixed(2).padStart(8)} ${text}`;
      this.#sent.update(`${line}\n`);
      tell(line);
    };
    const log = (text: string): void => {
      note(text);
      if (FAULT.test(text)) this.#faults.push(text);
    };
    console.error = (...values: unknown[]) => this.#faults.push(format(...values));

    const world = { server: new GameServer({ log }), random: seeded(seed), tell: note };
    for (const name of NAMES) this.#people.push(await Person.enter(name, world));
    while (elapsed() < minutes * 60_000) {
      await pass(STEP);
      for (const person of this.#people) {
        this.witness.look(person);
        person.live();
      }
      if (this.#faults.length > 0) throw new Error(this.#faults.join("\n"));
    }
  }

  /** The same for two runs in which the same was sent at the same time. */
  get fingerprint(): string {
    return this.#sent.copy().digest("hex").slice(0, 16);
  }
}
