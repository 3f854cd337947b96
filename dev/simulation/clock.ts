/**
 * Time that passes only when the simulation lets it. Once this file is loaded, the timers and the date of the whole
 * process follow it, so a run takes no longer than its work does, and the same run always goes the same way.
 */
interface Timer {
  at: number;
  /** Milliseconds between two steps; 0 for one step only. */
  readonly every: number;
  readonly step: () => void;
}

const timers = new Map<number, Timer>();
let now = Date.UTC(2026, 0, 1);
let lastId = 0;

function add(step: () => void, delay: number, every: number): number {
  timers.set(++lastId, { at: now + delay, every, step });
  return lastId;
}

Object.assign(globalThis, {
  setTimeout: (step: () => void, delay = 0) => add(step, delay, 0),
  setInterval: (step: () => void, every: number) => add(step, every, Math.max(1, every)),
  clearTimeout: (id: number) => timers.delete(id),
  clearInterval: (id: number) => timers.delete(id),
});
Date.now = () => now;

/** Lets everything go on that waits for nothing but its turn. */
const settle = (): Promise<void> => new Promise((done) => setImmediate(done));

function next(): [id: number, timer: Timer] | undefined {
  let first: [number, Timer] | undefined;
  for (const entry of timers) if (!first || entry[1].at < first[1].at) first = entry;
  return first;
}

export async function pass(milliseconds: number): Promise<void> {
  const end = now + milliseconds;
  await settle();
  for (let first = next(); first && first[1].at <= end; first = next()) {
    const [id, timer] = first;
    now = timer.at;
    if (timer.every > 0) timer.at += timer.every;
    else timers.delete(id);
    timer.step();
    await settle();
  }
  now = end;
}

/** Since the simulation began. */
const began = now;
export const elapsed = (): number => now - began;
