import { isGameEnable, isGameVisible } from "../framework/build.ts";
import {
  GetProfileInt,
  GetProfileString,
  WriteProfileInt,
  WriteProfileString,
} from "../framework/profile.ts";
import { CDialog } from "../framework/CDialog.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import type { DialogFlag } from "../framework/dialogs.ts";
import type { GameId } from "./games.ts";

/** A variant of a game, as the dialog offers it. */
interface Option {
  /** Translation keys, whose texts make one label. */
  readonly label: readonly string[];
  /** What the game's `InitSP` gets. */
  readonly variant?: number;
  /** The game's name in the lobby. */
  readonly online: string;
  readonly offered?: () => boolean;
}

interface Choice {
  readonly game: GameId;
  readonly flag: DialogFlag;
  /** Counts how often the game was chosen. */
  readonly counter: string;
  readonly options: readonly Option[];
  /** Where the chosen option is kept: by its variant or by its name in the lobby. */
  readonly stored?: { readonly key: string; readonly as: "variant" | "online" };
  readonly onlineOffered?: () => boolean;
}

const choices = {
  Belote: {
    game: "Belot4",
    flag: "IgraBelotDlgVisible",
    counter: "igribelot",
    options: [{ label: ["Belote 4 Players"], online: "Belote 4 Players" }],
  },
  Santase: {
    game: "Santase",
    flag: "IgraSantaseDlgVisible",
    counter: "igrisantase",
    options: [{ label: [], online: "Schnapsen (66)" }],
    onlineOffered: () => isGameVisible("Santase"),
  },
  Blato: {
    game: "Blato",
    flag: "IgraBlatoDlgVisible",
    counter: "igriblato",
    options: [
      { label: ["15 ", "Round"], variant: 15, online: "Sergeant Major (3-5-8)" },
      { label: ["9 ", "Round"], variant: 9, online: "Sergeant Major (3-5-8)" },
      { label: ["To 21 Points"], variant: 21, online: "Sergeant Major (3-5-8)" },
    ],
    stored: { key: "blato_type", as: "variant" },
  },
  Tabla: {
    game: "Tabla",
    flag: "IgraTablaVisible",
    counter: "igritabla",
    options: [
      { label: ["Backgammon - Classic"], variant: 0, online: "Backgammon" },
      { label: ["Backgammon - Tapa"], variant: 1, online: "Backgammon - Tapa" },
      { label: ["Backgammon - Gulbara"], variant: 2, online: "Backgammon - Gulbara" },
      { label: ["Backgammon 3 in 1"], variant: 3, online: "Backgammon 3 in 1" },
    ],
    stored: { key: "sel_tabla", as: "online" },
  },
  Bridge: {
    game: "Bridge",
    flag: "IgraBridgeVisible",
    counter: "igribridge",
    options: [
      { label: ["Bridge Rubber"], variant: 1, online: "Bridge Rubber" },
      {
        label: ["Duplicate Bridge"],
        variant: 2,
        online: "Duplicate Bridge",
        offered: () => isGameEnable("Duplicate Bridge"),
      },
    ],
    stored: { key: "sel_bridge", as: "online" },
  },
  NSSC: {
    game: "NSSC",
    flag: "CIgraNSSCVisible",
    counter: "igrinssc",
    options: [{ label: [], online: "Ludo" }],
  },
} as const satisfies Record<string, Choice>;

/** A game's name in the manifest and in the chooser. */
export type ChoiceName = keyof typeof choices;

/** Before a game starts: here against the computer or online, and in which variant. */
export class GameModeChoiceDialog extends CDialog {
  readonly choice: Choice;
  selected: Option;

  constructor(win: CCardGamesView, choice: Choice) {
    super(win, choice.flag);
    this.choice = choice;
    this.selected = choice.options[0];
  }

  /** Reads the option that the user chose last. */
  async load(): Promise<void> {
    const { stored, options } = this.choice;
    if (!stored) return;
    const kept =
      stored.as === "variant"
        ? await GetProfileInt(stored.key, null)
        : await GetProfileString(stored.key, null);
    this.selected = options.find((option) => option[stored.as] === kept) ?? options[0];
  }

  get options(): readonly Option[] {
    return this.choice.options.filter((option) => option.label.length > 0 && (option.offered?.() ?? true));
  }

  get offersOnline(): boolean {
    return this.choice.onlineOffered?.() ?? true;
  }

  async select(option: Option): Promise<void> {
    this.selected = option;
    this.Invalidate();
    const { stored } = this.choice;
    if (stored?.as === "variant") await WriteProfileInt(stored.key, option.variant ?? null);
    if (stored?.as === "online") await WriteProfileString(stored.key, option.online);
  }

  /** "Local Game" */
  async OnSp(): Promise<void> {
    await this.m_pwin.start.StartOffline(this.choice, this.selected.variant);
  }

  /** "Online Game": the lobby opens on this game. */
  async OnOp(): Promise<void> {
    await WriteProfileString("sel_online", this.selected.online);
    this.m_pwin.start.StartOnline(this.choice);
  }

  /** "Close" */
  OnIzhod(): void {
    this.close();
    this.m_pwin.start.OnNewGame();
  }
}

export const choiceNames = Object.keys(choices) as ChoiceName[];

export const choiceDialogs = (win: CCardGamesView): Readonly<Record<ChoiceName, GameModeChoiceDialog>> => ({
  Belote: new GameModeChoiceDialog(win, choices.Belote),
  Santase: new GameModeChoiceDialog(win, choices.Santase),
  Blato: new GameModeChoiceDialog(win, choices.Blato),
  Tabla: new GameModeChoiceDialog(win, choices.Tabla),
  Bridge: new GameModeChoiceDialog(win, choices.Bridge),
  NSSC: new GameModeChoiceDialog(win, choices.NSSC),
});
