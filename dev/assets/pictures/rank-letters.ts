/** The letters and digits of the cards as lines around the origin, 100 high with a pen of 18. */
const letters: Readonly<Record<number, string>> = {
  2: "M-24-16C-24-32-13-41 0-41S24-33 24-19C24 0-8 16-23 37V41H28",
  3: "M-24-41H21V-37L-4-9C16-10 27 1 27 15S15 41-1 41-23 35-27 22",
  4: "M11 50V-41L-28 19H32",
  5: "M24-41H-18L-21-5C-15-11-8-13 0-13 16-13 26-3 26 13S16 41 0 41-22 35-26 24",
  6: "M22-58C-4-24-26-6-26 14-26 30-15 41 0 41S26 30 26 14 15-12 0-12-26-2-26 14",
  7: "M-28-41H24V-37C8-12-4 14-9 56",
  8: "M0-41C13-41 21-33 21-22S12-4 0-4-21-11-21-22-13-41 0-41ZM0-4C16-4 26 6 26 18S16 41 0 41-26 31-26 18-16-4 0-4Z",
  9: "M-22 58C4 24 26 6 26-14 26-30 15-41 0-41S-26-30-26-14-15 12 0 12 26 2 26-14",
  10: "M-47-28L-29-40V50M19-41C33-41 41-28 41 0S33 41 19 41-3 28-3 0 5-41 19-41Z",
  11: "M18-50V16C18 32 9 41-4 41S-23 35-26 21",
  12: "M0-41C18-41 29-26 29 0S18 41 0 41-29 26-29 0-18-41 0-41ZM8 14L32 48",
  13: "M-23-50V50M34-58L-23 14M-7-6L33 58",
  14: "M-34 54L0-47 34 54M-22 20H22",
};

interface Letter {
  readonly x: number;
  readonly y: number;
  readonly height: number;
  readonly colour: string;
  /** How much wider than usual. */
  readonly stretch?: number;
}

/** A rank around (x, y). What stands out above and below is cut off, which gives the lines level ends. */
export function letter(rank: number, { x, y, height, colour, stretch = 1 }: Letter): string {
  const width = 1.2 * height * stretch;
  return `<svg x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" viewBox="-60 -50 120 100" preserveAspectRatio="none">
    <path d="${letters[rank]}" fill="none" stroke="${colour}" stroke-width="18" stroke-miterlimit="8"/></svg>`;
}
