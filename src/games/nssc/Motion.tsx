import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated } from "react-native";

/** Where the content is at a moment, in screen units and degrees. */
export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly scale?: number;
  readonly turn?: number;
}

export interface MotionProps {
  /** Moments at equal distances in time. The content rests in the last one, or swings between two. */
  readonly frames: readonly Frame[];
  /** Milliseconds for all of them, and before them. */
  readonly duration: number;
  readonly delay?: number;
  readonly swings?: boolean;
  /** It moves whenever this changes. */
  readonly cause: string;
  readonly zIndex?: number;
  readonly children: ReactNode;
}

/** Takes its content through several places. */
export function Motion({
  frames,
  duration,
  delay = 0,
  swings = false,
  cause,
  zIndex,
  children,
}: MotionProps) {
  const [time] = useState(() => new Animated.Value(1));
  const last = useRef(swings ? "" : cause);
  useEffect(() => {
    if (last.current === cause) return;
    last.current = cause;
    time.setValue(0);
    const there = { toValue: 1, duration, delay, useNativeDriver: true };
    const motion = swings
      ? Animated.loop(
          Animated.sequence([Animated.timing(time, there), Animated.timing(time, { ...there, toValue: 0 })]),
        )
      : Animated.timing(time, { ...there, easing: (passed) => passed });
    motion.start();
  }, [time, cause, duration, delay, swings]);

  const rest = frames[frames.length - 1];
  const course = frames.length > 1 ? frames : [rest, rest];
  const inputRange = course.map((_, i) => i / (course.length - 1));
  const follow = (value: (frame: Frame) => number) =>
    time.interpolate({ inputRange, outputRange: course.map(value) });
  const turn = time.interpolate({ inputRange, outputRange: course.map(({ turn = 0 }) => `${turn}deg`) });
  const transform = [
    { translateX: follow(({ x }) => x) },
    { translateY: follow(({ y }) => y) },
    { scale: follow(({ scale = 1 }) => scale) },
    { rotate: turn },
  ];
  return (
    <Animated.View style={{ position: "absolute", zIndex, transform, pointerEvents: "none" }}>
      {children}
    </Animated.View>
  );
}
