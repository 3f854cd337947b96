declare module "@letele/playing-cards/dist/index.esm.js" {
  import type { ComponentType } from "react";

  /** A card as an SVG element. */
  export type Card = ComponentType;
}
