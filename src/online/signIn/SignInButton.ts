import type { LobbyWindow } from "../LobbyWindow.ts";
import type { CDialog } from "../../framework/CDialog.ts";
import { GetProfileString, WriteProfileString } from "../../framework/profile.ts";
import { getSecret, removeSecret, setSecret } from "../../platform/secrets";
import type { AuthData } from "./authData.ts";

/** Signs in through a provider. Who is remembered needs no second visit to its page. */
export abstract class SignInButton {
  readonly #win: LobbyWindow;
  readonly #screen: CDialog;
  abstract readonly provider: "Apple" | "Facebook" | "Google";

  constructor(win: LobbyWindow, screen: CDialog) {
    this.#win = win;
    this.#screen = screen;
  }

  /** Shows the provider's page and reads the person's profile. Without one, or with an error, nobody signs in. */
  protected abstract askProvider(): Promise<Partial<AuthData> | undefined>;

  async OnPress(): Promise<void> {
    const { m_con } = this.#win;
    const { uid, ...profile } =
      (await this.#recall()) ?? (await this.askProvider().catch(() => undefined)) ?? {};
    // Meanwhile the user may have found another way into a game.
    if (!uid || !this.#screen.shown) return;
    void m_con.loginWithAuthData({ uid, ...profile });
    await this.#remember(m_con.m_save ? { uid, ...profile } : undefined);
  }

  /** Forgets the person: the next one may be another. */
  OnLongPress(): Promise<void> {
    return this.#remember(undefined);
  }

  #key(name: string): string {
    return `authData_${this.provider.toLowerCase()}_${name}`;
  }

  async #recall(): Promise<AuthData | undefined> {
    const uid = await getSecret(this.#key("id"));
    if (!uid) return undefined;
    const read = (name: string) => GetProfileString(this.#key(name), null);
    return {
      uid,
      email: await read("email"),
      fname: await read("fname"),
      lname: await read("lname"),
      image: await read("picture"),
    };
  }

  async #remember(person: AuthData | undefined): Promise<void> {
    const id = this.#key("id");
    await (person ? setSecret(id, person.uid) : removeSecret(id));
    const { email, fname, lname, image: picture } = person ?? {};
    for (const [name, text] of Object.entries({ email, fname, lname, picture }))
      await WriteProfileString(this.#key(name), text ?? null);
  }
}
