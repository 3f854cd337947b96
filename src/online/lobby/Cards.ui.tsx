import { useEffect, useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { OwnCard } from "./OwnCard.ui.tsx";
import { PlayerCardView } from "./PlayerCard.ui.tsx";
import { ServerCard } from "./ServerCard.ui.tsx";

const GAP = 6;

/** The user, the server and a player of the selected table, whose card is scrolled into view when it appears. */
export function Cards({ lobby }: { lobby: DlgOnline }) {
  useDrawable(lobby.card);
  const isPlayerShown = lobby.card.sel_player !== "";
  const area = useRef<ScrollViewInstance>(null);
  const [place, setPlace] = useState(0);
  useEffect(() => {
    area.current?.scrollTo({ y: isPlayerShown ? place : 0 });
  }, [isPlayerShown, place]);
  return (
    <ScrollView ref={area} style={{ flex: 1, borderRadius: 8 }} contentContainerStyle={{ gap: GAP }}>
      <OwnCard lobby={lobby} />
      <ServerCard lobby={lobby} />
      <View onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.y)}>
        {isPlayerShown && <PlayerCardView lobby={lobby} />}
      </View>
    </ScrollView>
  );
}
