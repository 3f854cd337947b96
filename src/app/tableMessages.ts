import type { CMain } from "../framework/CMain.ts";
import type { Message } from "../framework/messages.ts";
import { PAUSE } from "../framework/table/touches.ts";
import { Translation } from "../translations/Translation.ts";
import { AskYesNo, ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/** Who comes to a table, who is sent away from it and how it stands. */
export function tableMessages(win: CCardGamesView): Record<string, Message> {
  /** One invitation is asked at a time; another one that arrives meanwhile is void. */
  let invite_msg = false;
  /** At this table the user wants to hear of no more invitations. */
  let declined: CMain | undefined;

  return {
    /** Somebody wants to join the table that this client creates. */
    F: {
      fields: [12],
      handle: (user) => {
        if (win.lists.ExistInIgnoreList(user)) win.lists.refuse(user);
        else if (win.m_d432.shown) win.m_d432.ConnectPlayer(user);
      },
    },
    K: {
      fields: [],
      handle: () => win.tables.sendAway("This Game Has Started Without You. Please Select Another Game"),
    },
    O: {
      fields: [],
      handle: () => win.tables.sendAway(`${Translation.t("You can't connect to this game")}!`),
    },
    "*|I": {
      fields: [],
      handle: () => {
        void ShowOK(win, "You have been kicked of this table!");
        win.tables.GoToLobby();
      },
    },
    "*|C": {
      fields: [20],
      handle: (user) => {
        const game = win.current;
        if (!game) return;
        game.online_timer = PAUSE;
        game.pause_player = user;
        game.Invalidate();
      },
    },
    /** How the own table stands: 0 locked, 1 open, 3 with watchers, 4 without. */
    "*|H": {
      fields: [1],
      handle: (flag) => {
        if (flag === "0" || flag === "1") win.tableSwitches.locked = flag === "0";
        if (flag === "3" || flag === "4") win.m_main.enable_watch_game = flag === "3";
        win.Invalidate();
      },
    },
    /** A host invites a watcher to his table. */
    "*|K": {
      fields: [50, 50],
      handle: async (username, owner) => {
        const { current } = win;
        if (invite_msg || !current || current === declined) return;
        invite_msg = true;
        const text = "(username) invites you. Do you want to enter into this game?";
        const isAccepted = await AskYesNo(win, Translation.t(text, { username }));
        invite_msg = false;
        if (!isAccepted) {
          // Whoever looks away has not said "No".
          if (win.isAppActive) declined = current;
          return;
        }
        // The lobby joins this table as soon as it lists it.
        win.m_dbo.auto_connect = owner;
        win.tables.GoToLobby();
      },
    },
  };
}
