import { useEffect, useRef } from "react";
import type { Frame, MotionProps } from "./Motion.tsx";

const transform = ({ x, y, scale = 1, turn = 0 }: Frame): string =>
  `translate(${x}px, ${y}px) scale(${scale}) rotate(${turn}deg)`;

const swinging = { iterations: Infinity, direction: "alternate", easing: "ease-in-out" } as const;

/** Takes its content through several places. The browser moves it without any script. */
export function Motion({ frames, duration, delay, swings = false, cause, zIndex, children }: MotionProps) {
  const element = useRef<HTMLDivElement>(null);
  const motion = useRef<Animation>(undefined);
  const last = useRef(swings ? "" : cause);
  useEffect(() => {
    if (last.current === cause) return;
    last.current = cause;
    motion.current?.cancel();
    motion.current = element.current?.animate(
      frames.map((frame) => ({ transform: transform(frame) })),
      { duration, delay, fill: "backwards", ...(swings && swinging) },
    );
  });
  const style = { zIndex, transform: transform(frames[frames.length - 1]) };
  return (
    <div ref={element} style={{ position: "absolute", pointerEvents: "none", ...style }}>
      {children}
    </div>
  );
}
