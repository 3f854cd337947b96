import { GetGameNumber } from "../games/installation.ts";
import { GetProfileString } from "../framework/profile.ts";
import { initAnalytics, logEvent } from "../platform/analytics";
import { platformName } from "../platform/device";
import { adServer, assetHost, siteLabel } from "../platform/manifest";
import { GAME_VERSION } from "../framework/AppConstants.ts";
import { GetAffiliate } from "../framework/affiliate.ts";
import { type Banner, loadBanners } from "./savedBanners.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { withQuery } from "../framework/withQuery.ts";

/** Pages that pay for a visitor are not shown more often. */
const AD_PAUSE = 300_000;
const AD_AFFILIATE = "364";

/** Banners, events for the analytics service, and the advertising page of the web build. */
export class Advertising {
  readonly #win: CCardGamesView;
  #banners: readonly Banner[] = [];
  #lastAdTime = 0;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  async load(): Promise<void> {
    this.#banners = await loadBanners();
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
