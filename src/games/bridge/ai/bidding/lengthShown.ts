import type { PlayerInfo, Suit } from "../../table.ts";

/** Where the length that a seat has shown in a suit is kept. */
export const lengthShown = {
  1: "MinBroiSpatii",
  2: "MinBroiKari",
  3: "MinBroiKupi",
  4: "MinBroiPiki",
} as const satisfies Readonly<Record<Suit, keyof PlayerInfo>>;
