import loadEspeak from "@echogarden/espeak-ng-emscripten";
import type { LanguageName } from "../../src/translations/languages.ts";

const voices: Readonly<Record<LanguageName, string>> = {
  Arabic: "ar",
  Bulgarian: "bg",
  Croatian: "hr",
  Czech: "cs",
  Danish: "da",
  Dutch: "nl",
  English: "en",
  French: "fr",
  German: "de",
  Greek: "el",
  Hungarian: "hu",
  Italian: "it",
  Macedonian: "mk",
  Polish: "pl",
  Portuguese: "pt",
  Romanian: "ro",
  Russian: "ru",
  Serbian: "sr",
  Slovenian: "sl",
  Spanish: "es",
  Swedish: "sv",
  Turkish: "tr",
  Ukrainian: "uk",
};

type Speaker = "man" | "woman";

const speech = async () => new (await loadEspeak()).eSpeakNGWorker();
let started: ReturnType<typeof speech> | undefined;

export async function speak(
  text: string,
  language: LanguageName,
  speaker: Speaker,
): Promise<{ samples: Int16Array; sampleRate: number }> {
  const worker = await (started ??= speech());
  worker.set_voice(voices[language] + (speaker === "woman" ? "+f3" : ""));
  worker.set_rate(150);
  const samples: number[] = [];
  worker.synthesize(text, (chunk) => {
    // The memory behind a chunk is used again for the next one.
    if (chunk) samples.push(...new Int16Array(chunk));
    return 0;
  });
  return { samples: Int16Array.from(samples), sampleRate: worker.get_samplerate() };
}
