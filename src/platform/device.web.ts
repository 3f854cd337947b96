import type { PlatformName } from "./device";

export type { PlatformName };

export const platformName: PlatformName = "web";

export const deviceLocale = (): string => navigator.language ?? "";

export const pageQuery = (): URLSearchParams => new URLSearchParams(location.search);

export function namePageLanguage(code: string): void {
  document.documentElement.lang = code;
}

export const userAgent = (): string => navigator.userAgent;
