import { type Messages, messageTable, WHOLE } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { messagesForTwo, watchMessages } from "../../framework/table/messages.ts";
import { onPlayerLeft } from "../../framework/table/people.ts";
import { Translation } from "../../translations/Translation.ts";
import { BESIDE, CHECKERS, POINTS } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { InitRezDlg } from "./gameEnd.ts";
import { ROWS } from "./layout.ts";
import { settle, showMove, showThrow } from "./moves.ts";
import { readSnapshot } from "./snapshot.ts";
import { mirrored, moveChecker, otherSeat, seats, THROWS, turnedChecker } from "./state.ts";

/** What arrives. Checkers and places come as this client counts them. */
export const tablaMessages = (game: CTabla): Messages =>
  messageTable({
    ...messagesForTwo(game),
    ...watchMessages(game, "d", "e"),
    /** The table for whoever takes a computer's seat. */
    a: {
      fields: [WHOLE],
      handle: (snapshot) => {
        readSnapshot(game, snapshot);
        game.askRatings();
      },
    },
    /** A game begins, and who starts it; a watcher sits at the host's seat. */
    b: {
      fields: [1],
      handle: (text) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        const starter = seats.find((seat) => String(seat) === text);
        game.InitGame(starter && game.watch ? otherSeat(starter) : starter);
        game.askRatings();
      },
    },
    c: { fields: [2, 2, 2, 2, 2], handle: (...fields) => onMove(game, fields) },
    f: { fields: [2], handle: (value) => onThrow(game, value) },
    g: { fields: [20], handle: (user) => onLeft(game, user) },
    h: { fields: [1], handle: (seat) => onSurrender(game, seat) },
    i: { fields: [], handle: () => (game.PG[2] = true) },
    /** Who is ready is of no use to a new host here. */
    o: { fields: [], handle: () => {} },
  });

const isWithin = (number: number, least: number, most: number): boolean =>
  Number.isInteger(number) && number >= least && number <= most;

/** The place of the other player's checkers that are off. */
const OTHERS_OFF = POINTS + 3;

async function onMove(game: CTabla, fields: readonly string[]): Promise<void> {
  const [checker, from, to, row, layer] = fields.map(_ttoi);
  const isMove = isWithin(from, 0, BESIDE) && (isWithin(to, 0, POINTS - 1) || to === OTHERS_OFF);
  const isSlot = isWithin(row, 0, ROWS - 1) && isWithin(layer, 0, 1);
  if (!isWithin(checker, CHECKERS, 2 * CHECKERS - 1) || !isMove || !isSlot) {
    game.log(`Nevaliden hod ${fields.join()}`);
    return;
  }
  settle(game);
  const { endgame, state, watch } = game;
  if (!state || endgame) return;
  if (state.seat === 2) await showMove(game, moveChecker(state, checker, to));
  // A watcher gets the moves of the player whom he watches as the other player counts them.
  else if (watch)
    await showMove(game, moveChecker(state, turnedChecker(checker), mirrored(state.variant, to)));
  else game.log("Hod predi da e svarshil Player1");
}

function onThrow(game: CTabla, text: string): void {
  const value = _ttoi(text);
  if (!isWithin(value, 0, THROWS - 1)) {
    game.log(`Nevalidni zarove ${text}`);
    return;
  }
  settle(game);
  const { endgame, state, watch } = game;
  if (!state || endgame) return;
  if (state.seat === 1 && !watch) {
    game.log("Hvarliane na zarovete predi da e svarshil Player1");
    return;
  }
  showThrow(game, state, value);
}

/** The server counts a game that goes on without him anew. */
async function onLeft(game: CTabla, user: string): Promise<void> {
  if (game.state && !game.endgame) game.tell("$|y");
  await onPlayerLeft(game, user);
}

/** Somebody has given up: for a watcher seat 1 can have done so, too. */
async function onSurrender(game: CTabla, text: string): Promise<void> {
  if (game.watch) await InitRezDlg(game, text === "1" ? 2 : 1);
  else await InitRezDlg(game, 1, Translation.t("User (username) surrendered.", { username: game.Name[2] }));
}
