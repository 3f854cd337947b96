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
  [835, 512],
  [1280, 800],
])(
  "a window of %i × %i fetches the cards and dice that tables draw, and no others",
  async (width, height) => {
    CalculateScale(width, height, false);
    await preload();
    expect(prefetched).toHaveLength(66);
    expect(new Set(prefetched).size).toBe(66);
    for (const picture of ["cards/cards_1/114.gif", "cards/back_1/9.gif", "backgammon/dice/1/_6.png"])
      expect(prefetched).toContainEqual(expect.stringMatching(`/files_2.0/${picture}$`));
  },
);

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
