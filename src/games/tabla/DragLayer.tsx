import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPoint } from "../../framework/geometry.ts";
import type { CTabla } from "./CTabla.ts";

const pointOf = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent): CPoint =>
  new CPoint(locationX, locationY);

/** Lies over the board. It takes the touches that begin on a checker which can be dragged, and hands the taps on. */
export function DragLayer({ game: { drag, win } }: { game: CTabla }) {
  const release = (event: GestureResponderEvent): void => {
    const { x, y } = pointOf(event);
    const { positionLeft, positionTop } = CGlobalSettings;
    if (!drag.up(new CPoint(x, y))) win.touches.press(x + positionLeft, y + positionTop);
  };
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={(event) => drag.down(pointOf(event))}
      onResponderMove={(event) => drag.move(pointOf(event))}
      onResponderRelease={release}
    />
  );
}
