import type { PictureProps } from "./pictureProps.ts";

/** A plain element: a table has a hundred of them, and some fly. One that is missing leaves its place empty. */
export function Picture({ address, x, y, width, height, opacity, color }: PictureProps) {
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      onLoad={({ currentTarget }) => (currentTarget.style.visibility = "")}
      onError={({ currentTarget }) => (currentTarget.style.visibility = "hidden")}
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
