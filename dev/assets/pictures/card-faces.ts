import { everyFolder, type Picture } from "../picture.ts";
import { type Court, type CourtInks, court, courtHeight, courtWidth } from "./courts.ts";
import { around } from "./ornaments.ts";
import { pips } from "./pips.ts";
import { letter } from "./rank-letters.ts";
import { black, red, type Suit, suitColours, suitOutlines, suitSign, suits } from "./suits.ts";

/** The look of a deck. A card is drawn 240 × 336 around the origin. */
interface FaceDesign {
  readonly name: string;
  readonly paper: string;
  readonly edge: string;
  /** Clubs, diamonds, hearts, spades. */
  readonly colours: readonly [string, string, string, string];
  readonly index: Index;
  /** What fills the middle: courts and rows of signs, one large sign, or the rank. */
  readonly middle: "sign" | "rank" | Courts;
  readonly frame?: string;
}

/** Heights of rank and sign in the corner. The narrowest strip of a hand shows 71 of the card. */
interface Index {
  readonly rank: number;
  readonly sign: number;
  readonly stretch?: number;
}

interface Courts {
  readonly inks: CourtInks;
  readonly background: string;
  /** How large the middle is: a large index leaves less room. */
  readonly size: number;
}

const inks: CourtInks = { line: "#1b2c5c", black, red, blue: "#2b5cab", gold: "#f4bd3f" };

const designs: readonly FaceDesign[] = [
  {
    name: "cards_1",
    paper: "#fff",
    edge: "#8d949c",
    colours: suitColours,
    index: { rank: 39, sign: 26 },
    middle: { inks, background: "#fffaf0", size: 0.97 },
  },
  {
    name: "cards_2",
    paper: "#fff",
    edge: "#8d949c",
    colours: suitColours,
    index: { rank: 42, sign: 23 },
    middle: "sign",
  },
  {
    name: "cards_4",
    paper: "#fff",
    edge: "#8d949c",
    colours: ["#12803c", "#1763c6", red, black],
    index: { rank: 39, sign: 26 },
    middle: "rank",
  },
  {
    name: "cards_5",
    paper: "#fff",
    edge: "#8d949c",
    colours: suitColours,
    index: { rank: 47, sign: 21, stretch: 1.25 },
    middle: { inks: { ...inks, blue: "#1f7a68", line: "#173f3c" }, background: "#f6faf8", size: 0.88 },
  },
  {
    name: "cards_8",
    paper: "#fbf3dd",
    edge: "#a28f62",
    colours: ["#22201c", "#a91d22", "#a91d22", "#22201c"],
    index: { rank: 37, sign: 25 },
    middle: {
      inks: { line: "#3b2c20", black: "#22201c", red: "#a91d22", blue: "#40617f", gold: "#d9a648" },
      background: "#f7e9c6",
      size: 0.9,
    },
    frame: "#b59a5b",
  },
  {
    name: "cards_11",
    paper: "#1d2733",
    edge: "#0c1118",
    colours: ["#8fe0a6", "#7fc4ff", "#ff8f8f", "#f3f4f6"],
    index: { rank: 42, sign: 23 },
    middle: "sign",
    frame: "#3b4a5c",
  },
];

const turned = (drawing: string): string => `${drawing}<g transform="rotate(180)">${drawing}</g>`;

function corner(suit: Suit, rank: number, { index }: FaceDesign, colour: string): string {
  // Ten is wide enough as it is.
  const stretch = rank === 10 ? 1 : index.stretch;
  const x = -110 + index.rank * (rank === 10 ? 0.6 : 0.43 * (stretch ?? 1));
  const top = -163;
  return (
    letter(rank, { x, y: top + index.rank / 2, height: index.rank, colour, stretch }) +
    suitSign(suit, x, top + index.rank + 1.5 + index.sign / 2, index.sign, colour)
  );
}

function courtCard(suit: Suit, rank: Court, { inks, background }: Courts, colour: string): string {
  const frame = `x="${-courtWidth / 2}" y="${-courtHeight / 2}" width="${courtWidth}" height="${courtHeight}" rx="3"`;
  const sign = `<path d="${suitOutlines[suit - 1]}" fill="${colour}" stroke="${background}" stroke-width="150" paint-order="stroke"
    transform="translate(-60 -106) scale(.036)"/>`;
  return `<rect ${frame} fill="${background}"/>${court(suit, rank, inks)}
    ${turned(sign)}<rect ${frame} fill="none" stroke="${inks.line}" stroke-width="2"/>`;
}

/** The ace of spades is the pride of a deck. */
const aceOfSpades = (colour: string, paper: string): string =>
  `${suitSign(4, 0, 0, 176, colour)}
  <path d="M-55 185a150 150 0 0 1-300 0C-355-100-100-250 0-500c100 250 355 400 355 685a150 150 0 0 1-300 0"
    fill="none" stroke="${paper}" stroke-width="18" stroke-linecap="round" transform="scale(.138)"/>
  <g transform="translate(0 2)" fill="${paper}">${around(8, `<path d="M0-6Q7-14 0-23-7-14 0-6Z"/>`)}<circle r="3.4"/></g>`;

function middle(suit: Suit, rank: number, design: FaceDesign, colour: string): string {
  if (design.middle === "sign") return suitSign(suit, 0, 0, 160, colour);
  if (design.middle === "rank")
    return letter(rank, { x: 0, y: -34, height: 104, colour }) + suitSign(suit, 0, 68, 72, colour);
  if (rank === 14) return suit === 4 ? aceOfSpades(colour, design.paper) : suitSign(suit, 0, 0, 120, colour);
  const drawing =
    rank > 10 ? courtCard(suit, rank as Court, design.middle, colour) : pips(suit, rank, colour);
  return `<g transform="scale(${design.middle.size})">${drawing}</g>`;
}

function face(design: FaceDesign, suit: Suit, rank: number): string {
  const colour = design.colours[suit - 1];
  const frame = design.frame
    ? `<rect x="-115" y="-163" width="230" height="326" rx="11" fill="none" stroke="${design.frame}" stroke-width="1.5"/>`
    : "";
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="-120 -168 240 336">
    <rect x="-119" y="-167" width="238" height="334" rx="14" fill="${design.paper}" stroke="${design.edge}" stroke-width="2"/>
    ${frame}${middle(suit, rank, design, colour)}${turned(corner(suit, rank, design, colour))}</svg>`;
}

/** Cards of the own hand and of tricks are drawn this much larger. */
const ENLARGED = 1.6;

export const cardFaces: readonly Picture[] = designs.flatMap((design) =>
  suits.flatMap((suit) =>
    [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map((rank) => ({
      path: `cards/${design.name}/${100 * suit + rank}.gif`,
      width: 57,
      height: 80,
      folders: everyFolder,
      enlarged: ENLARGED,
      svg: () => face(design, suit, rank),
    })),
  ),
);
