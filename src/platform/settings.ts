import Constants from "expo-constants";
import type { settings as Settings } from "../../app.config.ts";

/** The values that the build was made with. */
export const settings = Constants.expoConfig?.extra as typeof Settings;

/** Serves everything that no setting places elsewhere. */
export const developmentServer = "localhost:8484";
