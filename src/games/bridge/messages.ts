import { catchUp } from "../../framework/cards/catchUp.ts";
import { deckMessage } from "../../framework/cards/deckMessage.ts";
import { type Messages, messageTable } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { SendKoiENaRed } from "../../framework/table/host.ts";
import { seatMessages, seatOf } from "../../framework/table/messages.ts";
import { rankOf, suitOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";

/** Who is vulnerable, as somebody on that seat sees it. */
const zoneFrom = (seat: number, zone: number): number =>
  seat % 2 === 0 && (zone === 1 || zone === 2) ? 3 - zone : zone;

/** The dealer, who is vulnerable, and who was in the first deal of an IMP match. */
export const SendKoiObiaviava = (game: CBridge): void =>
  SendKoiENaRed(game, (seat) => [game.zone, game.fzone].map((zone) => zoneFrom(seat, zone)).join(""));

/** What the host and the other players send, as it arrives: seats are counted from this client. */
export const bridgeMessages = (game: CBridge): Messages =>
  messageTable({
    ...seatMessages(game),
    /** A deal begins. The three figures come as one field, and the cards behind them. */
    b: {
      fields: [1, 1, 1],
      handle: (dealer, zone, first) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        const seat = seatOf(game, dealer);
        if (seat === 0) return;
        catchUp(game);
        game.InitGame();
        game.letDeal(seat);
        game.zone = readZone(zone);
        game.fzone = readZone(first);
      },
    },
    c: deckMessage(game, { cards: 52, width: 3, isCard: isDealt }),
    /** A call. */
    d: {
      fields: [4],
      handle: async (call) => {
        game.amessage.Write(call);
        await game.Timer2();
      },
    },
    /** A card. */
    f: {
      fields: [3],
      handle: async (card) => {
        game.pause_player = "";
        game.message.Write(card);
        await game.Timer3();
      },
    },
    /** A row of the score, the own side's points first. */
    r: {
      fields: [1, 6, 6, 6],
      handle: (list, ...texts) => {
        const [ours, theirs, code] = texts.map((text) => _ttoi(text) || 0);
        game.op_start = true;
        if (game.type === 2) game.imp_result.add({ balance: ours || -theirs, line: "" });
        else if (list === "1" || list === "2") game.rubber_result.add(list === "1", [ours, theirs, code]);
      },
    },
  });

const readZone = (text: string): number => (/^[0-3]$/.test(text) ? Number(text) : 0);

const isDealt = (code: number): boolean =>
  [1, 2, 3, 4].includes(suitOf(code)) && Number.isInteger(code) && rankOf(code) >= 2 && rankOf(code) <= 14;
