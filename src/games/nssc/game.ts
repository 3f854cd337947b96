import type { Game } from "../Game.ts";

export const nssc = {
  id: "NSSC",
  build: "NSSC",
  installation: "lu",
  text: "Ludo",
  picture: "games/nssc.png",
  counter: "igrinssc",
  isBoardGame: true,
  sitsAtOnce: true,
  online: [{ code: "Ludo", name: "Ludo", seats: 4 }],
  options: [{ label: [], online: "Ludo" }],
} as const satisfies Game;
