/** Measures the built page in Chromium with a slow processor, and the computer player: `npm run bench`. */
import { readFile } from "node:fs/promises";
import { brotliCompressSync } from "node:zlib";
import type { CDPSession, Page } from "playwright-core";
import { createViteServer } from "vitest/node";
import { App, phone, press } from "../e2e/app.ts";
import { playDeals } from "../src/games/belote/ai/deals.fixture.ts";
import type { Played } from "../src/games/tabla/ai/selfPlay.fixture.ts";
import { bidDeals } from "../src/games/bridge/ai/bidding/auctions.fixture.ts";
import { playDeals as playBridge } from "../src/games/bridge/ai/play/deals.fixture.ts";

const SLOWED = 4;
/** That the computers play against each other. */
const DEALS = 20_000;
/** 10 Mbit a second, in bytes. */
const LINE = { offline: false, latency: 20, downloadThroughput: 1_250_000, uploadThroughput: 1_250_000 };

const tell = (what: string, value: string): void => console.log(`${what.padEnd(46)}${value}`);
const inMs = (time: number): string => `${time.toFixed(0)} ms`;

async function slowPage(app: App): Promise<{ page: Page; session: CDPSession }> {
  const context = await app.browser.newContext({ viewport: phone, locale: "en-US" });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWED });
  await session.send("Network.enable");
  await session.send("Network.emulateNetworkConditions", LINE);
  return { page, session };
}

/** From the first byte to the login screen, less what the pictures of the first table take. */
async function visit(app: App, page: Page): Promise<{ all: number; script: number }> {
  const start = performance.now();
  await page.goto(app.address);
  await page.getByText("PLAY NOW").waitFor();
  const all = performance.now() - start;
  const pictures = await page.evaluate(() => {
    const loads = performance
      .getEntriesByType("resource")
      .filter(({ name }) => name.includes("/assets/files_"));
    const end = Math.max(0, ...loads.map(({ startTime, duration }) => startTime + duration));
    return end - Math.min(end, ...loads.map(({ startTime }) => startTime));
  });
  return { all, script: all - pictures };
}

async function scriptSize(): Promise<string> {
  const folder = new URL("../dist/web/", import.meta.url);
  const page = await readFile(new URL("index.html", folder), "utf8");
  const names = [...page.matchAll(/<script src="\/([^"]+)"/g)].map(([, name]) => name);
  const sizes = await Promise.all(
    names.map(async (name) => brotliCompressSync(await readFile(new URL(name, folder))).length),
  );
  return `${(sizes.reduce((sum, size) => sum + size, 0) / 1024).toFixed(0)} KB`;
}

/** Frames a second and the share of the processor over some seconds. */
async function frames(page: Page, session: CDPSession): Promise<{ perSecond: number; busy: number }> {
  const taskTime = async (): Promise<number> => {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0;
  };
  await session.send("Performance.enable");
  const before = await taskTime();
  const seconds = 5;
  const count = await page.evaluate(async (time) => {
    let drawn = 0;
    const end = performance.now() + 1000 * time;
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      drawn++;
    }
    return drawn;
  }, seconds);
  return { perSecond: count / seconds, busy: ((await taskTime()) - before) / seconds };
}

const load = ({ perSecond, busy }: Awaited<ReturnType<typeof frames>>): string =>
  `${perSecond.toFixed(1)} frames a second, processor ${(100 * busy).toFixed(0)} %`;

async function memory(session: CDPSession): Promise<number> {
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  return usedSize / 1024 / 1024;
}

async function playBelote(page: Page): Promise<void> {
  await press(page, "Local Game");
  await press(page, "Belote");
  await press(page, "Local Game");
}

/** A list as it is on a busy evening: 2,000 tables, fifty changes a second. */
async function fillLobby(app: App, page: Page): Promise<{ shown: number; stop: () => void }> {
  await page.getByPlaceholder("Username").fill("ann");
  await page.getByPlaceholder("Password").fill("demo");
  await press(page, "LOG IN");
  await page.getByText("General Room").first().waitFor();
  const user = app.games.online("ann");
  if (!user) throw new Error("ann is not at the server");
  const game = await page.evaluate(() => localStorage.getItem("Options_sel_online") ?? "Bridge Rubber");
  const table = (i: number): string[] => {
    const people = 1 + (i % 4);
    const rating = String(1000 + ((37 * i) % 900));
    const others = `guest${i}, other${i}, Computer`;
    return [`player${i}`, game, `${people}/4`, "Play", rating, "1", "0", "General Room", others, "-"];
  };
  const start = performance.now();
  for (let i = 0; i < 2000; i++) user.send("C", ...table(i));
  await page.getByText("player3", { exact: true }).waitFor();
  const shown = performance.now() - start;

  let changes = 0;
  const timer = setInterval(() => {
    changes++;
    const [owner, ...rest] = table((7919 * changes) % 2000);
    rest[1] = `${1 + (changes % 4)}/4`;
    user.send("D", owner, ...rest);
    if (changes % 10 === 0) user.send("N", String(5000 + changes));
  }, 20);
  return { shown, stop: () => clearInterval(timer) };
}

/** The frames while a user looks through the tables, and how long one takes to be selected. */
async function chooseTable(page: Page, session: CDPSession) {
  const tables = page.getByText(/^player\d+$/);
  await tables.first().hover();
  const wheel = setInterval(() => void page.mouse.wheel(0, 200), 50);
  const scrolling = await frames(page, session);
  clearInterval(wheel);
  await page.mouse.wheel(0, -1_000_000);
  await page.waitForTimeout(1000);
  const start = performance.now();
  await tables.first().click();
  await page.getByRole("button", { name: "Watch", exact: true, disabled: false }).waitFor();
  return { scrolling, tap: performance.now() - start };
}

/** While somebody bids, only his dialog takes taps. */
async function leave(page: Page): Promise<void> {
  const first = page.getByText("PLAY NOW");
  while (!(await first.isVisible())) {
    const isBidding = await page.getByRole("button", { name: "Pass", exact: true }).isVisible();
    await press(page, isBidding ? "Pass" : "New Game");
    await page.waitForTimeout(200);
  }
}

const backgammon = [
  { name: "Backgammon", variant: 0, games: 100 },
  { name: "Tapa", variant: 1, games: 100 },
  { name: "Gulbara", variant: 2, games: 10 },
];

/** How long the computer thinks in the slow browser, which takes its scripts as they are written. */
async function thinkSlowly(app: App): Promise<void> {
  const scripts = await createViteServer({ configFile: false, logLevel: "error", server: { port: 0 } });
  try {
    await scripts.listen();
    const { page } = await slowPage(app);
    // Any file will do for a page.
    await page.goto(`${scripts.resolvedUrls?.local[0]}package.json`);
    for (const { name, variant, games } of backgammon) {
      const { longest, longestStep } = await page.evaluate<Played>(
        `import("/src/games/tabla/ai/selfPlay.fixture.ts").then((play) => play.playGames(${variant}, ${games}))`,
      );
      tell(`Longest decision in ${name}`, `${inMs(longest)}, in steps of at most ${inMs(longestStep)}`);
    }
  } finally {
    await scripts.close();
  }
}

const app = await App.start();
try {
  tell("Script of the first screen, compressed", await scriptSize());
  // The server draws each picture once; that is not the visitor's time.
  await (await app.visit(phone)).close();

  const { page, session } = await slowPage(app);
  const first = await visit(app, page);
  tell(
    "Login screen, first visit",
    `${inMs(first.script)} and ${inMs(first.all - first.script)} for the pictures`,
  );
  const second = await visit(app, page);
  tell("Login screen, second visit", inMs(second.all));

  await playBelote(page);
  tell("While cards fly", load(await frames(page, session)));

  await leave(page);
  const before = await memory(session);
  for (let game = 0; game < 10; game++) {
    await playBelote(page);
    await page.waitForTimeout(1000);
    await leave(page);
  }
  tell("Memory after ten games", `${(await memory(session)).toFixed(1)} MB, before ${before.toFixed(1)} MB`);

  const lobby = await fillLobby(app, page);
  tell("2,000 tables in the lobby", inMs(lobby.shown));
  tell("While they change", load(await frames(page, session)));
  const { scrolling, tap } = await chooseTable(page, session);
  tell("While somebody scrolls through them", load(scrolling));
  tell("A tap on one of them", inMs(tap));
  lobby.stop();

  await thinkSlowly(app);
} finally {
  await app.stop();
}

for (const [name, play] of [
  ["Belote deals", playDeals],
  ["Bridge auctions", bidDeals],
  ["Bridge deals", playBridge],
] as const) {
  const { time, longest } = play(DEALS);
  tell(`${name} of the computer a second`, (DEALS / (time / 1000)).toFixed(0));
  tell("Its longest decision", `${longest.toFixed(2)} ms`);
}
