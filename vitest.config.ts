import { defineConfig } from "vitest/config";

// What needs a device has a stand-in in memory beside it.
const resolve = { extensions: [".memory.ts", ".ts", ".tsx", ".mjs", ".js", ".json"] };

export default defineConfig({
  test: {
    projects: [
      { resolve, test: { name: "unit", include: ["src/**/*.test.ts", "dev/**/*.test.ts"] } },
      // These drive the built page, one after the other.
      {
        test: {
          name: "browser",
          include: ["e2e/**/*.test.ts"],
          fileParallelism: false,
          testTimeout: 120_000,
        },
      },
    ],
  },
});
