import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { MaterialCommunityIcons } from "../../platform/icons";

/** A square that shows a tick, in screen units; its label takes the tap, too. */
export const CheckBox = ({
  checked,
  onPress,
  size = 20,
  children,
}: {
  checked: boolean;
  onPress: () => void;
  size?: number;
  children?: ReactNode;
}) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={onPress}
    hitSlop={6}
    style={{ flexDirection: "row", alignItems: "center", gap: 0.4 * size }}
  >
    <View
      style={{
        width: size,
        height: size,
        borderWidth: 1,
        borderRadius: 3,
        borderColor: "#8A97A5",
        backgroundColor: "white",
        alignItems: "center",
        justifyContent: "center",
      }}
    >
      {checked && <MaterialCommunityIcons name="check" size={0.85 * size} color="#205689" />}
    </View>
    {children}
  </Pressable>
);
