import { spawnSync } from "node:child_process";
import { findChromium } from "./chromium.ts";

/** Everything that has to hold before a change goes out, the quickest first. */
const steps = [
  ["Types, lint and format", "npm run check"],
  ["Tests", "vitest run --project unit --project drawings"],
  ["Web", "npm run build:web"],
  ["Phones", "npm run build:phones"],
  ["On phones", "vitest run --project phones"],
] as const;
const inBrowser = ["In the browser", "vitest run --project browser"] as const;

// The tests play at the development server, whatever addresses a file .env gives to the builds.
const env = { ...process.env, EXPO_NO_DOTENV: "1" };

const browser = findChromium();
for (const [name, command] of browser ? [...steps, inBrowser] : steps) {
  console.log(`\n— ${name}: ${command}`);
  const started = Date.now();
  const { status } = spawnSync(command, { shell: true, stdio: "inherit", env });
  if (status !== 0) {
    console.error(`\n${name} failed.`);
    process.exit(1);
  }
  console.log(`${name}: ${((Date.now() - started) / 1000).toFixed(1)} s`);
}
if (!browser) console.log("\nLeft out: the tests in the browser. There is no Chromium on the path.");
