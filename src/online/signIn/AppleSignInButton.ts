import { requestAppleCredential } from "../../platform/signIn";
import type { AuthData } from "./authData.ts";
import { SignInButton } from "./SignInButton.ts";

export class AppleSignInButton extends SignInButton {
  readonly provider = "Apple";

  protected async askProvider(): Promise<Partial<AuthData>> {
    const { user, email, fullName } = await requestAppleCredential();
    return { uid: user, email, fname: fullName?.givenName, lname: fullName?.familyName };
  }

  /** Apple tells name and e-mail only once: they are not forgotten by a slip of the finger. */
  override async OnLongPress(): Promise<void> {}
}
