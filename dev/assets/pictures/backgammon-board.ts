/** The board's picture: where its columns stand is agreed with the game, its looks are free. */
const WIDTH = 523;
const HEIGHT = 488;
const TOP = 14;
const BOTTOM = 472;
const COLUMN = 39;
const HALVES = [14, 276] as const;
const HALF_WIDTH = 6 * COLUMN;
/** Leaves the middle free for the dice. */
const POINT_LENGTH = 194;

interface BoardDesign {
  readonly frame: string;
  readonly field: string;
  /** The two colours of the points, and of the thin inlay that surrounds them. */
  readonly points: readonly [string, string];
  readonly inlay: string;
  readonly brass: string;
  /** How strongly the grain of the wood shows in the field; none on cloth. */
  readonly grain: number;
}

export const boardDesigns: readonly BoardDesign[] = [
  {
    frame: "#6a3c1e",
    field: "#c4935a",
    points: ["#f0dcb4", "#7a3f20"],
    inlay: "#4a2812",
    brass: "#d9b15f",
    grain: 0.14,
  },
  {
    frame: "#5f3220",
    field: "#2b6549",
    points: ["#e9dfc4", "#8c3a2b"],
    inlay: "#c9a75c",
    brass: "#d9b15f",
    grain: 0,
  },
  {
    frame: "#343843",
    field: "#263f63",
    points: ["#dbe2ea", "#5b82b0"],
    inlay: "#101f35",
    brass: "#c3c9d1",
    grain: 0,
  },
];

/** Long streaks of darker wood over whatever is filled; `across` runs them from left to right. */
const grain = (id: string, across: boolean, strength: number, seed: number): string => `
  <filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
    <feTurbulence type="fractalNoise" baseFrequency="${across ? "0.005 0.16" : "0.16 0.005"}"
      numOctaves="3" seed="${seed}"/>
    <feColorMatrix values="0 0 0 0 0.12  0 0 0 0 0.05  0 0 0 0 0.02  ${3 * strength} 0 0 0 ${-1.2 * strength}"/>
    <feComposite operator="in" in2="SourceGraphic" result="streaks"/>
    <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="streaks"/></feMerge>
  </filter>`;

/** A long triangle with a thin inlay around it and a lighter core. */
function point(left: number, upper: boolean, fill: string, inlay: string): string {
  const base = upper ? TOP : BOTTOM;
  const length = upper ? POINT_LENGTH : -POINT_LENGTH;
  const triangle = (margin: number, part: number) =>
    `M${left + margin} ${base}L${left + COLUMN / 2} ${base + length * part}L${left + COLUMN - margin} ${base}Z`;
  return `
    <path d="${triangle(0.8, 1)}" fill="${inlay}"/>
    <path d="${triangle(2.5, 0.955)}" fill="${fill}"/>
    <path d="${triangle(10, 0.72)}" fill="#fff" fill-opacity="0.09"/>`;
}

function half(left: number, { field, points, inlay, grain }: BoardDesign): string {
  const area = `x="${left}" y="${TOP}" width="${HALF_WIDTH}" height="${BOTTOM - TOP}"`;
  const columns = [0, 1, 2, 3, 4, 5].map((column) => {
    const x = left + column * COLUMN;
    const [upper, lower] = column % 2 ? [points[1], points[0]] : points;
    return point(x, true, upper, inlay) + point(x, false, lower, inlay);
  });
  return `
    <g${grain ? ' filter="url(#field-grain)"' : ""}><rect ${area} fill="${field}"/>${columns.join("")}</g>
    <rect ${area} fill="url(#vignette)"/>
    <rect x="${left}" y="${TOP}" width="${HALF_WIDTH}" height="7" fill="url(#shade-below)"/>
    <rect x="${left}" y="${TOP}" width="6" height="${BOTTOM - TOP}" fill="url(#shade-beside)"/>
    <rect ${area} fill="none" stroke="#000" stroke-opacity="0.55"/>`;
}

const hinge = (y: number, { brass }: BoardDesign): string => `
  <g transform="translate(262 ${y})">
    <rect x="-8" y="-17" width="16" height="34" rx="2" fill="#000" opacity="0.35" transform="translate(0.8 1.2)"/>
    <rect x="-8" y="-17" width="16" height="34" rx="2" fill="${brass}"/>
    <rect x="-8" y="-17" width="16" height="34" rx="2" fill="url(#metal)"/>
    <path d="M0 -17V17" stroke="#000" stroke-opacity="0.45" stroke-width="0.8"/>
    <path d="M-4.4 -11v0M4.4 -11v0M-4.4 0v0M4.4 0v0M-4.4 11v0M4.4 11v0" stroke="#000" stroke-opacity="0.45" stroke-width="2.6" stroke-linecap="round"/>
  </g>`;

/** The frame and the bar, piece by piece: grain takes time, also where something lies over it. */
const frame = [
  ["across", "M0 0H523L510 14H14Z"],
  ["across", "M0 488H523L510 472H14Z"],
  ["along", "M0 0L14 14V472L0 488Z"],
  ["along", "M523 0L510 14V472L523 488Z"],
  ["along", "M248 14H276V472H248Z"],
].map(([grain, shape]) => `<path d="${shape}" filter="url(#${grain})"/>`);

export function backgammonBoard(design: BoardDesign): string {
  const [left, right] = HALVES;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
    <defs>
      ${grain("across", true, 0.7, 4)}${grain("along", false, 0.7, 9)}${grain("field-grain", false, design.grain, 17)}
      <radialGradient id="vignette" r="0.8">
        <stop offset="0.55" stop-opacity="0"/><stop offset="1" stop-opacity="0.2"/>
      </radialGradient>
      <linearGradient id="shade-below" x2="0" y2="1"><stop stop-opacity="0.4"/><stop offset="1" stop-opacity="0"/></linearGradient>
      <linearGradient id="shade-beside"><stop stop-opacity="0.3"/><stop offset="1" stop-opacity="0"/></linearGradient>
      <linearGradient id="metal" x2="1"><stop stop-color="#fff" stop-opacity="0.1"/>
        <stop offset="0.35" stop-color="#fff" stop-opacity="0.45"/><stop offset="1" stop-color="#000" stop-opacity="0.25"/>
      </linearGradient>
      <clipPath id="board"><rect width="${WIDTH}" height="${HEIGHT}" rx="7"/></clipPath>
    </defs>
    <g clip-path="url(#board)">
      <g fill="${design.frame}"><rect width="${WIDTH}" height="${HEIGHT}"/>${frame.join("")}</g>
      <path d="M0 0L14 14M523 0L510 14M0 488L14 472M523 488L510 472" stroke="#000" stroke-opacity="0.4" stroke-width="0.7"/>
      ${half(left, design)}${half(right, design)}
      <path d="M249.5 14V472" stroke="#fff" stroke-opacity="0.2"/><path d="M274.5 14V472" stroke="#000" stroke-opacity="0.3"/>
      <path d="M262 14V472" stroke="#000" stroke-opacity="0.5" stroke-width="1.2"/>
      <path d="M262.9 14V472" stroke="#fff" stroke-opacity="0.14" stroke-width="0.6"/>
      ${hinge(118, design)}${hinge(370, design)}
      <rect x="0.8" y="0.8" width="${WIDTH - 1.6}" height="${HEIGHT - 1.6}" rx="6.4" fill="none" stroke="#fff" stroke-opacity="0.22" stroke-width="1.2"/>
    </g>
  </svg>`;
}
