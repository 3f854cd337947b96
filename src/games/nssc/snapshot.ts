import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Phase } from "./phases.ts";
import { baseOf, isPlaceOf, pawns, seats, seatSeenFrom, seenFrom } from "./places.ts";
import type { Position } from "./rules.ts";

/** What the snapshots tell of a table. */
interface Table extends Position {
  readonly Name: readonly string[];
  readonly Faza: number;
  readonly KoiZapochva: number;
  readonly color_index: number;
}

/** The table for somebody who sits down at this seat, as he sees it from there. */
export function seatSnapshot(table: Table, viewer: number): string {
  const { dice1, Faza, KoiENaRed, KoiZapochva, mdice1, Name, PPos } = table;
  const order = seats.map((seat) => ((seat + viewer - 2) % 4) + 1);
  const names = order.slice(1).map((seat) => Name[seat]);
  const turn = [Faza, seatSeenFrom(viewer, KoiENaRed), mdice1, dice1, mdice1 > 0];
  const places = order.flatMap((seat) => PPos[seat].slice(1).map((place) => seenFrom(viewer, place)));
  return writeSnapshot([...names, ...turn, ...places, seatSeenFrom(viewer, KoiZapochva)]);
}

/** The table for a watcher, as the host sees it. */
export function watchSnapshot({ color_index, dice1, Faza, KoiENaRed, mdice1, Name, PPos }: Table): string {
  const places = seats.flatMap((seat) => PPos[seat].slice(1));
  const turn = [Faza, KoiENaRed, mdice1, dice1, 0, mdice1 > 0];
  return writeSnapshot([...Name.slice(1, 5), ...turn, ...places, color_index]);
}

export function readSeatSnapshot(game: CNSSC, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.InitGame();
  for (const seat of game.otherSeats) {
    const name = items.text();
    const isComputer = /^Computer[234]$/.test(name);
    game.Name[seat] = isComputer ? `Computer${seat}` : name;
    if (!isComputer) game.last_Name[seat] = name;
  }
  const phase = items.upTo(Phase.ready);
  // Between two games he is ready: the host doesn't wait for his answer.
  game.Faza = phase === Phase.over ? Phase.ready : phase;
  // The match has begun without him.
  game.op_start = true;
  readTurn(game, items);
  // That a die was thrown is clear from what is left to move.
  items.flag();
  readPlaces(game, items);
  game.KoiZapochva = items.upTo(4) || 1;
  // His time ran while he waited for the host's answer, and it may be his turn.
  game.restartClock();
  game.askRatings();
}

export function readWatchSnapshot(game: CNSSC, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  game.InitGame();
  game.Name[1] = items.text() || game.Name[1];
  for (const seat of game.otherSeats) game.Name[seat] = items.text();
  game.Faza = items.upTo(Phase.ready);
  readTurn(game, items);
  items.text();
  items.flag();
  readPlaces(game, items);
  game.color_index = items.upTo(4) || 1;
}

function readTurn(game: CNSSC, items: SnapshotReader): void {
  game.KoiENaRed = items.upTo(4);
  game.mdice1 = items.upTo(6);
  game.dice1 = items.upTo(6) || 6;
}

function readPlaces(game: CNSSC, items: SnapshotReader): void {
  const read = (seat: number, pawn: number): number => {
    const place = items.upTo(baseOf(4, 4));
    return isPlaceOf(seat, pawn, place) ? place : baseOf(seat, pawn);
  };
  game.PPos = [[], ...seats.map((seat) => [0, ...pawns.map((pawn) => read(seat, pawn))])];
  game.lastPPos = game.PPos;
}
