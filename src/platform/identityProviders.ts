import { FACEBOOK_LOGIN, GOOGLE_LOGIN_IOS, GOOGLE_LOGIN_WEB } from "./manifest";
import { developmentServer } from "./settings";

export type IdentityProvider = "facebook" | "google";

/** Plays a provider that the build has no client identifier for, under the provider's own paths. */
const standIn = `http://${developmentServer}/sign-in`;

const [facebook, facebookGraph] = FACEBOOK_LOGIN
  ? ["https://www.facebook.com", "https://graph.facebook.com"]
  : [`${standIn}/facebook`, `${standIn}/facebook`];

const [google, googleToken, googleApi] =
  GOOGLE_LOGIN_IOS || GOOGLE_LOGIN_WEB
    ? ["https://accounts.google.com", "https://oauth2.googleapis.com", "https://www.googleapis.com"]
    : [`${standIn}/google`, `${standIn}/google`, `${standIn}/google`];

/** Where people sign in, what the app asks for, and where it then reads the person's profile. */
export const identityProviders = {
  facebook: {
    authorize: `${facebook}/v6.0/dialog/oauth`,
    token: `${facebookGraph}/v6.0/oauth/access_token`,
    profile: `${facebookGraph}/v6.0/me`,
    scopes: ["public_profile", "email"],
  },
  google: {
    authorize: `${google}/o/oauth2/v2/auth`,
    token: `${googleToken}/token`,
    profile: `${googleApi}/userinfo/v2/me`,
    scopes: ["openid", "profile", "email"],
  },
} as const;
