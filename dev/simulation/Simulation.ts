import { createHash } from "node:crypto";
import { format } from "node:util";
import { seeded } from "../../src/platform/chance.fixture.ts";
import { GameServer } from "../server/GameServer.ts";
import { elapsed, pass } from "./clock.ts";
import { Person } from "./Person.ts";
import { Witness } from "./Witness.ts";
import type { CMain } from "../../src/framework/CMain.ts";
import type { Option } from "../../src/games/Game.ts";
import type { PlayedGame } from "../../src/games/games.ts";
import type { Play } from "../../src/games/play.fixture.ts";

const NAMES = ["ann", "bob", "cid", "dan", "eve", "fay"];

/** Milliseconds between two things that a person does: two quick taps would be a double tap. */
const STEP = 600;
/** After so many steps all think for a while: nothing is on its way then, and all must see the same. */
const STEPS = 50;
const PAUSE = 16;

/** What is played. */
interface Evening {
  readonly game: PlayedGame;
  readonly option: Option;
  readonly play: Play<CMain>;
}

/** Steps for which a screen may be empty, such as while a connection opens. */
const LONGEST_EMPTY = 60;

/** What the server notes when something is wrong at a table. */
const FAULT = /sent \$|saobshtenie!(?!View)|Nevalid|greshn|greshen|sled pas|Ostanalo|Karta=0/;

/**
 * An evening at the game server. People play against each other and against the computer, watch, leave, come back,
 * fall asleep, put the app away and lose their connection.
 */
export class Simulation {
  readonly #evening: Evening;
  readonly witness: Witness;
  readonly #sent = createHash("sha256");
  readonly #faults: string[] = [];
  /** By name: for how many steps the screen has been empty. */
  readonly #empty = new Map<string, number>();
  readonly #tell: (line: string) => void;

  /** `tell` hears everything that is sent. */
  constructor(evening: Evening, tell: (line: string) => void) {
    this.#evening = evening;
    this.witness = new Witness(evening.play);
    this.#tell = tell;
    console.error = (...values: unknown[]) => this.#faults.push(format(...values));
  }

  #note(text: string): void {
    const line = `${(elapsed() / 1000).toFixed(2).padStart(8)} ${text}`;
    this.#sent.update(line);
    this.#tell(line);
  }

  #log(text: string): void {
    this.#note(text);
    if (FAULT.test(text)) this.#faults.push(text);
  }

  /** Rejects when something has gone wrong. */
  async run(seed: number, minutes: number): Promise<void> {
    const random = seeded(seed);
    const world = {
      ...this.#evening,
      server: new GameServer({ log: (text) => this.#log(text) }),
      random,
      tell: (text: string) => this.#note(text),
    };
    const people: Person[] = [];
    for (const name of NAMES) people.push(await Person.enter(name, world));
    for (let step = 0; elapsed() < minutes * 60_000; step++) {
      await pass(STEP);
      for (const person of people) {
        this.#checkScreen(person);
        this.witness.look(person);
        if (step % STEPS >= PAUSE) person.live();
      }
      this.witness.compare(people);
      if (this.#faults.length > 0) throw new Error(this.#faults.join("\n"));
    }
  }

  /** Whoever plays nothing must have something else before him. */
  #checkScreen({ name, win }: Person): void {
    const isEmpty = win.game === "" && !win.dialogs.haveOpenDialog();
    const steps = isEmpty ? (this.#empty.get(name) ?? 0) + 1 : 0;
    this.#empty.set(name, steps);
    if (steps > LONGEST_EMPTY) throw new Error(`${name} sees an empty screen`);
  }

  /** The same for two runs in which the same was sent at the same times. */
  get fingerprint(): string {
    return this.#sent.copy().digest("hex");
  }
}
