/** Numbers as texts: in wire fields, in the profile and on the screen. */

/** The numbers of a score, in this order also within a text that runs from right to left. */
export const inOrder = (score: string): string => `\u2066${score}\u2069`;

/** The whole text as a decimal number: "" is 0, a text that is not wholly a finite number gives NaN. */
export function _ttoi(text: string | null | undefined): number {
  if (text === null || text === undefined || /[a-df-z]/i.test(text)) return Number.NaN;
  const number = Number(text);
  return Number.isFinite(number) ? number : Number.NaN;
}

export const _ttof = _ttoi;

/** A whole number, halves rounded away from zero; "0" for no value. */
export function IntToString(n: number | null | undefined): string {
  if (n === null || n === undefined) return "0";
  const whole = Math.sign(n) * Math.round(Math.abs(n));
  return String(whole === 0 ? 0 : whole);
}

export function FloatToString(x: number | null | undefined): string {
  return x === null || x === undefined ? "0" : String(x);
}
