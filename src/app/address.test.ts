import { afterEach, expect, test } from "vitest";
import { GetAffiliate } from "../framework/affiliate.ts";
import { setDevice } from "../platform/device.memory.ts";
import { played } from "../platform/sound.memory.ts";
import { serverAddress } from "./serverAddress.ts";
import { testWindow } from "./testWindow.ts";

afterEach(() => setDevice({ query: "" }));

test.each([
  ["server=evil.example:443", "ws://localhost:8484"],
  ["server=localhost.evil.example", "ws://localhost:8484"],
  ["server=127.0.0.1@evil.example", "ws://localhost:8484"],
  ["server=127.0.0.1:9000", "ws://127.0.0.1:9000"],
])("A page that asks for %s gets %s", (query, address) => {
  setDevice({ query });
  expect(serverAddress()).toBe(address);
});

test("What the page names can neither add fields nor lead to another folder", async () => {
  setDevice({ query: "kvid=1%7CK%7C&lang=..%2Fx" });
  const { win } = await testWindow();
  expect(await GetAffiliate()).toBe("1");
  win.m_sndSound.Play(3);
  expect(played.at(-1)).toMatch(/\/Sound\/English\/3\.mp3$/);
});
