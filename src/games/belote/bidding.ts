import { bidName } from "../../framework/bidNames.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { Anonsi } from "./ai/Anonsi.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import type { Choices } from "./DlgNaddavane.ts";
import { nextDeal } from "./nextDeal.ts";
import { Phase } from "./phases.ts";
import { type Contract, DOUBLE, PASS, REDOUBLE, seatAfter, type Seat } from "./table.ts";

/** One step of the bidding: it ends, or the seat on turn bids. */
export async function bidStep(game: CBelot4Players): Promise<void> {
  if (game.Faza !== Phase.bidding || game.Move) return;
  if (game.isBiddingOver) {
    if (game.Naddavane > 0) dealSecondRound(game);
    else nextDeal(game);
  } else if (game.KoiObiaviava === 1 && !game.watch) await askUser(game);
  else if (game.KoiObiaviava > 0) bidOfOther(game, game.KoiObiaviava as Seat);
}

function dealSecondRound(game: CBelot4Players): void {
  game.Faza = Phase.secondRound;
  game.Razdavane2 = true;
  game.LoadCards();
  game.Invalidate();
}

/** An opponent's contract can be doubled, an opponent's double redoubled. */
function choicesOf(game: CBelot4Players): Choices {
  const { Naddavane, Kontra, Rekontra } = game;
  const isOpponents = [2, 4].some((seat) => game.Pkazal[seat][Naddavane]);
  return {
    said: game.bids.slice(-3).map(({ seat, bid }) => ({ name: game.Name[seat], bid })),
    naddavane: Naddavane,
    kontra: Naddavane > 0 && isOpponents && Kontra === 0 && Rekontra === 0,
    rekontra: Kontra === 2 || Kontra === 4,
  };
}

async function askUser(game: CBelot4Players): Promise<void> {
  game.KoiObiaviava = 0;
  game.restartClock();
  const bid = await game.win.stay(game.m_n.DoModal(choicesOf(game)));
  if (bid !== PASS) game.tellStart();
  game.tell(`$|m|${bid}`);
  apply(game, 1, bid);
  game.KoiObiaviava = 2;
  if (game.plays(2)) game.pace(2);
  game.Invalidate();
}

function bidOfOther(game: CBelot4Players, seat: Seat): void {
  const received = game.amessage.Read();
  if (received !== undefined) {
    const bid = _ttoi(received);
    if (game.plays(seat)) game.log(`Obiaviavane ot izliazal Client PL${seat} LU:${game.last_Name[seat]}`);
    if (isPossible(game, bid)) Obiaviavane(game, seat, bid);
  } else if (game.plays(seat)) {
    const bid = Anonsi(game, game.knowledge, seat);
    game.tell(`$|m|${bid}`);
    Obiaviavane(game, seat, bid);
  }
}

/** Every client drops the same bids, so all end with the same contract. */
function isPossible(game: CBelot4Players, bid: number): boolean {
  const { Naddavane, Server } = game;
  const here = Server ? "Server" : "Client";
  if (bid >= DOUBLE && Naddavane === 0) {
    game.log(`Obiaviavane na annons (${here}):${bid} sled pas`);
    return false;
  }
  if (bid > PASS && bid < DOUBLE && bid <= Naddavane) {
    game.log(`Obiaviavane na greshen annons (${here}):${bid} sled ${Naddavane}`);
    return false;
  }
  return true;
}

/** Shows the bid of another seat (obiaviavane: announcement) and passes the turn. */
function Obiaviavane(game: CBelot4Players, seat: Seat, bid: number): void {
  apply(game, seat, bid);
  game.restartClock();
  game.KoiObiaviava = seatAfter(seat);
  game.win.m_sndSound.Play(bid + 2, game.pls[seat]);
  game.Invalidate();
}

function apply(game: CBelot4Players, seat: Seat, bid: number): void {
  game.bids = [...game.bids, { seat, bid }];
  game.win.m_info_bar.AddToInfoBar(game.Name[seat], bidName(bid));
  if (bid === PASS) {
    game.BrPas++;
    return;
  }
  game.BrPas = 0;
  game.Kontra = bid === DOUBLE ? seat : 0;
  game.Rekontra = bid === REDOUBLE ? seat : 0;
  if (bid >= DOUBLE) return;
  game.Naddavane = bid as Contract;
  game.Pkazal[seat][bid] = true;
}
