import type { Game } from "../Game.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";

export const belote = {
  id: "Belot4",
  build: "Belote",
  installation: "be",
  text: "Belote",
  picture: "games/belote.png",
  counter: "igribelot",
  hasBidding: true,
  computerRating: 33,
  online: [{ code: "B4", name: "Belote 4 Players", seats: 4 }],
  options: [{ label: ["Belote 4 Players"], online: "Belote 4 Players" }],
  load: async (win) => new (await import("./CBelot4Players.ts")).CBelot4Players(win),
  draw: () => import("./BeloteTable.ui.tsx"),
} as const satisfies Game<CBelot4Players>;
