import type { PlatformName } from "./device";

export type { PlatformName };

export let platformName: PlatformName = "web";

const device = { locale: "en-US", query: "", userAgent: "" };

/** What is not named stays as it is. */
export function setDevice(next: Partial<typeof device> & { platformName?: PlatformName }): void {
  const { platformName: name = platformName, ...rest } = next;
  platformName = name;
  Object.assign(device, rest);
}

export const deviceLocale = (): string => device.locale;

export const pageQuery = (): URLSearchParams => new URLSearchParams(device.query);

export const namePageLanguage = (_code: string): void => {};

export const userAgent = (): string => device.userAgent;
