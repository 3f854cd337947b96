import { catchUp } from "../../framework/cards/catchUp.ts";
import { deckMessage } from "../../framework/cards/deckMessage.ts";
import { type Messages, messageTable } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { seatMessages, seatOf } from "../../framework/table/messages.ts";
import type { CBlato } from "./CBlato.ts";
import { LAST_SLOT } from "./table.ts";

/** What the host and the other players send, as it arrives: seats are counted from this client. */
export const blatoMessages = (game: CBlato): Messages =>
  messageTable({
    ...seatMessages(game),
    /** A deal begins, and who starts it. */
    b: {
      fields: [1],
      handle: (starter) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        catchUp(game);
        game.InitGame(game.isPassed);
        const seat = seatOf(game, starter);
        if (seat) game.letStart(seat);
      },
    },
    c: deckMessage(game, { cards: LAST_SLOT, width: 3, isCard }),
    /** The game that another starter has chosen. */
    d: {
      fields: [1],
      handle: async (choice) => {
        if (/^[0-5]$/.test(choice)) {
          game.amessage.Write(choice);
          await game.Timer2();
        } else game.log(`Nevaliden Anons: ${choice}`);
      },
    },
    /** Another starter puts a card into the talon and takes one for it. Dashes say that he has done. */
    e: {
      fields: [4, 4],
      handle: (put, taken) => {
        if (put === "-" || taken === "-") game.talon_ready = true;
        else if (game.smiana_talon.length < 4)
          game.smiana_talon = [...game.smiana_talon, [_ttoi(put), _ttoi(taken)]];
        else
          game.log(
            `Ne e nameren svoboden element ot masiva za smiana ot talona Smiana na ${put} sas ${taken}`,
          );
      },
    },
    /** A card. */
    f: {
      fields: [4],
      handle: async (card) => {
        game.pause_player = "";
        game.message.Write(card);
        await game.Timer3();
      },
    },
    /** Whether a seat has chosen that game in this match. */
    j: {
      fields: [1, 1, 1],
      handle: (text, choice, flag) => {
        const seat = seatOf(game, text);
        if (seat && /^[0-5]$/.test(choice)) game.Obiavi[seat][_ttoi(choice)] = flag === "1";
      },
    },
    /** Cards of a suit that a seat draws from another one. A zero says that it has named all. */
    m: {
      fields: [1, 1, 1, 1],
      handle: async (text, suit, giver, count) => {
        const taker = seatOf(game, text);
        if (!taker || !/^[0-4][0-3]\d$/.test(suit + giver + count)) return;
        if ([suit, giver, count].includes("0")) game.GCPL[taker] = true;
        else game.ChCards[taker][_ttoi(suit)][_ttoi(giver)] = _ttoi(count);
        // To a watcher the host may repeat what came before him.
        if (!game.watch) await game.Timer2();
      },
    },
    /** What a deal counted for each seat. */
    r: {
      fields: [5, 5, 5],
      handle: (...texts) => {
        const points = texts.map(_ttoi);
        if (!points.some(Number.isNaN)) game.m_orez.add(points);
      },
    },
  });

const isCard = (code: number): boolean =>
  Number.isInteger(code) && code > 100 && code < 500 && code % 100 >= 2 && code % 100 <= 14;
