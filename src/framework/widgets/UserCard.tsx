import { View } from "react-native";
import { Text } from "../../platform/Text";
import { EXTRA_SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import { Picture } from "../../platform/Picture";
import { Translation } from "../../translations/Translation.ts";
import type { CMain } from "../CMain.ts";
import { isPerson } from "../isPerson.ts";
import { IntToString } from "../numbers.ts";
import { fill } from "../kit/fill.ts";
import { GetTextExtent } from "./hitTests.ts";

/** Screen units: the card does not follow the scale. */
const CARD = { width: 150, height: 130 };
/** What lies around the lines. */
const FRAMES = 126;

/** The lines of a player's card. */
function userLines(game: CMain, seat: number): string[] {
  const user = game.details[seat];
  const sex = { "1": Translation.t("Man"), "2": Translation.t("Woman") }[user.sex ?? ""] ?? "-";
  const values = {
    Name: user.name,
    Country: Translation.t(user.country ?? "-"),
    City: user.city,
    Language: Translation.t(user.language ?? "-"),
    Sex: sex,
    Age: user.age === "0" ? "-" : user.age,
    Description: user.description,
    Rating: IntToString(game.rating[seat]),
  };
  return Object.entries(values).map(([label, value]) => `${Translation.t(label)}: ${value ?? "-"}`);
}

/** In an upper corner of his picture: the user's level, or his system. */
const Sign = ({ image, x }: { image: string; x: number }) => (
  <CPicture image={image} folder="files_1.0" m_x={x} m_y={5} m_Width={20} m_Height={20} noScale />
);

/** Who sits there: the card of the first seat whose name was tapped. */
export function UserCard({ game }: { game: CMain }) {
  const first = game.watch ? 1 : 2;
  const seat = game.show_user.findIndex(
    (show, seat) => show && seat >= first && seat <= game.Players && isPerson(game.Name[seat]),
  );
  if (!game.OP || seat < 0) return null;
  const { positionLeft, scale, WindowWidth } = CGlobalSettings;
  const room = WindowWidth - positionLeft;
  const lines = userLines(game, seat);
  const width = FRAMES + Math.max(...lines.map((line) => GetTextExtent(line, EXTRA_SMALL_FONT_SIZE).cx));
  const { x, y } = game.NamePos[seat];
  const { sex, level, os } = game.details[seat];
  const placeholder = `no_img${sex === "1" || sex === "2" ? sex : 0}.gif`;
  const address = game.win.m_main.users.GetCustomImage(game.Name[seat]);
  return (
    <View
      style={{
        position: "absolute",
        left: Math.max(0, Math.min(x * scale - (x > 500 ? CARD.width : 0), room - width)),
        top: y * scale - (y > 350 ? CARD.height : 0),
        maxWidth: room,
        flexDirection: "row",
      }}
    >
      <View style={{ width: 110, height: 130 }}>
        <CPicture
          image={placeholder}
          folder="files_1.0"
          m_x={5}
          m_y={5}
          m_Width={100}
          m_Height={120}
          noScale
        />
        {address !== "-" && <Picture address={address} x={5} y={5} width={100} height={120} />}
        <CPicture image="frame.gif" folder="files_1.0" m_x={0} m_y={0} m_Width={110} m_Height={130} noScale />
        {level && <Sign image={`online/vip/${encodeURIComponent(level)}.png`} x={5} />}
        {os && <Sign image={`online/os/${encodeURIComponent(os)}.png`} x={85} />}
      </View>
      <CPicture image="user_information_01.gif" m_Width={8} m_Height={130} noScale />
      <View style={{ height: 130, flexShrink: 1, justifyContent: "center" }}>
        <View style={{ ...fill, overflow: "hidden" }}>
          <CPicture image="user_information_02.gif" m_Width={1000} m_Height={130} noScale />
        </View>
        {lines.map((line) => (
          <Text key={line} numberOfLines={2} style={{ fontSize: EXTRA_SMALL_FONT_SIZE, color: "black" }}>
            {line}
          </Text>
        ))}
      </View>
      <CPicture image="user_information_03.gif" m_Width={8} m_Height={130} noScale />
    </View>
  );
}
