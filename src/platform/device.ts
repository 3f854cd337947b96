import { getLocales } from "expo-localization";
import { Platform } from "react-native";

export type PlatformName = "android" | "ios" | "web";

export const platformName: PlatformName = Platform.OS === "ios" ? "ios" : "android";

/** A tag such as "en-US"; '' when the device names none. */
export const deviceLocale = (): string => getLocales()[0]?.languageTag ?? "";

/** The query of the page's address; only a browser has one. */
export const pageQuery = (): URLSearchParams => new URLSearchParams();

/** Tells readers and translators of the page in which language it is. */
export const namePageLanguage = (_code: string): void => {};

/** What the browser calls itself; '' on phones. */
export const userAgent = (): string => "";
