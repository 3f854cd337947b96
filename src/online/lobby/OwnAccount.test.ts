import { expect, test } from "vitest";
import { pass } from "../../app/testWindow.ts";
import { items } from "../../platform/storage.memory.ts";
import { inLobby } from "./lobby.fixture.ts";
import { vipTimeText } from "./OwnAccount.ts";

test.each([
  [0, "Time Left: 0 h. and 0 min."],
  [100, "Time Left: 1 h. and 40 min."],
  [1500, "Time Left: 1 day and 1 h."],
  [150_000, "Time Left: 104 days"],
])("%i minutes of VIP time", (minutes, text) => {
  expect(vipTimeText(minutes)).toBe(text);
});

test("VIP time can be bought until it lasts a year", async () => {
  const { win, lobby, server } = await inLobby();
  const { account } = lobby;
  expect(account.ShowAddPic()).toBe(false);
  await server.send("L|525600|");
  expect(account.ShowAddPic()).toBe(false);
  await server.send("L|525599|");
  expect(account.ShowAddPic()).toBe(true);
  expect(Number(items.get("Options_time_left"))).toBeGreaterThan(Date.now() + 525_598 * 60_000);

  const buy = async () => {
    void account.Add30DaysVip();
    await pass();
    win.m_yesnochips.OnOk();
    await pass();
    return server.take();
  };
  await server.send("X|1500|ann|5000|5000|");
  // The price is not known yet.
  expect(await buy()).toEqual([]);
  await server.send("R|vip_price=5000;|");
  expect(await buy()).toEqual(["*|R|ann|"]);
  await server.send("X|1500|ann|4999|4999|");
  expect(await buy()).toEqual([]);
});
