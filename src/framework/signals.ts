/** Somebody comes or writes; a deal arrives. */
export const CONNECT_SOUND = 1112;

/** The user has hardly any time left for his move. */
export const NO_TIME_SOUND = 1113;
