import { everyFolder, type Picture } from "../picture.ts";
import { black, red, type Suit, suitColours, suits, suitSign } from "./suits.ts";

const grey = "#8a95a1";
const slate = "#3f4954";

const plate = (width: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 20">
    <rect x=".4" y=".4" width="${width - 0.8}" height="19.2" rx="4" fill="#fff" stroke="#b4bbc3" stroke-width=".8"/>${content}</svg>`;

type Place = readonly [x: number, y: number];

/** All four signs around the middle of a plate. */
const fourSigns = (x: number, size: number, places: readonly Place[], colours: readonly string[]): string =>
  suits.map((suit, i) => suitSign(suit, x + places[i][0], 10 + places[i][1], size, colours[i])).join("");

const square: readonly Place[] = [
  [-4.2, -4.2],
  [4.2, -4.2],
  [-4.2, 4.2],
  [4.2, 4.2],
];
/** Leaves the diagonals free. */
const cross: readonly Place[] = [
  [0, -5.1],
  [5.1, 0],
  [-5.1, 0],
  [0, 5.1],
];

const allTrumps = (x: number): string => fourSigns(x, 7.4, square, suitColours);

const noTrumps = (x: number): string =>
  `${fourSigns(x, 6.3, cross, [grey, grey, grey, grey])}
  <path d="M${x - 6.6} 16.6L${x + 6.6} 3.4" stroke="${slate}" stroke-width="1.8" stroke-linecap="round"/>`;

function contract(code: number, x: number): string {
  if (code === 5) return noTrumps(x);
  if (code === 6) return allTrumps(x);
  const suit = code as Suit;
  return suitSign(suit, x, 10, 14, suitColours[suit - 1]);
}

/** One cross doubles, two redouble. */
const crosses = (places: readonly number[], colour: string): string =>
  `<path d="${places.map((x) => `M${x - 2.4} 6.2l4.8 7.6m0-7.6l-4.8 7.6`).join("")}" stroke="${colour}" stroke-width="2.2" stroke-linecap="round"/>`;

const picture = (path: string, width: number, height: number, svg: () => string): Picture => ({
  path: `bid/${path}.png`,
  width,
  height,
  folders: ["files_2.0"],
  svg,
});

/** Ends the exchange of cards in Blato; its upper left part takes the tap. */
const startButton = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 51 22">
  <linearGradient id="green" x2="0" y2="1"><stop stop-color="#3fb872"/><stop offset="1" stop-color="#227a47"/></linearGradient>
  <rect x=".6" y=".6" width="43" height="17" rx="5" fill="url(#green)" stroke="#fff" stroke-width="1.2"/>
  <path d="M22.1 2.9l6.6 6.4h-4.2v5.4h-4.8V9.3h-4.2z" fill="#fff"/></svg>`;

export const bidPictures: readonly Picture[] = [
  ...[1, 2, 3, 4, 5, 6].map((code) => picture(`${code}-n`, 45, 45, () => plate(20, contract(code, 10)))),
  // The app writes the level into the left part.
  ...[1, 2, 3, 4, 5].map((code) => picture(`${code}-bn`, 32, 20, () => plate(32, contract(code, 21.5)))),
  ...[black, red].flatMap((colour, i) => [
    picture(`7-n${i + 1}`, 30, 30, () => plate(20, crosses([10], colour))),
    picture(`8-n${i + 1}`, 30, 30, () => plate(20, crosses([5.9, 14.1], colour))),
  ]),
  { path: "blato/UP.png", width: 51, height: 22, folders: everyFolder, svg: () => startButton },
];
