/** What every part of the running app reads: the scale of the table surface and the user's switches. */
export const CGlobalSettings = {
  /** Screen units for each unit of the table surface. */
  scale: 1,
  WindowWidth: 835,
  WindowHeight: 512,
  /** A phone that is held upright shows the table small, with much room below it. */
  get isUpright(): boolean {
    return this.WindowHeight > this.WindowWidth;
  },
  /** The menu column lies left of the table surface; its width does not follow the scale. */
  positionLeft: 56,
  positionTop: 0,
  /** Where the asset host keeps the pictures of the present scale. */
  folder: "files_1.0" as AssetFolder,
  diceWidth: 48,
  diceHeight: 48,
  /** Ludo's pawn, and where it is drawn from its square's point. */
  pionkaWidth: 37,
  pionkaHeight: 40,
  pionkaMoveLeft: 0,
  pionkaMoveTop: -9,
  /** Sound on (1) or off. */
  Zvuk: 1,
  /** Throw the dice automatically. */
  automatic_td: true,
  /** Play a card by itself when it is the only legal one. */
  automatic_release: false,
  show_rating: true,
  show_pictures: true,
  /** 1 shows the other seats' cards. */
  OtkritiKarti: 0,
  /** The user's checkers in backgammon. */
  player_pools_color: undefined as "White" | "Black" | undefined,
};

export type AssetFolder = "files_1.0" | "files_1.5" | "files_2.0";
