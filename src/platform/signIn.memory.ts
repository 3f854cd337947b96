import type { IdentityProvider } from "./identityProviders.ts";
import type { AppleCredential } from "./signIn";

export type { AppleCredential };

const cancelled = (): Promise<never> => Promise.reject(new Error("Cancelled"));

const answers = {
  token: async (_provider: IdentityProvider): Promise<string | undefined> => undefined,
  apple: cancelled as () => Promise<AppleCredential>,
};

/** Decides how people answer the providers' pages from now on; they cancel unless told otherwise. */
export function setSignInAnswers(next: Partial<typeof answers>): void {
  Object.assign(answers, next);
}

export const requestAccessToken = (provider: IdentityProvider): Promise<string | undefined> =>
  answers.token(provider);

export const requestAppleCredential = (): Promise<AppleCredential> => answers.apple();
