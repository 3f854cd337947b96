import type { CMain } from "../CMain.ts";
import { type Message, WHOLE } from "../messages.ts";
import { _ttoi } from "../numbers.ts";
import { onAnswer, onJoinRequest, onPlayerLeft } from "./people.ts";

const NAME = 12;

/** A seat as a field, 0 for none. */
export const seatOf = ({ Players }: CMain, text: string): number =>
  /^[1-4]$/.test(text) && Number(text) <= Players ? Number(text) : 0;

/** Seats 2 to 4 stand in a flag's field as 2 to 4 for no and as 5 to 7 for yes. */
function setFlag(flags: boolean[], text: string, isYes = false): void {
  const code = _ttoi(text);
  if (code >= 2 && code <= 7) flags[code > 4 ? code - 3 : code] = isYes || code > 4;
}

/** What means the same at every table: who leaves, who is the host, and who sits where. */
export const commonMessages = (game: CMain): Record<string, Message> => ({
  g: { fields: [NAME], handle: (user) => onPlayerLeft(game, user) },
  h: { fields: [], handle: () => (game.PG[2] = true) },
  /** Whether a person sits there. This, `l` and `o` come to a player who takes the host's place. */
  k: { fields: [1], handle: (code) => setFlag(game.POP, code) },
  l: {
    fields: [1],
    handle: (flag) => {
      game.Server = flag === "1";
      // The last host may have told him too few names to tell them to others.
      for (const seat of game.otherSeats) if (game.Name[seat] === "") game.nameSeat(seat, `Computer${seat}`);
      game.win.Invalidate();
    },
  },
  /** Whether a seat is ready. Between two deals everybody is, or nobody could go on. */
  o: { fields: [1], handle: (code) => setFlag(game.PG, code, game.isBetweenDeals) },
  q: { fields: [1], handle: (answer) => onAnswer(game, answer) },
  /** The table is closed. */
  t: { fields: [], handle: () => game.win.tables.GoToLobby() },
});

/** At a table for two nobody has to say which seat he means. */
export const messagesForTwo = (game: CMain): Record<string, Message> => ({
  ...commonMessages(game),
  p: { fields: [NAME, 30], handle: (user, rating) => onJoinRequest(game, user, 2, rating) },
});

/** At a larger table. */
export const seatMessages = (game: CMain): Record<string, Message> => ({
  ...commonMessages(game),
  /** The name of the next seat. Computers are numbered by the seats that they have here. */
  a: {
    fields: [NAME],
    handle: (name) => {
      const seat = game.otherSeats.find((seat) => game.Name[seat] === "");
      if (seat) game.nameSeat(seat, /^Computer[234]$/.test(name) ? `Computer${seat}` : name);
    },
  },
  i: { fields: [], handle: () => (game.PG[3] = true) },
  j: { fields: [], handle: () => (game.PG[4] = true) },
  p: {
    fields: [NAME, 1, 30],
    handle: async (user, text, rating) => {
      const seat = seatOf(game, text);
      if (seat > 1) await onJoinRequest(game, user, seat, rating);
    },
  },
  s: {
    fields: [1, NAME],
    handle: (text, name) => {
      const seat = seatOf(game, text);
      if (seat > 0) game.nameSeat(seat, name);
    },
  },
  ...watchMessages(game, "u", "v"),
});

/** Somebody wants to watch, and what he sees: each game has letters of its own for that. */
export const watchMessages = (game: CMain, ask: string, answer: string): Record<string, Message> => ({
  [ask]: {
    fields: [3],
    handle: (watcher) => {
      game.HaveWatch = true;
      game.SendWatchGameInitialization(watcher);
    },
  },
  [answer]: {
    fields: [WHOLE],
    handle: (snapshot) => {
      // Nothing stays that lay over the table before.
      game.chat_message.fill("");
      game.show_user.fill(false);
      game.ReceiveWachGameInitialization(snapshot);
      game.askRatings();
    },
  },
});
