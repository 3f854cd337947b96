import { GetAppStoreCode } from "../framework/device.ts";
import { platformName } from "../platform/device";
import { siteLabel } from "../platform/manifest";
import { CDialog } from "../framework/CDialog.ts";
import { withQuery } from "../framework/withQuery.ts";

/** Pages of the game's site, shown inside the app. */
export class DlgWebView extends CDialog {
  url = "";
  title = "";
  closeButtonTitle = "Close";

  /** Opens a page, which learns the store, the platform and the language. */
  openPage(address: string, title = siteLabel, closeButtonTitle = "Close"): void {
    const phone = { store: GetAppStoreCode(), platform: platformName };
    this.url = withQuery(address, {
      ...(platformName === "web" ? {} : phone),
      lang: this.m_pwin.m_main.language,
      time: String(Date.now()),
    });
    this.title = title;
    this.closeButtonTitle = closeButtonTitle;
    void this.modal();
  }

  OnExit(): void {
    this.close();
  }
}
