import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, Easing } from "react-native";

export interface GlidingProps {
  /** The upper left corner of the content, in screen units, and its size. */
  readonly x: number;
  readonly y: number;
  readonly scale: number;
  readonly opacity: number;
  readonly zIndex: number;
  /** It is in the user's hand and goes wherever his finger is. */
  readonly isHeld?: boolean;
  readonly children: ReactNode;
}

const glide = { duration: 220, easing: Easing.bezier(0.2, 0.7, 0.3, 1), useNativeDriver: true };

function useGliding(value: number, isHeld = false): Animated.Value {
  const [shown] = useState(() => new Animated.Value(value));
  const last = useRef(value);
  useEffect(() => {
    if (value === last.current) return;
    last.current = value;
    if (isHeld) shown.setValue(value);
    else Animated.timing(shown, { ...glide, toValue: value }).start();
  }, [shown, value, isHeld]);
  return shown;
}

/** Takes its content smoothly to each new place. */
export function Gliding({ x, y, scale, opacity, zIndex, isHeld, children }: GlidingProps) {
  const transform = [
    { translateX: useGliding(x, isHeld) },
    { translateY: useGliding(y, isHeld) },
    { scale: useGliding(scale) },
  ];
  const style = { opacity: useGliding(opacity), transform, transformOrigin: "left top", zIndex };
  return <Animated.View style={[{ position: "absolute" }, style]}>{children}</Animated.View>;
}
