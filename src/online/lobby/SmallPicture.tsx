import { Pressable, View } from "react-native";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";

interface Props {
  readonly image: string;
  readonly width?: number;
  readonly height?: number;
}

export const SmallPicture = ({ image, width = 20, height = 20 }: Props) => (
  <View style={{ margin: 2 }}>
    <CPicture image={image} folder="files_1.0" m_Width={width} m_Height={height} noScale />
  </View>
);

interface ButtonProps extends Props {
  /** What it does, for those who can't see it. */
  readonly label: string;
  readonly onPress: () => unknown;
}

export const PictureButton = ({ label, onPress, ...picture }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={Translation.t(label)}
    hitSlop={6}
    onPress={() => void onPress()}
    style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })}
  >
    <SmallPicture {...picture} />
  </Pressable>
);

interface PageProps extends Props {
  readonly lobby: DlgOnline;
  readonly page: string;
  readonly title: string;
}

/** Opens a page of the site. */
export const PagePicture = ({ lobby, page, title, ...picture }: PageProps) => (
  <PictureButton {...picture} label={title} onPress={() => lobby.openPage(page, title)} />
);
