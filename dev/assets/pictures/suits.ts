/** Clubs, diamonds, hearts, spades. */
export type Suit = 1 | 2 | 3 | 4;
export const suits: readonly Suit[] = [1, 2, 3, 4];

export const red = "#cf1b2b";
export const black = "#15181c";
export const suitColours = [black, red, red, black] as const;

/** 1000 high around the origin. */
export const suitOutlines = [
  "M30 150c5 235 55 250 100 350h-260c45-100 95-115 100-350a10 10 0 0 0-20 0 210 210 0 1 1-74-201 10 10 0 0 0 14-14 230 230 0 1 1 220 0 10 10 0 0 0 14 14 210 210 0 1 1-74 201 10 10 0 0 0-20 0Z",
  "M-400 0C-350 0 0-450 0-500 0-450 350 0 400 0 350 0 0 450 0 500 0 450-350 0-400 0Z",
  "M0-300c0-100 100-200 200-200s200 100 200 250C400 0 0 400 0 500 0 400-400 0-400-250c0-150 100-250 200-250S0-400 0-300Z",
  "M0-500c100 250 355 400 355 685a150 150 0 0 1-300 0 10 10 0 0 0-20 0c0 200 50 215 95 315h-260c45-100 95-115 95-315a10 10 0 0 0-20 0 150 150 0 0 1-300 0c0-285 255-435 355-685Z",
] as const;

export const suitSign = (suit: Suit, x: number, y: number, height: number, colour: string): string =>
  `<path d="${suitOutlines[suit - 1]}" fill="${colour}" transform="translate(${x} ${y}) scale(${height / 1000})"/>`;
