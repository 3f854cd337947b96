import { expect, test } from "vitest";
import { games } from "../src/games/games.ts";
import { seeded } from "../src/platform/chance.fixture.ts";
import { Phone } from "./Phone.ts";

/** What somebody presses who wants to go on, and only then the table itself. */
const answers = ["OK", "Yes", "Pass"];

const systems = ["android", "ios"] as const;
const played = games.filter(({ load }) => load);

test.each(systems.flatMap((os) => played.map(({ text }) => [text, os] as const)))(
  "%s on %s",
  async (game, os) => {
    const random = seeded(1);
    const phone = new Phone(os);
    await phone.pass(1000);
    for (const button of ["Local Game", game, "Local Game"]) {
      phone.press(button);
      await phone.pass(500);
    }
    const tables = new Set<string>();
    for (let i = 0; i < 300; i++) {
      const answer = answers.find((text) => phone.texts.includes(text));
      if (answer) phone.press(answer);
      else phone.tap(60 + 740 * random(), 360 * Math.sqrt(random()));
      await phone.pass(600);
      tables.add(phone.pictures.join());
    }
    expect(phone.errors).toEqual([]);
    expect(tables.size).toBeGreaterThan(20);
  },
);
