import type { Game } from "../Game.ts";
import type { CSantase } from "./CSantase.ts";

export const santase = {
  id: "Santase",
  build: "Santase",
  installation: "sc",
  text: "Schnapsen (66)",
  picture: "games/santase.png",
  counter: "igrisantase",
  computerRating: 21,
  online: [{ code: "S", name: "Schnapsen (66)", seats: 2 }],
  options: [{ label: [], online: "Schnapsen (66)" }],
  load: async (win) => new (await import("./CSantase.ts")).CSantase(win),
  draw: () => import("./SantaseTable.ui.tsx"),
} as const satisfies Game<CSantase>;
