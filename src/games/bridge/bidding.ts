import { bidName, GameName } from "../../framework/bidNames.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { computerCall } from "./ai/bidding/computerCall.ts";
import { WhatMyPartnerKnowAboutMe } from "./ai/bidding/inference.ts";
import { isAuctionOver, mayCall } from "./auction.ts";
import { callOf, DOUBLE, levelOf, PASS, REDOUBLE, strainOf } from "./calls.ts";
import { codeTrumps } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { nextDeal } from "./nextDeal.ts";
import { Phase } from "./phases.ts";
import { type Seat, seatAfter } from "./table.ts";

/** One step of the auction: it ends, or the seat on turn calls. */
export async function bidStep(game: CBridge): Promise<void> {
  if (game.Faza !== Phase.auction || game.Move) return;
  if (isAuctionOver(game)) endAuction(game);
  else if (game.KoiObiaviava === 1 && !game.watch) await askUser(game);
  else if (game.KoiObiaviava > 0) callOfOther(game, game.KoiObiaviava as Seat);
}

/** All have passed: a rubber deals again, an IMP match counts the deal. */
function endAuction(game: CBridge): void {
  if (game.level > 0) startPlay(game);
  else if (game.type === 1) nextDeal(game);
  else game.Faza = Phase.over;
}

/** The seat after the declarer leads. */
function startPlay(game: CBridge): void {
  game.Faza = Phase.lead;
  game.k = codeTrumps(game.k, game.Naddavane);
  game.letLead(seatAfter(game.Mor, 3));
  game.restartClock();
  game.pace(3);
  game.Invalidate();
}

/** While his dialog is open no seat is on turn. */
async function askUser(game: CBridge): Promise<void> {
  game.KoiObiaviava = 0;
  game.Invalidate();
  const call = await game.win.stay(game.bidd.DoModal());
  if (call !== PASS) game.tellStart();
  game.tell(`$|m|${1000 + call}`);
  say(game, 1, call);
}

function callOfOther(game: CBridge, seat: Seat): void {
  const received = game.amessage.Read();
  if (received !== undefined) {
    if (game.plays(seat)) game.log("Obiaviavane ot izliazal Client PL2");
    const call = callOf(_ttoi(received));
    // What may not be said there is a pass for everybody.
    ObiaviavaneC(game, seat, mayCall(game.Anon, call) ? call : PASS);
  } else if (game.plays(seat)) {
    const { call, PlayerI } = computerCall(game, seat);
    game.PlayerI = PlayerI;
    game.tell(`$|m|${1000 * seat + call}`);
    ObiaviavaneC(game, seat, call);
  }
}

/** Shows and voices the call of another seat (obiaviavane: announcement). */
function ObiaviavaneC(game: CBridge, seat: Seat, call: number): void {
  say(game, seat, call);
  game.win.m_sndSound.Play(soundOf(call), game.pls[seat]);
}

function soundOf(call: number): number {
  if (call === PASS) return 2;
  if (call === DOUBLE) return 9;
  return call === REDOUBLE ? 10 : 20 + 10 * strainOf(call) + levelOf(call);
}

/** Under which code the games name it. */
function nameCode(call: number): number {
  if (call === PASS) return 0;
  if (call === DOUBLE) return 7;
  return call === REDOUBLE ? 8 : 10 * strainOf(call) + levelOf(call);
}

/** A call in the current language. */
export const callName = (call: number): string => GameName(nameCode(call));

/** Counts a call, with all that it shows of the hand, and passes the turn. */
function say(game: CBridge, seat: Seat, call: number): void {
  game.setCalls([...game.Anon, 1000 * seat + call]);
  game.PlayerI = WhatMyPartnerKnowAboutMe(game);
  game.KoiObiaviava = seatAfter(seat);
  game.win.m_info_bar.AddToInfoBar(game.Name[seat], bidName(nameCode(call)));
  game.restartClock(1.5);
  game.pace(2);
  game.Invalidate();
}
