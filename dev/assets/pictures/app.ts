/** The pictures that belong to the app itself. */
import { glyph } from "./glyph.ts";

interface AppPicture {
  readonly path: string;
  readonly width: number;
  readonly height: number;
  readonly svg: string | Promise<string>;
}

const BLUE = "#306699";

const spade =
  "M0 -21C7 -11 19 -4 19 7.5C19 14.5 12 18.5 5.5 14.5C4.5 14 3.5 13 2.8 12C3 17 5 20.5 8.5 23H-8.5C-5 20.5 -3 17 -2.8 12C-3.5 13 -4.5 14 -5.5 14.5C-12 18.5 -19 14.5 -19 7.5C-19 -4 -7 -11 0 -21Z";

/** Two cards and a die, 100 × 100, readable on white and on blue. */
const sign = `
  <g stroke="#17324d" stroke-width="2.6" stroke-linejoin="round">
    <g transform="translate(38 46) rotate(-16)">
      <rect x="-27" y="-38" width="54" height="76" rx="8" fill="#d8382f"/>
      <rect x="-20.5" y="-31.5" width="41" height="63" rx="4" fill="none" stroke="#fff" stroke-opacity="0.75" stroke-width="2.4"/>
    </g>
    <g transform="translate(56 48) rotate(9)">
      <rect x="-28" y="-39.5" width="56" height="79" rx="8" fill="#fff"/>
      <path d="${spade}" transform="translate(0 -7)" fill="#17324d" stroke="none"/>
    </g>
    <g transform="translate(73 77) rotate(-8)">
      <rect x="-17.5" y="-17.5" width="35" height="35" rx="8.5" fill="#f8c23a"/>
      <path d="M-8 8v0M0 0v0M8 -8v0" stroke="#3a2506" stroke-width="7.4" stroke-linecap="round"/>
    </g>
  </g>`;

const svg = (width: number, height: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** The sign in the middle of a square, over that part of its width. */
const signOn = (part: number, ground = ""): string => {
  const size = 100 / part;
  const margin = (size - 100) / 2;
  return svg(size, size, `${ground}<g transform="translate(${margin} ${margin})">${sign}</g>`);
};

/** Even green cloth: soft in the large, with a little nap. */
const cloth = svg(
  1015,
  693,
  `<filter id="felt" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
    <feTurbulence type="fractalNoise" baseFrequency="0.35 0.5" numOctaves="1" seed="5"/>
    <feColorMatrix values="0.06 0 0 0 0.075  0.085 0 0 0 0.295  0.075 0 0 0 0.215  0 0 0 0 1"/>
  </filter>
  <rect width="1015" height="693" filter="url(#felt)"/>`,
);

const suits = [
  spade,
  "M0 20C-9 9 -20 2 -20 -8C-20 -19 -5 -22 0 -10C5 -22 20 -19 20 -8C20 2 9 9 0 20Z",
  "M0 -23L16 0L0 23L-16 0Z",
  "M-9 22Q-2 16 -2.6 8A10 10 0 1 1 -8 -5A10 10 0 1 1 8 -5A10 10 0 1 1 2.6 8Q2 16 9 22Z",
];

/** Large faint suits, in rows that run aslant, on deep blue. */
function homeBackground(): string {
  const marks = Array.from({ length: 48 }, (_, i) => {
    const [column, row] = [i % 6, Math.floor(i / 6)];
    const x = 80 + column * 165 + (row % 2) * 82;
    return `<path d="${suits[(column + row * 3) % 4]}" transform="translate(${x} ${70 + row * 140}) rotate(-14) scale(1.7)"/>`;
  });
  return svg(
    960,
    1080,
    `<linearGradient id="night" x2="0.5" y2="1"><stop stop-color="#24557f"/><stop offset="0.55" stop-color="#173b5b"/>
      <stop offset="1" stop-color="#0e2538"/></linearGradient>
    <rect width="960" height="1080" fill="url(#night)"/>
    <g fill="#fff" fill-opacity="0.045">${marks.join("")}</g>`,
  );
}

const onCircle = (fill: string, line: string, content: string): string =>
  svg(44, 44, `<circle cx="22" cy="22" r="21.5" fill="${fill}" stroke="${line}"/>${content}`);

/** A ring of four colours, open at the upper right, with a bar. */
function google(): string {
  const radius = 8.4;
  const at = (degrees: number): string => {
    const angle = (degrees * Math.PI) / 180;
    return `${(22 + radius * Math.cos(angle)).toFixed(2)} ${(22 + radius * Math.sin(angle)).toFixed(2)}`;
  };
  const arc = (from: number, to: number, colour: string): string =>
    `<path d="M${at(from)}A${radius} ${radius} 0 0 0 ${at(to)}" stroke="${colour}"/>`;
  return onCircle(
    "#fff",
    "#c9ced6",
    `<g fill="none" stroke-width="4.4">
      ${arc(-42, -153, "#ea4335")}${arc(-153, -207, "#fbbc05")}${arc(-207, -312, "#34a853")}${arc(-312, -360, "#4285f4")}
      <path d="M22.2 22H32.6" stroke="#4285f4"/></g>`,
  );
}

export const appPictures: readonly AppPicture[] = [
  { path: "skins/interface_1.gif", width: 1015, height: 693, svg: cloth },
  { path: "Images/favicon.png", width: 66, height: 66, svg: signOn(1) },
  {
    path: "Images/drawerWhite.png",
    width: 45,
    height: 45,
    svg: glyph("menu").then((menu) => svg(24, 24, `<path d="${menu}" fill="#fff"/>`)),
  },
  {
    path: "Images/chat/send.png",
    width: 36,
    height: 21,
    svg: glyph("send").then((send) =>
      svg(
        36,
        21,
        `<rect x="0.5" y="0.5" width="35" height="20" rx="10" fill="${BLUE}" stroke="#fff" stroke-opacity="0.7"/>
        <path d="${send}" fill="#fff" transform="translate(10.6 2.5) scale(0.67)"/>`,
      ),
    ),
  },
  { path: "Images/HomeScreen/home_screen_background.jpg", width: 960, height: 1080, svg: homeBackground() },
  {
    path: "Images/HomeScreen/Facebook.svg",
    width: 44,
    height: 44,
    svg: onCircle(
      "#1877f2",
      "#1877f2",
      `<path d="M24.3 36V24.2H28.3L28.9 19.6H24.3V16.7C24.3 15.3 24.7 14.4 26.7 14.4H29.1V10.3C28.7 10.2 27.2 10.1 25.6 10.1C22.1 10.1 19.6 12.3 19.6 16.2V19.6H15.6V24.2H19.6V36Z" fill="#fff"/>`,
    ),
  },
  { path: "Images/HomeScreen/Google.svg", width: 44, height: 44, svg: google() },
  {
    path: "Images/HomeScreen/Apple.png",
    width: 44,
    height: 44,
    svg: glyph("apple").then((apple) =>
      onCircle("#000", "#000", `<path d="${apple}" fill="#fff" transform="translate(8.5 8) scale(1.12)"/>`),
    ),
  },
  { path: "splash.png", width: 1024, height: 1024, svg: signOn(0.4) },
  {
    path: "icon.png",
    width: 1024,
    height: 1024,
    svg: signOn(
      0.74,
      `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#4484bd"/><stop offset="1" stop-color="#24527d"/></linearGradient>
      <rect width="136" height="136" fill="url(#ground)"/>`,
    ),
  },
  // Phones cut this one to a circle or a square of their own.
  { path: "adaptive-icon.png", width: 1024, height: 1024, svg: signOn(0.54) },
  { path: "favicon.png", width: 96, height: 96, svg: signOn(1) },
];
