import { catchUp } from "../../framework/cards/catchUp.ts";
import { type Messages, messageTable } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { CONNECT_SOUND } from "../../framework/signals.ts";
import { messagesForTwo, watchMessages } from "../../framework/table/messages.ts";
import type { CSantase } from "./CSantase.ts";
import { HAND, OPEN_TRUMP, otherSeat } from "./table.ts";

// What the host tells the other player and the watchers

const isHeard = ({ POP, HaveWatch }: CSantase): boolean => POP[2] || HaveWatch;

/** Who starts the deal, as the other player counts the seats. */
export function SendKoiENaRed(game: CSantase): void {
  if (isHeard(game)) game.tell(`$|b|${otherSeat(game.KoiENaRed)}`);
}

/** The slots as the other player counts them: his own hand comes first. */
const turned = [7, 8, 9, 10, 11, 12, 1, 2, 3, 4, 5, 6, ...Array.from({ length: 12 }, (_, i) => 13 + i)];

export function SendCards(game: CSantase): void {
  if (game.POP[2]) game.PG[2] = false;
  if (isHeard(game)) for (const slot of turned) game.tell(`$|c|${game.k[slot]}`);
}

// What arrives

export function santaseMessages(game: CSantase): Messages {
  /** Moves wait in their order until their seat is on turn. */
  const move = (text: string): Promise<void> => {
    game.message.Write(text);
    return game.Timer3();
  };
  return messageTable({
    ...messagesForTwo(game),
    ...watchMessages(game, "i", "j"),
    a: { fields: [], handle: () => move("exchange") },
    /** A deal begins, and who starts it; a watcher sits at the host's seat. */
    b: {
      fields: [1],
      handle: (starter) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        catchUp(game);
        game.InitGame();
        if (starter === "1" || starter === "2")
          game.letStart(game.watch ? otherSeat(Number(starter)) : Number(starter));
      },
    },
    /** A card of the deck; with the last one the deal starts. */
    c: {
      fields: [2],
      handle: (text) => {
        const slot = (game.watch ? turned : [...turned].sort((a, b) => a - b)).find(
          (slot) => game.k[slot] === 0,
        );
        const card = _ttoi(text);
        if (!slot || !isCard(card) || game.k.includes(card)) return;
        game.k[slot] = card;
        if (slot < OPEN_TRUMP) return;
        game.Naddavane = Math.floor(card / 10);
        game.Razdavane1 = true;
        game.restartClock();
        game.LoadCards(true);
      },
    },
    d: { fields: [], handle: () => move("close") },
    /** A card, by its place in the hand of the seat on turn. */
    f: {
      fields: [1],
      handle: (place) => {
        game.pause_player = "";
        if (_ttoi(place) >= 1 && _ttoi(place) <= HAND) return move(place);
        return game.log(`Poluchavane na Nevalidna Karta${place}`);
      },
    },
    /** The match so far, for somebody who has sat down. */
    r: {
      fields: [5, 5],
      handle: (ours, theirs) => {
        game.total = [_ttoi(ours) || 0, _ttoi(theirs) || 0];
        game.Invalidate();
      },
    },
  });
}

const isCard = (code: number): boolean => code > 10 && code < 47 && code % 10 > 0 && code % 10 < 7;
