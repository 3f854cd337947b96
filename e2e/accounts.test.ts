import type { Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { App, desktop, phone, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterEach(() => app.leave());
afterAll(() => app.stop());

const lobby = (page: Page) => page.getByText("General Room").first();

/** Presses a provider's button and answers its page. */
async function signIn(page: Page, provider: string, answer: string): Promise<void> {
  const opened = page.waitForEvent("popup");
  await press(page, provider);
  const popup = await opened;
  const closed = popup.waitForEvent("close");
  await popup.getByRole("link", { name: answer }).click();
  await closed;
}

test("Google and Facebook lead into the lobby, once somebody says who he is", async () => {
  const page = await app.visit(phone);
  await signIn(page, "Facebook", "Cid Blocked");
  // The browser tells of it, too.
  await expect.poll(() => app.errors.length).toBe(2);
  expect(app.errors.splice(0).join()).toContain("ERROR GETTING DATA FROM FACEBOOK");
  await signIn(page, "Google", "Cancel");
  await signIn(page, "Google", "Bo");
  await lobby(page).waitFor();
  await press(page, "Exit");
  await page.getByText("PLAY NOW").waitFor();
  await press(page, "Google");
  await lobby(page).waitFor();
  await press(page, "Exit");
  await signIn(page, "Facebook", "Ann Summer");
  await page
    .getByText(/^annsu\d/)
    .first()
    .waitFor();
  expect(app.errors).toEqual([]);
});

test("A newcomer registers, logs in and deletes his account", async () => {
  const page = await app.visit(desktop);
  await page.getByRole("link", { name: "Register" }).press("Enter");
  await page.getByPlaceholder("Email").click();
  // As fast as the page takes it.
  for (const typed of ["dan@example.org", "ann", "secret"]) {
    await page.keyboard.type(typed);
    await page.keyboard.press("Enter");
  }
  await page.getByText("This User name is not free").waitFor();
  await press(page, "OK");
  await page.getByPlaceholder("Username").fill("dan");
  await press(page, "Register");
  await page.getByText("The registration is successful").waitFor();
  await press(page, "OK");
  await press(page, "LOG IN");
  await lobby(page).waitFor();

  await press(page, "Delete Profile");
  await press(page, "Yes");
  const password = page.getByPlaceholder("* Password");
  expect(await password.getAttribute("autocomplete"), "No browser fills it in").toBe("new-password");
  await password.fill("secret");
  await press(page, "Confirm");
  await press(page, "LOG IN");
  await page.getByText("Invalid username or password!").waitFor();
  expect(app.errors).toEqual([]);
});
