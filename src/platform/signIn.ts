import {
  AppleAuthenticationScope,
  signInAsync,
  type AppleAuthenticationCredential,
} from "expo-apple-authentication";
import { AuthRequest, exchangeCodeAsync, ResponseType } from "expo-auth-session";
import { identityProviders, type IdentityProvider } from "./identityProviders.ts";
import { applicationId, FACEBOOK_LOGIN, GOOGLE_LOGIN_IOS } from "./manifest";

/** What is known of a person who signed in with Apple; the name and e-mail only the first time. */
export type AppleCredential = Pick<AppleAuthenticationCredential, "user" | "email" | "fullName">;

const clients = {
  facebook: {
    clientId: FACEBOOK_LOGIN,
    responseType: ResponseType.Token,
    redirectUri: FACEBOOK_LOGIN ? `fb${FACEBOOK_LOGIN}://authorize` : "cardgames://authorize",
  },
  google: {
    clientId: GOOGLE_LOGIN_IOS,
    responseType: ResponseType.Code,
    redirectUri: `${applicationId}:/oauthredirect`,
  },
} as const;

/** Shows the provider's sign-in page. Without a token the person has cancelled or was refused. */
export async function requestAccessToken(provider: IdentityProvider): Promise<string | undefined> {
  const { authorize, token, scopes } = identityProviders[provider];
  const client = clients[provider];
  const endpoints = { authorizationEndpoint: authorize, tokenEndpoint: token };
  const request = new AuthRequest({
    ...client,
    scopes: [...scopes],
    usePKCE: client.responseType === ResponseType.Code,
  });
  const answer = await request.promptAsync(endpoints, { showInRecents: true });
  if (answer.type !== "success") return undefined;
  if (client.responseType === ResponseType.Token) return answer.params.access_token;
  const { accessToken } = await exchangeCodeAsync(
    {
      clientId: client.clientId,
      redirectUri: client.redirectUri,
      code: answer.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? "" },
    },
    endpoints,
  );
  return accessToken;
}

/** Rejects when the person cancels. */
export const requestAppleCredential = (): Promise<AppleCredential> =>
  signInAsync({
    requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
  });
