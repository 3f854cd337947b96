import type { LobbyWindow } from "../LobbyWindow.ts";
import type { CDialog } from "../../framework/CDialog.ts";
import { platformName } from "../../platform/device";
import { AppleSignInButton } from "./AppleSignInButton.ts";
import { FacebookSignInButton } from "./FacebookSignInButton.ts";
import { GoogleSignInButton } from "./GoogleSignInButton.ts";
import type { SignInButton } from "./SignInButton.ts";

const offered = {
  ios: [AppleSignInButton, FacebookSignInButton, GoogleSignInButton],
  android: [FacebookSignInButton],
  web: [FacebookSignInButton, GoogleSignInButton],
} as const;

/** A screen's own buttons, from left to right. */
export const signInButtons = (win: LobbyWindow, screen: CDialog): readonly SignInButton[] =>
  offered[platformName].map((Button) => new Button(win, screen));
