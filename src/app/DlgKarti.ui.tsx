import type { ReactNode } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import { CARD_HEIGHT, CARD_WIDTH, LARGE_FONT_SIZE, MEDIUM_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { type DlgKarti, faceDesigns } from "./DlgKarti.ts";
import { ButtonRow } from "../framework/kit/ButtonRow.tsx";
import { CPicture } from "../framework/kit/CPicture.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";

/** The dialog with faces and backs side by side; on a narrower window the backs lie below. */
const WIDE = 620;

const CHOSEN = "#2E9E5B";
const OTHER = "#DDDDDD";

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ flex: 1, minHeight: 0, alignItems: "center" }}>
      <TranslatedText scaleText={false} textSize={LARGE_FONT_SIZE} style={{ marginBottom: 2 }}>
        {title}
      </TranslatedText>
      <ScrollView
        style={{ flex: 1, width: 278, borderRadius: 6, backgroundColor: "white" }}
        contentContainerStyle={{ padding: 4, gap: 6 }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const Label = ({ text }: { text: string }) =>
  text !== "" && (
    <TranslatedText noTranslate scaleText={false} textSize={MEDIUM_FONT_SIZE} color="#222222">
      {text}
    </TranslatedText>
  );

/** Where the system takes the colours from all pages, for a high contrast, only its width shows the chosen one. */
const frame = (chosen: boolean) =>
  ({
    flexDirection: "row",
    gap: 4,
    padding: chosen ? 0 : 3,
    borderWidth: chosen ? 4 : 1,
    borderRadius: 5,
    borderColor: chosen ? CHOSEN : OTHER,
  }) as const;

export function CardDesigns({ dialog }: { dialog: DlgKarti }) {
  useDrawable(dialog);
  const { chosen } = dialog;
  const wide = CGlobalSettings.WindowWidth >= WIDE;
  return (
    <DialogFrame
      title="Cards"
      style={{ width: wide ? Math.max(WIDE, 320 * CGlobalSettings.scale) : 400, height: "98%" }}
    >
      <View style={{ flex: 1, minHeight: 0, flexDirection: wide ? "row" : "column" }}>
        <Section title="Face">
          {faceDesigns.map(({ design, label }) => (
            <View key={design}>
              <Label text={label} />
              <Pressable
                accessibilityRole="radio"
                aria-label={label}
                onPress={() => dialog.choose({ face: design })}
                style={frame(chosen.face === design)}
              >
                {[114, 113, 112, 111].map((card) => (
                  <CPicture
                    key={card}
                    image={`cards/${design}/${card}.gif`}
                    folder="files_2.0"
                    m_Width={CARD_WIDTH}
                    m_Height={CARD_HEIGHT}
                    noScale
                  />
                ))}
              </Pressable>
            </View>
          ))}
        </Section>
        <Section title="Back">
          {dialog.backs.map(({ design, pictures, label }) => (
            <View key={design}>
              <Label text={label} />
              <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
                {Array.from({ length: pictures }, (_, i) => i + 1).map((grab) => (
                  <Pressable
                    key={grab}
                    accessibilityRole="radio"
                    aria-label={`${design} ${grab}`}
                    onPress={() => dialog.choose({ back: design, grab })}
                    style={frame(chosen.back === design && chosen.grab === grab)}
                  >
                    <CPicture
                      image={`cards/${design}/${grab}.gif`}
                      folder={CGlobalSettings.folder}
                      m_Width={CARD_WIDTH}
                      m_Height={CARD_HEIGHT}
                      noScale
                    />
                  </Pressable>
                ))}
              </View>
            </View>
          ))}
        </Section>
      </View>
      <ButtonRow
        textSize={LARGE_FONT_SIZE}
        buttons={[
          { text: "Save", onPress: () => dialog.OnOK() },
          { text: "Cancel", onPress: () => dialog.OnCancel() },
        ]}
      />
    </DialogFrame>
  );
}
