import { defineConfig } from "vitest/config";

// What needs a device has a stand-in in memory beside it.
const resolve = { extensions: [".memory.ts", ".ts", ".tsx", ".mjs", ".js", ".json"] };

const PHONES = "e2e/phones.test.ts";

export default defineConfig({
  test: {
    projects: [
      // A busy machine may take its time.
      {
        resolve,
        test: { name: "unit", include: ["src/**/*.test.ts", "dev/**/*.test.ts"], testTimeout: 60_000 },
      },
      // These draw tables as a browser does, but without one.
      {
        resolve: {
          extensions: [".memory.ts", ".web.tsx", ".web.ts", ".ts", ".tsx", ".mjs", ".js", ".json"],
          alias: { "react-native": "react-native-web" },
        },
        test: { name: "drawings", include: ["src/**/*.test.tsx"], testTimeout: 60_000 },
      },
      // Here the phones' own scripts run.
      { test: { name: "phones", include: [PHONES], testTimeout: 60_000 } },
      // These drive the built page, one after the other.
      {
        test: {
          name: "browser",
          include: ["e2e/**/*.test.ts"],
          exclude: [PHONES],
          fileParallelism: false,
          testTimeout: 300_000,
          // A busy machine may take its time to open the browser, too.
          hookTimeout: 60_000,
          // As long as the browser's own waits.
          expect: { poll: { timeout: 90_000 } },
        },
      },
    ],
  },
});
