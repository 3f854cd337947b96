import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { inOrder } from "../src/framework/numbers.ts";
import { App, button, phone, press, tryClick } from "./app.ts";
import { beloteHand, playCard, quick } from "./table.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

const isShown = (page: Page, text: string | RegExp): Promise<boolean> =>
  page.getByText(text, { exact: true }).last().isVisible();

/** The dialog may have gone between the look and the click, and the next one be there already. */
const bid = async (page: Page): Promise<boolean> =>
  (await tryClick(button(page, "Trumps"))) || tryClick(button(page, "Pass"));

test("A person bids, plays a deal and sees how it counts", async () => {
  const page = await app.visit(phone, quick);
  await press(page, "Local Game");
  await press(page, "Belote");
  await press(page, "Local Game");

  const total = page.getByText("Total", { exact: true }).first();
  while (!(await total.isVisible())) {
    if (await isShown(page, "Bidding")) await bid(page);
    else if (await isShown(page, "Announcement")) await tryClick(button(page, "OK"));
    else await playCard(page, beloteHand);
  }
  const result = await page.getByText(/^Scoring \D?\d+ - \d+/).innerText();
  const [ours, theirs] = /(\d+) - (\d+)/.exec(result)?.slice(1) ?? [];
  await press(page, "OK");
  await page.getByText(`Scoring: ${inOrder(`${ours} - ${theirs}`)}`, { exact: true }).waitFor();
  await press(page, "OK");
  await page.getByText(`Scoring ${inOrder(`${ours} : ${theirs}`)}`, { exact: true }).waitFor();
  expect(app.errors).toEqual([]);
});
