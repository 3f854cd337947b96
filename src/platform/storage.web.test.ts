import { expect, test, vi } from "vitest";

const refuse = () => {
  throw new Error("The browser keeps nothing");
};
const full = { getItem: () => "English", setItem: refuse, removeItem: () => {} };

test.each([
  ["whose cookies are off", { get: refuse }, null],
  ["whose store is full", { value: full }, "English"],
])("In a browser %s a setting holds as long as the page", async (_, localStorage, kept) => {
  Object.defineProperty(globalThis, "localStorage", { ...localStorage, configurable: true });
  vi.resetModules();
  const { getItem, removeItem, setItem } = await import("./storage.web.ts");
  await setItem("language", "German").catch(() => {});
  expect(await getItem("language")).toBe("German");
  await removeItem("language");
  expect(await getItem("language")).toBe(kept);
});
