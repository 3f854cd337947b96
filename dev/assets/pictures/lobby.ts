import type { Picture } from "../picture.ts";
import { glyph, outlinedGlyph } from "./glyph.ts";

const rooms = [
  ["General Room", "table-chair", "#2e6fa8"],
  ["Free Room", "door-open", "#2e9e5b"],
  ["Vip Room", "crown", "#d99a0b"],
  ["Tournaments", "trophy", "#c2571a"],
] as const;

const signs = [
  ["rating", "podium", "#2e6fa8"],
  ["stat", "chart-bar", "#2e9e5b"],
  ["money", "poker-chip", "#b3261e"],
  ["language", "translate", "#5b3fa8"],
  ["restart_tournament", "restart", "#2e9e5b"],
  ["delete", "delete", "#b3261e"],
  ["edit_profile", "account-edit", "#2e6fa8"],
  ["add", "plus-circle", "#2e9e5b"],
] as const;

/** Three signs in a row: waiting or in play; may be watched; locked or full. */
async function tableState(state: number): Promise<string> {
  const names = [
    state < 6 ? "circle-outline" : "play-circle",
    state % 6 > 2 ? "eye" : undefined,
    [undefined, "lock", "account-group"][state % 3],
  ];
  const colours = [state < 6 ? "#2e9e5b" : "#c2571a", "#2e6fa8", state % 3 === 1 ? "#b3261e" : "#5d6672"];
  const drawn = await Promise.all(
    names.map(async (name, i) => {
      if (!name) return "";
      const outline = await glyph(name);
      return `<g transform="translate(${1 + 16 * i} 0) scale(.583)"><path d="${outline}" fill="#fff" stroke="#fff" stroke-width="3"/>
        <path d="${outline}" fill="${colours[i]}"/></g>`;
    }),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 14" stroke-linejoin="round">${drawn.join("")}</svg>`;
}

const small = (path: string, name: string, colour: string): Picture => ({
  path: `online/${path}.gif`,
  width: 20,
  height: 20,
  folders: ["files_1.0"],
  svg: () => outlinedGlyph(name, colour),
});

export const lobbyPictures: readonly Picture[] = [
  ...Array.from({ length: 12 }, (_, state): Picture => ({
    path: `online/iconStatus/t${state}.ico`,
    width: 48,
    height: 14,
    folders: ["files_1.0"],
    svg: () => tableState(state),
  })),
  ...rooms.map(([room, name, colour]) => small(`Rooms/${room}`, name, colour)),
  ...signs.map(([file, name, colour]) => small(file, name, colour)),
];
