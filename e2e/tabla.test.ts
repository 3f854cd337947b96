import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { App, button, phone, placeOf, press } from "./app.ts";
import { cursorAt } from "./table.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterEach(() => app.leave());
afterAll(() => app.stop());

/** A table of Tapa. */
async function openTapa() {
  const page = await app.visit(phone, { "Options_Speed[3]": "1" });
  await press(page, "Local Game");
  await press(page, "Backgammon");
  await page.getByText("Backgammon - Tapa", { exact: true }).click();
  await press(page, "Local Game");

  const own = page.getByText(/^Pipcount/).first();
  const mark = page.locator("img[src*='arrow/1.gif']").first();
  /** At the start every move begins in the reserve, beside the upper points. */
  const reserve = await placeOf(page.locator("img[src*='bpool']").nth(2));
  const [x, y] = [reserve.x + 10, reserve.y + 10];
  /** Below or above the mark, in the middle of its point. */
  const point = async (): Promise<[number, number]> => {
    const at = await placeOf(mark);
    return [at.x + 5, at.y + (at.y < phone.height / 2 ? 60 : -60)];
  };
  /** The user can take a checker there. */
  const untilTurn = async (): Promise<void> => {
    const look = async () => {
      // A pointer that rests tells nothing new.
      await page.mouse.move(0, 0);
      return cursorAt(page, x, y);
    };
    await expect.poll(look).toBe("grab");
  };
  return { page, own, x, y, point, untilTurn };
}

test("A checker is dragged to a marked point, and another one goes there by taps", async () => {
  const { page, own, x, y, point, untilTurn } = await openTapa();
  await untilTurn();
  await page.mouse.down();
  await page.mouse.move(x + 40, y + 40, { steps: 3 });
  await page.mouse.move(...(await point()), { steps: 3 });
  await page.mouse.up();
  await expect.poll(() => own.innerText()).not.toBe("Pipcount: 360");

  const before = await own.innerText();
  // Sooner it would be a double tap.
  await page.waitForTimeout(600);
  await untilTurn();
  await page.mouse.click(x, y);
  await page.mouse.click(...(await point()));
  await expect.poll(() => own.innerText()).not.toBe(before);
  expect(app.errors).toEqual([]);
});

test("A checker follows the finger that took it, whatever others lie on the screen", async () => {
  const { page, own, x, y, point, untilTurn } = await openTapa();
  const screen = await page.context().newCDPSession(page);
  const touch = (...places: readonly (readonly [x: number, y: number])[]) =>
    screen.send("Input.dispatchTouchEvent", {
      type: (["touchEnd", "touchStart"] as const)[places.length] ?? "touchMove",
      touchPoints: places.map(([left, top], id) => ({ x: left, y: top, id })),
    });
  const thumb = [phone.width - 4, phone.height - 10] as const;
  await untilTurn();
  await touch(thumb);
  await touch(thumb, [x, y]);
  await touch(thumb, [x + 40, y + 40]);
  const goal = await point();
  await touch(thumb, goal, [x, y]);
  await touch(thumb, goal, [x + 90, y + 90]);
  await touch();
  await expect.poll(() => own.innerText()).not.toBe("Pipcount: 360");
});

test.each([
  ["Backgammon", "I give up", -5, 15, "Yes"],
  ["Schnapsen (66)", "Statistics", 61, 51, "OK"],
])("%s: a finger beside %j touches the table", async (game, name, beside, within, opened) => {
  const page = await app.visit();
  for (const step of ["Local Game", game, "Local Game"]) await press(page, step);
  const place = await placeOf(button(page, name));
  const finger = await page.context().newCDPSession(page);
  await finger.send("Emulation.setTouchEmulationEnabled", { enabled: true });
  const touch = async (left: number): Promise<void> => {
    const [x, y] = [place.x + left, place.y + 15];
    await finger.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y }] });
    await finger.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  };
  await touch(beside);
  await page.waitForTimeout(300);
  expect(await button(page, opened).isVisible()).toBe(false);
  await touch(within);
  await button(page, opened).waitFor();
});
