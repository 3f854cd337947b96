import { expect, test, vi } from "vitest";
import { playSound } from "./sound.ts";

const { players, made } = vi.hoisted(() => ({ players: new Set<string>(), made: [] as string[] }));

vi.mock("expo-audio", () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: (address: string) => {
    players.add(address);
    made.push(address);
    return {
      duration: 1,
      play() {},
      pause() {},
      seekTo: async () => {},
      release: () => players.delete(address),
    };
  },
}));

test("Android's forty players are enough for any number of sounds; one that is often heard stays ready", () => {
  for (let call = 0; call < 100; call++) {
    playSound("card", 10);
    playSound(`call ${call}`, 10);
  }
  expect(players.size).toBeLessThan(40);
  expect(players).toContain("call 99");
  expect(made.filter((address) => address === "card")).toHaveLength(1);
});
