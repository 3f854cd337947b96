/** The checkers of backgammon: one turned shape, five materials, each light and dark. */
interface CheckerDesign {
  readonly light: Material;
  readonly dark: Material;
  /** Drawn on the flat top, 27 wide around the centre. */
  readonly relief: string;
}

interface Material {
  readonly face: string;
  readonly edge: string;
  /** Veins of marble or streaks of wood: their colour and how they run. */
  readonly veins?: { readonly colour: string; readonly frequency: string; readonly strength: number };
}

const ring = (radius: number, width: number): string => `
  <circle r="${radius}" fill="none" stroke="#000" stroke-opacity="0.32" stroke-width="${width}"/>
  <circle r="${radius}" cy="0.6" fill="none" stroke="#fff" stroke-opacity="0.4" stroke-width="${width * 0.7}"/>`;

const dish = `<circle r="8.6" fill="url(#dish)"/>${ring(8.6, 0.7)}`;
const grooves = [10.6, 8, 5.4].map((radius) => ring(radius, 0.8)).join("");
const button = ring(9.6, 0.8) + ring(3.4, 0.8);
const gloss = `<ellipse cy="-5.4" rx="8.4" ry="5" fill="url(#gloss)"/><path d="M-8 6.4A10.4 10.4 0 0 0 8 6.4" fill="none" stroke="#fff" stroke-opacity="0.5" stroke-width="1.3" stroke-linecap="round"/>`;

export const checkerDesigns: readonly CheckerDesign[] = [
  {
    light: { face: "#f4ecd8", edge: "#b9a57f" },
    dark: { face: "#3c3532", edge: "#100d0c" },
    relief: dish,
  },
  {
    light: { face: "#fbfaf6", edge: "#a9a59a" },
    dark: { face: "#a32a24", edge: "#54100e" },
    relief: grooves,
  },
  {
    light: {
      face: "#f3f1ec",
      edge: "#a8a49a",
      veins: { colour: "0.35 0.36 0.4", frequency: "0.07 0.11", strength: 1 },
    },
    dark: {
      face: "#2c4a40",
      edge: "#0c1b16",
      veins: { colour: "0.85 0.93 0.88", frequency: "0.07 0.11", strength: 0.8 },
    },
    relief: ring(10.4, 0.7),
  },
  {
    light: {
      face: "#e3bb7c",
      edge: "#8d6430",
      veins: { colour: "0.42 0.22 0.06", frequency: "0.02 0.3", strength: 0.7 },
    },
    dark: {
      face: "#6a3a20",
      edge: "#2b1409",
      veins: { colour: "0.1 0.04 0.01", frequency: "0.02 0.3", strength: 0.9 },
    },
    relief: button,
  },
  {
    light: { face: "#d3e8ef", edge: "#6d95a5" },
    dark: { face: "#1d4f8c", edge: "#07203f" },
    relief: gloss,
  },
];

function veins({ colour, frequency, strength }: NonNullable<Material["veins"]>): string {
  const [red, green, blue] = colour.split(" ");
  return `
    <filter id="veins" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
      <feTurbulence type="turbulence" baseFrequency="${frequency}" numOctaves="3" seed="8"/>
      <feColorMatrix values="0 0 0 0 ${red}  0 0 0 0 ${green}  0 0 0 0 ${blue}  ${-5 * strength} 0 0 0 ${0.75 * strength}"/>
      <feComposite operator="in" in2="SourceGraphic"/>
    </filter>`;
}

export function checker({ face, edge, veins: veined }: Material, relief: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 30">
    <defs>
      <radialGradient id="top" cx="0.38" cy="0.3" r="0.85">
        <stop stop-color="#fff" stop-opacity="0.42"/><stop offset="0.45" stop-color="#fff" stop-opacity="0"/>
        <stop offset="1" stop-opacity="0.22"/>
      </radialGradient>
      <linearGradient id="rim" x2="0.5" y2="1"><stop stop-color="#fff" stop-opacity="0.65"/>
        <stop offset="0.5" stop-color="#fff" stop-opacity="0.05"/><stop offset="1" stop-opacity="0.3"/></linearGradient>
      <linearGradient id="dish" x2="0.4" y2="1"><stop stop-opacity="0.2"/><stop offset="1" stop-color="#fff" stop-opacity="0.22"/></linearGradient>
      <linearGradient id="gloss" x2="0" y2="1"><stop stop-color="#fff" stop-opacity="0.75"/><stop offset="1" stop-color="#fff" stop-opacity="0.05"/></linearGradient>
      <radialGradient id="shadow"><stop offset="0.86" stop-opacity="0.5"/><stop offset="1" stop-opacity="0"/></radialGradient>
      ${veined ? veins(veined) : ""}
    </defs>
    <circle cx="15.3" cy="15.6" r="14.4" fill="url(#shadow)"/>
    <g transform="translate(15 15)">
      <circle r="13.5" fill="${edge}"/>
      <circle r="12.9" fill="${face}"/>
      ${veined ? '<circle r="12.9" filter="url(#veins)"/>' : ""}
      <circle r="12.9" fill="url(#top)"/>
      <circle r="12.3" fill="none" stroke="url(#rim)" stroke-width="1.2"/>
      ${relief}
    </g>
  </svg>`;
}
