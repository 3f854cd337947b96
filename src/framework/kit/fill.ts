/** Covers the whole parent. */
export const fill = { position: "absolute", left: 0, top: 0, right: 0, bottom: 0 } as const;
