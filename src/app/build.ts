import { GAME } from "../platform/manifest";

/** The build offers games with cards; games with dice. */
export const IsCardApp = (): boolean => GAME !== "Tabla" && GAME !== "NSSC";
export const ShowDiceOption = (): boolean => GAME === "All" || GAME === "Tabla" || GAME === "NSSC";
