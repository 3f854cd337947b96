import { catchUp } from "../../framework/cards/catchUp.ts";
import { type Messages, messageTable } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { messagesForTwo, watchMessages } from "../../framework/table/messages.ts";
import type { CSantase } from "./CSantase.ts";
import { HAND, OPEN_TRUMP, otherSeat, type Seat } from "./table.ts";

// What the host tells the other player and the watchers

/** Who starts the deal, as the other player counts the seats. */
export const SendKoiENaRed = (game: CSantase): void => game.tellOthers(`$|b|${otherSeat(game.KoiENaRed)}`);

/** The slots as the other player counts them: his own hand comes first. */
const turned = [7, 8, 9, 10, 11, 12, 1, 2, 3, 4, 5, 6, ...Array.from({ length: 12 }, (_, i) => 13 + i)];
const inOrder = [...turned].sort((a, b) => a - b);

export function SendCards(game: CSantase): void {
  if (game.POP[2]) game.PG[2] = false;
  for (const slot of turned) game.tellOthers(`$|c|${game.k[slot]}`);
}

// What arrives

const isCard = (code: number): boolean => code > 10 && code < 47 && code % 10 > 0 && code % 10 < 7;

export function santaseMessages(game: CSantase): Messages {
  /** Moves wait in their order until their seat is on turn. */
  const receive = (move: string): Promise<void> => {
    game.message.Write(move);
    return game.Timer3();
  };
  return messageTable({
    ...messagesForTwo(game),
    ...watchMessages(game, "i", "j"),
    /** The open trump is taken for the trump nine. */
    a: { fields: [], handle: () => receive("a") },
    /** A deal begins, and who starts it; a watcher sits at the host's seat. */
    b: {
      fields: [1],
      handle: (starter) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        catchUp(game);
        game.InitGame();
        if (game.watch) game.letStart(starter === "1" ? 2 : 1);
        else if (starter === "1" || starter === "2") game.letStart(Number(starter) as Seat);
      },
    },
    /** A card of the deck; with the last one the deal starts. */
    c: {
      fields: [2],
      handle: (text) => {
        const slot = (game.watch ? turned : inOrder).find((slot) => game.k[slot] === 0);
        const card = _ttoi(text);
        if (!slot || !isCard(card) || game.k.includes(card)) return;
        game.k[slot] = card;
        if (slot < OPEN_TRUMP) return;
        game.Naddavane = Math.floor(card / 10);
        game.Razdavane1 = true;
        game.restartClock();
        game.LoadCards();
      },
    },
    /** The talon is closed. */
    d: { fields: [], handle: () => receive("d") },
    /** A card, by its place in the hand of the seat on turn. */
    f: {
      fields: [1],
      handle: (place) => {
        game.pause_player = "";
        if (_ttoi(place) >= 1 && _ttoi(place) <= HAND) return receive(place);
        return game.log(`Poluchavane na Nevalidna Karta${place}`);
      },
    },
    /** The match so far, for somebody who has sat down. */
    r: {
      fields: [5, 5],
      handle: (ours, theirs) => (game.total = [_ttoi(ours) || 0, _ttoi(theirs) || 0]),
    },
  });
}
