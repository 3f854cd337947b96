import { afterAll, beforeAll, expect, test } from "vitest";
import { App, button, phone, placeOf, press } from "./app.ts";

let app: App;
beforeAll(async () => void (app = await App.start()));
afterAll(() => app.stop());

test("A finger that slips on a player's name shows his card, and one that moves sideways leaves nobody", async () => {
  const enter = async (user: string) => {
    const page = await app.visit(phone, { Options_sel_online: "Schnapsen (66)" });
    await page.getByPlaceholder("Username").fill(user);
    await page.getByPlaceholder("Password").fill("demo");
    await press(page, "LOG IN");
    return page;
  };
  const [ann, bob] = await Promise.all([enter("ann"), enter("bob")]);
  await press(ann, "Create");
  await bob.getByText("ann", { exact: true }).first().click();
  await press(bob, "Join");
  const name = ann.getByText("bob", { exact: true }).first();
  await name.waitFor();
  await press(ann, "Start");
  // The list of those who came has his name, too.
  await button(ann, "Start").waitFor({ state: "hidden" });

  const finger = await ann.context().newCDPSession(ann);
  await finger.send("Emulation.setTouchEmulationEnabled", { enabled: true });
  const move = async (from: number, to: number, y: number): Promise<void> => {
    await finger.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x: from, y }] });
    for (let step = 1; step <= 10; step++) {
      const x = from + ((to - from) * step) / 10;
      await finger.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: [{ x, y }] });
    }
    await finger.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
    await ann.waitForTimeout(1000);
  };
  const { x, y } = await placeOf(name);
  await move(x + 4, x + 10, y + 8);
  await ann.getByText("Country: Bulgaria").waitFor();
  expect(ann.frames().length).toBe(1);
  await press(ann, "Options");
  await ann.getByRole("switch", { name: "Show Pictures" }).click();
  await press(ann, "Close");
  await move(100, 100, 200);
  // It goes once it is not wanted.
  await ann.getByText("Country: Bulgaria").waitFor({ state: "hidden" });
  await move(100, phone.width - 100, 200);
  await press(ann, "Chat");
  const emote = await placeOf(button(ann, ":)"));
  for (let time = 0; time < 2; time++) await move(emote.x, phone.width - 10, emote.y + 10);
  expect(await name.isVisible()).toBe(true);
});
