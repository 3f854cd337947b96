import { type Messages, messageTable, WHOLE } from "../../framework/messages.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { seatMessages, seatOf } from "../../framework/table/messages.ts";
import type { CNSSC } from "./CNSSC.ts";
import { receiveMove, receiveThrow } from "./play.ts";
import { readSeatSnapshot } from "./snapshot.ts";

const ignored = { fields: [], handle: () => {} };

/** What the host and the other players send. */
export const nsscMessages = (game: CNSSC): Messages =>
  messageTable({
    ...seatMessages(game),
    /** A game begins, and who starts it. */
    b: {
      fields: [1],
      handle: (text) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        game.InitGame();
        const starter = seatOf(game, text);
        if (starter > 0) game.letStart(starter);
        game.restartClock();
      },
    },
    /** The own colour, for somebody who has taken a computer's seat. */
    c: {
      fields: [1],
      handle: (text) => (game.color_index = seatOf(game, text) || 1),
    },
    e: {
      fields: [1],
      handle: (value) => {
        if (/^[1-6]$/.test(value)) receiveThrow(game, Number(value));
      },
    },
    /** A pawn, its place at the goal, which follows from the pawn, and its seat. */
    f: {
      fields: [4, 4, 1],
      handle: (pawn, _goal, text) => {
        const seat = seatOf(game, text);
        if (/^[1-4]$/.test(pawn) && seat > 0) receiveMove(game, seat, Number(pawn));
      },
    },
    /** The table for somebody who has just sat down. */
    w: { fields: [WHOLE], handle: (snapshot) => readSeatSnapshot(game, snapshot) },
    d: ignored,
    m: ignored,
    n: ignored,
    r: ignored,
  });
