import type { AppWindow } from "../../framework/AppWindow.ts";
import { RandNumber } from "../../framework/chance.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { MATCH } from "./dealEnd.ts";
import { ownCardX } from "./layout.ts";
import { ProverkaCursor } from "./legality.ts";
import { Phase } from "./phases.ts";
import { shownCards } from "./shownCards.ts";
import { firstSlot } from "./table.ts";
import type { Play } from "../play.fixture.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import { canPause } from "../../framework/table/touches.ts";

/** The present table. */
export const beloteOf = (win: AppWindow): CBelot4Players => win.current as CBelot4Players;

/** Taps on a card of the own hand. */
export function tapCard(game: CBelot4Players, place: number): void {
  const { x, y } = game.CardsPos[place];
  touch(game, ownCardX(place, x), y);
}

function bid({ m_n }: CBelot4Players): void {
  const bids = [0, 0, 0, 1, 2, 3, 4, 5, 6, 7, 8].filter((bid) => m_n.allows(bid));
  m_n.say(bids[RandNumber(bids.length)]);
}

function announce({ m_ann }: CBelot4Players): void {
  if (RandNumber(4) === 0) m_ann.toggle(RandNumber(m_ann.rows.length));
  m_ann.Exit();
}

/** Any card now and then, and mostly one that is allowed. */
function cardToPlay(game: CBelot4Players): number {
  const places = Array.from({ length: 8 - game.hand }, (_, i) => i + 1);
  const offered = RandNumber(5) === 0 ? places : places.filter((place) => ProverkaCursor(game, place));
  return offered[RandNumber(offered.length)];
}

function act(game: CBelot4Players): void {
  if (game.m_n.shown) bid(game);
  else if (game.m_ann.shown) announce(game);
  else if (game.m_rez.shown) game.m_rez.OnOK();
  else if (game.m_orez.shown) game.m_orez.OnOK();
  else if (game.watch && RandNumber(200) === 0) askForSeat(game);
  else if (canPause(game) && RandNumber(50) === 0) pressPause(game);
  else if (game.isUsersTurn) tapCard(game, cardToPlay(game));
}

/** What remains when all points of a deal are divided by ten, whatever was announced. */
const remainderOf = (contract: number): number => (contract < 5 ? 2 : contract === 5 ? 0 : 8);

function checkPoints({ m_rez, Naddavane, watch }: CBelot4Players): void {
  const [ours, theirs] = m_rez.points;
  if (!watch && (ours + theirs) % 10 !== remainderOf(Naddavane))
    throw new Error(`${ours} and ${theirs} points in contract ${Naddavane}`);
}

export const play: Play<CBelot4Players> = {
  act,
  shown: (game) => shownCards(game).map(({ face }) => face),
  progress: ({ BrPas, Faza, kd, KoiObiaviava, m_orez, Mcard }) =>
    [m_orez.orez.length, kd.length, BrPas, KoiObiaviava, Faza, Mcard].join(),
  finished: ({ m_orez }) => m_orez.m_pobedi + m_orez.m_zagubi,
  dealt: ({ Faza, k }, byPlace) => {
    const hand = (seat: number) => k.slice(firstSlot(seat), firstSlot(seat) + 8).sort((a, b) => a - b);
    return Faza < Phase.play && !k.includes(0, 1) ? byPlace(hand).join() : undefined;
  },
  played: ({ kd }) => kd.length,
  isOver: ({ hand, kd, m_rez, watch }) => hand === 8 && (watch ? kd.length === 32 : m_rez.shown),
  account: (game, byPlace) => {
    checkPoints(game);
    return {
      contract: game.Naddavane,
      cards: game.kd.join(),
      doubled: byPlace((seat) => [game.Kontra === seat, game.Rekontra === seat]),
      tricks: byPlace((seat) => game.vz.filter((winner) => winner === seat).length),
      belotes: byPlace((seat) => game.Belot[seat]),
      declarations: byPlace((seat) => game.PTerci[seat].join()),
      score: byPlace((seat) => game.m_rez.gamePoints[(seat + 1) % 2]),
      totals: byPlace((seat) => (seat % 2 === 1 ? game.m_orez.m_rez1 : game.m_orez.m_rez2)),
    };
  },
  state: (game, byPlace) => {
    const { awaited, bidder, Faza, k, Kontra, m_orez, m_rez, Naddavane, Rekontra, win } = game;
    // Whoever is still asked whether he wants another match has the score of the last one.
    const isAsked = Math.max(m_orez.m_rez1, m_orez.m_rez2) >= MATCH && win.dialogs.haveOpenMessages();
    if (m_rez.shown || m_orez.shown || isAsked) return undefined;
    if (Faza !== Phase.bidding && Faza !== Phase.play) return {};
    return {
      cards: byPlace((seat) => k.slice(firstSlot(seat), firstSlot(seat) + 8).sort((a, b) => a - b)),
      contract: Naddavane,
      bidder: byPlace((seat) => seat === bidder),
      doubled: byPlace((seat) => [Kontra === seat, Rekontra === seat]),
      trick: byPlace((seat) => game.laid(seat)),
      turn: byPlace((seat) => seat === awaited),
      score: byPlace((seat) => (seat % 2 === 1 ? m_orez.m_rez1 : m_orez.m_rez2)),
    };
  },
  seenByWatchers: ["contract", "cards"],
};
