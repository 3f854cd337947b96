import type { Page } from "playwright-core";

/** Cards fly fast, and nobody waits long between two moves. */
export const quick = {
  "Options_Speed[1]": "300",
  "Options_Speed[2]": "2",
  "Options_Speed[3]": "2",
  "Options_Speed[4]": "3",
};

/** Where the user's cards lie at Belote. */
export const beloteHand = [7, 6, 5, 4, 3, 2, 1, 0].map((card) => [150 + 61 * card, 450] as const);

/** What the pointer can do at that place of the table, "" where a button lies over it. */
export async function cursorAt(page: Page, x: number, y: number): Promise<string> {
  await page.mouse.move(x, y);
  return page.evaluate(
    async ([left, top]) => {
      for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
      const uppermost = document.elementFromPoint(left, top) ?? document.body;
      return uppermost.closest("[role=button]") ? "" : getComputedStyle(uppermost).cursor;
    },
    [x, y] as const,
  );
}

/** Goes over these places of the table, and taps the first for which the pointer is a hand. */
export async function playCard(
  page: Page,
  places: readonly (readonly [x: number, y: number])[],
): Promise<void> {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const scale = Math.min(width / 835, height / 512);
  for (const place of places) {
    const [x, y] = [56 + place[0] * scale, place[1] * scale];
    if ((await cursorAt(page, x, y)) === "pointer") return page.mouse.click(x, y);
  }
}
