import { expect, test } from "vitest";
import { languageNames } from "../../src/translations/languages.ts";
import { drawSound, soundPaths } from "./sounds.ts";
import { speak } from "./speech.ts";

/** Walks from frame to frame, which only works in a sound file that is whole; gives its length in seconds. */
function lengthOfMp3(file: Uint8Array): number {
  let seconds = 0;
  let place = 0;
  while (place < file.length) {
    const [sync = 0, version = 0, rates = 0] = file.subarray(place, place + 3);
    expect([sync, version & 0xe6]).toEqual([0xff, 0xe2]);
    const full = (version & 0x08) !== 0;
    const bitRates = full
      ? [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320]
      : [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];
    const sampleRate = ([44100, 48000, 32000][(rates >> 2) & 3] ?? 0) / (full ? 1 : 2);
    const samples = full ? 1152 : 576;
    seconds += samples / sampleRate;
    place +=
      Math.floor((samples / 8) * ((1000 * (bitRates[rates >> 4] ?? 0)) / sampleRate)) + ((rates >> 1) & 1);
  }
  expect(place).toBe(file.length);
  return seconds;
}

test.each([
  { path: "Sound/0.mp3", shortest: 0.1, longest: 0.3 },
  { path: "Sound/effects/deal.mp3", shortest: 0.5, longest: 1 },
  { path: "Sound/English/2.mp3", shortest: 0.3, longest: 1 },
  { path: "Sound/Bulgarian/177.mp3", shortest: 0.6, longest: 2 },
])("$path is a sound of sensible length", async ({ path, shortest, longest }) => {
  const seconds = lengthOfMp3((await drawSound(path)) ?? new Uint8Array());
  expect(seconds).toBeGreaterThan(shortest);
  expect(seconds).toBeLessThan(longest);
});

// The speech program keeps its last voice when it does not know a name.
test("every language speaks with a man's and a woman's voice of its own", async () => {
  const spoken = new Set<string>();
  for (const language of languageNames)
    for (const speaker of ["man", "woman"] as const)
      spoken.add((await speak("77", language, speaker)).samples.join());
  expect(spoken.size).toBe(2 * languageNames.length);
});

test.each(["Sound/1.mp3", "Sound/English/14.mp3", "Sound/Latin/2.mp3", "Sound/../secret.mp3", "0.mp3"])(
  "there is no %s",
  async (path) => {
    expect(await drawSound(path)).toBeUndefined();
    expect(soundPaths).not.toContain(path);
  },
);
