import type { Locator, Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { App, button, desktop, phone, placeOf, press, tryClick } from "./app.ts";
import { beloteHand, playCard, quick } from "./table.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

const habits = { ...quick, Options_sel_online: "Belote 4 Players" };

async function logIn(page: Page, user: string, password: string): Promise<void> {
  await page.getByPlaceholder("Username").fill(user);
  await page.getByPlaceholder("Password").fill(password);
  await press(page, "LOG IN");
  await page.getByText("General Room").first().waitFor();
}

/** Selects a table once it is listed; two quick taps would join it. */
async function select(page: Page, owner: string, action: string): Promise<void> {
  const choice = button(page, action);
  const choose = async (): Promise<boolean> => {
    await page.getByText(owner, { exact: true }).first().click();
    return choice.isEnabled();
  };
  await expect.poll(choose, { interval: 700 }).toBe(true);
}

/** Closes what is asked uppermost. The first bid on offer counts. */
async function answer(page: Page, bids: readonly string[]): Promise<boolean> {
  for (const name of ["Yes", "OK", ...bids]) {
    const offer = button(page, name);
    // A question may lie over it, which then comes first.
    if ((await offer.isVisible()) && (await offer.isEnabled()) && (await tryClick(offer))) return true;
  }
  return false;
}

/** Does what is asked, or plays any card that the table takes. */
async function move(page: Page): Promise<void> {
  if (await answer(page, ["Trumps", "Pass"])) return;
  await playCard(page, beloteHand);
}

/** Everybody plays on until it is so. A move may answer the very question that is waited for: each comes after a look. */
async function playUntil(players: readonly Page[], isSo: () => Promise<boolean>): Promise<void> {
  const end = Date.now() + 300_000;
  for (let turn = 0; !(await isSo()); turn++) {
    if (Date.now() > end) throw new Error("The table stands still");
    await move(players[turn % players.length]);
    await players[0].waitForTimeout(100);
  }
}

/** Scrolls up from the newest line, on a slow phone. Tells how far off the oldest one is once others stand above it. */
async function scrollUp(newest: Element): Promise<number> {
  let box = newest;
  while (box.scrollTop === 0 && box.parentElement) box = box.parentElement;
  const oldest = box.firstElementChild?.firstElementChild;
  box.scrollTop = 0;
  // Their place takes them some frames more.
  for (let frame = 0, more = 4; frame < 100 && more > 0; frame++) {
    await new Promise(requestAnimationFrame);
    for (const end = Date.now() + 120; Date.now() < end;);
    if (oldest?.previousElementSibling) more--;
  }
  if (!oldest?.previousElementSibling) throw new Error("No older lines have come");
  return oldest.getBoundingClientRect().top - box.getBoundingClientRect().top;
}

test("People meet in the lobby, play, chat, watch and take over a table", { timeout: 600_000 }, async () => {
  const [eve, ann, bob] = await Promise.all([desktop, phone, phone].map((size) => app.visit(size, habits)));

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

  const chat = ann.getByRole("textbox", { name: "Chat" });
  /** A bid lies over the chat, and over the button that opens and closes it. */
  const isChat = async (open: boolean): Promise<boolean> => {
    if (await answer(ann, ["Pass"])) return false;
    if ((await chat.isVisible()) === open) return true;
    await tryClick(button(ann, "Chat"));
    return false;
  };
  const patiently = { interval: 1000 };
  await press(bob, "Chat");
  await bob.getByRole("textbox", { name: "Chat" }).fill("hello ");
  // He writes on while something is told, and Escape closes it.
  app.games.online("bob")?.send("T", "a word to all");
  const word = bob.getByText("a word to all");
  await word.waitFor();
  await bob.keyboard.type("there ");
  await bob.keyboard.press("Escape");
  await word.waitFor({ state: "hidden" });
  await press(bob, ":)");
  await bob.keyboard.press("Enter");
  await expect.poll(() => isChat(true), patiently).toBe(true);
  await ann.getByText(/there/).first().waitFor();
  // The history follows the newest line, also when there are more than it draws.
  const say = (line: string) => app.games.online("ann")?.send("S", `bob : ${line}`);
  for (let line = 1; line <= 150; line++) say(`line ${line}`);
  await ann.getByText("line 150").first().waitFor();
  say("the newest");
  const top = async (line: Locator) => (await placeOf(line)).y;
  const newest = ann.getByText("the newest").first();
  await expect.poll(async () => (await top(chat)) - (await top(newest)), patiently).toBeGreaterThan(15);
  expect(Math.abs(await newest.evaluate(scrollUp))).toBeLessThan(20);
  await expect.poll(() => isChat(false), patiently).toBe(true);

  const total = ann.getByText(/^Scoring \D?(?:[1-9]\d* : \d|\d+ : [1-9])/);
  await playUntil([eve, ann], () => total.first().isVisible());
  expect(app.errors).toEqual([]);

  // The host leaves; ann knows the table and takes it over.
  const lobby = eve.getByText("General Room").first();
  await playUntil([eve], async () => {
    await tryClick(button(eve, "New Game"));
    return lobby.isVisible();
  });
  const invitation = bob.getByText(/invites you/);
  const isInvited = async (): Promise<boolean> => {
    if (await invitation.isVisible()) return true;
    if (await isChat(true)) {
      await tryClick(ann.getByText("bob", { exact: true }).last());
      await tryClick(button(ann, "Invite"));
    }
    return false;
  };
  await expect.poll(isInvited, patiently).toBe(true);
  // A box takes no tap in its first moment.
  const isAnswered = async (): Promise<boolean> => {
    await tryClick(button(bob, "Yes"));
    return !(await invitation.isVisible());
  };
  await expect.poll(isAnswered, patiently).toBe(true);
  await expect.poll(() => isChat(false), patiently).toBe(true);
  await playUntil([ann, bob], () => button(bob, "Pass").isVisible());
  expect(app.errors).toEqual([]);
});
