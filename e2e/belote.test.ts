import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { inOrder } from "../src/framework/numbers.ts";
import { App, phone, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

const quick = {
  "Options_Speed[1]": "300",
  "Options_Speed[2]": "2",
  "Options_Speed[3]": "2",
  "Options_Speed[4]": "5",
};

const isShown = (page: Page, text: string | RegExp): Promise<boolean> =>
  page.getByText(text, { exact: true }).last().isVisible();

/** Presses a button of the dialog with this title, which closes. */
async function answer(page: Page, title: string, button: string): Promise<void> {
  await press(page, button);
  await page.getByText(title, { exact: true }).last().waitFor({ state: "hidden" });
}

async function bid(page: Page): Promise<void> {
  const trumps = page.getByRole("button", { name: "Trumps", exact: true });
  await answer(page, "Bidding", (await trumps.isEnabled()) ? "Trumps" : "Pass");
}

/** Goes over the own hand, and plays a card for which the pointer is a hand. */
async function playCard(page: Page): Promise<void> {
  const scale = Math.min(phone.width / 835, phone.height / 512);
  for (let card = 7; card >= 0; card--) {
    const [x, y] = [56 + (150 + 61 * card) * scale, 450 * scale];
    await page.mouse.move(x, y);
    const cursor = await page.evaluate(
      async ([left, top]) => {
        for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
        return getComputedStyle(document.elementFromPoint(left, top) ?? document.body).cursor;
      },
      [x, y] as const,
    );
    if (cursor !== "pointer") continue;
    await page.mouse.click(x, y);
    // A second tap at once would be a double tap.
    await page.waitForTimeout(500);
    return;
  }
}

test("A person bids, plays a deal and sees how it counts", async () => {
  const page = await app.visit(phone);
  await page.evaluate((speeds) => Object.assign(localStorage, speeds), quick);
  await page.reload();
  await press(page, "Local Game");
  await press(page, "Belote");
  await press(page, "Local Game");

  const total = page.getByText("Total", { exact: true }).first();
  while (!(await total.isVisible())) {
    if (await isShown(page, "Bidding")) await bid(page);
    else if (await isShown(page, "Announcement")) await answer(page, "Announcement", "OK");
    else await playCard(page);
  }
  const result = await page.getByText(/^Scoring \D?\d+ - \d+/).innerText();
  const [ours, theirs] = /(\d+) - (\d+)/.exec(result)?.slice(1) ?? [];
  await press(page, "OK");
  await page.getByText(`Scoring: ${inOrder(`${ours} - ${theirs}`)}`, { exact: true }).waitFor();
  await press(page, "OK");
  await page.getByText(`Scoring ${inOrder(`${ours} : ${theirs}`)}`, { exact: true }).waitFor();
  expect(app.errors).toEqual([]);
});
