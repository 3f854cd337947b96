import { afterEach, expect, test } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { seeded } from "../../platform/chance.fixture.ts";
import { setRandom } from "../../platform/chance.ts";
import { items } from "../../platform/storage.memory.ts";
import type { CBlato } from "./CBlato.ts";
import { endDeal } from "./dealEnd.ts";
import { blato } from "./game.ts";

afterEach(() => setRandom());

async function offlineTable(type: number) {
  setRandom(seeded(1));
  const test = await testWindow();
  await test.win.load("Blato");
  void test.win.start.StartOffline(blato, type);
  await pass();
  return { ...test, game: test.win.current as CBlato };
}

test.each([
  { type: 21, before: [15, -14, -1], box: undefined, counts: undefined },
  {
    type: 21,
    before: [20, -10, -10],
    box: "The game profit Player1",
    counts: /Player1 against Computer2 against Computer3 .* : 22 - -10 - -12w;$/,
  },
  { type: 9, before: [1, 3, -4], box: "Game won by Player1 and Computer2", counts: /3 - 3 - -6w;$/ },
  { type: 9, before: [-2, 0, 2], box: "The score is even", counts: /0 - 0 - 0w;$/ },
  { type: 9, before: [-3, 1, 2], box: "The game profit Computer2", counts: /-1 - 1 - 0l;$/ },
])("After $before, $type: $box", async ({ type, before, box, counts }) => {
  const { answer, boxes, game, win } = await offlineTable(type);
  for (let deal = type === 9 ? 7 : 100; deal > 0; deal--) game.m_orez.add([0, 0, 0]);
  game.m_orez.add(before);
  game.tricks = [0, 2, 0, -2].map((points, seat) => points + (seat > 0 ? game.limithand(seat) : 0));
  void endDeal(game);
  game.m_orez.OnOK();
  await pass();
  expect(boxes()).toEqual(box ? [box] : []);
  if (!counts) return;
  expect(items.get("Options_Blato")).toMatch(counts);
  await answer(true);
  await answer(true);
  expect([game.m_orez.orez, game.hand]).toEqual([[], 0]);
  expect(win.m_info_bar.tableData, "A line for each deal, and one between the matches").toHaveLength(3);
});
