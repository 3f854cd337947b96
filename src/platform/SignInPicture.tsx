import { Image } from "expo-image";
import Apple from "../../assets/Images/HomeScreen/Apple.png";
import { assetHost } from "./manifest";
import { Picture } from "./Picture";

export interface SignInPictureProps {
  readonly provider: "Apple" | "Facebook" | "Google";
  readonly size: number;
}

/** The sign of a provider whom people can sign in with. Only Apple's comes with the app. */
export const SignInPicture = ({ provider, size }: SignInPictureProps) =>
  provider === "Apple" ? (
    <Image source={Apple} style={{ width: size, height: size }} />
  ) : (
    <Picture address={`${assetHost}/Images/HomeScreen/${provider}.svg`} width={size} height={size} />
  );
