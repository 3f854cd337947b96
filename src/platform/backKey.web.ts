/** A browser's back key belongs to the browser. */
export const watchBackKey =
  (_pressed: () => boolean): (() => void) =>
  () => {};
