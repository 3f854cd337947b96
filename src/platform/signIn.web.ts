import { identityProviders, type IdentityProvider } from "./identityProviders.ts";
import { FACEBOOK_LOGIN, GOOGLE_LOGIN_WEB } from "./manifest";
import type { AppleCredential } from "./signIn";

export type { AppleCredential };

const clients = { facebook: FACEBOOK_LOGIN, google: GOOGLE_LOGIN_WEB };

let giveUp = (): void => {};

/**
 * Opens the provider's page in a window of its own, which ends on signed-in.html; that one hands the
 * answer over to every page of this site. Only a new sign-in ends the wait for a closed window: the
 * provider may cut the tie between the two windows.
 */
export function requestAccessToken(provider: IdentityProvider): Promise<string | undefined> {
  giveUp();
  const { authorize, scopes } = identityProviders[provider];
  const state = crypto.randomUUID();
  const query = new URLSearchParams({
    client_id: clients[provider],
    redirect_uri: `${location.origin}/signed-in.html`,
    response_type: "token",
    scope: scopes.join(" "),
    state,
  });
  open(`${authorize}?${query}`, "sign-in", "popup,width=515,height=680");
  return new Promise((resolve) => {
    const answers = new BroadcastChannel("sign-in");
    const end = (token?: string) => {
      answers.close();
      resolve(token);
    };
    giveUp = end;
    answers.onmessage = ({ data }) => {
      const answer = new URLSearchParams(String(data));
      // Anything else belongs to another page of this site, or was made up.
      if (answer.get("state") === state) end(answer.get("access_token") ?? undefined);
    };
  });
}

export async function requestAppleCredential(): Promise<AppleCredential> {
  throw new Error("Only iOS offers to sign in with Apple");
}
