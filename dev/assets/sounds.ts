/** The sounds of the asset host: signals and effects, and the calls of every language. */
import { languageNames } from "../../src/translations/languages.ts";
import { effects } from "./effects.ts";
import { encodeMp3 } from "./mp3.ts";
import { speak } from "./speech.ts";
import { callNumbers, callText } from "./spoken-texts.ts";

const EFFECT_RATE = 44100;
/** A call's file has its number when a man speaks it, and so much more for a woman. */
const WOMAN = 100;

export const soundPaths: readonly string[] = [
  ...Object.keys(effects).map((name) => `Sound/${name}.mp3`),
  ...languageNames.flatMap((language) =>
    [0, WOMAN].flatMap((voice) => callNumbers.map((call) => `Sound/${language}/${call + voice}.mp3`)),
  ),
];

/** The MP3 file of a path such as "Sound/0.mp3" or "Sound/English/102.mp3"; nothing for any other path. */
export async function drawSound(path: string): Promise<Uint8Array | undefined> {
  if (!soundPaths.includes(path)) return undefined;
  const name = path.slice("Sound/".length, -".mp3".length);
  const effect = effects[name];
  if (effect) {
    const samples = Array.from({ length: effect.seconds * EFFECT_RATE }, (_, i) =>
      effect.wave(i / EFFECT_RATE),
    );
    return encodeMp3(samples, EFFECT_RATE);
  }

  const language = languageNames.find((known) => name.startsWith(`${known}/`));
  const number = Number(name.split("/")[1]);
  const text = language && (await callText(language, number % WOMAN));
  if (!text) return undefined;
  const { samples, sampleRate } = await speak(text, language, number > WOMAN ? "woman" : "man");
  return encodeMp3(samples, sampleRate);
}
