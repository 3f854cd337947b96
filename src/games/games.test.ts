import { expect, test } from "vitest";
import { tableWindow } from "../app/testWindow.ts";
import { setDevice } from "../platform/device.memory.ts";
import { GetGameNumber } from "./installation.ts";
import { getVisibleGames } from "./visible.ts";

test("A build lists its games, and an installation has one number", async () => {
  const names = () => getVisibleGames().map(({ name }) => name);
  expect(names()).toHaveLength(9);
  setDevice({ query: "showAllGames=true", userAgent: "Mozilla Chrome/1 Safari/1 OPR/1" });
  expect(names()).toHaveLength(17);
  const number = await GetGameNumber();
  expect(number).toMatch(/^h5oall\d+$/);
  expect(await GetGameNumber()).toBe(number);
  setDevice({ query: "", userAgent: "" });
});

test.each([
  ["Belot4", "CB4", "1"],
  ["Bridge", "CBr1", "100"],
  ["Blato", "C358", "1"],
] as const)("Whoever joins a table of %s reads one line below the first bids", async (game, code, start) => {
  const { server, win } = await tableWindow(game, code);
  await server.send(`$|b|${start}|$|c|11|`);
  expect(win.m_info_bar.tableData).toHaveLength(1);
});
