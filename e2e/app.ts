import { type Browser, chromium, type Locator, type Page } from "playwright-core";
import { findChromium } from "../dev/chromium.ts";
import { startServer } from "../dev/server/main.ts";

export const phone = { width: 844, height: 390 };
export const desktop = { width: 1280, height: 800 };

/** The built page, its server and a browser. */
export class App {
  readonly #server;
  readonly browser: Browser;
  /** What went wrong in any page. */
  readonly errors: string[] = [];

  private constructor(server: Awaited<ReturnType<typeof startServer>>, browser: Browser) {
    this.#server = server;
    this.browser = browser;
  }

  static async start(): Promise<App> {
    return new App(await startServer({ port: 0 }), await chromium.launch({ executablePath: findChromium() }));
  }

  get address(): string {
    return this.#server.address;
  }

  /** The server's side of the games. */
  get games() {
    return this.#server.games;
  }

  /** Everybody goes, and what went wrong is forgotten: the next test has the browser for itself. */
  async leave(): Promise<void> {
    for (const context of this.browser.contexts()) await context.close();
    this.errors.length = 0;
  }

  async stop(): Promise<void> {
    await this.browser.close();
    await this.#server.stop();
  }

  /** Somebody opens the page on a device of his own, where these settings are stored. */
  async visit(viewport = phone, settings: Readonly<Record<string, string>> = {}): Promise<Page> {
    const localStorage = Object.entries(settings).map(([name, value]) => ({ name, value }));
    const context = await this.browser.newContext({
      viewport,
      locale: "en-US",
      storageState: { cookies: [], origins: [{ origin: new URL(this.address).origin, localStorage }] },
    });
    // A busy machine may take its time.
    context.setDefaultTimeout(90_000);
    const page = await context.newPage();
    page.on("pageerror", (error) => this.errors.push(String(error)));
    page.on("console", (message) => {
      if (message.type() === "error") this.errors.push(message.text());
    });
    await page.goto(this.address);
    await page.getByText("PLAY NOW").waitFor();
    return page;
  }
}

/** What lies uppermost comes last. */
export const button = (page: Page, name: string): Locator =>
  page.getByRole("button", { name, exact: true }).last();

export const press = (page: Page, name: string): Promise<void> => button(page, name).click();

/** Where it stands in the window. */
export async function placeOf(target: Locator) {
  await target.waitFor();
  const place = await target.boundingBox();
  if (!place) throw new Error(`${String(target)} has just gone`);
  return place;
}

/** False when something lies over it, or it is not there. */
export const tryClick = (target: Locator): Promise<boolean> =>
  target.click({ timeout: 500 }).then(
    () => true,
    () => false,
  );
