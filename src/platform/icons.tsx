import { Text } from "react-native";
import { glyphs } from "./glyphs.ts";

export { loadIconFonts } from "./iconFonts";

interface IconProps<Name> {
  readonly name: Name;
  readonly size: number;
  readonly color: string;
}

const iconSet =
  <Name extends string>(fontFamily: string, codes: Readonly<Record<Name, number>>) =>
  ({ name, size, color }: IconProps<Name>) => (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={{ fontFamily, fontSize: size, lineHeight: size, color }}
    >
      {String.fromCodePoint(codes[name])}
    </Text>
  );

export const AntDesign = iconSet("AntDesign", glyphs.AntDesign);
export const FontAwesome5 = iconSet("FontAwesome5", glyphs.FontAwesome5);
export const Foundation = iconSet("Foundation", glyphs.Foundation);
export const Ionicons = iconSet("Ionicons", glyphs.Ionicons);
export const MaterialCommunityIcons = iconSet("MaterialCommunityIcons", glyphs.MaterialCommunityIcons);
