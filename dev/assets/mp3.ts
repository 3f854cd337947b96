import { Mp3Encoder } from "@breezystack/lamejs";

/** Loud sounds and soft ones are all brought to the same peak. */
const PEAK = 29000;

export function encodeMp3(samples: ArrayLike<number>, sampleRate: number): Uint8Array {
  let loudest = 1e-9;
  for (let i = 0; i < samples.length; i++) loudest = Math.max(loudest, Math.abs(samples[i] ?? 0));
  const even = Int16Array.from(samples, (sample) => (sample / loudest) * PEAK);

  const encoder = new Mp3Encoder(1, sampleRate, sampleRate > 24000 ? 96 : 48);
  // The encoder hands out signed bytes, whatever its types say.
  return Buffer.concat([encoder.encodeBuffer(even), encoder.flush()].map((part) => Buffer.from(part)));
}
