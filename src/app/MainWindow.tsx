import { type GestureResponderEvent, Pressable, View } from "react-native";
import { InfoBar } from "../framework/CInfoBar.ui.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import { type Area, useSafeArea } from "../platform/SafeArea";
import { Banners } from "./Banners.tsx";
import { ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { dialogDrawings } from "./dialogDrawings.tsx";
import { CurrentGame } from "./gameDrawings.tsx";
import { Coming } from "../framework/kit/Coming.tsx";
import { Guarded } from "../framework/kit/Guarded.tsx";
import { OwnPicture } from "../framework/kit/OwnPicture.tsx";
import { later } from "../framework/kit/later.tsx";
import { MessageBox } from "../framework/boxes.ui.tsx";
import { SideMenu } from "./NavigationDrawerHeader.ui.tsx";

/** The table's cloth reaches beyond the surface, at least to the window's right and lower edges. */
const CLOTH = { width: 1015, height: 693 };

/** The first screen needs no chat. */
const ChatBar = later<{ win: CCardGamesView }>(
  async () => (await import("../online/CChatBar.ui.tsx")).ChatBar,
  ({ win }) => {
    win.ShowChatBar(false);
    void ShowOK(win, "No connection with server");
  },
);

/** Touches arrive in places of the whole screen. */
function placeOf({ nativeEvent }: GestureResponderEvent, { left, top }: Area): [x: number, y: number] {
  const touch = nativeEvent.changedTouches?.[0] ?? nativeEvent;
  return [touch.pageX - left, touch.pageY - top];
}

/** The whole screen: the menu, the table surface and, over both, what is open. */
export function MainWindow({ win }: { win: CCardGamesView }) {
  useDrawable(win);
  const area = useSafeArea();
  const { scale, positionLeft, WindowHeight, WindowWidth } = CGlobalSettings;
  return (
    <View style={{ flex: 1, overflow: "hidden" }}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        // After a click here Enter counts as a touch, too, but has no place.
        onPress={(event) => event.nativeEvent && win.touches.press(...placeOf(event, area))}
        onLongPress={(event) => win.touches.longPress(...placeOf(event, area))}
        style={{ flex: 1, cursor: "auto" }}
      >
        <View style={{ position: "absolute", left: positionLeft, top: 0 }}>
          <OwnPicture
            source={require("../../assets/skins/interface_1.gif")}
            style={{
              position: "absolute",
              width: Math.max(CLOTH.width * scale, WindowWidth - positionLeft),
              height: Math.max(CLOTH.height * scale, WindowHeight),
            }}
          />
          <Banners win={win} />
          <CurrentGame win={win} part="Table" />
        </View>
        {win.isOpening && <Coming />}
      </Pressable>
      <SideMenu win={win} />
      {win.m_info_bar.visible && <InfoBar bar={win.m_info_bar} />}
      {win.CChatBarVisible && (
        <Guarded>
          <ChatBar win={win} />
        </Guarded>
      )}
      {dialogDrawings.map((Dialog, place) => (
        <Dialog key={place} win={win} />
      ))}
      {win.dialogs.boxes.map((box) => (
        <MessageBox key={`${box.asks}${box.slot}`} box={box} />
      ))}
    </View>
  );
}
