import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { App, desktop, phone, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterEach(() => app.leave());
afterAll(() => app.stop());

/** A table of Ludo where the user begins and the die shows sixes only, and how far from the window's left edge the user's pawns are. */
async function openLudo(settings: Readonly<Record<string, string>>) {
  const page = await app.visit(phone, { "Options_Speed[3]": "1", ...settings });
  await page.addInitScript(() => (Math.random = () => 0.99));
  await page.reload();
  for (const step of ["Local Game", "Ludo", "Local Game"]) await press(page, step);
  const pictures = page.locator("img[src*='pn1']");
  const pawns = () =>
    pictures.evaluateAll((drawn) => drawn.map((picture) => picture.getBoundingClientRect().x));
  await pictures.first().waitFor();
  return { page, pawns };
}

test("Whatever swings can be touched: the die, and a pawn that leaves its base", async () => {
  const { page, pawns } = await openLudo({ Options_automatic_td: "0" });
  const swinging = () =>
    page.evaluate(() => {
      const motion = document
        .getAnimations()
        .find(({ effect }) => effect?.getTiming().iterations === Infinity);
      const target = motion?.effect instanceof KeyframeEffect ? motion.effect.target : null;
      const box = target?.getBoundingClientRect();
      return box && { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    });
  const inBase = await pawns();
  while (Math.abs((await pawns())[0] - inBase[0]) < 10) {
    const place = await swinging();
    if (place) await page.mouse.click(place.x, place.y);
    await page.waitForTimeout(100);
  }
  expect(app.errors).toEqual([]);
});

test("Pawns that swing stay in their base when the window changes", async () => {
  const { page, pawns } = await openLudo({});
  const swings = () =>
    page.evaluate(() =>
      document
        .getAnimations()
        .some(
          ({ effect }) =>
            effect instanceof KeyframeEffect &&
            effect.getTiming().iterations === Infinity &&
            effect.target?.querySelector("img[src*='pn1']"),
        ),
    );
  await expect.poll(swings).toBe(true);
  await page.setViewportSize(desktop);
  // It lies at the right.
  await expect.poll(async () => Math.min(...(await pawns()))).toBeGreaterThan(desktop.width / 2);
});
