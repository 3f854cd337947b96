import { developmentServer, settings } from "./settings";

export const {
  version,
  GAME,
  APP_STORE_CODE,
  applicationId,
  FACEBOOK_LOGIN,
  GOOGLE_LOGIN_ANDROID,
  GOOGLE_LOGIN_IOS,
  GOOGLE_LOGIN_WEB,
  siteLabel,
  analyticsAddress,
  analyticsId,
} = settings;

/** "host" or "host:port". */
export const gameServer = settings.gameServer || developmentServer;

/** Further hosts that a page may name as its game server. */
export const trustedServers: readonly string[] = settings.trustedServers
  .split(",")
  .map((host) => host.trim().toLowerCase())
  .filter(Boolean);

const development = `http://${developmentServer}`;

/** Addresses without a "/" at their end. */
export const assetHost = settings.assetHost || `${development}/assets`;
export const siteHome = settings.siteHome || development;
export const siteBase = settings.siteBase || siteHome;
export const adServer = settings.adServer || development;
