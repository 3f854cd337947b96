import type { ReactNode } from "react";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { DialogFrame } from "../kit/DialogFrame.tsx";

interface Props {
  readonly title: string;
  readonly children: ReactNode;
  /** Its place on the table's surface. */
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

/** Below the cards of the table. */
const BELOW = 560;

/** A dialog of a game, which leaves in sight what the user needs for his answer: in an upright window the whole table. */
export function TableDialog({ x, y, width, ...frame }: Props) {
  const { scale, positionLeft, positionTop, WindowHeight } = CGlobalSettings;
  const hasRoomBelow = WindowHeight > 950 * scale;
  const [left, top] = [positionLeft + x * scale, positionTop + (hasRoomBelow ? BELOW : y) * scale];
  return <DialogFrame {...frame} style={{ position: "absolute", left, top, width: width * scale }} />;
}
