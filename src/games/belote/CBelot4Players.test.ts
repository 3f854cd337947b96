import { afterEach, expect, test } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { setRandom } from "../../platform/chance.ts";
import { items } from "../../platform/storage.memory.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { act, PATIENCE, seeded } from "./person.fixture.ts";

afterEach(() => setRandom());

async function offlineTable() {
  const test = await testWindow();
  void test.win.start.StartOffline({ game: "Belot4", counter: "igribelot" });
  await pass();
  return { ...test, game: test.win.b4 };
}

/** Whatever changes when a table goes on. */
const progress = (game: CBelot4Players): string =>
  [game.m_orez.orez.length, game.kd.length, game.BrPas, game.KoiObiaviava, game.Faza].join();

/** What remains when the points of a deal are divided by ten, whatever was announced. */
const remainder = { colour: 2, noTrumps: 0, allTrumps: 8 };

function checkDeal(game: CBelot4Players): void {
  const { points } = game.m_rez;
  const kind = game.Naddavane < 5 ? "colour" : game.Naddavane === 5 ? "noTrumps" : "allTrumps";
  expect((points[0] + points[1]) % 10).toBe(remainder[kind]);
  expect(new Set(game.kd).size).toBe(32);
}

const seeds = Array.from({ length: 20 }, (_, i) => i + 1);

test.each(seeds)("a person plays a whole match against the computer, seed %i", async (seed) => {
  setRandom(seeded(seed));
  const { game, win } = await offlineTable();
  let last = "";
  let still = 0;
  while (game.m_orez.m_pobedi + game.m_orez.m_zagubi === 0) {
    await pass(PATIENCE);
    if (game.m_rez.shown) checkDeal(game);
    act(win);
    still = progress(game) === last ? still + 1 : 0;
    last = progress(game);
    if (still > 100) expect.fail(`The table stands still at ${last}`);
  }
  const { m_rez1, m_rez2 } = game.m_orez;
  expect(Math.max(m_rez1, m_rez2)).toBeGreaterThan(150);
  const result = m_rez1 > m_rez2 ? "w" : "l";
  expect(items.get("Options_Belot4")?.endsWith(` : ${m_rez1} - ${m_rez2}${result};`)).toBe(true);
});
