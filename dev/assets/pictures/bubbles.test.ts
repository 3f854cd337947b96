import sharp from "sharp";
import { expect, test } from "vitest";
import { bidBubbleEnd, chatBubbleEnd, chatBubbleTail, namePlateEnd } from "./bubbles.ts";

const dark = [44, 35, 29];
const paper = [234, 224, 206];

/** The colours of one column of a picture, from above; where it is clear, nothing. */
async function column(svg: string, x: number): Promise<(number[] | undefined)[]> {
  const { data, info } = await sharp(Buffer.from(svg))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return Array.from({ length: info.height }, (_, y) => {
    const pixel = [...data.subarray(4 * (y * info.width + x), 4 * (y * info.width + x) + 4)];
    return pixel[3] ? pixel.slice(0, 3) : undefined;
  });
}

const rows = (count: number, colour: number[]): number[][] => Array.from({ length: count }, () => colour);

test("the ends go on where the app's own middles stop", async () => {
  const plate = [undefined, undefined, dark, ...rows(20, [232, 230, 179]), dark, undefined, undefined];
  expect(await column(namePlateEnd("left"), 5)).toEqual(plate);
  expect(await column(namePlateEnd("right"), 1)).toEqual(plate);

  const bid = [[97, 97, 97], ...rows(18, [255, 255, 255]), [37, 37, 37]];
  expect(await column(bidBubbleEnd("left"), 21)).toEqual(bid);
  expect(await column(bidBubbleEnd("right"), 0)).toEqual(bid);

  for (const height of [22, 73]) {
    const chat = [dark, ...rows(height - 2, paper), dark];
    expect(await column(chatBubbleEnd("left", height), 2)).toEqual(chat);
    expect(await column(chatBubbleEnd("right", height), 1)).toEqual(chat);
  }
  expect((await column(chatBubbleTail(), 9))[0]).toEqual(paper);
});
