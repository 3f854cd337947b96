import { useState } from "react";
import { Image, type ImageProps } from "react-native";
import { nextTry } from "../../platform/nextTry.ts";

/** A picture that comes with the app. A browser fetches it, and asks again while it doesn't come. */
export function OwnPicture(props: ImageProps) {
  const [tries, setTries] = useState(0);
  return <Image key={tries} {...props} onError={() => nextTry(tries, () => setTries(tries + 1))} />;
}
