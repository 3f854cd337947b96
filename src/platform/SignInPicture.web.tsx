import Facebook from "../../assets/Images/HomeScreen/Facebook.svg";
import Google from "../../assets/Images/HomeScreen/Google.svg";
import type { SignInPictureProps } from "./SignInPicture";

const pictures = { Apple: undefined, Facebook, Google };

export const SignInPicture = ({ provider, size }: SignInPictureProps) => (
  <img src={String(pictures[provider])} alt="" width={size} height={size} draggable={false} />
);
