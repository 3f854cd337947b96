import type { Game } from "../Game.ts";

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
} as const satisfies Game;
