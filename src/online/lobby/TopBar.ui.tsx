import { View } from "react-native";
import { Text } from "../../platform/Text";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { ChoiceField } from "./ChoiceField.tsx";
import { findTypes, TranslateGameTypeFromServer } from "./lobbyGames.ts";
import { textSize } from "./looks.ts";
import { PagePicture } from "./SmallPicture.tsx";

/** From this width on the room is named. */
const ROOM_NAME_WIDTH = 640;

/** The selected room, and the choice of the game. */
export function TopBar({ lobby }: { lobby: DlgOnline }) {
  const { games, m_tournament, sel_online, sel_type, tournament } = lobby;
  const types = findTypes(sel_online)?.types;
  const picture = m_tournament ? "Tournaments" : sel_type;
  const text = { fontSize: textSize(), fontWeight: "bold", color: "white" } as const;
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
      <PagePicture
        lobby={lobby}
        image={`online/Rooms/${encodeURIComponent(picture)}.gif`}
        page={tournament.page}
        title={tournament.rankInWords}
      />
      {CGlobalSettings.WindowWidth > ROOM_NAME_WIDTH && (
        <Text numberOfLines={1} style={[text, { flexShrink: 1 }]}>
          {Translation.t(sel_type)}
        </Text>
      )}
      <View style={{ flex: 1 }} />
      <Text style={text}>{Translation.t("Game")}</Text>
      <ChoiceField
        name="Game"
        choices={games.map(({ name, label }) => ({ value: name, label }))}
        chosen={sel_online}
        onChoose={(game) => lobby.OnSelchangeFilterGame(game)}
        width={225}
      />
      {types && (
        <ChoiceField
          name="Type"
          choices={types.map((type) => ({ value: type, label: TranslateGameTypeFromServer(type) }))}
          chosen={lobby.m_game_type}
          onChoose={(type) => void lobby.OnSelendcancelComboPlayers(type)}
          width={135}
        />
      )}
    </View>
  );
}
