import { everyFolder, type Picture } from "../picture.ts";
import { type CardArt, cardArt, type Rank, type Suit } from "./card-art.ts";

/** The look of a deck. A card is drawn 240 × 336 around the origin. */
interface FaceDesign {
  readonly name: string;
  readonly paper: string;
  readonly edge: string;
  /** Clubs, diamonds, hearts, spades. */
  readonly colours: readonly [string, string, string, string];
  /** How large rank and suit stand in the corner, against 32. */
  readonly index: number;
  /** What fills the middle: courts and rows of signs, one large sign, or the rank. */
  readonly middle: "courts" | "sign" | "rank";
  readonly frame?: string;
}

const red = "#cf1b2b";
const black = "#15181c";

const designs: readonly FaceDesign[] = [
  {
    name: "cards_1",
    paper: "#fff",
    edge: "#8d949c",
    colours: [black, red, red, black],
    index: 40,
    middle: "courts",
  },
  {
    name: "cards_2",
    paper: "#fff",
    edge: "#8d949c",
    colours: [black, red, red, black],
    index: 46,
    middle: "sign",
  },
  {
    name: "cards_4",
    paper: "#fff",
    edge: "#8d949c",
    colours: ["#12803c", "#1763c6", red, black],
    index: 40,
    middle: "rank",
  },
  {
    name: "cards_5",
    paper: "#fff",
    edge: "#8d949c",
    colours: [black, red, red, black],
    index: 58,
    middle: "courts",
  },
  {
    name: "cards_8",
    paper: "#fbf3dd",
    edge: "#a28f62",
    colours: ["#22201c", "#a91d22", "#a91d22", "#22201c"],
    index: 38,
    middle: "courts",
    frame: "#b59a5b",
  },
  {
    name: "cards_11",
    paper: "#1d2733",
    edge: "#0c1118",
    colours: ["#8fe0a6", "#7fc4ff", "#ff8f8f", "#f3f4f6"],
    index: 46,
    middle: "sign",
  },
];

const suits: readonly Suit[] = [1, 2, 3, 4];
const ranks: readonly Rank[] = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14];

/** Where the signs of a number stand in the upper half and in the middle: columns and rows around the centre. */
const signPlaces: Readonly<Record<number, readonly (readonly [x: number, y: number])[]>> = {
  2: [[0, -1]],
  3: [
    [0, -1],
    [0, 0],
  ],
  4: [
    [-1, -1],
    [1, -1],
  ],
  5: [
    [-1, -1],
    [1, -1],
    [0, 0],
  ],
  6: [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
  ],
  7: [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [0, -0.5],
  ],
  8: [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [0, -0.5],
  ],
  9: [
    [-1, -1],
    [1, -1],
    [-1, -0.33],
    [1, -0.33],
    [0, 0],
  ],
  10: [
    [-1, -1],
    [1, -1],
    [-1, -0.33],
    [1, -0.33],
    [0, -0.66],
  ],
};

const sign = ({ suit }: CardArt, x: number, y: number, size: number, colour: string): string =>
  `<path d="${suit}" fill="${colour}" transform="translate(${x} ${y}) scale(${size / 1000})"/>`;

const letter = (
  { rank }: CardArt,
  x: number,
  y: number,
  size: number,
  colour: string,
  weight = 110,
): string =>
  `<path d="${rank}" fill="none" stroke="${colour}" stroke-width="${weight}" stroke-linecap="square"
    stroke-miterlimit="1.5" transform="translate(${x} ${y}) scale(${size / 1000})"/>`;

const turned = (drawing: string): string => `${drawing}<g transform="rotate(180)">${drawing}</g>`;

function corner(art: CardArt, { index }: FaceDesign, colour: string): string {
  const x = -117 + 0.5 * index;
  const y = -164 + 0.62 * index;
  return letter(art, x, y, index, colour) + sign(art, x, y + 0.94 * index, 0.64 * index, colour);
}

function numberSigns(art: CardArt, rank: Rank, colour: string): string {
  const places = signPlaces[rank];
  const column = 46;
  const row = 102;
  const upper = places.map(([x, y]) => [x * column, y * row] as const);
  const isMiddle = (y: number): boolean => y === 0;
  const signs = upper
    .filter(([, y]) => !isMiddle(y))
    .map(([x, y]) => sign(art, x, y, 54, colour))
    .join("");
  const middle = upper
    .filter(([, y]) => isMiddle(y))
    .map(([x, y]) => sign(art, x, y, 54, colour))
    .join("");
  // Seven has one sign between the rows above, and none below.
  if (rank === 7) {
    const rows = upper
      .filter(([x, y]) => x !== 0 && !isMiddle(y))
      .map(([x, y]) => sign(art, x, y, 54, colour))
      .join("");
    return turned(rows) + middle + sign(art, 0, -0.5 * row, 54, colour);
  }
  return turned(signs) + middle;
}

function middle(art: CardArt, rank: Rank, suit: Suit, design: FaceDesign, colour: string): string {
  if (design.middle === "rank") return letter(art, 0, -34, 120, colour, 95) + sign(art, 0, 74, 74, colour);
  if (design.middle === "sign") return sign(art, 0, 0, 170, colour);
  if (rank === 14)
    return sign(art, 0, 0, suit === 4 ? 150 : 110, colour) + (suit === 4 ? aceOfSpades(design) : "");
  // A large index leaves less room.
  const room = Math.min(1, 1.28 - design.index / 115);
  const drawing = rank <= 10 ? numberSigns(art, rank, colour) : court(art, colour);
  return `<g transform="scale(${room})">${drawing}</g>`;
}

const court = (art: CardArt, colour: string): string =>
  `${art.court}<rect x="-83" y="-131" width="166" height="262" rx="4" fill="none" stroke="#2b4f8f" stroke-width="1.6"/>
  ${turned(sign(art, -62, -106, 40, colour))}`;

/** The ace of spades is the deck's pride: it carries a small crown of light. */
const aceOfSpades = ({ paper }: FaceDesign): string =>
  `<g fill="none" stroke="${paper}" stroke-width="3" stroke-linecap="round">
    <path d="M0-42C-14-18-34-6-34 14a17 17 0 0 0 30 10M0-42C14-18 34-6 34 14a17 17 0 0 1-30 10"/></g>
  <circle cy="-4" r="5" fill="${paper}"/>`;

function face(design: FaceDesign, suit: Suit, rank: Rank): string {
  const art = cardArt(suit, rank);
  const colour = design.colours[suit - 1];
  const frame = design.frame
    ? `<rect x="-112" y="-160" width="224" height="320" rx="9" fill="none" stroke="${design.frame}" stroke-width="1.5"/>`
    : "";
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="-120 -168 240 336">
    <defs>${art.court && design.middle === "courts" ? art.defs : ""}</defs>
    <rect x="-119" y="-167" width="238" height="334" rx="14" fill="${design.paper}" stroke="${design.edge}" stroke-width="2"/>
    ${frame}${middle(art, rank, suit, design, colour)}${turned(corner(art, design, colour))}</svg>`;
}

/** Cards of the own hand and of tricks are drawn this much larger. */
const ENLARGED = 1.6;

export const cardFaces: readonly Picture[] = designs.flatMap((design) =>
  suits.flatMap((suit) =>
    ranks.map((rank) => ({
      path: `cards/${design.name}/${100 * suit + rank}.gif`,
      width: 57,
      height: 80,
      folders: everyFolder,
      enlarged: ENLARGED,
      svg: () => face(design, suit, rank),
    })),
  ),
);
