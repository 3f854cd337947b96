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

/** A dialog of a game, which leaves in sight what the user needs for his answer. */
export function TableDialog({ x, y, width, ...frame }: Props) {
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  const [left, top] = [positionLeft + x * scale, positionTop + y * scale];
  return <DialogFrame {...frame} style={{ position: "absolute", left, top, width: width * scale }} />;
}
