import { expect, test } from "vitest";
import { playDeals } from "./deals.fixture.ts";

test("computers play whole deals by the rules, and fast", () => {
  const { time, decisions } = playDeals(2000);
  expect(time / decisions).toBeLessThan(1);
});
