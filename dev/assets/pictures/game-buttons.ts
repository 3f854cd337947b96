import { glyph } from "./glyph.ts";

export interface GameButton {
  readonly glyph: string;
  readonly colours: readonly [top: string, bottom: string];
}

/** By the name of their file. */
export const gameButtons: Readonly<Record<string, GameButton>> = {
  belote: { glyph: "cards-playing-club-multiple", colours: ["#4caf72", "#1f6b40"] },
  bridge: { glyph: "cards-playing-spade-multiple", colours: ["#5b7fae", "#263f66"] },
  tabla: { glyph: "dice-multiple", colours: ["#c98a4b", "#7a4420"] },
  nssc: { glyph: "chess-pawn", colours: ["#f2b632", "#b8720b"] },
  blato: { glyph: "cards-playing-heart-multiple", colours: ["#e0645a", "#972620"] },
  santase: { glyph: "cards-playing-diamond-multiple", colours: ["#9a74c4", "#543184"] },
};

/** A white sign on a coloured tile, 40 × 40. */
export async function gameButton({ glyph: name, colours: [top, bottom] }: GameButton): Promise<string> {
  const outline = await glyph(name);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">
    <linearGradient id="tile" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <rect x="1" y="1" width="38" height="38" rx="9" fill="url(#tile)" stroke="#fff" stroke-width="1.4"/>
    <g transform="translate(6.8 6.8) scale(1.1)">
      <path d="${outline}" transform="translate(0 0.9)" opacity="0.25"/><path d="${outline}" fill="#fff"/>
    </g>
  </svg>`;
}
