import { Pressable } from "react-native";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { Card, CardText } from "./Card.tsx";

/** How many users there are. */
export function ServerCard({ lobby }: { lobby: DlgOnline }) {
  const { counters } = lobby;
  useDrawable(counters);
  const lines = [
    {
      label: "Online Players",
      count: counters.online,
      page: "online_page",
      title: "List of all online users.",
    },
    {
      label: "Registrations",
      count: counters.registrations,
      page: "users_page",
      title: "List of all registered users.",
    },
  ];
  return (
    <Card title={Translation.t("Server info")}>
      {lines.map(({ label, count, page, title }) => (
        <Pressable
          key={label}
          accessibilityRole="link"
          onPress={() => lobby.openPage(Translation.t(page), title)}
        >
          <CardText>{`${Translation.t(label)}: ${count}`}</CardText>
        </Pressable>
      ))}
    </Card>
  );
}
