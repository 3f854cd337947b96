import { identityProviders } from "../../platform/identityProviders.ts";
import { requestAccessToken } from "../../platform/signIn";
import type { AuthData } from "./authData.ts";
import { readProfile } from "./readProfile.ts";
import { SignInButton } from "./SignInButton.ts";

interface Profile {
  readonly id: string;
  readonly email: string;
  readonly given_name: string;
  readonly family_name: string;
  readonly picture: string;
}

export class GoogleSignInButton extends SignInButton {
  readonly provider = "Google";

  protected async askProvider(): Promise<Partial<AuthData> | undefined> {
    const token = await requestAccessToken("google");
    if (!token) return undefined;
    const { id, email, given_name, family_name, picture } = await readProfile<Profile>(
      identityProviders.google.profile,
      { Authorization: `Bearer ${token}` },
    );
    return { uid: id, email, fname: given_name, lname: family_name, image: picture };
  }
}
