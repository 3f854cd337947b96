import sharp from "sharp";
import { expect, test } from "vitest";
import { ludoBoard, playerColours } from "./ludo-board.ts";

/** The first square on each player's own way, clockwise from the bottom right. */
const lanes = [
  [435, 244],
  [244, 435],
  [53, 244],
  [244, 53],
] as const;

test.each([1, 2, 3, 4])("colour %i sits at the bottom right of its board", async (own) => {
  const { data, info } = await sharp(Buffer.from(ludoBoard(own)))
    .raw()
    .toBuffer({ resolveWithObject: true });
  const seen = lanes.map(([x, y]) => {
    const place = info.channels * (y * info.width + x);
    return `#${data.toString("hex", place, place + 3)}`;
  });
  expect(seen).toEqual(lanes.map((_, seat) => playerColours[(own - 1 + seat) % 4]?.plain));
});
