import { useState } from "react";
import { Image, type ImageProps } from "react-native";

/** A picture that comes with the app. A browser fetches it, and asks again, later and later, while it doesn't come. */
export function OwnPicture(props: ImageProps) {
  const [tries, setTries] = useState(0);
  const tryAgain = () => void setTimeout(() => setTries(tries + 1), 1000 * 2 ** tries);
  return <Image key={tries} {...props} onError={tryAgain} />;
}
