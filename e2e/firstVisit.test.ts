import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { App, button, desktop, phone, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

/** The pictures of Ludo come last, several at once. */
const untilFetched = (page: Page) =>
  page.waitForFunction(() => {
    const fetched = performance.getEntriesByType("resource").map(({ name }) => name);
    return ["board1.gif", "pn4.png"].every((file) => fetched.some((name) => name.endsWith(`nssc/${file}`)));
  });

test("A newcomer finds his language, his settings and a game, and they are there at his next visit", async () => {
  const page = await app.visit(phone);
  await press(page, "Language");
  await press(page, "Bulgarian");
  await page.getByText("ИГРАЙТЕ СЕГА").waitFor();
  await page.reload();
  expect(await page.locator("html").getAttribute("lang"), "Nobody offers to translate it").toBe("bg");
  await press(page, "Език");
  await press(page, "English");

  await press(page, "Local Game");
  await press(page, "Close");
  await press(page, "Options");
  await page.getByRole("switch").filter({ hasText: "Automatic release" }).press("Space");
  await press(page, "Close");
  await press(page, "New Game");
  await page.getByText("PLAY NOW").waitFor();

  await page.reload();
  await page.getByText("PLAY NOW").waitFor();
  await press(page, "Local Game");
  await press(page, "Close");
  await press(page, "Options");
  const isOn = await page
    .getByRole("switch")
    .filter({ hasText: "Automatic release" })
    .getAttribute("aria-checked");
  expect(isOn).toBe("true");
  expect(app.errors).toEqual([]);
});

test("Once the first screen stands still neither a board game nor the options need a network", async () => {
  const page = await app.visit(phone);
  await page.route(/BeloteTable/, (route) => route.abort(), { times: 1 });
  await untilFetched(page);
  await page.context().setOffline(true);
  await press(page, "Local Game");
  await press(page, "Ludo");
  await press(page, "Local Game");
  const board = page.locator("img[src*='nssc/board']");
  await expect.poll(() => board.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).not.toBe(0);
  await press(page, "Options");
  await page.getByRole("switch").first().waitFor();
  // Only the sounds are missing.
  await page.context().close();
  app.errors.length = 0;
});

test("No empty table flashes up between the first screen and the game chooser", async () => {
  const page = await app.visit(phone);
  await untilFetched(page);
  const next = page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        const look = (): void => {
          if (!document.body.innerText.includes("PLAY NOW")) resolve(document.body.innerText);
        };
        new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
      }),
  );
  await press(page, "Local Game");
  expect(await next).toContain("Belote");
});

test("An icon whose file doesn't come at first is there when it is drawn", async () => {
  const page = await app.visit(phone);
  await page.route(/Foundation.*ttf/, (route) => route.abort(), { times: 1 });
  await page.reload();
  await press(page, "Local Game");
  await press(page, "Belote");
  await press(page, "Local Game");
  const fonts = () => page.evaluate(() => [...document.fonts].map(({ status }) => status));
  await expect.poll(fonts).toEqual(Array(5).fill("loaded"));
  app.errors.length = 0;
});

test("The button that leaves a game is seen, also if its picture doesn't come at first", async () => {
  const page = await app.visit(phone);
  await page.route(/drawerWhite/, (route) => route.abort(), { times: 1 });
  await page.reload();
  await press(page, "Local Game");
  const picture = button(page, "New Game").locator("img");
  await expect.poll(() => picture.evaluate((img: HTMLImageElement) => img.naturalWidth)).not.toBe(0);
  app.errors.length = 0;
});

test("A table that can't be drawn leads back to the lobby, with a word about it", async () => {
  const page = await app.visit(phone, { Options_sel_online: "Belote 4 Players" });
  await page.route(/BeloteTable/, (route) => route.abort());
  await press(page, "Login as guest");
  await press(page, "Create");
  await page.getByText("No connection with server").waitFor();
  await press(page, "OK");
  await page.getByText("General Room").first().waitFor();
  // It would be fetched again later.
  await page.context().close();
  app.errors.length = 0;
});

test("A page that was open during an update of the site still leads into the lobby", async () => {
  const page = await app.visit(phone);
  await untilFetched(page);
  await page.route(/\.js/, (route) => route.abort());
  await press(page, "Login as guest");
  await page.getByText("General Room").first().waitFor();
  expect(app.errors).toEqual([]);
});

test("Wrong passwords are refused in a box; a guest comes into the lobby", async () => {
  const page = await app.visit(desktop);
  await page.getByPlaceholder("Username").fill("ann");
  const password = page.getByPlaceholder("Password");
  await password.fill("wrong");
  await password.press("Enter");
  await page.getByText("Invalid username or password!").waitFor();
  await press(page, "OK");
  await expect.poll(() => password.evaluate((field) => field === document.activeElement)).toBe(true);
  await press(page, "Login as guest");
  await page.getByText("General Room").first().waitFor();
  expect(app.errors).toEqual([]);
});
