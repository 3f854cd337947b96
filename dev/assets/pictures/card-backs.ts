import { everyFolder, type Folder, type Picture } from "../picture.ts";

interface Colours {
  readonly dark: string;
  readonly light: string;
  readonly line: string;
}

/** A colour for each number. */
const colours: readonly Colours[] = [
  { dark: "#17406f", light: "#2f6aa8", line: "#e9f1f9" },
  { dark: "#8c1620", light: "#bf2b36", line: "#fbeceb" },
  { dark: "#14573a", light: "#238356", line: "#e6f5ec" },
  { dark: "#46246f", light: "#6f43a5", line: "#f0eafa" },
  { dark: "#7a4510", light: "#b06a20", line: "#fcf1e2" },
  { dark: "#23282e", light: "#4b5560", line: "#eef0f2" },
  { dark: "#0d5560", light: "#1a8594", line: "#e4f6f8" },
  { dark: "#7b1550", light: "#ab2f78", line: "#fbe9f3" },
];

/** A pattern for each design, drawn on tiles inside a field of 216 × 312 around the origin. */
interface BackDesign {
  readonly design: number;
  readonly pictures: number;
  readonly folders: readonly Folder[];
  readonly tile: number;
  readonly pattern: (colours: Colours) => string;
  readonly centre: (colours: Colours) => string;
}

const twoFolders: readonly Folder[] = ["files_1.0", "files_2.0"];

const medallion = ({ dark, light, line }: Colours, content: string): string =>
  `<circle r="52" fill="${dark}" stroke="${line}" stroke-width="4"/><circle r="44" fill="${light}" stroke="${line}" stroke-width="1.5"/>${content}`;

const star = (points: number, outer: number, inner: number): string =>
  Array.from({ length: 2 * points }, (_, i) => {
    const radius = i % 2 ? inner : outer;
    const angle = (Math.PI * i) / points - Math.PI / 2;
    return `${i ? "L" : "M"}${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
  }).join("") + "Z";

const suitsAround = (line: string): string =>
  `<g fill="${line}">
    <path d="M0-36c7 9 14 12 14 20a7 7 0 0 1-11 5l3 8h-12l3-8a7 7 0 0 1-11-5c0-8 7-11 14-20z"/>
    <path transform="rotate(180)" d="M0-36c7 9 14 12 14 20a7 7 0 0 1-11 5l3 8h-12l3-8a7 7 0 0 1-11-5c0-8 7-11 14-20z"/>
    <path d="M-36 0l9-12 9 12-9 12zM36 0l-9-12-9 12 9 12z"/></g>`;

const designs: readonly BackDesign[] = [
  {
    design: 1,
    pictures: 7,
    folders: everyFolder,
    tile: 24,
    pattern: ({ line }) =>
      `<path d="M0 12L12 0 24 12 12 24Z" fill="none" stroke="${line}" stroke-width="2"/><circle cx="12" cy="12" r="2.6" fill="${line}"/>`,
    centre: (colour) => medallion(colour, suitsAround(colour.line)),
  },
  {
    design: 2,
    pictures: 6,
    folders: twoFolders,
    tile: 18,
    pattern: ({ line }) => `<path d="M0 0L18 18M18 0L0 18" stroke="${line}" stroke-width="1.6"/>`,
    centre: () => "",
  },
  {
    design: 3,
    pictures: 1,
    folders: twoFolders,
    tile: 30,
    pattern: ({ line }) =>
      `<circle cx="15" cy="15" r="11" fill="none" stroke="${line}" stroke-width="2"/><circle cx="15" cy="15" r="4" fill="${line}"/>`,
    centre: () => "",
  },
  {
    design: 4,
    pictures: 3,
    folders: twoFolders,
    tile: 20,
    pattern: ({ line }) => `<path d="M0 10q5-10 10 0t10 0" fill="none" stroke="${line}" stroke-width="2"/>`,
    centre: () => "",
  },
  {
    design: 5,
    pictures: 7,
    folders: everyFolder,
    tile: 36,
    pattern: ({ line, dark }) =>
      `<path d="M18 0C26 8 28 10 36 18 28 26 26 28 18 36 10 28 8 26 0 18 8 10 10 8 18 0Z" fill="${dark}" stroke="${line}" stroke-width="1.4"/>
       <path d="M18 8q4 6 10 10-6 4-10 10-4-6-10-10 6-4 10-10z" fill="${line}"/>`,
    centre: () => "",
  },
  {
    design: 6,
    pictures: 6,
    folders: everyFolder,
    tile: 28,
    pattern: ({ line }) =>
      `<path d="M0 0a28 28 0 0 1 28 28M0 9.3A18.7 18.7 0 0 1 18.7 28M0 18.7A9.3 9.3 0 0 1 9.3 28" fill="none" stroke="${line}" stroke-width="1.8"/>`,
    centre: (colour) =>
      medallion(
        colour,
        `<path d="${star(8, 38, 17)}" fill="${colour.line}"/><circle r="9" fill="${colour.dark}"/>`,
      ),
  },
  {
    design: 8,
    pictures: 8,
    folders: everyFolder,
    tile: 44,
    pattern: ({ line }) =>
      `<path d="${star(4, 7, 2)}" transform="translate(11 11)" fill="${line}"/><circle cx="33" cy="33" r="2" fill="${line}"/><circle cx="33" cy="11" r="1.2" fill="${line}"/><circle cx="11" cy="33" r="1.2" fill="${line}"/>`,
    centre: ({ line, dark }) =>
      `<path d="${star(16, 70, 46)}" fill="${line}"/><circle r="42" fill="${dark}"/>
       <path d="M12-30A32 32 0 1 0 12 30 25 25 0 1 1 12-30Z" fill="${line}"/><path d="${star(5, 10, 4)}" transform="translate(14 0)" fill="${line}"/>`,
  },
];

function back({ design, tile, pattern, centre }: BackDesign, colour: Colours): string {
  const id = `tile${design}`;
  return `<defs><pattern id="${id}" width="${tile}" height="${tile}" patternUnits="userSpaceOnUse" x="${-tile / 2}" y="${-tile / 2}">${pattern(colour)}</pattern>
      <linearGradient id="shade" x2="0" y2="1"><stop stop-color="${colour.light}"/><stop offset="1" stop-color="${colour.dark}"/></linearGradient></defs>
    <rect x="-119" y="-167" width="238" height="334" rx="14" fill="#fff" stroke="#8d949c" stroke-width="2"/>
    <rect x="-108" y="-156" width="216" height="312" rx="8" fill="url(#shade)"/>
    <rect x="-108" y="-156" width="216" height="312" rx="8" fill="url(#${id})" opacity=".55"/>
    <rect x="-100" y="-148" width="200" height="296" rx="5" fill="none" stroke="${colour.line}" stroke-width="2.5"/>
    ${centre(colour)}`;
}

const svg = (viewBox: string, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`;

/** Picture n + 8 is picture n lying on its side. */
export const cardBacks: readonly Picture[] = designs.flatMap((design) =>
  Array.from({ length: design.pictures }, (_, i) => i).flatMap((i): Picture[] => [
    {
      path: `cards/back_${design.design}/${i + 1}.gif`,
      width: 57,
      height: 80,
      folders: design.folders,
      svg: () => svg("-120 -168 240 336", back(design, colours[i])),
    },
    {
      path: `cards/back_${design.design}/${i + 9}.gif`,
      width: 80,
      height: 57,
      folders: design.folders,
      svg: () => svg("-168 -120 336 240", `<g transform="rotate(90)">${back(design, colours[i])}</g>`),
    },
  ]),
);
