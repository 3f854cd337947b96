import { useEffect, useRef, useState } from "react";
import { Modal, Pressable, ScrollView, View, type ViewInstance } from "react-native";
import { Text } from "../../platform/Text";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { Translation } from "../../translations/Translation.ts";
import { colors, rowHeight, textSize } from "./looks.ts";

interface Choice {
  readonly value: string;
  readonly label: string;
}

interface Props {
  /** Says what is chosen here. */
  readonly name: string;
  readonly choices: readonly Choice[];
  readonly chosen: string;
  readonly onChoose: (value: string) => void;
  readonly width: number;
}

/** Shows what is chosen. A tap opens the list of all choices below it. */
export function ChoiceField({ name, choices, chosen, onChoose, width }: Props) {
  const field = useRef<ViewInstance>(null);
  const [place, setPlace] = useState<{ left: number; top: number }>();
  const height = rowHeight();
  const open = (): void =>
    field.current?.measureInWindow((x, y, _width, height) => setPlace({ left: x, top: y + height + 2 }));
  const { WindowHeight, WindowWidth } = CGlobalSettings;
  useEffect(() => {
    // The list follows its field when the device is turned.
    if (place) open();
    // oxlint-disable-next-line react/exhaustive-deps
  }, [WindowHeight, WindowWidth]);
  return (
    <View ref={field} style={{ flexShrink: 1, width }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={Translation.t(name)}
        onPress={open}
        style={{
          flexDirection: "row",
          alignItems: "center",
          height,
          paddingHorizontal: 10,
          gap: 6,
          borderRadius: 6,
          backgroundColor: "white",
        }}
      >
        <Text
          numberOfLines={1}
          style={{
            flex: 1,
            fontSize: textSize(),
            // Arabic letters reach far below the line.
            lineHeight: 1.5 * textSize(),
            fontWeight: "bold",
            color: colors.text,
          }}
        >
          {choices.find(({ value }) => value === chosen)?.label ?? chosen}
        </Text>
        <Arrow />
      </Pressable>
      <Modal
        visible={place !== undefined}
        transparent
        supportedOrientations={["portrait", "landscape"]}
        onRequestClose={() => setPlace(undefined)}
      >
        <Pressable accessible={false} style={{ flex: 1, cursor: "auto" }} onPress={() => setPlace(undefined)}>
          <ScrollView
            style={{
              position: "absolute",
              ...place,
              width,
              maxHeight: WindowHeight - (place?.top ?? 0) - 8,
              borderRadius: 6,
              backgroundColor: "white",
              boxShadow: "0 4px 16px rgba(0, 0, 0, 0.4)",
            }}
          >
            {choices.map(({ value, label }) => (
              <Pressable
                key={value}
                accessibilityRole="menuitem"
                onPress={() => {
                  setPlace(undefined);
                  onChoose(value);
                }}
                style={({ pressed }) => ({
                  height: 1.2 * height,
                  justifyContent: "center",
                  paddingHorizontal: 10,
                  backgroundColor: value === chosen ? colors.selected : pressed ? colors.panel : undefined,
                })}
              >
                <Text numberOfLines={1} style={{ fontSize: textSize(), color: colors.text }}>
                  {label}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        </Pressable>
      </Modal>
    </View>
  );
}

const Arrow = () => (
  <View
    style={{
      borderWidth: 5,
      borderBottomWidth: 0,
      borderColor: "transparent",
      borderTopColor: colors.head,
    }}
  />
);
