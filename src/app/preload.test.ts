import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { prefetched, setPictureAnswer } from "../platform/pictures.memory.ts";
import { items } from "../platform/storage.memory.ts";
import { preload } from "./preload.ts";
import { CalculateScale } from "./scale.ts";

beforeEach(() => {
  items.clear();
  prefetched.length = 0;
});

test.each([
  [835, 512, "files_1.0", 120],
  [1252.5, 768, "files_1.5", 120],
  [1280, 800, "files_2.0", 66],
])("a window of %i × %i fetches its pictures from %s", async (width, height, folder, count) => {
  CalculateScale(width, height, false);
  await preload();
  expect(prefetched).toHaveLength(count);
  expect(new Set(prefetched).size).toBe(count);
  for (const picture of ["cards/cards_1/114.gif", "cards/back_1/9.gif", "backgammon/dice/1/_6.png"])
    expect(prefetched).toContainEqual(expect.stringMatching(`/${folder}/${picture}$`));
});

test("neither a missing nor a stalled picture keeps the app from starting", async () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    setPictureAnswer(() => Promise.resolve());
  });
  setPictureAnswer(() => Promise.reject(new Error("404")));
  await preload();
  expect(warn).toHaveBeenCalledOnce();

  setPictureAnswer(() => new Promise(() => {}));
  const started = vi.fn();
  void preload().then(started);
  await vi.advanceTimersByTimeAsync(14_999);
  expect(started).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(started).toHaveBeenCalled();
});
