import { afterAll, beforeAll, expect, test } from "vitest";
import { App, phone, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

test("Whatever swings can be touched: the die, and a pawn that leaves its base", async () => {
  const page = await app.visit(phone, { "Options_Speed[3]": "1", Options_automatic_td: "0" });
  await press(page, "Local Game");
  await press(page, "Ludo");
  await press(page, "Local Game");

  const swinging = () =>
    page.evaluate(() => {
      const motion = document
        .getAnimations()
        .find(({ effect }) => effect?.getTiming().iterations === Infinity);
      const target = motion?.effect instanceof KeyframeEffect ? motion.effect.target : null;
      const box = target?.getBoundingClientRect();
      return box && { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    });
  const pictures = page.locator("img[src*='pn1']");
  const pawns = () =>
    pictures.evaluateAll((drawn) => drawn.map((picture) => picture.getBoundingClientRect().x));
  await pictures.first().waitFor();
  const inBase = await pawns();
  while (Math.abs((await pawns())[0] - inBase[0]) < 10) {
    const place = await swinging();
    if (place) await page.mouse.click(place.x, place.y);
    await page.waitForTimeout(100);
  }
  expect(app.errors).toEqual([]);
});
