import { type PointerEvent, useRef } from "react";
import { CPoint } from "../../framework/geometry.ts";
import type { CTabla } from "./CTabla.ts";

const pointOf = ({ nativeEvent: { offsetX, offsetY } }: PointerEvent): CPoint => new CPoint(offsetX, offsetY);

/** Lies over the board and sees where a checker is dragged. The click that ends a drag is no tap. */
export function DragLayer({ game: { drag } }: { game: CTabla }) {
  /** The finger on the checker. Others on the screen, such as a thumb that holds the phone, take no part. */
  const finger = useRef<number>(undefined);
  const down = (event: PointerEvent<HTMLElement>): void => {
    if (finger.current !== undefined || !drag.down(pointOf(event))) return;
    finger.current = event.pointerId;
    event.currentTarget.setPointerCapture(event.pointerId);
  };
  const move = (event: PointerEvent): void => {
    if (event.pointerId === finger.current) drag.move(pointOf(event));
  };
  const up = (event: PointerEvent): void => {
    if (event.pointerId !== finger.current) return;
    finger.current = undefined;
    if (event.type === "pointerup") drag.up(pointOf(event));
    else drag.cancel();
  };
  return (
    <div
      style={{ position: "absolute", inset: 0, touchAction: "none" }}
      onPointerDown={down}
      onPointerMove={move}
      onPointerUp={up}
      // A cancelled touch ends with it, and so does one whose user has gone to another tab.
      onLostPointerCapture={up}
      onClickCapture={(event) => drag.hasMoved && event.stopPropagation()}
      // Browsers give a tap to a button beside the finger, unless what lies under it takes clicks, too.
      onClick={() => {}}
    />
  );
}
