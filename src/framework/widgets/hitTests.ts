import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CRect, CSize } from "../geometry.ts";

/** A rectangle of the surface in screen units, in which touches arrive. */
export function ScaleRect({ left, top, right, bottom }: CRect): CRect {
  const { scale } = CGlobalSettings;
  return new CRect(left * scale, top * scale, right * scale, bottom * scale);
}

/** About how much room a text takes, in units of the surface. */
export const GetTextExtent = (text: string, size: number): CSize =>
  new CSize((text.length * size) / 1.6, size);
