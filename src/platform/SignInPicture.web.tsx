import Facebook from "../../assets/Images/HomeScreen/Facebook.svg";
import Google from "../../assets/Images/HomeScreen/Google.svg";
import { Picture } from "./Picture";
import type { SignInPictureProps } from "./SignInPicture";

const pictures = { Apple: undefined, Facebook, Google };

export const SignInPicture = ({ provider, size }: SignInPictureProps) => (
  <Picture address={String(pictures[provider])} width={size} height={size} />
);
