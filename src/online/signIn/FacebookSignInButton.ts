import { withQuery } from "../../framework/withQuery.ts";
import { identityProviders } from "../../platform/identityProviders.ts";
import { requestAccessToken } from "../../platform/signIn";
import type { AuthData } from "./authData.ts";
import { readProfile } from "./readProfile.ts";
import { SignInButton } from "./SignInButton.ts";

interface Profile {
  readonly id: string;
  readonly email: string;
  readonly first_name: string;
  readonly last_name: string;
  readonly picture: { readonly data?: { readonly url?: string } };
}

const fields = "email,first_name,last_name,picture.type(large)";

export class FacebookSignInButton extends SignInButton {
  readonly provider = "Facebook";

  protected async askProvider(): Promise<Partial<AuthData> | undefined> {
    try {
      const access_token = await requestAccessToken("facebook");
      if (!access_token) return undefined;
      const address = withQuery(identityProviders.facebook.profile, { fields, access_token });
      const { id, email, first_name, last_name, picture } = await readProfile<Profile>(address);
      return { uid: id, email, fname: first_name, lname: last_name, image: picture?.data?.url };
    } catch (error) {
      console.error("ERROR GETTING DATA FROM FACEBOOK", error);
      return undefined;
    }
  }
}
