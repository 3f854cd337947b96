import { useEffect, useState } from "react";
import { StatusBar, View } from "react-native";
import { watchBackKey } from "../platform/backKey";
import { watchForeground } from "../platform/foreground";
import { pressByKeys } from "../platform/keys";
import { watchReachability } from "../platform/reachability";
import { SafeArea, useSafeArea } from "../platform/SafeArea";
import { keepScreenAwake } from "../platform/screen";
import { logUncaughtErrors } from "../platform/uncaughtErrors";
import { APP_BACKGROUND } from "../framework/AppConstants.ts";
import { CCardGamesView } from "./CCardGamesView.ts";
import { fetchGames } from "./fetchGames.ts";
import { LoadingScreen } from "./LoadingScreen.tsx";
import { MainWindow } from "./MainWindow.tsx";
import { preload } from "./preload.ts";
import { CalculateScale } from "./scale.ts";

export const App = () => (
  <SafeArea>
    <Start />
  </SafeArea>
);

/** Milliseconds until the first screen stands still. */
const IDLE = 3000;

/** Android gives the app a new screen, such as for another size of all texts: the game on it goes on. */
let main: Promise<CCardGamesView> | undefined;

/** Fetches what the first table needs, then makes the main window, which lives as long as the app. */
async function createMain(width: number, height: number): Promise<CCardGamesView> {
  logUncaughtErrors();
  CalculateScale(width, height, false);
  await preload();
  const view = new CCardGamesView();
  watchForeground((active) => view.setActive(active));
  watchBackKey(() => view.dialogs.goBack());
  pressByKeys();
  watchReachability((reachable) => (view.isConnected = reachable === true));
  void view.OnCreate();
  setTimeout(() => void fetchGames(view), IDLE);
  await view.started;
  return view;
}

function Start() {
  const { width, height } = useSafeArea();
  const [win, setWin] = useState<CCardGamesView>();

  useEffect(() => {
    // An element would hide it on Android's first screen only.
    StatusBar.setHidden(true);
    keepScreenAwake();
    main ??= createMain(width, height);
    void main.then(setWin);
    // Only the first size counts here; the main window follows the later ones.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  useEffect(() => win?.resize(width, height), [win, width, height]);

  return (
    <View style={{ flex: 1, backgroundColor: APP_BACKGROUND }}>
      {win ? <MainWindow win={win} /> : <LoadingScreen />}
    </View>
  );
}
