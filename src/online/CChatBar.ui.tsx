import { Pressable, View } from "react-native";
import { CHAT_BAR_HEIGHT } from "../framework/AppConstants.ts";
import type { LobbyWindow } from "./LobbyWindow.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { AboveKeyboard } from "../framework/kit/AboveKeyboard.tsx";
import { OwnPicture } from "../framework/kit/OwnPicture.tsx";
import { TextField } from "../framework/kit/TextField.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import { keepTyping } from "../platform/typing";
import { Translation } from "../translations/Translation.ts";
import type { CChatBar } from "./CChatBar.ts";
import { ChatHistory } from "./chat/ChatHistory.ui.tsx";
import { EmotePalette } from "./chat/EmotePalette.ui.tsx";
import { frame, historyWidth } from "./chat/looks.ts";
import { Watchers } from "./chat/WatchersPanel.ui.tsx";

/** The strip under the table. */
export function ChatBar({ win }: { win: LobbyWindow }) {
  const chat = win.m_chat_bar;
  useDrawable(chat);
  return (
    <AboveKeyboard
      style={{
        position: "absolute",
        left: CGlobalSettings.positionLeft,
        right: 0,
        bottom: 0,
        height: CHAT_BAR_HEIGHT,
      }}
    >
      <View
        style={{
          flex: 1,
          flexDirection: "row",
          gap: 6,
          paddingVertical: 1,
          paddingHorizontal: 6,
          backgroundColor: "#DDE3E8",
        }}
      >
        <View style={{ width: historyWidth(), justifyContent: "space-between" }}>
          <ChatHistory lines={chat.m_history} />
          <Input chat={chat} />
        </View>
        <EmotePalette chat={chat} />
        <Watchers chat={chat} />
      </View>
    </AboveKeyboard>
  );
}

const Input = ({ chat }: { chat: CChatBar }) => (
  <View style={{ flexDirection: "row", alignItems: "center", gap: 1 }}>
    <TextField
      value={chat.m_text}
      aria-label={Translation.t("Chat")}
      returnKeyType="send"
      submitBehavior="submit"
      onChangeText={(text) => void chat.onChangeChatText(text)}
      onSubmitEditing={() => void chat.OnStaticSend()}
      style={[
        frame,
        { flex: 1, minWidth: 0, height: 22, paddingVertical: 0, paddingHorizontal: 4 },
        { outlineStyle: "solid", outlineWidth: 0 },
        // Browsers zoom into smaller texts when they get the focus.
        { fontSize: 16, color: "black" },
      ]}
    />
    <Pressable
      ref={keepTyping}
      accessibilityRole="button"
      accessibilityLabel={Translation.t("Send")}
      onPress={() => void chat.OnStaticSend()}
      style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })}
    >
      <OwnPicture source={require("../../assets/Images/chat/send.png")} style={{ width: 36, height: 21 }} />
    </Pressable>
  </View>
);
