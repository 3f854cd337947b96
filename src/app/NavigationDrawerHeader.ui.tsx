import { Pressable, ScrollView, View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import { AntDesign, FontAwesome5, Foundation, Ionicons, MaterialCommunityIcons } from "../platform/icons";
import { Translation } from "../translations/Translation.ts";
import { APP_BACKGROUND, OFF_COLOR, ON_COLOR } from "../framework/AppConstants.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { CPicture } from "../framework/kit/CPicture.tsx";
import { LanguageFlag } from "../framework/kit/LanguageFlag.tsx";
import { OwnPicture } from "../framework/kit/OwnPicture.tsx";
import type { IconName, MenuEntry, MenuIcon } from "./NavigationDrawerHeader.ts";

/** An icon and the space around it. */
const ROW = 52;
/** In a low window the icons become smaller, down to this share; then they scroll. */
const SMALLEST = 0.75;

/** The column of icons at the left edge of the screen. */
export function SideMenu({ win }: { win: CCardGamesView }) {
  useDrawable(win.nd);
  const { positionLeft: width, WindowHeight } = CGlobalSettings;
  const { entries } = win.nd;
  const share = Math.min(Math.max((WindowHeight - width) / (ROW * entries.length), SMALLEST), 1);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[0]}
      style={{ position: "absolute", left: 0, top: 0, bottom: 0, width, backgroundColor: APP_BACKGROUND }}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={Translation.t("New Game")}
        onPress={() => void win.nd.toggleDrawer()}
        style={{ backgroundColor: APP_BACKGROUND }}
      >
        <OwnPicture
          source={require("../../assets/Images/drawerWhite.png")}
          style={{ width: 0.8 * width, height: 0.8 * width, margin: 0.1 * width }}
        />
      </Pressable>
      {entries.map((entry) => (
        <Entry key={entry.label} entry={entry} share={share} language={win.m_main.language} />
      ))}
    </ScrollView>
  );
}

/** The icons are dark, and so is the menu. Some are wider than high. */
const groundOf = (share: number) =>
  ({
    width: 48 * share,
    height: 48 * share,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "rgba(214, 232, 246, 0.8)",
  }) as const;

interface EntryProps {
  readonly entry: MenuEntry;
  /** Of the icon's full size. */
  readonly share: number;
  readonly language: string;
}

function Entry({ entry: { label, icon, on, press }, share, language }: EntryProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={Translation.t(label)}
      onPress={() => void press()}
      style={({ pressed }) => ({ alignItems: "center", paddingVertical: 2, opacity: pressed ? 0.5 : 1 })}
    >
      <View style={icon.kind === "icon" && groundOf(share)}>
        <Sign icon={icon} share={share} color={on ? ON_COLOR : OFF_COLOR} language={language} />
      </View>
    </Pressable>
  );
}

interface SignProps {
  readonly icon: MenuIcon;
  readonly share: number;
  readonly color: string;
  readonly language: string;
}

function Sign({ icon, share, color, language }: SignProps) {
  switch (icon.kind) {
    case "icon":
      return <FontIcon name={icon.name} size={icon.size * share} color={color} />;
    case "flag":
      return <LanguageFlag language={language} />;
    case "card":
      return (
        <CPicture
          image={icon.picture}
          folder="files_2.0"
          m_Width={48 * share}
          m_Height={67 * share}
          noScale
        />
      );
    case "favicon":
      return (
        <OwnPicture
          source={require("../../assets/Images/favicon.png")}
          style={{ width: 48 * share, height: 48 * share }}
        />
      );
  }
}

function FontIcon({ name, size, color }: { name: IconName; size: number; color: string }) {
  switch (name) {
    case "stats-chart":
      return <Ionicons name={name} size={size} color={color} />;
    case "setting":
      return <AntDesign name={name} size={size} color={color} />;
    case "results":
      return <Foundation name={name} size={size} color={color} />;
    case "user-friends":
    case "user-slash":
      return <FontAwesome5 name={name} size={size} color={color} />;
    default:
      return <MaterialCommunityIcons name={name} size={size} color={color} />;
  }
}
