import type { KnownGame } from "./Game.ts";

/** Games that the server knows and that are not played here: their tables are inert. */
export const elsewhere = [
  {
    id: "Belot3",
    hasBidding: true,
    computerRating: 29,
    online: [{ code: "B3", name: "Belote 3 Players", seats: 3 }],
  },
  {
    id: "Belot2",
    hasBidding: true,
    computerRating: 24,
    online: [{ code: "B2", name: "Belote 2 Players", seats: 2 }],
  },
  { id: "Domino2", online: [{ code: "Do2", name: "Domino 2 Players", seats: 2 }] },
  { id: "Domino3", online: [] },
  { id: "Domino4", online: [] },
  { id: "Svara", online: [] },
  { id: "Poker", online: [] },
  { id: "PokerOmaha", online: [] },
  { id: "DrawPoker", online: [] },
  { id: "OKEY", isBoardGame: true, online: [{ code: "OKEY", name: "OKEY", seats: 4 }] },
  {
    id: "Monopoly",
    isBoardGame: true,
    computerRating: 25,
    online: [{ code: "Monopoly", name: "Monopoly", seats: 4 }],
  },
  { id: "BJ", online: [] },
] as const satisfies readonly KnownGame[];
