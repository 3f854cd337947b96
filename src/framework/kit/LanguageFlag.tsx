import { View } from "react-native";
import { knownLanguage } from "../../translations/languages.ts";
import { CPicture } from "./CPicture.tsx";

/** The flag of a language, never scaled. */
export function LanguageFlag({ language, large = false }: { language: string; large?: boolean }) {
  const [width, height] = large ? [72, 48] : [48, 32];
  return (
    <View style={{ borderRadius: 4, overflow: "hidden" }}>
      <CPicture
        image={`languages2/${knownLanguage(language)}.png`}
        folder="files_1.0"
        m_Width={width}
        m_Height={height}
        noScale
      />
    </View>
  );
}
