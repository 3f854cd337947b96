/** A phone's system does it itself. */
export const pressByKeys = (): void => {};
