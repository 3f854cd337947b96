import { useEffect, useState } from "react";
import { StatusBar, useWindowDimensions, View } from "react-native";
import { watchForeground } from "../platform/foreground";
import { watchReachability } from "../platform/reachability";
import { SafeArea } from "../platform/SafeArea";
import { hideSplash, keepScreenAwake } from "../platform/screen";
import { logUncaughtErrors } from "../platform/uncaughtErrors";
import { APP_BACKGROUND } from "./AppConstants.ts";
import { CCardGamesView } from "./CCardGamesView.ts";
import { LoadingScreen } from "./LoadingScreen.tsx";
import { MainWindow } from "./MainWindow.tsx";
import { preload } from "./preload.ts";
import { CalculateScale } from "./scale.ts";

/** Fetches what the first table needs, then makes the main window, which lives as long as the app. */
export function App() {
  const { width, height } = useWindowDimensions();
  const [win, setWin] = useState<CCardGamesView>();

  useEffect(() => {
    logUncaughtErrors();
    keepScreenAwake();
    CalculateScale(width, height, false);
    void preload().then(() => {
      const view = new CCardGamesView();
      watchForeground((active) => view.setActive(active));
      watchReachability((reachable) => (view.isConnected = reachable === true));
      void view.OnCreate();
      setWin(view);
      setTimeout(() => void hideSplash(), 1000);
    });
    // Only the first size counts here; the main window follows the later ones.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  useEffect(() => win?.resize(width, height), [win, width, height]);

  return (
    <SafeArea>
      <StatusBar hidden />
      <View style={{ flex: 1, backgroundColor: APP_BACKGROUND }}>
        {win ? <MainWindow win={win} /> : <LoadingScreen />}
      </View>
    </SafeArea>
  );
}
