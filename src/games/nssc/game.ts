import type { Game } from "../Game.ts";
import type { CNSSC } from "./CNSSC.ts";

export const nssc = {
  id: "NSSC",
  build: "NSSC",
  installation: "lu",
  text: "Ludo",
  picture: "games/nssc.png",
  counter: "igrinssc",
  isBoardGame: true,
  online: [{ code: "Ludo", name: "Ludo", seats: 4 }],
  options: [{ label: [], online: "Ludo" }],
  load: async (win) => new (await import("./CNSSC.ts")).CNSSC(win),
  draw: () => import("./NsscTable.ui.tsx"),
} as const satisfies Game<CNSSC>;
