import { everyFolder, type Folder, type Picture } from "../picture.ts";
import { around, rosette, star } from "./ornaments.ts";
import { suitSign } from "./suits.ts";

interface Colours {
  readonly dark: string;
  readonly light: string;
  readonly line: string;
}

/** A colour for each number. */
const colours: readonly Colours[] = [
  { dark: "#123a6b", light: "#2c6cb3", line: "#eef5fc" },
  { dark: "#7d101b", light: "#c42f3a", line: "#fdf0ee" },
  { dark: "#0f4a31", light: "#25875a", line: "#ebf7f0" },
  { dark: "#3c1c64", light: "#7447ad", line: "#f3eefb" },
  { dark: "#6d3b0c", light: "#b9722a", line: "#fdf4e7" },
  { dark: "#1c2127", light: "#525d69", line: "#f1f3f5" },
  { dark: "#094a54", light: "#1c8c9c", line: "#e8f7f9" },
  { dark: "#6b0f45", light: "#b3347f", line: "#fceef6" },
];

/** A pattern for each design, drawn on a field of 216 × 312 around the origin. It looks the same upside down. */
interface BackDesign {
  readonly design: number;
  readonly pictures: number;
  readonly folders: readonly Folder[];
  readonly pattern: (colours: Colours) => string;
}

const twoFolders: readonly Folder[] = ["files_1.0", "files_2.0"];

/** Covers the field with copies of a tile whose middle lies in the centre. */
const tiled = (width: number, height: number, tile: string): string =>
  `<pattern id="tile" width="${width}" height="${height}" patternUnits="userSpaceOnUse" x="${-width / 2}" y="${-height / 2}">${tile}</pattern>
  <rect x="-108" y="-156" width="216" height="312" fill="url(#tile)"/>`;

const corners = (x: number, y: number, drawing: string): string =>
  [
    [-x, -y],
    [x, -y],
    [-x, y],
    [x, y],
  ]
    .map(([left, top]) => `<g transform="translate(${left} ${top})">${drawing}</g>`)
    .join("");

/** A trellis with the signs of the cards in a rosette. */
const trellis = ({ dark, light, line }: Colours): string =>
  `${tiled(
    27,
    26,
    `<path d="M0 13L13.5 0 27 13 13.5 26Z" fill="none" stroke="${line}" stroke-width="1.5" opacity=".6"/>
    <path d="M13.5 7.5L19 13 13.5 18.5 8 13Z" fill="${line}" opacity=".75"/>`,
  )}
  <path d="${rosette(8, 60, 70)}" fill="${dark}" stroke="${line}" stroke-width="4"/>
  <circle r="53" fill="${light}" stroke="${line}" stroke-width="1.6"/>
  ${around(2, suitSign(4, 0, -28, 38, line) + `<g transform="rotate(90)">${suitSign(3, 0, -28, 32, line)}</g>`)}
  <path d="${star(4, 9, 3.5)}" fill="${line}"/>`;

const argyle = ({ dark, line }: Colours): string =>
  tiled(
    36,
    52,
    `<path d="M18 0L36 26 18 52 0 26Z" fill="${line}" opacity=".28"/>
    <path d="M0 0L36 52M36 0L0 52" stroke="${line}" stroke-width="1.4" stroke-dasharray="3 2"/><circle cx="18" cy="26" r="3" fill="${dark}"/>`,
  );

const rings = ({ line }: Colours): string =>
  tiled(
    36,
    39,
    `<g fill="none" stroke="${line}" stroke-width="1.8"><circle cx="18" cy="19.5" r="17"/><circle cx="18" cy="19.5" r="11"/></g>
    <path d="${star(8, 7, 3.5)}" transform="translate(18 19.5)" fill="${line}"/>`,
  );

const weave = ({ line, dark }: Colours): string =>
  tiled(
    24,
    24,
    `<path d="M0 0H12V12H0ZM12 12H24V24H12Z" fill="${dark}" opacity=".5"/>
    <path d="M2 3H10M2 6H10M2 9H10M14 15H22M14 18H22M14 21H22M15 2V10M18 2V10M21 2V10M3 14V22M6 14V22M9 14V22" stroke="${line}" stroke-width="1.3" stroke-linecap="round"/>`,
  );

/** Fans of the twenties that open from both ends. */
const fans = ({ dark, light, line }: Colours): string => {
  const rays = around(18, `<path d="M0 0L-13-190H13Z" fill="${line}" opacity=".22"/>`);
  const arcs = [104, 84, 64, 44, 24]
    .map(
      (radius, i) =>
        `<circle r="${radius}" fill="${i % 2 ? light : dark}" stroke="${line}" stroke-width="${i ? 2 : 3.5}"/>`,
    )
    .join("");
  const petals = Array.from(
    { length: 9 },
    (_, i) => `<path d="M0-66Q9-84 0-102-9-84 0-66Z" transform="rotate(${(i - 4) * 20})" fill="${line}"/>`,
  ).join("");
  return `${rays}${around(2, `<g transform="translate(0 156)">${arcs}${petals}</g>`)}
    <path d="M0-52L34 0 0 52-34 0Z" fill="${dark}" stroke="${line}" stroke-width="3.5"/>
    <path d="M0-37L24 0 0 37-24 0Z" fill="${light}" stroke="${line}" stroke-width="1.5"/><path d="${star(4, 18, 5)}" fill="${line}"/>`;
};

/** Fine interlaced lines, as on banknotes. */
const guilloche = ({ dark, line }: Colours): string => {
  const band = (waves: number, inner: number, outer: number, lines: number): string =>
    Array.from({ length: lines }, (_, i) => rosette(waves, inner, outer, i / lines)).join("");
  return `${tiled(
    18,
    12,
    `<path d="M0 6Q4.5-1 9 6T18 6M0 6Q4.5 13 9 6T18 6" fill="none" stroke="${line}" stroke-width="1" opacity=".55"/>`,
  )}
  <circle r="94" fill="${dark}"/>
  <g fill="none" stroke="${line}"><path d="${band(12, 62, 92, 4)}" stroke-width="1.5"/><path d="${band(8, 26, 58, 4)}" stroke-width="1.3"/>
  <circle r="94" stroke-width="3"/><circle r="60" stroke-width="2"/></g>
  <circle r="24" fill="${line}"/><path d="${star(8, 20, 9)}" fill="${dark}"/>
  ${corners(108, 156, `<circle r="42" fill="${dark}" stroke="${line}" stroke-width="2.5"/><path d="${band(12, 22, 40, 2)}" fill="none" stroke="${line}" stroke-width="1.3"/>`)}`;
};

/** Sun, moons and stars. */
const sky = ({ dark, line }: Colours): string => {
  const stars = [
    [-74, -128, 9],
    [74, -128, 9],
    [-40, -106, 4],
    [40, -106, 4],
    [-82, -84, 5],
    [82, -84, 5],
    [-88, -36, 4],
    [88, -36, 4],
  ]
    .map(
      ([x, y, size]) =>
        `<path d="${star(4, size, size / 4)}" transform="translate(${x} ${y})" fill="${line}"/>`,
    )
    .join("");
  const moon = `<path d="M-19-118A20 20 0 1 0 19-118 24 24 0 0 1-19-118Z" fill="${line}"/>`;
  return `<path d="M0-150L104 0 0 150-104 0Z" fill="${dark}" opacity=".45"/>
    ${around(2, stars + moon)}
    ${around(8, `<path d="M-9-42L0-76 9-42Z" fill="${line}"/><path d="M-6-40Q4-50-2-58T2-70Q12-56 6-40Z" transform="rotate(22.5)" fill="${line}"/>`)}
    <circle r="44" fill="${line}"/><circle r="38" fill="${dark}"/>
    <g fill="none" stroke="${line}" stroke-width="2">${around(6, `<circle cy="-15" r="15"/>`)}</g><circle r="32" fill="none" stroke="${line}" stroke-width="2"/>`;
};

const designs: readonly BackDesign[] = [
  { design: 1, pictures: 7, folders: everyFolder, pattern: trellis },
  { design: 2, pictures: 6, folders: twoFolders, pattern: argyle },
  { design: 3, pictures: 1, folders: twoFolders, pattern: rings },
  { design: 4, pictures: 3, folders: twoFolders, pattern: weave },
  { design: 5, pictures: 7, folders: everyFolder, pattern: fans },
  { design: 6, pictures: 6, folders: everyFolder, pattern: guilloche },
  { design: 8, pictures: 8, folders: everyFolder, pattern: sky },
];

const back = (pattern: BackDesign["pattern"], colour: Colours): string =>
  `<radialGradient id="shade" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="190"><stop stop-color="${colour.light}"/><stop offset="1" stop-color="${colour.dark}"/></radialGradient>
  <clipPath id="field"><rect x="-108" y="-156" width="216" height="312" rx="7"/></clipPath>
  <rect x="-119" y="-167" width="238" height="334" rx="14" fill="#fff" stroke="#8d949c" stroke-width="2"/>
  <g clip-path="url(#field)"><rect x="-108" y="-156" width="216" height="312" fill="url(#shade)"/>${pattern(colour)}
    <rect x="-104" y="-152" width="208" height="304" rx="4" fill="none" stroke="${colour.dark}" stroke-width="9"/></g>
  <rect x="-99" y="-147" width="198" height="294" rx="3" fill="none" stroke="${colour.line}" stroke-width="2.5"/>`;

const svg = (viewBox: string, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`;

/** Picture n + 8 is picture n lying on its side. */
export const cardBacks: readonly Picture[] = designs.flatMap(({ design, pictures, folders, pattern }) =>
  colours.slice(0, pictures).flatMap((colour, i): Picture[] => [
    {
      path: `cards/back_${design}/${i + 1}.gif`,
      width: 57,
      height: 80,
      folders,
      svg: () => svg("-120 -168 240 336", back(pattern, colour)),
    },
    {
      path: `cards/back_${design}/${i + 9}.gif`,
      width: 80,
      height: 57,
      folders,
      svg: () => svg("-168 -120 336 240", `<g transform="rotate(90)">${back(pattern, colour)}</g>`),
    },
  ]),
);
