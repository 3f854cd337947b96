import { expect, test } from "vitest";
import { games } from "../src/games/games.ts";
import { seeded } from "../src/platform/chance.fixture.ts";
import { Phone } from "./Phone.ts";

/** What somebody presses who wants to go on, before he touches the table itself. */
const answers = ["OK", "Yes", "Pass"];

const systems = ["android", "ios"] as const;

/** Touches the table anywhere, twice at once: that plays a card, throws dice or moves a checker. */
async function touchTable(phone: Phone, random: () => number): Promise<void> {
  const place = [60 + 740 * random(), 360 * Math.sqrt(random())] as const;
  phone.tap(...place);
  await phone.pass(200);
  phone.tap(...place);
}

test.each(systems.flatMap((os) => games.map(({ text }) => [text, os] as const)))(
  "%s on %s",
  async (game, os) => {
    const random = seeded(1);
    const phone = new Phone(os, random);
    await phone.pass(1000);
    for (const button of ["Local Game", game, "Local Game"]) {
      phone.press(button);
      await phone.pass(500);
    }
    const tables = new Set<string>();
    for (let i = 0; i < 800; i++) {
      const answer = answers.find((text) => phone.texts.includes(text));
      if (answer) phone.press(answer);
      else await touchTable(phone, random);
      await phone.pass(600);
      tables.add([...phone.pictures, ...phone.texts].join());
    }
    expect(phone.errors).toEqual([]);
    expect(tables.size).toBeGreaterThan(10);
  },
);

test.each([
  ["A phone's thin bar lies over the game", 24, 360],
  ["A tablet's buttons stay below the game", 48, 312],
])("%s", async (_, bar, height) => {
  const phone = new Phone("android", seeded(1), bar);
  await phone.pass(1000);
  expect(phone.height).toBe(height);
});

test("A game goes on when Android gives the app a new screen", async () => {
  const phone = new Phone("android", seeded(1));
  await phone.pass(1000);
  for (const button of ["Local Game", "Belote", "Local Game"]) {
    phone.press(button);
    await phone.pass(500);
  }
  phone.renewScreen();
  await phone.pass(1000);
  expect(phone.texts).toContain("Computer3");
  expect(phone.isStatusBarHidden).toBe(true);
});
