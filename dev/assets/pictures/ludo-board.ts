/** The Ludo board and its pawns. Where everything stands is agreed with the game, its looks are free. */
interface PlayerColour {
  readonly plain: string;
  readonly dark: string;
  readonly pale: string;
}

/** Colours 1 to 4. */
export const playerColours: readonly [PlayerColour, PlayerColour, PlayerColour, PlayerColour] = [
  { plain: "#dd3b33", dark: "#9c1d1b", pale: "#f6c9c2" },
  { plain: "#2f7fd3", dark: "#17508f", pale: "#c3daf3" },
  { plain: "#35a352", dark: "#1a6b32", pale: "#c5e6c8" },
  { plain: "#f4b81f", dark: "#b27a08", pale: "#fbe7b0" },
];

const SIZE = 488;
const CENTRE = SIZE / 2;
const STEP = 29;

type Point = readonly [x: number, y: number];

const line = (count: number, [x, y]: Point, [dx, dy]: Point): Point[] =>
  Array.from({ length: count }, (_, i) => [x + dx * i, y + dy * i]);

/** The 56 squares in the order in which pawns pass them, from the entry of the seat at the bottom right. */
const ring: readonly Point[] = [
  ...line(6, [464, 285], [-STEP, 0]),
  [319, 319],
  ...line(6, [286, 319], [0, STEP]),
  [244, 464],
  ...line(6, [203, 464], [0, -STEP]),
  [169, 319],
  ...line(6, [169, 286], [-STEP, 0]),
  [24, 244],
  ...line(6, [24, 203], [STEP, 0]),
  [169, 169],
  ...line(6, [202, 169], [0, -STEP]),
  [244, 24],
  ...line(6, [285, 24], [0, STEP]),
  [319, 169],
  ...line(6, [319, 203], [STEP, 0]),
  [464, 244],
];

interface Seat {
  readonly entry: number;
  readonly lane: readonly Point[];
  readonly finish: readonly Point[];
  readonly base: Point;
}

/** Clockwise from the bottom right. */
const seats: readonly [Seat, Seat, Seat, Seat] = [
  {
    entry: 0,
    lane: line(5, [435, 244], [-STEP, 0]),
    finish: [
      [289, 244],
      [264, 244],
      [289, 219],
      [289, 269],
    ],
    base: [419, 435],
  },
  {
    entry: 14,
    lane: line(5, [244, 435], [0, -STEP]),
    finish: [
      [244, 289],
      [244, 264],
      [219, 289],
      [269, 289],
    ],
    base: [69, 435],
  },
  {
    entry: 28,
    lane: line(5, [53, 244], [STEP, 0]),
    finish: [
      [199, 244],
      [224, 244],
      [199, 219],
      [199, 269],
    ],
    base: [69, 51],
  },
  {
    entry: 42,
    lane: line(5, [244, 53], [0, STEP]),
    finish: [
      [244, 199],
      [244, 224],
      [219, 199],
      [269, 199],
    ],
    base: [419, 51],
  },
];

/** A shallow hole: shade falls into it from above. */
const hole = ([x, y]: Point, radius: number, fill: string, rim: string): string => `
  <circle cx="${x}" cy="${y}" r="${radius - 0.6}" fill="${fill}" stroke="${rim}" stroke-width="1.2"/>
  <circle cx="${x}" cy="${y}" r="${radius - 1.8}" fill="none" stroke="url(#hollow)" stroke-width="1.8"/>`;

/** Points from the entry square along the way. */
const arrow = ([x, y]: Point, turn: number): string => `
  <path d="M4.5 -5.5L-4.5 0L4.5 5.5" transform="translate(${x} ${y}) rotate(${turn})" fill="none"
    stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>`;

function corner({ base: [x, y] }: Seat, { plain, dark, pale }: PlayerColour): string {
  const left = x > CENTRE ? 306 : 0;
  const top = y > CENTRE ? 306 : 0;
  const places = [-19, 19].flatMap((dx) => [-19, 19].map((dy): Point => [x + dx, y + dy]));
  return `
    <rect x="${left}" y="${top}" width="182" height="182" fill="${pale}"/>
    <circle cx="${x}" cy="${y + 1}" r="46" fill="${dark}"/>
    <circle cx="${x}" cy="${y}" r="45" fill="${plain}"/>
    <circle cx="${x}" cy="${y}" r="45" fill="url(#dome)"/>
    ${places.map((place) => hole(place, 13, "#fffdf6", dark)).join("")}`;
}

function way({ entry, lane, finish }: Seat, { plain, dark }: PlayerColour, seat: number): string {
  const start = ring[entry] ?? [0, 0];
  return `
    ${[start, ...lane].map((place) => hole(place, 13, plain, dark)).join("")}
    ${arrow(start, 90 * seat)}
    ${finish.map((place) => hole(place, 11.5, plain, dark)).join("")}`;
}

/** The board as a player of that colour sees it: the own base at the bottom right, the others clockwise. */
export function ludoBoard(ownColour: number): string {
  const seated = seats.map((seat, i) => ({
    seat,
    colour: playerColours[(ownColour - 1 + i) % 4] ?? playerColours[0],
  }));
  const path = `M${ring.map((place) => place.join(" ")).join("L")}Z`;
  const goal = seated.map(
    ({ colour }, i) =>
      `<path d="M0 0L59 -59V59Z" transform="translate(${CENTRE} ${CENTRE}) rotate(${90 * i})" fill="${colour.pale}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIZE} ${SIZE}">
    <defs>
      <linearGradient id="hollow" x2="0" y2="1"><stop stop-opacity="0.3"/><stop offset="0.5" stop-opacity="0"/>
        <stop offset="1" stop-color="#fff" stop-opacity="0.5"/></linearGradient>
      <clipPath id="goal"><rect x="186.2" y="186.2" width="115.6" height="115.6" rx="8"/></clipPath>
      <clipPath id="inside"><rect x="5" y="5" width="${SIZE - 10}" height="${SIZE - 10}" rx="18"/></clipPath>
      <radialGradient id="dome" cx="0.4" cy="0.3" r="0.8"><stop stop-color="#fff" stop-opacity="0.3"/>
        <stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="${SIZE}" height="${SIZE}" rx="22" fill="#8a5a33"/>
    <rect x="1" y="1" width="${SIZE - 2}" height="${SIZE - 2}" rx="21" fill="none" stroke="#c08c5a" stroke-width="1.6"/>
    <rect x="5" y="5" width="${SIZE - 10}" height="${SIZE - 10}" rx="18" fill="#fff8e7"/>
    <g clip-path="url(#inside)">${seated.map(({ seat, colour }) => corner(seat, colour)).join("")}</g>
    <path d="${path}" fill="none" stroke="#fff8e7" stroke-width="34" stroke-linejoin="round"/>
    <path d="${path}" fill="none" stroke="#e3d3b0" stroke-width="5" stroke-linejoin="round"/>
    <rect x="185" y="185" width="118" height="118" rx="9" fill="#b9a27a"/>
    <g clip-path="url(#goal)">${goal.join("")}</g>
    ${ring.map((place) => hole(place, 13, "#fffdf6", "#b9a27a")).join("")}
    ${seated.map(({ seat, colour }, i) => way(seat, colour, i)).join("")}
  </svg>`;
}

/** The foot stands around (15, 24) of 37 × 40; what lies right of the figure is its shadow. */
export function pawn({ plain, dark }: PlayerColour): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 37 40">
    <defs>
      <linearGradient id="round"><stop stop-color="#fff" stop-opacity="0.1"/><stop offset="0.28" stop-color="#fff" stop-opacity="0.5"/>
        <stop offset="0.55" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity="0.3"/></linearGradient>
      <radialGradient id="ball" cx="0.36" cy="0.3" r="0.75"><stop stop-color="#fff" stop-opacity="0.85"/>
        <stop offset="0.35" stop-color="#fff" stop-opacity="0.1"/><stop offset="1" stop-opacity="0.28"/></radialGradient>
      <filter id="soft" x="-0.3" y="-0.5" width="1.6" height="2"><feGaussianBlur stdDeviation="1.4"/></filter>
    </defs>
    <ellipse cx="20" cy="32" rx="14" ry="5.5" opacity="0.4" filter="url(#soft)"/>
    <g stroke="${dark}" stroke-width="1" stroke-linejoin="round">
      <path id="body" d="M2.5 30.5C2.5 26 9.5 23.5 11 13.5H19C20.5 23.5 27.5 26 27.5 30.5C27.5 35 22 37.4 15 37.4S2.5 35 2.5 30.5Z" fill="${plain}"/>
      <path d="M2.5 30.5C2.5 26 9.5 23.5 11 13.5H19C20.5 23.5 27.5 26 27.5 30.5C27.5 35 22 37.4 15 37.4S2.5 35 2.5 30.5Z" fill="url(#round)"/>
      <ellipse cx="15" cy="15.2" rx="6.4" ry="2" fill="${plain}"/>
      <circle cx="15" cy="8.2" r="7.4" fill="${plain}"/>
    </g>
    <circle cx="15" cy="8.2" r="7.2" fill="url(#ball)"/>
  </svg>`;
}
