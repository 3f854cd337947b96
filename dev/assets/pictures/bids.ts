import { everyFolder, type Picture } from "../picture.ts";
import { cardArt, type Suit } from "./card-art.ts";

const red = "#cf1b2b";
const black = "#15181c";
const colours = [black, red, red, black];

const plate = (width: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 20">
    <rect x=".5" y=".5" width="${width - 1}" height="19" rx="4" fill="#fff" stroke="#c3c8ce" stroke-width=".6"/>${content}</svg>`;

const suitSign = (suit: Suit, x: number, y: number, size: number): string =>
  `<path d="${cardArt(suit, 14).suit}" fill="${colours[suit - 1]}" transform="translate(${x} ${y}) scale(${size / 1000})"/>`;

/** All four signs: colourful when all are trumps, crossed out when none is. */
const fourSigns = (x: number, isTrumps: boolean): string =>
  ([1, 2, 3, 4] as const)
    .map((suit, i) => suitSign(suit, x + (i % 2 ? 4.1 : -4.1), i < 2 ? 5.9 : 14.1, 6.6))
    .join("") +
  (isTrumps
    ? ""
    : `<path d="M${x - 7.5} 17.5L${x + 7.5} 2.5" stroke="#fff" stroke-width="4"/>
    <path d="M${x - 7.5} 17.5L${x + 7.5} 2.5" stroke="#4b5560" stroke-width="2" stroke-linecap="round"/>`);

const contract = (code: number, x: number): string =>
  code <= 4 ? suitSign(code as Suit, x, 10, 13.5) : fourSigns(x, code === 6);

const crosses = (count: number, colour: string): string => {
  const cross = (x: number) => `M${x - 2.9} 6.6l5.8 6.8m0-6.8l-5.8 6.8`;
  const places = count === 1 ? [10] : [6.2, 13.8];
  return `<path d="${places.map(cross).join("")}" stroke="${colour}" stroke-width="2.5" stroke-linecap="round"/>`;
};

const picture = (path: string, width: number, height: number, svg: () => string): Picture => ({
  path: `bid/${path}.png`,
  width,
  height,
  folders: ["files_2.0"],
  svg,
});

export const bidPictures: readonly Picture[] = [
  ...[1, 2, 3, 4, 5, 6].map((code) => picture(`${code}-n`, 45, 45, () => plate(20, contract(code, 10)))),
  // The app writes the level into the left part.
  ...[1, 2, 3, 4, 5].map((code) => picture(`${code}-bn`, 32, 20, () => plate(32, contract(code, 22)))),
  ...[7, 8].flatMap((code) =>
    [black, red].map((colour, i) =>
      picture(`${code}-n${i + 1}`, 30, 30, () => plate(20, crosses(code - 6, colour))),
    ),
  ),
  { path: "blato/UP.png", width: 51, height: 22, folders: everyFolder, svg: () => startButton },
];

/** Ends the exchange of cards in Blato; its upper left part takes the tap. */
const startButton = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 51 22">
  <linearGradient id="green" x2="0" y2="1"><stop stop-color="#3fb872"/><stop offset="1" stop-color="#227a47"/></linearGradient>
  <rect x=".75" y=".75" width="43" height="17" rx="5" fill="url(#green)" stroke="#fff" stroke-width="1.2"/>
  <path d="M22 3.6l6 6h-3.8v4.6h-4.4V9.6H16z" fill="#fff"/></svg>`;
