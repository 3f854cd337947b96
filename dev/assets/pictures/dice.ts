/** Dice with soft edges, seen from above. */
interface DieDesign {
  readonly face: string;
  readonly edge: string;
  readonly pip: string;
}

export const dieDesigns: readonly DieDesign[] = [
  { face: "#fdfdfb", edge: "#b4b8bf", pip: "#23262d" },
  { face: "#f6e9c9", edge: "#b6955a", pip: "#4d2a14" },
  { face: "#c8281f", edge: "#6f0d0a", pip: "#fff8ec" },
  { face: "#33363d", edge: "#0b0c0f", pip: "#f4f1e6" },
];

const NEAR = 13.6;
const MIDDLE = 24;
const FAR = 34.4;

/** The corners of the odd and even faces add up: a five is a four with a pip in the middle. */
function pips(value: number): readonly (readonly [x: number, y: number])[] {
  const places: [number, number][] = [];
  if (value % 2 === 1) places.push([MIDDLE, MIDDLE]);
  if (value > 1) places.push([NEAR, FAR], [FAR, NEAR]);
  if (value > 3) places.push([NEAR, NEAR], [FAR, FAR]);
  if (value === 6) places.push([NEAR, MIDDLE], [FAR, MIDDLE]);
  return places;
}

/** A used die stays in its place, faded. */
export function die({ face, edge, pip }: DieDesign, value: number, used: boolean): string {
  const holes = pips(value).map(
    ([x, y]) => `<circle cx="${x}" cy="${y}" r="4.3" fill="${pip}"/>
      <circle cx="${x}" cy="${y}" r="4.3" fill="url(#hollow)"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
    <defs>
      <linearGradient id="side" x2="0.35" y2="1"><stop stop-color="#fff" stop-opacity="0.75"/>
        <stop offset="0.45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity="0.25"/></linearGradient>
      <radialGradient id="top" cx="0.35" cy="0.25" r="0.95"><stop stop-color="#fff" stop-opacity="0.5"/>
        <stop offset="0.5" stop-color="#fff" stop-opacity="0.05"/><stop offset="1" stop-opacity="0.1"/></radialGradient>
      <linearGradient id="hollow" x2="0.3" y2="1"><stop stop-opacity="0.35"/><stop offset="0.4" stop-opacity="0"/>
        <stop offset="1" stop-color="#fff" stop-opacity="0.3"/></linearGradient>
      <filter id="soft" x="-0.2" y="-0.2" width="1.4" height="1.4"><feGaussianBlur stdDeviation="1.1"/></filter>
    </defs>
    <g${used ? ' opacity="0.55"' : ""}>
      <rect x="4" y="5" width="41" height="41" rx="10" opacity="0.5" filter="url(#soft)"/>
      <rect x="3" y="3" width="42" height="42" rx="10" fill="${edge}"/>
      <rect x="3" y="3" width="42" height="42" rx="10" fill="url(#side)"/>
      <rect x="5" y="4.6" width="38" height="38" rx="12" fill="${face}"/>
      <rect x="5" y="4.6" width="38" height="38" rx="12" fill="url(#top)"/>
      <g transform="translate(0 -0.4)">${holes.join("")}</g>
    </g>
  </svg>`;
}
