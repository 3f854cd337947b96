import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { Text } from "../../platform/Text";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { Picture } from "../../platform/Picture";
import { Translation } from "../../translations/Translation.ts";
import { colors, fit, panel, textSize } from "./looks.ts";

/** A panel in the right column of the lobby. */
export const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[panel, { padding: 6 }]}>
    <Text
      numberOfLines={1}
      style={{ textAlign: "center", fontSize: textSize() + 1, fontWeight: "bold", color: colors.text }}
    >
      {title}
    </Text>
    {children}
  </View>
);

export const CardText = ({ children }: { children: string }) => (
  <Text numberOfLines={2} style={{ flexShrink: 1, fontSize: textSize(), color: colors.text }}>
    {children}
  </Text>
);

/** Pictures and what they stand for, side by side. */
export const CardLine = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: "row", alignItems: "center", minHeight: 24, gap: 4 }}>{children}</View>
);

/** A column of small pictures beside the portrait. */
export const CardSide = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1, alignItems: "center", justifyContent: "center" }}>{children}</View>
);

interface PortraitProps {
  /** The user's own picture, empty for none. */
  readonly address: string;
  /** "1" a man, "2" a woman. */
  readonly sex?: string;
  readonly label: string;
  readonly onPress: () => void;
}

/** A user's picture in its frame; the stand-in beneath it is seen while there is none. */
export function Portrait({ address, sex = "0", label, onPress }: PortraitProps) {
  const width = fit(52, 50, 84);
  const height = width / 0.8333;
  const standIn = sex === "1" || sex === "2" ? sex : "0";
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={Translation.t(label)}
      onPress={onPress}
      style={{ width, height, margin: 0.06 * width }}
    >
      <CPicture
        image={`no_img${standIn}.gif`}
        folder="files_1.0"
        m_x={0}
        m_y={0}
        m_Width={width}
        m_Height={height}
        noScale
      />
      {address !== "" && <Picture address={address} x={0} y={0} width={width} height={height} />}
      <CPicture
        image="frame.gif"
        folder="files_1.0"
        m_x={-0.03 * width}
        m_y={-0.03 * width}
        m_Width={1.06 * width}
        m_Height={(1.06 * width) / 0.8333}
        noScale
      />
    </Pressable>
  );
}
