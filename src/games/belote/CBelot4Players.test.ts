import { afterEach, expect, test } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { setRandom } from "../../platform/chance.ts";
import { items } from "../../platform/storage.memory.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { endDeal } from "./dealEnd.ts";
import { act, PATIENCE, seeded } from "./person.fixture.ts";
import { shownCards } from "./shownCards.ts";

afterEach(() => setRandom());

async function offlineTable(seed: number) {
  setRandom(seeded(seed));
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

test.each([1, 2, 3, 4, 5, 6, 7, 8])("a person plays a match against the computer, seed %i", async (seed) => {
  const { game, win } = await offlineTable(seed);
  let last = "";
  let still = 0;
  while (game.m_orez.m_pobedi + game.m_orez.m_zagubi === 0) {
    await pass(PATIENCE);
    if (game.m_rez.shown) checkDeal(game);
    const faces = shownCards(game).map(({ face }) => face);
    expect(new Set(faces).size).toBe(faces.length);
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

/** Clubs, bid by seat 1: the own side takes 97 of 162 points and gets 10 of 16. */
const played = { Naddavane: 1, cardPoints: [97, 65], vz: [0, 1, 2, 3, 4, 1, 2, 3, 1] } as const;
const capot = { ...played, cardPoints: [162, 0], vz: [0, 1, 1, 1, 1, 1, 1, 1, 1] } as const;

test.each([
  { why: "nobody has enough", before: [140, 144], deal: played, box: undefined },
  { why: "one side has", before: [141, 0], deal: played, box: "Game won by Player1 and Computer3" },
  { why: "both have", before: [142, 147], deal: played, box: "Game won by Computer2 and Computer4" },
  {
    why: "both have as many",
    before: [142, 146],
    deal: played,
    box: "The score is even. There will be one more deal.",
  },
  { why: "a capot was made", before: [150, 0], deal: capot, box: "You can't end the game with capot." },
])("after a deal, $why", async ({ before, deal, box }) => {
  const { game, boxes } = await offlineTable(1);
  await pass(2000);
  game.m_orez.add(before);
  Object.assign(game, structuredClone(deal), { hand: 8 });
  game.Pkazal[1][1] = true;
  void endDeal(game);
  game.m_rez.OnOK();
  await pass();
  game.m_orez.OnOK();
  await pass();
  expect(boxes()).toEqual(box ? [box] : []);
  expect(game.hand).toBe(box ? 8 : 0);
});

test("a decided match counts when its last score is not read, and nothing of it follows", async () => {
  const { game, server, win } = await offlineTable(1);
  await pass(2000);
  game.m_orez.add([150, 0]);
  Object.assign(game, structuredClone(played));
  game.Pkazal[1][1] = true;
  void endDeal(game);
  win.start.OnNewGame();
  await pass(1000);
  expect(items.get("Options_Belot4")).toMatch(/Player1 and Computer3 .* : 160 - 6w;$/);
  expect([game.m_rez.shown, game.m_orez.shown, win.m_con.shown]).toEqual([false, false, true]);
  expect(server.take()).toEqual([]);
});
