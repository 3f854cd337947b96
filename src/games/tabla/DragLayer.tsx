import { type GestureResponderEvent, View } from "react-native";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPoint } from "../../framework/geometry.ts";
import { fill } from "../../framework/kit/fill.ts";
import { useSafeArea } from "../../platform/SafeArea";
import type { CTabla } from "./CTabla.ts";

/** Lies over the board. It takes the touches that begin on a checker which can be dragged, and hands the taps on. */
export function DragLayer({ game: { drag, win } }: { game: CTabla }) {
  const { left, top } = useSafeArea();
  const { positionLeft, positionTop } = CGlobalSettings;
  // Touches arrive in places of the whole screen.
  const pointOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): CPoint =>
    new CPoint(pageX - left - positionLeft, pageY - top - positionTop);
  const release = (event: GestureResponderEvent): void => {
    const point = pointOf(event);
    if (!drag.up(point)) win.touches.press(point.x + positionLeft, point.y + positionTop);
  };
  return (
    <View
      style={fill}
      onStartShouldSetResponder={(event) => drag.down(pointOf(event))}
      onResponderMove={(event) => drag.move(pointOf(event))}
      onResponderRelease={release}
      onResponderTerminate={() => drag.cancel()}
    />
  );
}
