import type { Picture } from "../picture.ts";
import { outlined, outlinedGlyph } from "./glyph.ts";

const rooms = [
  ["General Room", "account-group", "#17324d"],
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
  const signs = [
    state < 6 ? ["circle-outline", "#2e9e5b"] : ["play-circle", "#c2571a"],
    state % 6 > 2 ? ["eye", "#2e6fa8"] : undefined,
    [undefined, ["lock", "#b3261e"], ["account-group", "#5d6672"]][state % 3],
  ];
  const drawn = await Promise.all(
    signs.map(async (sign, i) =>
      sign
        ? `<g transform="translate(${1.7 + 16 * i} .7) scale(.525)">${await outlined(sign[0], sign[1])}</g>`
        : "",
    ),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 14">${drawn.join("")}</svg>`;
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
