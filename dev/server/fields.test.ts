import { expect, test } from "vitest";
import { sessionMessages } from "../../src/app/sessionMessages.ts";
import { testWindow } from "../../src/app/testWindow.ts";
import { games } from "../../src/games/games.ts";
import { write } from "./fields.ts";
import { findGame } from "./games.ts";

test("Clients read the fields of the server's messages whole", async () => {
  const { win } = await testWindow();
  const tooLong = [...sessionMessages(win)].filter(([head, { fields }]) => {
    const text = write(
      head.replace("|", ""),
      fields.map(() => "x".repeat(50_000)),
    );
    const sent = text.slice(head.length + 1).split("|");
    return fields.some((width, i) => sent[i].length > width);
  });
  // These it never sends.
  expect(tooLong.map(([head]) => head)).toEqual(["T", "G", "Q", "U"]);
});

const sum = (widths: readonly number[]): number => widths.reduce((sum, width) => sum + width, 0);

test.each(games)("Clients read whole what it passes on at a table: $id", async ({ id, online }) => {
  const { win } = await testWindow();
  const { messages } = await win.load(id);
  const { rules = [], widths = {} } = findGame(online[0].name) ?? {};
  const tooLong = rules
    .flatMap((rule) => rule.messages ?? [])
    .filter(([letter, ...parts]) => {
      const sent = parts.map((part, i) => (typeof part === "number" ? (widths[letter]?.[i] ?? Infinity) : 1));
      // A field may be read as several, such as the dealer and the zones at Bridge.
      return !(sum(sent) <= sum(messages?.get(letter)?.fields ?? [NaN]));
    });
  expect(tooLong).toEqual([]);
});
