import { expect, test } from "vitest";
import { testWindow } from "../app/testWindow.ts";
import { setDevice } from "../platform/device.memory.ts";
import { GameName } from "./bidNames.ts";
import { GetNextDesign } from "./designs.ts";
import { defaultLanguage } from "./defaultLanguage.ts";
import { GetOSVersion } from "./device.ts";
import { Drawable } from "./Drawable.ts";
import { formatMessage } from "./emotes.ts";
import type { CCardGame } from "./cards/CCardGame.ts";
import { CPoint } from "./geometry.ts";
import { MoveQueue } from "./MoveQueue.ts";
import { getCDateTime } from "./stamps.ts";
import { UserDirectory, type UserDetails } from "./UserDirectory.ts";
import { chatRows } from "./widgets/chatRows.ts";

test("A card flies in a straight line and lies exactly at its place", async () => {
  const { win } = await testWindow();
  const game = (await win.load("Belot4")) as CCardGame;
  await game.InitMain();
  const [from, to] = [new CPoint(100, 100), new CPoint(400, 200)];
  game.CardsPoint[5] = from;
  game.BeginMove(from, to, 5);
  game.MoveCard(false);
  expect(game.CardsPoint[5].x).toBe(180);
  expect(game.CardsPoint[5].y).toBeCloseTo(126.67);
  game.MoveCard(false);
  expect(game.Move).toBe(true);
  game.MoveCard(false);
  expect([game.Move, game.CardsPoint[5]]).toEqual([false, to]);
});

test("What changes before its drawing follows it is drawn again", () => {
  const drawn = new Drawable();
  const read = drawn.version();
  drawn.Invalidate();
  drawn.follow(() => {});
  expect(drawn.version()).not.toBe(read);
});

test("Moves wait in their order, a hundred at most", () => {
  const queue = new MoveQueue();
  for (let i = 0; i <= 100; i++) queue.Write(String(i));
  expect(queue.Read()).toBe("0");
  queue.Write("next");
  const rest = Array.from({ length: 100 }, () => queue.Read());
  expect([rest[0], rest[98], rest[99], queue.Read()]).toEqual(["1", "99", "next", undefined]);
});

test("Chat texts are split into words, emotes and rows", () => {
  expect(formatMessage("hi:):)")).toEqual(["hi", 0, 0]);
  expect(formatMessage("(:[ (highfive)")).toEqual([42, " ", 75]);
  expect(chatRows("a".repeat(20) + " bcdefg h")).toEqual(["a".repeat(20) + " bcdefg", "h"]);
  expect(chatRows("no break before here okay!")).toHaveLength(1);
  expect(chatRows("a".repeat(70))).toHaveLength(3);
});

test("Bids and stamps read as players know them", () => {
  expect([6, 41, 42, 9, 18, 58].map(GameName)).toEqual(["Trumps", "1 Spade", "2 Spades", "", "", ""]);
  expect(getCDateTime(new Date(2026, 2, 7, 9, 5))).toBe("<07.03.2026 09:05>");
});

test.each([
  ["pt-BR", "", "Portuguese"],
  ["bgx", "", "English"],
  ["en-US", "lang=Bulgarian", "Bulgarian"],
  ["ja", "", "English"],
])("A device in %s with the page's %j starts in %s", (locale, query, language) => {
  setDevice({ locale, query });
  expect(defaultLanguage()).toBe(language);
  setDevice({ locale: "en-US", query: "" });
});

test("A page has its own edition and its own designs", () => {
  setDevice({ userAgent: "Mozilla Chrome/1 Safari/1 OPR/1" });
  expect(GetOSVersion()).toBe("h5o");
  setDevice({ userAgent: "" });
  expect([GetNextDesign(4, "dice"), GetNextDesign(2, "board"), GetNextDesign(1, "tilesnew")]).toEqual([
    1, 3, 1,
  ]);
});

test("Whoever the server has not described counts as VIP; a first picture stays", () => {
  const users = new UserDirectory();
  expect(users.getVipStatus("constructor")).toBe("VIP");
  users.AddUserDetails({ user: "ann", level: "GUEST", account: "50" } as UserDetails);
  expect([users.IsGuestUser("ann"), users.GetDBCash("ann"), users.getVipStatus("Ann")]).toEqual([
    true,
    50,
    "VIP",
  ]);
  users.AddToCustomImage("ann", "https://x.org/first");
  users.AddToCustomImage("Ann", "https://x.org/second");
  users.AddToCustomImage("bob", "http://x.org/bob");
  const pictures = ["ann", "Ann", "bob"].map((user) => users.GetCustomImage(user));
  expect(pictures).toEqual(["https://x.org/first", "-", "-"]);
});

test("However many people have come and gone, the user and the newest one are known", () => {
  const users = new UserDirectory();
  const names = ["ann", ...Array.from({ length: 2000 }, (_, i) => `guest${i}`)];
  for (const user of names) {
    users.AddUserDetails({ user, level: "GUEST" } as UserDetails);
    users.AddToCustomImage(user, `https://x.org/${user}`);
    users.find("ann");
  }
  expect(["ann", "guest1999", "guest0"].map((user) => users.IsGuestUser(user))).toEqual([true, true, false]);
  expect(users.GetCustomImage("guest1999")).toBe("https://x.org/guest1999");
});
