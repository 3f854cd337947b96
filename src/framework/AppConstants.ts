export { version as GAME_VERSION } from "../platform/manifest";

/** The protocol's version, sent with every login. */
export const ONLINE_VERSION = "497";

/** The table surface, in its own units. */
export const GAME_WIDTH = 779;
export const GAME_HEIGHT = 512;

export const CARD_WIDTH = 57;
export const CARD_HEIGHT = 80;
/** The cards of the user's own hand. */
export const PLAYER_CARD_WIDTH = 91.2;
export const PLAYER_CARD_HEIGHT = 128;

export const CHAT_BAR_HEIGHT = 104;

export const EXTRA_SMALL_FONT_SIZE = 10;
export const SMALL_FONT_SIZE = 12;
export const MEDIUM_SMALL_FONT_SIZE = 14;
export const MEDIUM_FONT_SIZE = 16;
export const LARGE_FONT_SIZE = 20;
export const DEFAULT_FONT_SIZE = 22;
export const EXTRA_LARGE_FONT_SIZE = 24;
export const SUPER_EXTRA_LARGE_FONT_SIZE = 28;

/** In screen units: smaller texts can't be read, and smaller buttons not be hit. */
export const LEAST_TEXT = 12;
export const LEAST_BUTTON = 36;

/** Window sizes from which the lobby has room for more. The second is a height, whatever its name says. */
export const SHOW_ROOMS_MIN_HEIGHT = 380;
export const SHOW_ADD_FRIENDS_TEXT_MIN_WIDTH = 800;
export const SHOW_TOURNAMENT_NAME_MIN_WIDTH = 800;

/** Menu icons that are switched on, or off. */
export const ON_COLOR = "#225522";
export const OFF_COLOR = "#333333";
export const APP_BACKGROUND = "#306699";
export const TITLE_BACKGROUND = "#205689";
