import { afterEach, expect, test, vi } from "vitest";
import { failStorage } from "../platform/storage.memory.ts";
import { addToHistory } from "./history.ts";
import { _ttoi, IntToString } from "./numbers.ts";
import { countUp, GetProfileInt, GetProfileString, WriteProfileInt, WriteProfileString } from "./profile.ts";

afterEach(() => void vi.restoreAllMocks());

test("Only a value that was never written or was removed is the default", async () => {
  await WriteProfileString("name", "");
  await WriteProfileInt("speed", 7.5);
  expect(await GetProfileString("name", "Player1")).toBe("");
  expect(await GetProfileInt("speed", 1)).toBe(8);
  await WriteProfileInt("speed", null);
  expect(await GetProfileInt("speed", 1)).toBe(1);
});

test("A broken store is logged, and the app goes on with defaults", async () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  failStorage(new Error("full"));
  await WriteProfileString("name", "ann");
  expect(await GetProfileString("name", "Player1")).toBe("Player1");
  expect(log).toHaveBeenCalledTimes(2);
  failStorage(undefined);
});

test("Finished matches and counts are kept when the store can't be read for a moment", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  await WriteProfileInt("played", 5);
  const end = (match: string) => Promise.all([addToHistory("Ludo", match, true), countUp("played")]);
  await end("first");
  failStorage(new Error("busy"));
  const second = end("second");
  failStorage(undefined);
  await second;
  await end("third");
  expect(await GetProfileString("Ludo", "")).toBe("firstw;thirdw;");
  expect(await GetProfileInt("played", 0)).toBe(7);
});

test("Numbers of the wire are whole decimal texts", () => {
  expect(["", " 12 ", "2.5", "1e3"].map(_ttoi)).toEqual([0, 12, 2.5, 1000]);
  for (const text of ["-", "12a", "0x10", "1e999", "Infinity", null]) expect(_ttoi(text)).toBeNaN();
  expect([2.5, -2.5, -0.2, null].map(IntToString)).toEqual(["3", "-3", "0", "0"]);
});
