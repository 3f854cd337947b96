import { GetGameNumber } from "../games/installation.ts";
import { GetProfileInt, GetProfileString } from "../framework/profile.ts";
import { initAnalytics, logEvent } from "../platform/analytics";
import { platformName } from "../platform/device";
import { adServer, assetHost, siteLabel } from "../platform/manifest";
import { Translation } from "../translations/Translation.ts";
import { GAME_VERSION } from "../framework/AppConstants.ts";
import { GetAffiliate } from "../framework/affiliate.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { withQuery } from "../framework/withQuery.ts";

/** A picture on the empty table that leads to a page, in units of the surface. */
export interface Banner {
  readonly slot: number;
  readonly picture: string;
  readonly link: string;
  readonly language: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const BANNERS = 20;
/** Stands in place of a picture where there is no banner. */
export const NO_BANNER = "kv";

/** Pages that pay for a visitor are not shown more often. */
const AD_PAUSE = 300_000;
const AD_AFFILIATE = "364";

/** Banners, events for the analytics service, and the advertising page of the web build. */
export class Advertising {
  readonly #win: CCardGamesView;
  #banners: Banner[] = [];
  #lastAdTime = 0;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** Reads the banners that the server has announced before this start. */
  async load(): Promise<void> {
    for (let slot = 0; slot < BANNERS; slot++) {
      const picture = await GetProfileString(`banner${slot}`, NO_BANNER);
      if (picture === NO_BANNER) continue;
      this.#banners.push({
        slot,
        picture,
        link: await GetProfileString(`bannerurl${slot}`, Translation.t("domain")),
        language: await GetProfileString(`bannerlanguage${slot}`, ""),
        x: await GetProfileInt(`bannerx${slot}`, 20),
        y: await GetProfileInt(`bannery${slot}`, 20),
        width: await GetProfileInt(`bannerwidth${slot}`, 0),
        height: await GetProfileInt(`bannerheight${slot}`, 0),
      });
    }
    initAnalytics({ username: await GetProfileString("username", "") });
  }

  /** Shown while no game is current. */
  get banners(): readonly Banner[] {
    if (this.#win.game !== "") return [];
    const { language } = this.#win.m_main;
    return this.#banners.filter(
      (banner) =>
        (banner.language === language || banner.language === "all") &&
        banner.width > 0 &&
        banner.height > 0 &&
        banner.x !== 0 &&
        Number.isFinite(banner.x + banner.y) &&
        banner.picture !== "" &&
        banner.link !== "",
    );
  }

  async TrackEvent(name: string, value: number): Promise<void> {
    logEvent(`New${name}`, {
      currency: "EUR",
      value,
      username: this.#win.m_con.getUsername(),
      gameNumber: await GetGameNumber(),
      version: GAME_VERSION,
    });
  }

  async showAd(): Promise<void> {
    if (platformName !== "web" || (await GetAffiliate()) !== AD_AFFILIATE) return;
    if (Date.now() - this.#lastAdTime <= AD_PAUSE) return;
    this.#lastAdTime = Date.now();
    const page = withQuery(`${adServer}/ad/36002`, {
      w: String(CGlobalSettings.WindowWidth),
      h: String(Math.floor(0.88 * CGlobalSettings.WindowHeight)),
      url: new URL(assetHost).host,
    });
    this.#win.webPages.openPage(page, siteLabel, "Start the game");
  }
}
