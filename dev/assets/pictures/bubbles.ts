/** The ends of name plates and bubbles. The app draws the middles: their colours and lines go on here. */

const svg = (width: number, height: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const mirrored = (width: number, content: string): string =>
  `<g transform="translate(${width} 0) scale(-1 1)">${content}</g>`;

interface EndShape {
  readonly width: number;
  readonly top: number;
  readonly bottom: number;
  readonly radius: number;
  readonly fill: string;
  readonly lines: readonly [above: string, below: string];
}

/** The left end: round on its left side, and open on its right, where the middle lies over it. */
function end({ width, top, bottom, radius: r, fill, lines: [above, below] }: EndShape): string {
  const outline = `M${width} ${top + 0.5}H${r + 0.5}A${r} ${r} 0 0 0 0.5 ${top + 0.5 + r}
    V${bottom - 0.5 - r}A${r} ${r} 0 0 0 ${r + 0.5} ${bottom - 0.5}H${width}`;
  return `
    <linearGradient id="line" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${top + 1}" y2="${bottom - 1}">
      <stop stop-color="${above}"/><stop offset="1" stop-color="${below}"/>
    </linearGradient>
    <path d="${outline}" fill="${fill}" stroke="url(#line)"/>`;
}

export type Side = "left" | "right";

const onSide = (side: Side, width: number, height: number, content: string): string =>
  svg(width, height, side === "left" ? content : mirrored(width, content));

const DARK = "rgb(44, 35, 29)";

export function namePlateEnd(side: Side): string {
  const fill = "rgb(232, 230, 179)";
  const content = end({ width: 7, top: 2, bottom: 24, radius: 4.5, fill, lines: [DARK, DARK] });
  return onSide(side, 7, 26, content);
}

const chatFill = "rgb(234, 224, 206)";

export function chatBubbleEnd(side: Side, height: number): string {
  const content = end({ width: 4, top: 0, bottom: height, radius: 1.5, fill: chatFill, lines: [DARK, DARK] });
  return onSide(side, 4, height, content);
}

/** Its first row lies over the bubble's lower line and opens it. */
export const chatBubbleTail = (): string =>
  svg(
    18,
    13,
    `<path d="M1 0H17C14.5 3.5 11.5 7.5 9.6 11.6Q9 12.6 8.4 11.6C6.5 7.5 3.5 3.5 1 0Z" fill="${chatFill}"/>
    <path d="M1 0.5C3.5 3.5 6.5 7.5 8.4 11.6Q9 12.6 9.6 11.6C11.5 7.5 14.5 3.5 17 0.5" fill="none" stroke="${DARK}"/>`,
  );

export function bidBubbleEnd(side: Side): string {
  const lines = ["rgb(97, 97, 97)", "rgb(37, 37, 37)"] as const;
  if (side === "right")
    return onSide(side, 12, 20, end({ width: 12, top: 0, bottom: 20, radius: 8, fill: "#fff", lines }));
  const body = end({ width: 14, top: 0, bottom: 20, radius: 7, fill: "#fff", lines });
  return svg(
    22,
    20,
    `<g transform="translate(8 0)">${body}</g>
    <path d="M9.2 7.5L0.8 13.6Q5.5 14.4 9.2 13" fill="#fff" stroke="rgb(60, 60, 60)" stroke-linejoin="round"/>
    <path d="M8.4 8.6L9.8 7.4V13.2L8.4 12.6Z" fill="#fff"/>`,
  );
}

type InfoCardPart = "left" | "centre" | "right";

/** Light paper for small black text. The centre is stretched to the width of the text. */
export function infoCard(part: InfoCardPart): string {
  const paper = `<linearGradient id="paper" x2="0" y2="1"><stop stop-color="#fffef9"/><stop offset="1" stop-color="#f1ead6"/></linearGradient>`;
  if (part === "centre")
    return svg(
      8,
      130,
      `${paper}<path d="M0 0H8V130H0Z" fill="url(#paper)"/><path d="M0 0.5H8M0 129.5H8" stroke="${DARK}"/>`,
    );
  const shape = "M8 0.5H6.5A6 6 0 0 0 0.5 6.5V123.5A6 6 0 0 0 6.5 129.5H8";
  return onSide(part, 8, 130, `${paper}<path d="${shape}" fill="url(#paper)" stroke="${DARK}"/>`);
}
