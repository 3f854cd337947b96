import type { Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { App, button, desktop, phone, placeOf, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterEach(() => app.leave());
afterAll(() => app.stop());

/** The pictures of Ludo come last, several at once. */
const untilFetched = (page: Page) =>
  page.waitForFunction(() => {
    const fetched = performance.getEntriesByType("resource").map(({ name }) => name);
    return ["board1.gif", "pn4.png"].every((file) => fetched.some((name) => name.endsWith(`nssc/${file}`)));
  });

const isSeen = (page: Page, picture: string) =>
  expect
    .poll(() => page.locator(`img[src*='${picture}']`).evaluate((img: HTMLImageElement) => img.naturalWidth))
    .not.toBe(0);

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
  await page.getByRole("switch", { checked: true }).filter({ hasText: "Automatic release" }).waitFor();
  expect(app.errors).toEqual([]);
});

test("On a small phone that is held upright a newcomer sees where to register", async () => {
  const page = await app.visit({ width: 375, height: 553 });
  const { y, height } = await placeOf(page.getByRole("link", { name: "Register" }));
  expect(y + height).toBeLessThan((await placeOf(button(page, "Close"))).y);
});

test("Once the first screen stands still neither a board game nor the options need a network, whatever the line lost at first", async () => {
  const page = await app.visit(phone);
  // Icons, the cloth, the button that leaves a game, and code.
  for (const file of [/Foundation.*ttf/, /interface_1/, /drawerWhite/, /BeloteTable/])
    await page.route(file, (route) => route.abort(), { times: 1 });
  await page.reload();
  await untilFetched(page);
  const fonts = () => page.evaluate(() => [...document.fonts].map(({ status }) => status));
  await expect.poll(fonts).toEqual(Array(5).fill("loaded"));
  for (const picture of ["interface_1", "drawerWhite"]) await isSeen(page, picture);

  await page.context().setOffline(true);
  await press(page, "Local Game");
  await press(page, "Ludo");
  await press(page, "Local Game");
  await isSeen(page, "nssc/board");
  await press(page, "Options");
  await page.getByRole("switch").first().waitFor();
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

test("A page whose line breaks before the games' code has come loads itself again", async () => {
  const page = await app.visit(phone);
  await page.route(/index-.*js/, (route) => route.abort(), { times: 1 });
  await page.goto(app.address);
  await page.getByText("PLAY NOW").waitFor();
});

test("A table that can't be drawn leads back to the lobby, with a word about it", async () => {
  const page = await app.visit(phone, { Options_sel_online: "Belote 4 Players" });
  await page.route(/BeloteTable/, (route) => route.abort());
  await page.reload();
  await press(page, "Login as guest");
  await press(page, "Create");
  await page.getByText("No connection with server").waitFor();
  await press(page, "OK");
  await page.getByText("General Room").first().waitFor();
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
