import type { Game } from "../Game.ts";
import type { CBridge } from "./CBridge.ts";

export const bridge = {
  id: "Bridge",
  build: "Bridge",
  installation: "br",
  text: "Bridge",
  picture: "games/bridge.png",
  counter: "igribridge",
  hasBidding: true,
  computerRating: 20,
  online: [
    { code: "Br1", name: "Bridge Rubber", seats: 4, variant: 1 },
    { code: "Br2", name: "Duplicate Bridge", seats: 4, variant: 2, isHidden: true },
  ],
  options: [
    { label: ["Bridge Rubber"], variant: 1, online: "Bridge Rubber" },
    { label: ["Duplicate Bridge"], variant: 2, online: "Duplicate Bridge" },
  ],
  stored: { key: "sel_bridge", as: "online" },
  load: async (win) => new (await import("./CBridge.ts")).CBridge(win),
  draw: () => import("./BridgeTable.ui.tsx"),
} as const satisfies Game<CBridge>;
