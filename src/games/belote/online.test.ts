import { expect, test, vi } from "vitest";
import { onlineWindow, pass } from "../../app/testWindow.ts";
import { Clients, create, join, start } from "./clients.fixture.ts";
import { PATIENCE, seeded } from "./person.fixture.ts";
import { shownCards } from "./shownCards.ts";
import { Simulation } from "./simulation.fixture.ts";

test.each([1, 2, 3])(
  "people come and go, and all see the same deals, seed %i",
  async (seed) => {
    const simulation = new Simulation(seed);
    await simulation.run(12);
    expect(simulation.agreed.players).toBeGreaterThan(0);
    expect(simulation.clients.log.filter((line) => /Karta|Annons/i.test(line))).toEqual([]);
  },
  60_000,
);

test("the clock plays for whoever does not, until the third card in a row", async () => {
  const clients = new Clients(1);
  const ann = await clients.logIn("ann");
  const bob = await clients.logIn("bob");
  await create(ann);
  await join(bob, "ann");
  await start(ann);
  const bids: number[] = [];
  const cards: number[] = [];
  while (bob.win.game !== "") {
    await pass(PATIENCE);
    ann.act();
    const { b4: game } = bob.win;
    if (game.bids.at(-1)?.seat === 1) bids.push(game.bids.at(-1)?.bid ?? -1);
    cards.push(game.sit_out_count);
  }
  expect(new Set(bids)).toEqual(new Set([0]));
  expect(new Set(cards)).toEqual(new Set([0, 1, 2, 3]));
  await pass(PATIENCE);
  expect(ann.win.b4.Name.slice(1, 5)).toEqual(["ann", "Computer2", "Computer3", "Computer4"]);
  expect(bob.win.m_dbo.shown).toBe(true);
});

test("a snapshot may hold anything", async () => {
  const { server, win } = await onlineWindow();
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  win.m_dbo.Game = "WB4";
  win.m_dbo.Select = ["bob"];
  await win.tables.CloseDlgOnline();
  const random = seeded(1);
  const anything = ["", "-1", "x", "1e9", "0.5", "1", "2", "3", "5", "8", "18", "107", "230", "180"];
  for (let n = 0; n < 200; n++) {
    const items = Array.from(
      { length: 130 * random() },
      () => anything[Math.floor(anything.length * random())],
    );
    await server.send(`$|v|${items.join("?")}?|$|f|1|$|d|2|`);
    await pass(5000);
    shownCards(win.b4);
  }
  expect(logged.mock.calls).toEqual([]);
});
