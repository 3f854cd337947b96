import type { GlidingProps } from "./Gliding.tsx";

const GLIDE = "220ms cubic-bezier(0.2, 0.7, 0.3, 1)";

/** Takes its content smoothly to each new place. The browser moves it without any script. */
export const Gliding = ({ x, y, scale, opacity, zIndex, isHeld, children }: GlidingProps) => (
  <div
    style={{
      position: "absolute",
      zIndex,
      opacity,
      transform: `translate(${x}px, ${y}px) scale(${scale})`,
      transformOrigin: "left top",
      transition: isHeld ? undefined : `transform ${GLIDE}, opacity ${GLIDE}`,
      pointerEvents: "none",
    }}
  >
    {children}
  </div>
);
