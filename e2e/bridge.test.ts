import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { App, phone, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

const quick = {
  "Options_Speed[1]": "300",
  "Options_Speed[2]": "2",
  "Options_Speed[3]": "2",
  "Options_Speed[4]": "3",
};

/** The middle of what is seen of the dummy's cards and of the own hand. */
const rows = [60, 470];

/** Goes over both hands, and plays a card for which the pointer is a hand. */
async function playCard(page: Page): Promise<void> {
  const scale = Math.min(phone.width / 835, phone.height / 512);
  for (const row of rows)
    for (let column = 750; column > 20; column -= 45) {
      const [x, y] = [56 + column * scale, row * scale];
      await page.mouse.move(x, y);
      const cursor = await page.evaluate(
        async ([left, top]) => {
          for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
          return getComputedStyle(document.elementFromPoint(left, top) ?? document.body).cursor;
        },
        [x, y] as const,
      );
      if (cursor === "wait") break;
      if (cursor !== "pointer") continue;
      await page.mouse.click(x, y);
      // A second tap at once would be a double tap.
      await page.waitForTimeout(500);
      return;
    }
}

test("A person declares, plays his own cards and the dummy's, and reads the score", async () => {
  const page = await app.visit(phone);
  await page.evaluate((speeds) => Object.assign(localStorage, speeds), quick);
  await page.reload();
  await press(page, "Local Game");
  await press(page, "Bridge");
  await press(page, "Local Game");
  // Nobody can bid more.
  await press(page, "7 No Trumps");

  const result = page.getByText("Contract:7 No Trump said by Player1/Computer3");
  while (!(await result.isVisible())) await playCard(page);
  await press(page, "OK");
  await page.getByText(/^Bonus for (defeating contract by|made Giant slam)/).waitFor();
  await press(page, "OK");
  expect(app.errors).toEqual([]);
});
