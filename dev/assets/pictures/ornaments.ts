/** Shapes around the origin, as paths and groups. */

const point = (radius: number, turn: number): string =>
  `${(radius * Math.sin(turn * 2 * Math.PI)).toFixed(1)} ${(-radius * Math.cos(turn * 2 * Math.PI)).toFixed(1)}`;

export const star = (points: number, outer: number, inner: number): string =>
  `M${Array.from({ length: 2 * points }, (_, i) => point(i % 2 ? inner : outer, i / (2 * points))).join("L")}Z`;

/** The same drawing again and again around the centre. */
export const around = (count: number, drawing: string): string =>
  Array.from({ length: count }, (_, i) => `<g transform="rotate(${(360 * i) / count})">${drawing}</g>`).join(
    "",
  );

/** A closed line that swings between two radii, as on banknotes. */
export function rosette(waves: number, inner: number, outer: number, shift = 0): string {
  const steps = 24 * waves;
  const middle = (inner + outer) / 2;
  const swing = (outer - inner) / 2;
  return `M${Array.from({ length: steps }, (_, i) =>
    point(middle + swing * Math.cos(2 * Math.PI * ((waves * i) / steps + shift)), i / steps),
  ).join("L")}Z`;
}
