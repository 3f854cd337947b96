/** The effects, each a function of the time in seconds; the loudness does not matter. */
type Wave = (time: number) => number;

interface Effect {
  readonly seconds: number;
  readonly wave: Wave;
}

const sum =
  (...waves: readonly Wave[]): Wave =>
  (time) =>
    waves.reduce((total, wave) => total + wave(time), 0);

const at =
  (start: number, gain: number, wave: Wave): Wave =>
  (time) =>
    time < start ? 0 : gain * wave(time - start);

/** A fixed series of values from -1 to 1, so that every run gives the same files. */
const chance = (index: number): number => {
  const value = Math.sin(index * 12.9898 + 4.1) * 43758.5453;
  return 2 * (value - Math.floor(value)) - 1;
};

/** A hiss that has little above half of that frequency and dies away. */
const hiss =
  (frequency: number, decay: number, seed = 0): Wave =>
  (time) => {
    const step = Math.floor(time * frequency);
    const part = time * frequency - step;
    const value = chance(step + seed * 7919) * (1 - part) + chance(step + 1 + seed * 7919) * part;
    return value * Math.exp(-time / decay);
  };

/** What a struck body sounds like: its own tones, each dying away. */
const struck = (...tones: readonly (readonly [frequency: number, decay: number, gain: number])[]): Wave =>
  sum(
    ...tones.map(
      ([frequency, decay, gain]): Wave =>
        (time) =>
          gain * Math.sin(2 * Math.PI * frequency * time) * Math.exp(-time / decay),
    ),
  );

/** A round tone without a click at its start or end. */
const tone =
  (frequency: number, seconds: number): Wave =>
  (time) => {
    if (time > seconds) return 0;
    const phase = 2 * Math.PI * frequency * time;
    const swell = Math.min(1, time / 0.008, (seconds - time) / 0.02);
    return swell * Math.exp((-2.5 * time) / seconds) * (Math.sin(phase) + 0.18 * Math.sin(2 * phase));
  };

const wood = (pitch: number): Wave =>
  sum(
    struck([870 * pitch, 0.016, 1], [1930 * pitch, 0.009, 0.6], [3150 * pitch, 0.005, 0.35]),
    at(0, 0.5, hiss(9000, 0.002)),
  );

const coin = (pitch: number): Wave =>
  struck(
    [3120 * pitch, 0.09, 0.6],
    [4870 * pitch, 0.07, 0.5],
    [7260 * pitch, 0.04, 0.4],
    [1650 * pitch, 0.03, 0.2],
  );

const flick = (seed: number): Wave => sum(hiss(14000, 0.007, seed), at(0, 0.6, hiss(3500, 0.004, seed + 50)));

const hop: Wave = (time) => {
  if (time > 0.13) return 0;
  const phase = 2 * Math.PI * (300 * time + 1500 * time * time);
  return Math.sin(phase) * Math.sin((Math.PI * time) / 0.13);
};

const repeat = (count: number, wave: (index: number) => Wave): Wave =>
  sum(...Array.from({ length: count }, (_, index) => wave(index)));

/** By the name of their file. */
export const effects: Readonly<Record<string, Effect>> = {
  "0": { seconds: 0.15, wave: wood(1) },
  dice: {
    seconds: 0.8,
    wave: repeat(12, (i) =>
      at(0.055 * i + 0.014 * chance(i + 3) + 0.014, 1 - 0.06 * i, wood(1.35 + 0.3 * chance(i))),
    ),
  },
  connect: { seconds: 0.7, wave: sum(tone(659.3, 0.35), at(0.14, 0.9, tone(880, 0.5))) },
  no_time: { seconds: 0.4, wave: sum(tone(988, 0.13), at(0.19, 1, tone(988, 0.13))) },
  moveok: { seconds: 0.25, wave: sum(hop, at(0.12, 0.7, wood(0.6))) },
  showok: { seconds: 0.3, wave: tone(784, 0.25) },
  "effects/deal": {
    seconds: 0.8,
    wave: repeat(14, (i) => at(0.05 * i + 0.008 * (chance(i) + 1), 0.7 + 0.3 * chance(i + 20), flick(i))),
  },
  "effects/card": {
    seconds: 0.2,
    wave: sum(
      flick(1),
      at(0.003, 0.8, struck([165, 0.03, 1], [310, 0.02, 0.5])),
      at(0.002, 0.8, hiss(5000, 0.018)),
    ),
  },
  "effects/win_money": {
    seconds: 1,
    wave: repeat(9, (i) =>
      at(0.075 * i + 0.02 * (chance(i) + 1), 1 - 0.07 * i, coin(1 + 0.16 * chance(i + 5))),
    ),
  },
};
