import { expect, test, vi } from "vitest";

test("a sound that is heard again isn't cut short by the end of the last time, though Firefox starts it twice", async () => {
  vi.useFakeTimers();
  const sound = { currentTime: 0, onplaying: () => {}, play: async () => {}, pause: vi.fn() };
  vi.stubGlobal("addEventListener", () => {});
  vi.stubGlobal("Audio", function Audio() {
    return sound;
  });
  const { playSound } = await import("./sound.web.ts");
  const play = (): void => {
    playSound("card", 3000);
    sound.onplaying();
    sound.onplaying();
  };
  play();
  vi.advanceTimersByTime(2900);
  play();
  vi.advanceTimersByTime(2900);
  expect(sound.pause).not.toHaveBeenCalled();
  vi.advanceTimersByTime(100);
  expect(sound.pause).toHaveBeenCalledOnce();
});
