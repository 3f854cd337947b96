import { type Messages, messageTable } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { seatMessages, seatOf } from "../../framework/table/messages.ts";
import { catchUp } from "../../framework/cards/catchUp.ts";
import { deckMessage } from "../../framework/cards/deckMessage.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";

/** What the host and the other players send, as it arrives: seats are counted from this client. */
export const beloteMessages = (game: CBelot4Players): Messages =>
  messageTable({
    ...seatMessages(game),
    /** A deal begins, and who starts it. */
    b: {
      fields: [1],
      handle: (starter) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        catchUp(game);
        game.InitGame4();
        const seat = seatOf(game, starter);
        if (seat) game.letStart(seat);
      },
    },
    c: deckMessage(game, { cards: 32, width: 2, isCard }),
    /** A bid. */
    d: {
      fields: [1],
      handle: async (bid) => {
        if (/^[0-8]$/.test(bid)) {
          game.amessage.Write(bid);
          await game.Timer2();
        } else game.log(`Nevaliden Anons: ${bid}`);
      },
    },
    /** The points that hang. */
    e: { fields: [4], handle: (points) => (game.Visiashti = _ttoi(points) || 0) },
    /** A card, by its place in the hand of the seat on turn. */
    f: {
      fields: [1],
      handle: async (place) => {
        game.pause_player = "";
        if (/^[1-8]$/.test(place)) {
          game.message.Write(place);
          await game.Timer3();
        } else game.log(`Poluchavane na greshna karta: ${place}`);
      },
    },
    /** Somebody announces a belote in that trick; his card follows. */
    m: { fields: [1], handle: (trick) => (game.op_belot[_ttoi(trick)] = true) },
    /** Somebody announces his first or second declaration; his card follows. */
    n: {
      fields: [1, 1],
      handle: (index, text) => {
        const seat = seatOf(game, text);
        if (seat && (index === "0" || index === "1")) game.terci[seat][_ttoi(index)] = true;
      },
    },
    /** A deal's points, the own side's first; for watchers two zeros are a new match. */
    r: {
      fields: [5, 5],
      handle: (ours, theirs) => {
        const points = [_ttoi(ours), _ttoi(theirs)];
        if (game.watch && ours === "0" && theirs === "0") {
          game.m_orez.clear();
          game.Visiashti = 0;
        } else if (!points.some(Number.isNaN)) game.m_orez.add(points);
      },
    },
  });

const isCard = (code: number): boolean =>
  code > 10 && code < 50 && code % 10 > 0 && code % 10 < 9 && Number.isInteger(code);
