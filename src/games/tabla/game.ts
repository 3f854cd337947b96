import type { Game } from "../Game.ts";
import type { CTabla } from "./CTabla.ts";

export const tabla = {
  id: "Tabla",
  build: "Tabla",
  installation: "ba",
  text: "Backgammon",
  picture: "games/tabla.png",
  counter: "igritabla",
  isBoardGame: true,
  computerRating: 34,
  online: [
    { code: "Ba1", name: "Backgammon", seats: 2, variant: 0 },
    { code: "Ba2", name: "Backgammon - Tapa", seats: 2, variant: 1 },
    { code: "Ba3", name: "Backgammon - Gulbara", seats: 2, variant: 2 },
    { code: "Ba31", name: "Backgammon 3 in 1", seats: 2, variant: 3 },
  ],
  options: [
    { label: ["Backgammon - Classic"], variant: 0, online: "Backgammon" },
    { label: ["Backgammon - Tapa"], variant: 1, online: "Backgammon - Tapa" },
    { label: ["Backgammon - Gulbara"], variant: 2, online: "Backgammon - Gulbara" },
    { label: ["Backgammon 3 in 1"], variant: 3, online: "Backgammon 3 in 1" },
  ],
  stored: { key: "sel_tabla", as: "online" },
  load: async (win) => new (await import("./CTabla.ts")).CTabla(win),
  draw: () => import("./TablaTable.ui.tsx"),
} as const satisfies Game<CTabla>;
