import { afterEach, expect, test } from "vitest";
import { loadLanguage } from "./loadLanguage.ts";
import { Translation } from "./Translation.ts";

afterEach(() => Translation.setTranslation("English"));

test("a text that the current table lacks shows as written", () => {
  expect(Translation.t("Connect")).toBe("Login");
  for (const text of ["Bidding", "The change is succesful!", "constructor", "__proto__", ""]) {
    expect(Translation.t(text)).toBe(text);
  }
  expect(Translation.t(null)).toBeNull();
});

test("the first of each placeholder is filled, with the value as it is", () => {
  expect(Translation.t("(p) of (r), (p)", { p: "$&", r: 3, other: "x" })).toBe("$& of 3, (p)");
});

test("a language is current from its selection on; a name without a table is English", async () => {
  await loadLanguage("Turkish");
  expect(Translation.t("and")).toBe("and");
  Translation.setTranslation("Turkish");
  expect(Translation.t("and")).toBe("ve");
  expect(Translation.t("backgammon-help")).toBe("backgammon-help");
  await loadLanguage("turkish");
  Translation.setTranslation("turkish");
  expect(Translation.t("Man")).toBe("Male");
});
