import { BackHandler } from "react-native";

/** Calls back when the user presses Android's back key; an answer of true means that it was for the app. */
export function watchBackKey(pressed: () => boolean): void {
  BackHandler.addEventListener("hardwareBackPress", pressed);
}
