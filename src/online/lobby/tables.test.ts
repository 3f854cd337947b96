import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { expect, test } from "vitest";
import type { TableRow } from "../rows.ts";
import { betText } from "./lobbyGames.ts";
import { playersOf } from "./PlayerCard.ts";
import { profilePage, ratingPage, userPage } from "../../framework/sitePages.ts";
import { RowsInView } from "./RowsInView.ts";
import { statusIcon } from "./tables.ts";

test.each([
  [{ players: "1/4" }, 0],
  [{ players: "1/4", password: "1" }, 1],
  [{ players: "4/4" }, 5],
  [{ players: "4/4", state: "Play" }, 11],
  [{ players: "4/4", state: "Play", password: "1" }, 10],
])("the picture of the table %o is number %i", (table, icon) => {
  const row = { state: "Wait", watch: table.players === "4/4" ? "1" : "0", password: "0", ...table };
  expect(statusIcon(row as TableRow)).toBe(icon);
});

test.each([
  ["Belote 4 Players", "7", "07"],
  ["Belote 4 Players", "15", "15"],
  ["Belote 4 Players", "-", "-"],
  ["Poker Texas Hold em", "1", "100/200, 1"],
  ["Poker Texas Hold em", "0.5", "0/0, 0.5"],
  ["Svara", "5", "500, 5"],
])("%s for %s shows %s", (game, rating, text) => {
  expect(betText(game, rating)).toBe(text);
});

test.each([
  ["alice, bob, Computer", ["alice", "bob"]],
  ["1>alice 2>bob / 4", ["alice", "bob"]],
  ["> alice", [">", "alice"]],
  ["", []],
])("the players of %j", (description, names) => {
  expect(playersOf(description)).toEqual(names);
});

test("names can't change where an address leads", () => {
  expect(userPage("a&b=#c")).toMatch(/show_user\.php\?username=a%26b%3D%23c$/);
  expect(ratingPage("Ludo")).toMatch(/rating\.php\?lang=\w*&game=Ludo$/);
  expect(profilePage("ann", "English")).toMatch(/login-mobile\.php\?username=ann&language=English$/);
});

test("a long list draws only what is near", () => {
  const inView = new RowsInView(() => 20);
  const rows = Array.from({ length: 2000 }, (_, i) => i);
  inView.onLayout({ nativeEvent: { layout: { height: 200 } } } as LayoutChangeEvent);
  inView.onScroll({
    nativeEvent: { contentOffset: { y: 20_000 } },
  } as NativeSyntheticEvent<NativeScrollEvent>);
  const { drawn, paddingTop, height } = inView.of(rows);
  expect([drawn.length < 50, drawn.includes(1000), drawn.includes(1010)]).toEqual([true, true, true]);
  expect([paddingTop, height]).toEqual([20 * drawn[0], 40_000]);
  // Most tables have gone since.
  expect(inView.of(rows.slice(0, 12)).drawn).toEqual(rows.slice(0, 12));
});
