import type { Ref } from "react";
import {
  Pressable,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import type { glyphs } from "../../platform/glyphs.ts";
import { MaterialCommunityIcons } from "../../platform/icons";
import { notLogin } from "../../platform/typing";
import { Translation } from "../../translations/Translation.ts";
import { DEFAULT_FONT_SIZE } from "../AppConstants.ts";
import { TextField } from "./TextField.tsx";

type IconName = keyof typeof glyphs.MaterialCommunityIcons;

interface Props extends TextInputProps {
  readonly leftIcon?: IconName;
  readonly rightIcon?: IconName;
  readonly onRightIconPress?: () => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** In screen units. */
  readonly height?: number;
  readonly required?: boolean;
  readonly ref?: Ref<TextInputInstance>;
}

/** A line of text between two icons. */
export function IconTextInput({
  leftIcon,
  rightIcon,
  onRightIconPress,
  containerStyle,
  height = DEFAULT_FONT_SIZE,
  required = false,
  placeholder,
  style,
  ...rest
}: Props) {
  const label = placeholder ? `${required ? "* " : ""}${Translation.t(placeholder)}` : undefined;
  return (
    <View
      style={[
        {
          flexDirection: "row",
          alignItems: "center",
          height: 1.2 * height,
          padding: height / 8,
          borderWidth: 1,
          borderColor: "#9FB4C8",
          borderRadius: height,
          backgroundColor: "white",
        },
        containerStyle,
      ]}
    >
      {leftIcon && (
        <View style={{ marginHorizontal: height / 8 }}>
          <MaterialCommunityIcons name={leftIcon} size={0.8 * height} color="#205689" />
        </View>
      )}
      <TextField
        autoCapitalize="none"
        autoComplete={rest.secureTextEntry ? notLogin : "off"}
        autoCorrect={false}
        {...rest}
        placeholder={label}
        placeholderTextColor="#66737F"
        aria-label={label}
        // Browsers zoom into smaller texts when they get the focus.
        style={[
          {
            flex: 1,
            minWidth: 0,
            fontSize: Math.max(0.45 * height, 16),
            color: "#111133",
            outlineStyle: "solid",
            outlineWidth: 0,
          },
          style,
        ]}
      />
      {rightIcon && (
        <Pressable
          accessibilityRole="button"
          onPress={onRightIconPress}
          style={{ marginHorizontal: height / 4 }}
        >
          <MaterialCommunityIcons name={rightIcon} size={0.8 * height} color="#205689" />
        </Pressable>
      )}
    </View>
  );
}
