import { CONNECT_SOUND } from "../../framework/signals.ts";
import { type Messages, messageTable, WHOLE } from "../../framework/messages.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { catchUp } from "./catchUp.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { onAnswer, onJoinRequest, onPlayerLeft } from "./people.ts";
import { Phase } from "./phases.ts";
import { ReceiveWachGameInitialization, SendWatchGameInitialization } from "./snapshot.ts";
import { otherSeats, type Seat, seats } from "./table.ts";

const NAME = 12;

const seatOf = (text: string): Seat | undefined => seats.find((seat) => String(seat) === text);

/** Seats 2 to 4 stand in a flag's field as 2 to 4 for no and as 5 to 7 for yes. */
function setFlag(flags: boolean[], text: string, isYes = false): void {
  const code = _ttoi(text);
  if (code >= 2 && code <= 7) flags[code > 4 ? code - 3 : code] = isYes || code > 4;
}

/** What the host and the other players send, as it arrives: seats are counted from this client. */
export const beloteMessages = (game: CBelot4Players): Messages =>
  messageTable({
    /** The name of the next seat. Computers are numbered by the seats that they have here. */
    a: {
      fields: [NAME],
      handle: (name) => {
        const seat = otherSeats.find((seat) => game.Name[seat] === "");
        if (seat) game.nameSeat(seat, /^Computer[234]$/.test(name) ? `Computer${seat}` : name);
      },
    },
    /** A deal begins, and who starts it. */
    b: {
      fields: [1],
      handle: (starter) => {
        game.win.m_sndSound.Play(CONNECT_SOUND);
        catchUp(game);
        game.InitGame4();
        const seat = seatOf(starter);
        if (seat) game.letStart(seat);
      },
    },
    /** A card of the deck; with the last one the deal starts. */
    c: {
      fields: [2],
      handle: (text) => {
        const slot = game.k.indexOf(0, 1);
        const card = _ttoi(text);
        if (slot < 0 || !isCard(card) || game.k.includes(card)) return;
        game.k[slot] = card;
        if (slot < 32) return;
        game.Razdavane1 = true;
        game.restartClock();
        game.LoadCards(true);
      },
    },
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
    g: { fields: [NAME], handle: (user) => onPlayerLeft(game, user) },
    h: { fields: [], handle: () => (game.PG[2] = true) },
    i: { fields: [], handle: () => (game.PG[3] = true) },
    j: { fields: [], handle: () => (game.PG[4] = true) },
    /** Whether a person sits there. This and the next two come to a player who takes the host's place. */
    k: { fields: [1], handle: (code) => setFlag(game.POP, code) },
    l: {
      fields: [1],
      handle: (flag) => {
        game.Server = flag === "1";
        game.Invalidate();
        game.win.Invalidate();
      },
    },
    /** Somebody announces a belote in that trick; his card follows. */
    m: { fields: [1], handle: (trick) => (game.op_belot[_ttoi(trick)] = true) },
    /** Somebody announces his first or second declaration; his card follows. */
    n: {
      fields: [1, 1],
      handle: (index, text) => {
        const seat = seatOf(text);
        if (seat && (index === "0" || index === "1")) game.terci[seat][_ttoi(index)] = true;
      },
    },
    /** Whether a seat is ready. Between two deals everybody is, or nobody could go on. */
    o: { fields: [1], handle: (code) => setFlag(game.PG, code, game.Faza === Phase.waiting) },
    p: {
      fields: [NAME, 1, 30],
      handle: async (user, text, rating) => {
        const seat = seatOf(text);
        if (seat && seat > 1) await onJoinRequest(game, user, seat, rating);
      },
    },
    q: { fields: [1], handle: (answer) => onAnswer(game, answer) },
    /** A deal's points, the own side's first; for watchers two zeros are a new match. */
    r: {
      fields: [5, 5],
      handle: (ours, theirs) => {
        const points = [_ttoi(ours), _ttoi(theirs)];
        if (game.watch && ours === "0" && theirs === "0") {
          game.m_orez.clear();
          game.Visiashti = 0;
        } else if (!points.some(Number.isNaN)) game.m_orez.add(points);
        game.Invalidate();
      },
    },
    s: {
      fields: [1, NAME],
      handle: (text, name) => {
        const seat = seatOf(text);
        if (seat) game.nameSeat(seat, name);
      },
    },
    /** The table is closed. */
    t: { fields: [], handle: () => game.win.tables.GoToLobby() },
    /** Somebody wants to watch. */
    u: {
      fields: [3],
      handle: (watcher) => {
        game.HaveWatch = true;
        SendWatchGameInitialization(game, watcher);
      },
    },
    v: { fields: [WHOLE], handle: (snapshot) => ReceiveWachGameInitialization(game, snapshot) },
  });

const isCard = (code: number): boolean =>
  code > 10 && code < 50 && code % 10 > 0 && code % 10 < 9 && Number.isInteger(code);
