import { afterEach, expect, test } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { seeded } from "../../platform/chance.fixture.ts";
import { setRandom } from "../../platform/chance.ts";
import { items } from "../../platform/storage.memory.ts";
import { endDeal } from "./dealEnd.ts";
import { belote } from "./game.ts";
import { beloteOf } from "./person.fixture.ts";

afterEach(() => setRandom());

async function offlineTable() {
  setRandom(seeded(1));
  const test = await testWindow();
  void test.win.start.StartOffline(belote);
  await pass();
  return { ...test, game: beloteOf(test.win) };
}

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
  const { game, boxes } = await offlineTable();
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
  const { game, server, win } = await offlineTable();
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
