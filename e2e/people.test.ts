import type { Page } from "playwright-core";
import { afterEach, beforeEach, expect, test } from "vitest";
import { App, desktop, phone, press } from "./app.ts";

let app: App;
beforeEach(async () => void (app = await App.start()));
afterEach(() => app.stop());

/** Plays quickly, and opens the lobby on Belote. */
const habits = {
  Options_sel_online: "Belote 4 Players",
  "Options_Speed[1]": "300",
  "Options_Speed[2]": "2",
  "Options_Speed[3]": "2",
  "Options_Speed[4]": "3",
};

async function visitor(viewport: typeof phone): Promise<Page> {
  const page = await app.visit(viewport);
  await page.evaluate((values) => Object.assign(localStorage, values), habits);
  await page.reload();
  await page.getByText("PLAY NOW").waitFor();
  return page;
}

async function logIn(page: Page, user: string, password: string): Promise<void> {
  await page.getByPlaceholder("Username").fill(user);
  await page.getByPlaceholder("Password").fill(password);
  await press(page, "LOG IN");
  await page.getByText("General Room").first().waitFor();
}

/** Selects a table once it is listed; two quick taps would join it. */
async function select(page: Page, owner: string, action: string): Promise<void> {
  const button = page.getByRole("button", { name: action, exact: true }).last();
  const choose = async (): Promise<boolean> => {
    await page.getByText(owner, { exact: true }).first().click();
    return button.isEnabled();
  };
  await expect.poll(choose, { interval: 700, timeout: 10_000 }).toBe(true);
}

/** False when something lies over the button, or it is not there. */
const tryPress = (page: Page, name: string, timeout = 300): Promise<boolean> =>
  page
    .getByRole("button", { name, exact: true })
    .last()
    .click({ timeout })
    .then(
      () => true,
      () => false,
    );

const modest = ["Yes", "OK", "Pass"];
const bold = ["Yes", "OK", "Trumps", "Pass"];

/** Does what is asked: bids, closes boxes and dialogs, plays any card that the table takes. */
async function move(page: Page, answers: readonly string[]): Promise<void> {
  for (const answer of answers) {
    const button = page.getByRole("button", { name: answer, exact: true }).last();
    const isOffered = (await button.isVisible()) && (await button.isEnabled());
    // A question may lie over it, which then comes first.
    if (isOffered && (await tryPress(page, answer, 1000))) return;
  }
  const { width, height } = page.viewportSize() ?? phone;
  const scale = Math.min(width / 835, height / 512);
  // Of two quick taps the second counts for nothing, so only every other card is tried.
  const first = Math.round(Math.random());
  for (let card = first; card < 8 + first; card++) {
    await page.mouse.click(56 + (140 + 61 * (card % 8)) * scale, 430 * scale);
  }
}

/** Everybody plays on until it is so. */
async function playUntil(
  players: readonly Page[],
  isSo: () => Promise<boolean>,
  answers = bold,
): Promise<void> {
  const end = Date.now() + 150_000;
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error("The table stands still");
    for (const page of players) await move(page, answers);
    await players[0].waitForTimeout(100);
  }
}

/** What is dealt and bid is left to chance, which may keep a newcomer out for too long: once it may try again. */
const patience = { timeout: 600_000, retry: 1 };

test("People meet in the lobby, play, chat, watch and take over a table", patience, async () => {
  const [eve, ann, bob] = await Promise.all([visitor(desktop), visitor(phone), visitor(phone)]);

  await eve.getByRole("link", { name: "Register" }).click();
  await eve.getByPlaceholder("Email").fill("eve@example.org");
  await eve.getByPlaceholder("Username").fill("eve");
  await eve.getByPlaceholder("Password").fill("secret");
  await press(eve, "Register");
  await press(eve, "OK");
  await press(eve, "LOG IN");
  await eve.getByText("General Room").first().waitFor();
  await Promise.all([logIn(ann, "ann", "demo"), logIn(bob, "bob", "demo")]);

  await eve.getByPlaceholder("Password").fill("abc");
  await press(eve, "Create");
  await ann.getByPlaceholder("Password").fill("wrong");
  await select(ann, "eve", "Join");
  await press(ann, "Join");
  await ann.getByText("You can't connect to this game").waitFor();
  await press(ann, "OK");
  await ann.getByPlaceholder("Password").fill("abc");
  await select(ann, "eve", "Join");
  await press(ann, "Join");
  await eve.getByText("ann", { exact: true }).first().waitFor();
  await press(eve, "Start");

  await bob.getByPlaceholder("Password").fill("abc");
  await select(bob, "eve", "Watch");
  await press(bob, "Watch");
  await bob.getByText("ann", { exact: true }).first().waitFor();

  await press(eve, "Chat");
  await eve.getByRole("textbox", { name: "Chat" }).fill("hello :)");
  await eve.keyboard.press("Enter");
  await press(ann, "Chat");
  await ann.getByText(/hello/).first().waitFor();
  await press(ann, "Chat");
  await press(eve, "Chat");

  const total = ann.getByText(/^Scoring \D?(?:[1-9]\d* : \d|\d+ : [1-9])/);
  await playUntil([eve, ann], () => total.first().isVisible());
  expect(app.errors).toEqual([]);

  // The host leaves; ann knows the table and takes it over.
  const lobby = eve.getByText("General Room").first();
  await playUntil([eve], async () => {
    await tryPress(eve, "New Game");
    return lobby.isVisible();
  });
  const chat = ann.getByRole("textbox", { name: "Chat" });
  /** A press that seems to have failed may still have counted, so what is seen decides. */
  const isChat = async (open: boolean): Promise<boolean> => {
    if ((await chat.isVisible()) !== open) await tryPress(ann, "Chat");
    await ann.waitForTimeout(1000);
    return (await chat.isVisible()) === open;
  };
  await playUntil([ann], () => isChat(true), modest);
  await ann.getByText("bob", { exact: true }).last().click();
  await press(ann, "Invite");
  await bob.getByText(/invites you/).waitFor();
  await press(bob, "Yes");
  // He leaves his place among the watchers and asks for a seat.
  const hasAsked = (): boolean =>
    app.games
      .online("bob")
      ?.table?.with("asker", "newcomer", "player")
      .some(({ name }) => name === "bob") === true;
  await expect.poll(hasAsked, { timeout: 30_000 }).toBe(true);
  expect(app.errors).toEqual([]);
});
