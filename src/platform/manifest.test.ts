import { expect, test, vi } from "vitest";

/** The manifest of a build made with these environment variables. */
async function build(variables: Readonly<Record<string, string>>) {
  vi.resetModules();
  for (const [name, value] of Object.entries(variables)) vi.stubEnv(name, value);
  try {
    return await import("./manifest");
  } finally {
    vi.unstubAllEnvs();
  }
}

test("without settings everything is at the development server", async () => {
  expect(await build({})).toMatchObject({
    GAME: "All",
    gameServer: "localhost:8484",
    trustedServers: [],
    assetHost: "http://localhost:8484/assets",
    siteBase: "http://localhost:8484",
  });
});

test("a build has the addresses and the games that it was made with", async () => {
  const manifest = await build({
    GAME: "Bridge",
    GAME_SERVER: "play.example:443/",
    TRUSTED_SERVERS: "Spare.example, old.example",
    ASSET_HOST: "https://assets.example/",
    SITE_HOME: "https://example",
  });
  expect(manifest).toMatchObject({
    GAME: "Bridge",
    gameServer: "play.example:443",
    trustedServers: ["spare.example", "old.example"],
    assetHost: "https://assets.example",
    siteBase: "https://example",
  });
});

test.each([
  ["GAME", "Chess"],
  ["GAME_SERVER", "wss://play.example"],
  ["ASSET_HOST", "assets.example"],
])("no build is made with a wrong %s", async (name, value) => {
  await expect(build({ [name]: value })).rejects.toThrow(`${name} is "${value}", but must be`);
});
