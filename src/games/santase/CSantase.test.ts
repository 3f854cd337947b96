import { expect, test, vi } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { items } from "../../platform/storage.memory.ts";
import type { CSantase } from "./CSantase.ts";
import { santase } from "./game.ts";
import { touchCard, touchTalon } from "./person.fixture.ts";
import { position } from "./position.fixture.ts";
import { shownCards } from "./shownCards.ts";
import { handOf, OPEN_TRUMP, Phase, seats } from "./table.ts";

async function offlineTable() {
  const test = await testWindow();
  await test.win.load("Santase");
  void test.win.start.StartOffline(santase);
  await pass(3000);
  return { ...test, game: test.win.current as CSantase };
}

/** The user needs this trick, and the talon is still open. */
function lastTrick(game: CSantase): void {
  const cards = { own: [106], other: [16], talon: [12, 13], openTrump: 104 };
  Object.assign(game, position(cards, { Faza: Phase.open, points: [50, 40], vz: [1, 2] }));
}

test("The trump is turned up after the hands are dealt", async () => {
  const { game } = await offlineTable();
  const open = () => shownCards(game).filter(({ isOpen }) => isOpen).length;
  game.InitGame();
  expect(open()).toBe(0);
  await pass(1000);
  expect(open()).toBe(7);
});

test("A trick that wins the deal with the talon open is followed by a whole new deal", async () => {
  const { game } = await offlineTable();
  lastTrick(game);
  touchCard(game, 106);
  await pass(2000);
  expect([game.strelka, game.m_rez.shown]).toEqual([1, false]);
  // He looks at the score before the trick is taken.
  void game.showScore();
  await pass(2000);
  expect([game.points, game.total, game.m_rez.shown]).toEqual([[72, 40], [1, 0], true]);
  game.m_rez.OnOK();
  await pass(500);
  expect(game.Faza).toBe(Phase.open);
  expect(seats.map((seat) => handOf(game, seat).length)).toEqual([6, 6]);
});

test("With eleven game points the match is won and listed, and another one begins", async () => {
  const { answer, boxes, game, win } = await offlineTable();
  lastTrick(game);
  game.total = [10, 9];
  touchCard(game, 106);
  await pass(4000);
  game.m_rez.OnOK();
  await pass();
  expect(items.get("Options_Santase")).toMatch(/Player1 against Computer2 scoring : 11 - 9w;$/);
  expect(boxes()).toEqual(["The game profit Player1"]);
  await answer(true);
  await answer(true);
  expect([win.game, game.total]).toEqual(["Santase", [0, 0]]);
});

test("The second of two quick taps plays a card as well, but doesn't close the talon", async () => {
  const { game } = await offlineTable();
  const cards = { own: [101, 15], other: [12, 13], talon: [21, 22, 23], openTrump: 104 };
  Object.assign(game, position(cards, { Faza: Phase.open }));
  touchTalon(game);
  touchTalon(game);
  expect([game.k[OPEN_TRUMP], game.Faza]).toEqual([101, Phase.open]);
  await pass(1000);
  Object.assign(game, position({ own: [22, 15], other: [16] }, { KoiPuskaParvi: 2, ParviPuska: 12 }));
  touchCard(game, 22);
  touchCard(game, 15);
  expect(game.VtoriPuska).toBe(15);
});

test("A card is played by a finger that rests on it, but not through an open dialog", async () => {
  const { game, win } = await offlineTable();
  Object.assign(game, position({ own: [15], other: [16] }));
  vi.spyOn(win.touches, "press").mockImplementation((x, y) => win.touches.longPress(x, y));
  void game.showScore();
  touchCard(game, 15);
  expect(game.ParviPuska).toBe(0);
  game.m_rez.OnOK();
  touchCard(game, 15);
  expect(game.ParviPuska).toBe(15);
});
