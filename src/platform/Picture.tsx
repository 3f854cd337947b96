import { Image } from "expo-image";
import { useState } from "react";
import { nextTry } from "./nextTry.ts";
import type { PictureProps } from "./pictureProps.ts";

/** A picture of the asset host, stretched to its size. One that is missing leaves its place empty until it comes. */
export function Picture({ address, x, y, width, height, opacity, color }: PictureProps) {
  const [failed, setFailed] = useState({ address, tries: 0 });
  const tries = failed.address === address ? failed.tries : 0;
  return (
    <Image
      // Only a new view asks for it again.
      key={tries}
      source={address}
      onError={() => nextTry(tries, () => setFailed({ address, tries: tries + 1 }))}
      cachePolicy="memory-disk"
      contentFit="fill"
      transition={0}
      pointerEvents="none"
      style={{
        position: x === undefined ? "relative" : "absolute",
        left: 0,
        top: 0,
        transform: [{ translateX: x ?? 0 }, { translateY: y ?? 0 }],
        width,
        height,
        opacity,
        backgroundColor: color,
      }}
    />
  );
}
