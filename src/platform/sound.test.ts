import { expect, test, vi } from "vitest";
import { setDevice } from "./device.memory.ts";
import { playSound } from "./sound.ts";

const { players, fetched, starts } = vi.hoisted(() => ({
  players: new Set<{ currentTime: number }>(),
  fetched: [] as string[],
  /** Where in its sound a player was when it was told to play. */
  starts: [] as number[],
}));

vi.mock("expo-audio", () => ({
  setAudioModeAsync: async () => {},
  preload: async (address: string) => {
    fetched.push(address);
    if (address === "lost") throw new Error("No network");
  },
  createAudioPlayer: () => {
    const player = {
      duration: 1,
      currentTime: 0,
      play: () => starts.push(player.currentTime),
      pause() {},
      replace() {},
      seekTo: async (seconds: number) => {
        await new Promise(setImmediate);
        player.currentTime = seconds;
      },
      release: () => players.delete(player),
    };
    players.add(player);
    return player;
  },
}));

setDevice({ platformName: "android" });

const timesFetched = (address: string): number => fetched.filter((other) => other === address).length;

test("Android's forty players are enough for any number of sounds; one that is often heard stays ready", () => {
  for (let call = 0; call < 100; call++) {
    playSound("card", 10);
    playSound(`call ${call}`, 10);
  }
  expect(players.size).toBeLessThan(40);
  expect(timesFetched("call 99")).toBe(1);
  expect(timesFetched("card")).toBe(1);
});

test("a sound that made room for others is not fetched again", async () => {
  for (let call = 0; call < 40; call++) playSound(`word ${call}`, 10);
  await new Promise(setImmediate);
  playSound("word 0", 10);
  expect(timesFetched("word 0")).toBe(1);
});

test("a sound that could not be fetched is asked for anew", async () => {
  for (const times of [1, 2]) {
    playSound("lost", 10);
    await vi.waitFor(() => expect(timesFetched("lost")).toBe(times));
    await new Promise(setImmediate);
  }
});

test("a sound that is heard again starts at its beginning", async () => {
  starts.length = 0;
  playSound("call", 10);
  playSound("call", 10);
  // It stood there still, and may be on its way: nothing was sought.
  expect(starts).toEqual([0, 0]);
  for (const player of players) player.currentTime = 1;
  playSound("call", 10);
  await vi.waitFor(() => expect(starts).toEqual([0, 0, 0]));
});
