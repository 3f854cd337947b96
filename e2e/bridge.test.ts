import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { App, button, phone, placeOf, press, tryClick } from "./app.ts";
import { playCard, quick } from "./table.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterEach(() => app.leave());
afterAll(() => app.stop());

/** The middle of what is seen of the dummy's cards and of the own hand. */
const hands = [60, 470].flatMap((row) =>
  Array.from({ length: 17 }, (_, column) => [750 - 45 * column, row] as const),
);

test("A person declares, plays his own cards and the dummy's, and reads the score", async () => {
  const page = await app.visit(phone, quick);
  await press(page, "Local Game");
  await press(page, "Bridge");
  await press(page, "Local Game");
  // Nobody can bid more. An opponent may double, which asks once more.
  await press(page, "7 No Trumps");

  const result = page.getByText("Contract:7 No Trump said by Player1/Computer3");
  while (!(await result.isVisible())) {
    // The question may have gone between the look and the click.
    if (await button(page, "Pass").isVisible()) await tryClick(button(page, "Pass"));
    else await playCard(page, hands);
  }
  await press(page, "OK");
  await page.getByText(/^Bonus for (defeating contract by|made Giant slam)/).waitFor();
  await press(page, "OK");
  expect(app.errors).toEqual([]);
});

test.each([
  ["a small phone", { width: 375, height: 553 }],
  ["a tablet", { width: 820, height: 1106 }],
])("On %s that is held upright all bids are in the window", async (_, window) => {
  const page = await app.visit(window, quick);
  await press(page, "Local Game");
  await press(page, "Bridge");
  await press(page, "Local Game");
  const { y, height } = await placeOf(button(page, "Pass"));
  expect(y + height).toBeLessThan(window.height);
});
