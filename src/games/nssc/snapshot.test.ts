import { expect, test } from "vitest";
import { seatSeenFrom, seenFrom, seats } from "./places.ts";
import { position } from "./positions.fixture.ts";
import { seatSnapshot, watchSnapshot } from "./snapshot.ts";

test.each([
  [3, 5, 33],
  [3, 213, 233],
  [3, 124, 144],
  [3, 30, 2],
  [4, 148, 118],
  [4, 211, 221],
])("From host seat %i place %i is %i", (viewer, place, seen) => {
  expect(seenFrom(viewer, place)).toBe(seen);
});

test("A newcomer gets the table as he sees it, a watcher as the host does", () => {
  const table = {
    ...position(5, { 1: [5], 3: [30, 133] }, 3),
    Name: ["", "ann", "bob", "Computer3", "cid"],
    Faza: 1,
    KoiZapochva: 1,
    color_index: 2,
  };
  expect(seatSnapshot(table, 3)).toBe(
    "cid?ann?bob?1?1?5?5?1?2?113?213?214?221?222?223?224?33?232?233?234?241?242?243?244?3?",
  );
  expect(watchSnapshot(table)).toBe(
    "ann?bob?Computer3?cid?1?3?5?5?0?1?5?212?213?214?221?222?223?224?30?133?233?234?241?242?243?244?2?",
  );
  expect(seats.map((viewer) => seatSeenFrom(viewer, 1))).toEqual([1, 4, 3, 2]);
});
