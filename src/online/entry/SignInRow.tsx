import { Pressable, View } from "react-native";
import { SignInPicture } from "../../platform/SignInPicture";
import type { SignInButton } from "../signIn/SignInButton.ts";
import { Label, sized } from "./formPieces.tsx";

const Rule = () => <View style={{ flex: 1, height: 1, backgroundColor: "#C6D0DA" }} />;

/** The providers whom people can sign in with. */
export const SignInRow = ({ buttons }: { buttons: readonly SignInButton[] }) => (
  <>
    <View style={{ flexDirection: "row", alignItems: "center", gap: 6 }}>
      <Rule />
      <Label>or login with</Label>
      <Rule />
    </View>
    <View style={{ flexDirection: "row", justifyContent: "center", gap: sized(20, 20) }}>
      {buttons.map((button) => (
        <Pressable
          key={button.provider}
          accessibilityRole="button"
          accessibilityLabel={button.provider}
          hitSlop={6}
          onPress={() => void button.OnPress()}
          onLongPress={() => void button.OnLongPress()}
          style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })}
        >
          <SignInPicture provider={button.provider} size={sized(44, 34)} />
        </Pressable>
      ))}
    </View>
  </>
);
