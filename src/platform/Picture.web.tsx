import type { SyntheticEvent } from "react";
import { nextTry } from "./nextTry.ts";
import type { PictureProps } from "./pictureProps.ts";

/** Leaves the place of a missing picture empty. The line may have failed for a moment: it is asked for again. */
function tryAgain({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>): void {
  const { src } = picture;
  const tries = picture.dataset.failed === src ? Number(picture.dataset.tries) : 0;
  picture.style.visibility = "hidden";
  picture.dataset.failed = src;
  picture.dataset.tries = String(tries + 1);
  nextTry(tries, () => {
    if (picture.isConnected && picture.src === src) picture.src = src;
  });
}

/** A plain element: a table has a hundred of them, and some fly. */
export function Picture({ address, x, y, width, height, opacity, color }: PictureProps) {
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      referrerPolicy="no-referrer"
      onLoad={({ currentTarget }) => (currentTarget.style.visibility = "")}
      onError={tryAgain}
      style={{
        display: "block",
        flexShrink: 0,
        position: x === undefined ? "relative" : "absolute",
        left: 0,
        top: 0,
        transform: x === undefined ? undefined : `translate(${x}px, ${y}px)`,
        width,
        height,
        opacity,
        backgroundColor: color,
        pointerEvents: "none",
        userSelect: "none",
      }}
    />
  );
}
