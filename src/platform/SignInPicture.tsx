import { Image } from "expo-image";
import Apple from "../../assets/Images/HomeScreen/Apple.png";
import { assetHost } from "./manifest";

const pictures = {
  Apple,
  Facebook: `${assetHost}/Images/HomeScreen/Facebook.svg`,
  Google: `${assetHost}/Images/HomeScreen/Google.svg`,
};

export interface SignInPictureProps {
  readonly provider: keyof typeof pictures;
  readonly size: number;
}

/** The sign of a provider whom people can sign in with. */
export const SignInPicture = ({ provider, size }: SignInPictureProps) => (
  <Image source={pictures[provider]} style={{ width: size, height: size }} />
);
