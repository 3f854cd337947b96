import { Image } from "expo-image";
import type { PictureProps } from "./pictureProps.ts";

/** A picture of the asset host, stretched to its size. One that is missing leaves its place empty. */
export function Picture({ address, x, y, width, height, opacity, color }: PictureProps) {
  return (
    <Image
      source={address}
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
