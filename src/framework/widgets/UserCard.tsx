import { View } from "react-native";
import { Text } from "../../platform/Text";
import { EXTRA_SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import { Picture } from "../../platform/Picture";
import type { CMain } from "../CMain.ts";
import { fill } from "../kit/fill.ts";
import { shownSeat, userCardPlace, userLines } from "./userCard.ts";

/** In an upper corner of his picture: the user's level, or his system. */
const Sign = ({ image, x }: { image: string; x: number }) => (
  <CPicture image={image} folder="files_1.0" m_x={x} m_y={5} m_Width={20} m_Height={20} noScale />
);

/** Who sits there: the card of the first seat whose name was tapped. */
export function UserCard({ game }: { game: CMain }) {
  const seat = shownSeat(game);
  if (seat === 0) return null;
  const { left, top } = userCardPlace(game, seat);
  const { sex, level, os } = game.details[seat];
  const placeholder = `no_img${sex === "1" || sex === "2" ? sex : 0}.gif`;
  const address = game.win.m_main.users.GetCustomImage(game.Name[seat]);
  return (
    <View
      style={{
        position: "absolute",
        left,
        top,
        maxWidth: CGlobalSettings.WindowWidth - CGlobalSettings.positionLeft,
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
        {userLines(game, seat).map((line) => (
          <Text key={line} numberOfLines={2} style={{ fontSize: EXTRA_SMALL_FONT_SIZE, color: "black" }}>
            {line}
          </Text>
        ))}
      </View>
      <CPicture image="user_information_03.gif" m_Width={8} m_Height={130} noScale />
    </View>
  );
}
