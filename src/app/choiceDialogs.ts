import { CDialog } from "../framework/CDialog.ts";
import {
  GetProfileInt,
  GetProfileString,
  WriteProfileInt,
  WriteProfileString,
} from "../framework/profile.ts";
import type { Option } from "../games/Game.ts";
import { games, type PlayedGame } from "../games/games.ts";
import { isTableOffered } from "../games/visible.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/** Before a game starts: here against the computer or online, and in which variant. */
export class GameModeChoiceDialog extends CDialog<CCardGamesView> {
  readonly game: PlayedGame;
  selected: Option;

  constructor(win: CCardGamesView, game: PlayedGame) {
    super(win);
    this.game = game;
    this.selected = game.options[0];
  }

  /** Reads the option that the user chose last. */
  async load(): Promise<void> {
    const { stored, options } = this.game;
    if (!stored) return;
    const kept =
      stored.as === "variant"
        ? await GetProfileInt(stored.key, null)
        : await GetProfileString(stored.key, null);
    this.selected = options.find((option) => option[stored.as] === kept) ?? options[0];
  }

  get options(): readonly Option[] {
    return this.game.options.filter(({ label, online }) => label.length > 0 && isTableOffered(online));
  }

  async select(option: Option): Promise<void> {
    this.selected = option;
    this.Invalidate();
    const { stored } = this.game;
    if (stored?.as === "variant") await WriteProfileInt(stored.key, option.variant ?? null);
    if (stored?.as === "online") await WriteProfileString(stored.key, option.online);
  }

  /** "Local Game" */
  async OnSp(): Promise<void> {
    await this.m_pwin.start.StartOffline(this.game, this.selected.variant);
  }

  /** "Online Game": the lobby opens on this game. */
  async OnOp(): Promise<void> {
    await WriteProfileString("sel_online", this.selected.online);
    this.m_pwin.start.StartOnline(this.game);
  }

  /** "Close" */
  OnIzhod(): void {
    this.close();
    this.m_pwin.start.OnNewGame();
  }

  override OnBack(): void {
    this.OnIzhod();
  }
}

/** By the game's name in the manifest. */
export const choiceDialogs = (win: CCardGamesView): Readonly<Record<string, GameModeChoiceDialog>> =>
  Object.fromEntries(games.map((game) => [game.build, new GameModeChoiceDialog(win, game)]));
