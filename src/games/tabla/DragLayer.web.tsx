import type { PointerEvent } from "react";
import { CPoint } from "../../framework/geometry.ts";
import type { CTabla } from "./CTabla.ts";

const pointOf = ({ nativeEvent: { offsetX, offsetY } }: PointerEvent): CPoint => new CPoint(offsetX, offsetY);

/**
 * Lies over the board and sees where a checker is dragged. The click that ends a drag is no tap, and a second finger
 * takes no part.
 */
export function DragLayer({ game: { drag } }: { game: CTabla }) {
  const down = (event: PointerEvent<HTMLElement>): void => {
    if (event.isPrimary && drag.down(pointOf(event))) event.currentTarget.setPointerCapture(event.pointerId);
  };
  return (
    <div
      style={{ position: "absolute", inset: 0, touchAction: "none" }}
      onPointerDown={down}
      onPointerMove={(event) => event.isPrimary && drag.move(pointOf(event))}
      onPointerUp={(event) => event.isPrimary && drag.up(pointOf(event))}
      onPointerCancel={(event) => event.isPrimary && drag.cancel()}
      onClickCapture={(event) => drag.hasMoved && event.stopPropagation()}
      // Browsers give a tap to a button beside the finger, unless what lies under it takes clicks, too.
      onClick={() => {}}
    />
  );
}
