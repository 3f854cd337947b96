import type { ExportedConfig } from "expo/config-plugins";

const env: Readonly<Record<string, string | undefined>> = process.env;

const games = ["All", "Belote", "Bridge", "Tabla", "NSSC", "Blato", "Santase"] as const;
type GameOffer = (typeof games)[number];

/** The games that this build offers. */
function offeredGames(): GameOffer {
  const game = games.find((name) => name === (env.GAME || "All"));
  if (!game) throw new Error(`GAME is "${env.GAME}", but must be one of ${games.join(", ")}`);
  return game;
}

/** A wrong address would show only on the page, as pictures or players that never come. */
function checked(name: string, form: RegExp, example: string): string | undefined {
  const value = env[name];
  if (value && !form.test(value)) throw new Error(`${name} is "${value}", but must be like ${example}`);
  return value;
}

const host = (name: string) =>
  checked(name, /^[^/\s]+\/?$/, "play.example.com or play.example.com:8443")?.replace("/", "");
const address = (name: string) => checked(name, /^https?:\/\/[^/\s]\S*$/, "https://example.com");
/** What the app puts its own paths behind. */
const base = (name: string) => address(name)?.replace(/\/+$/, "");

/**
 * What the app knows of its build; environment variables set the values. Addresses that are not set
 * lead to the development server.
 */
export const settings = {
  /** Each update for the stores needs a higher one. */
  version: "5.43.62",
  GAME: offeredGames(),
  APP_STORE_CODE: env.APP_STORE_CODE ?? "",
  applicationId: "games.cards.app",

  gameServer: host("GAME_SERVER"),
  /** Further hosts, separated by commas, to which a page may send its user's login. */
  trustedServers: env.TRUSTED_SERVERS ?? "",
  assetHost: base("ASSET_HOST"),
  siteHome: base("SITE_HOME"),
  siteBase: base("SITE_BASE"),
  adServer: base("AD_SERVER"),
  siteLabel: env.SITE_LABEL || "Card Games",

  analyticsAddress: address("ANALYTICS_ADDRESS") ?? "",
  analyticsId: env.ANALYTICS_ID ?? "",

  FACEBOOK_LOGIN: env.FACEBOOK_LOGIN ?? "",
  GOOGLE_LOGIN_ANDROID: env.GOOGLE_LOGIN_ANDROID ?? "",
  GOOGLE_LOGIN_IOS: env.GOOGLE_LOGIN_IOS ?? "",
  GOOGLE_LOGIN_WEB: env.GOOGLE_LOGIN_WEB ?? "",
};

const BLUE = "#306699";
const { version, applicationId, FACEBOOK_LOGIN } = settings;

const config: ExportedConfig = {
  name: "Card Games",
  slug: "card-games",
  // The second one leads back from the provider's sign-in page.
  scheme: ["cardgames", ...(FACEBOOK_LOGIN ? [`fb${FACEBOOK_LOGIN}`] : [])],
  version,
  orientation: "landscape",
  icon: "./assets/icon.png",
  primaryColor: BLUE,
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: true,
    requireFullScreen: true,
    usesAppleSignIn: true,
    // Apple asks at each upload. Secure lines are all that the games have.
    config: { usesNonExemptEncryption: false },
    // The site's pages offer both, and without these words the system ends the app.
    infoPlist: {
      NSCameraUsageDescription: "Take a photo for your profile",
      NSPhotoLibraryAddUsageDescription: "Save a picture from a page",
    },
  },
  android: {
    package: applicationId,
    versionCode: version.split(".").reduce((code, part) => 1000 * code + Number(part), 0),
    // Packages bring these with them; no game needs them.
    blockedPermissions: [
      "SYSTEM_ALERT_WINDOW",
      "READ_EXTERNAL_STORAGE",
      "WRITE_EXTERNAL_STORAGE",
      "VIBRATE",
      "USE_BIOMETRIC",
      "USE_FINGERPRINT",
      "ACCESS_WIFI_STATE",
    ].map((right) => `android.permission.${right}`),
    adaptiveIcon: { foregroundImage: "./assets/adaptive-icon.png", backgroundColor: BLUE },
  },
  mods: {
    android: {
      /** Either landscape side may be up; tablets heed that for games only. */
      manifest: async (project) => {
        for (const application of project.modResults.manifest.application ?? []) {
          Object.assign(application.$, { "android:appCategory": "game" });
          for (const { $ } of application.activity ?? []) $["android:screenOrientation"] = "sensorLandscape";
        }
        return project;
      },
    },
  },
  // What two files of a game share must not come with the first screen.
  experiments: { chunking: { mode: "granular" } },
  web: { bundler: "metro", output: "single", favicon: "./assets/favicon.png" },
  plugins: [
    ["expo-splash-screen", { image: "./assets/splash.png", imageWidth: 288, backgroundColor: "#A6E4BF" }],
    "expo-apple-authentication",
    // Without these the stores would say that the games record sound and read faces.
    [
      "expo-audio",
      {
        // The camera that a page of the site opens takes videos, too.
        microphonePermission: "Take a video with sound",
        recordAudioAndroid: false,
        enableBackgroundPlayback: false,
      },
    ],
    ["expo-secure-store", { faceIDPermission: false }],
    // A table is the same in every language.
    ["expo-localization", { supportsRTL: false }],
    "expo-web-browser",
  ],
  extra: settings,
};

export default config;
