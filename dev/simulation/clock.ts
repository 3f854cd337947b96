/**
 * Time that passes only when the simulation lets it. Once this file is loaded, the timers and the date of the whole
 * process follow it, so a run takes no longer than its work does, and the same run always goes the same way.
 */
interface Timer {
  readonly id: number;
  at: number;
  /** Milliseconds between two steps; 0 for one step only. */
  readonly every: number;
  readonly step: () => void;
}

const timers = new Map<number, Timer>();
let now = Date.UTC(2026, 0, 1);
let lastId = 0;

function add(step: () => void, delay: number, every: number): number {
  timers.set(++lastId, { id: lastId, at: now + delay, every, step });
  return lastId;
}

Object.assign(globalThis, {
  setTimeout: (step: () => void, delay = 0) => add(step, delay, 0),
  setInterval: (step: () => void, every: number) => add(step, every, Math.max(1, every)),
  clearTimeout: (id: number) => timers.delete(id),
  clearInterval: (id: number) => timers.delete(id),
});
Date.now = () => now;

/** Lets everything go on that waits for nothing but its turn: ticks come after all that promises have to do. */
const settle = (): Promise<void> => new Promise((done) => process.nextTick(done));

function next(): Timer | undefined {
  let first: Timer | undefined;
  for (const timer of timers.values()) if (!first || timer.at < first.at) first = timer;
  return first;
}

export async function pass(milliseconds: number): Promise<void> {
  const end = now + milliseconds;
  // What comes from outside the process gets its turn only here.
  await new Promise((done) => setImmediate(done));
  for (let timer = next(); timer && timer.at <= end; timer = next()) {
    now = timer.at;
    if (timer.every > 0) timer.at += timer.every;
    else timers.delete(timer.id);
    timer.step();
    await settle();
  }
  now = end;
}

/** Since the simulation began. */
const began = now;
export const elapsed = (): number => now - began;
