import { expect, test, vi } from "vitest";
import { onlineWindow, pass, testWindow } from "./testWindow.ts";

test("the first tick opens the login screen, and later ones do not", async () => {
  const { win } = await testWindow();
  expect(win.m_main.language).toBe("English");
  expect(win.m_con.shown).toBe(true);
  win.dialogs.closeAllDialogs();
  await pass(3000);
  expect(win.m_con.shown).toBe(false);
});

test("each timer has its pace, and a new one takes the place of the old", async () => {
  const { win } = await testWindow();
  const table = await win.open("OKEY");
  const ticks = ([1, 2, 3, 4, 7] as const).map((n) => vi.spyOn(table, `Timer${n}`));
  const countFor = async (milliseconds: number) => {
    for (const tick of ticks) tick.mockClear();
    await pass(milliseconds);
    return ticks.map((tick) => tick.mock.calls.length);
  };
  expect(await countFor(6000)).toEqual([600, 6, 6, 4, 0]);
  table.OP = true;
  win.timers.SetTimer(2, 500);
  win.timers.SetTimer(2, 500);
  win.timers.KillTimer(3);
  expect(await countFor(6000)).toEqual([600, 12, 0, 4, 6]);
});

test("a failed step does not stop its timer", async () => {
  const { win } = await testWindow();
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const Timer3 = vi.spyOn(await win.open("OKEY"), "Timer3").mockRejectedValueOnce("broken");
  await pass(2000);
  expect(log.mock.calls).toEqual([["Catch Error Timer3", "broken"]]);
  expect(Timer3).toHaveBeenCalledTimes(2);
});

test("an online game pings each minute, once the last ping has come back", async () => {
  const { win, server } = await onlineWindow();
  const pings = () => server.take().filter((text) => text.startsWith("J|"));
  await pass(60_000);
  expect(pings()).toEqual([]);
  (await win.open("OKEY")).OP = true;
  await pass(120_000);
  const [ping, ...others] = pings();
  expect(ping).toMatch(/^J\|\d{13}\|$/);
  expect(others).toEqual([]);
  await server.send(ping.replace("J", "H"));
  await pass(60_000);
  expect(pings()).toHaveLength(1);
});

test("in the background a message lays out the whole deal, and a deal that stands still ends", async () => {
  const { win, server } = await onlineWindow();
  const table = await win.open("OKEY");
  let cards = 30;
  const Timer1 = vi.spyOn(table, "Timer1").mockImplementation(async () => {
    cards--;
  });
  vi.spyOn(table, "dealing").mockImplementation(() => cards > 0);
  win.setActive(false);
  server.sockets[0].message("N|1|");
  await pass(0);
  expect(cards).toBe(0);

  cards = Number.POSITIVE_INFINITY;
  Timer1.mockClear();
  server.sockets[0].message("N|1|");
  await pass(0);
  expect(Timer1).toHaveBeenCalledTimes(2001);
});

test("the move clock runs as fast in the background as anywhere, however much comes", async () => {
  const { win, server } = await onlineWindow();
  const table = await win.open("OKEY");
  table.OP = true;
  win.setActive(false);
  for (let second = 1; second <= 20; second++) {
    server.sockets[0].message("N|1|");
    await pass(1000);
  }
  expect(table.online_timer).toBe(table.online_timer_time - 20);
  table.online_timer = 1;
  vi.setSystemTime(Date.now() + 60_000);
  server.sockets[0].message("N|1|");
  expect(table.online_timer, "It stops at 0").toBe(0);
});
