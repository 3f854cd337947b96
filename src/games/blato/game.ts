import type { Game } from "../Game.ts";
import type { CBlato } from "./CBlato.ts";

const online = "Sergeant Major (3-5-8)";

export const blato = {
  id: "Blato",
  build: "Blato",
  installation: "bl",
  text: online,
  picture: "games/blato.png",
  counter: "igriblato",
  hasBidding: true,
  computerRating: 19,
  online: [{ code: "358", name: online, seats: 3 }],
  options: [
    { label: ["15 ", "Round"], variant: 15, online },
    { label: ["9 ", "Round"], variant: 9, online },
    { label: ["To 21 Points"], variant: 21, online },
  ],
  stored: { key: "blato_type", as: "variant" },
  load: async (win) => new (await import("./CBlato.ts")).CBlato(win),
  draw: () => import("./BlatoTable.ui.tsx"),
} as const satisfies Game<CBlato>;
