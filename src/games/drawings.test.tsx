import type { ReactNode } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, test } from "vitest";
import { pass, testWindow } from "../app/testWindow.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import type { CMain } from "../framework/CMain.ts";
import { InfoBar } from "../framework/CInfoBar.ui.tsx";
import { loadLanguage } from "../translations/loadLanguage.ts";
import { Translation } from "../translations/Translation.ts";
import { belote } from "./belote/game.ts";
import { layout } from "./belote/layout.ts";
import { firstSlot } from "./belote/table.ts";
import { blato } from "./blato/game.ts";
import { Phase as BlatoPhase } from "./blato/phases.ts";
import { bid } from "./bridge/calls.ts";
import type { CBridge } from "./bridge/CBridge.ts";
import { bridge } from "./bridge/game.ts";
import { Phase } from "./bridge/phases.ts";
import type { Game } from "./Game.ts";
import { type GameId, games } from "./games.ts";
import { nssc } from "./nssc/game.ts";
import { santase } from "./santase/game.ts";
import { tabla } from "./tabla/game.ts";

// They come here, where no test waits for them.
await Promise.all(games.map(({ draw }) => draw()));

/** A text, or a picture by the name of its file, and its place on the surface. */
interface Shown {
  readonly what: string;
  readonly x: number;
  readonly y: number;
}

/** Reads what is drawn in the order in which it is drawn. */
function read(drawing: ReactNode): Shown[] {
  const shown: Shown[] = [];
  const around = [{ x: 0, y: 0 }];
  const tags = /<(\/?)(\w+)([^>]*)>([^<]*)/g;
  for (const [, closes, tag, attributes, text] of renderToStaticMarkup(drawing).matchAll(tags)) {
    if (closes) around.pop();
    // React asks for the pictures once more in front of all.
    if (closes || tag === "link") continue;
    const number = (before: RegExp): number => Number(before.exec(attributes)?.[1] ?? 0);
    const { x, y } = around[around.length - 1];
    const place = {
      x: x + number(/[;"]left:(-?[\d.]+)/) + number(/translate\((-?[\d.]+)/),
      y: y + number(/[;"]top:(-?[\d.]+)/) + number(/translate\([^,]+, (-?[\d.]+)/),
    };
    if (tag === "img") shown.push({ what: /files_[\d.]+\/([^"]+)/.exec(attributes)?.[1] ?? "", ...place });
    else around.push(place);
    if (text) shown.push({ what: text, ...place });
  }
  return shown;
}

/** What the user sees at a table against the computer that the test has brought into some state. */
async function seenAt<Table extends CMain>(
  game: Game<Table> & { id: GameId },
  change: (table: Table) => void,
) {
  const { win } = await testWindow();
  const drawing = await game.draw();
  await win.load(game.id);
  await win.start.StartOffline(game);
  await pass(3000);
  const table = win.current as Table;
  change(table);
  return read(drawing.Table({ game: table }));
}

const namesOf = (shown: readonly Shown[]): string[] => shown.map(({ what }) => what);

test("The points of Santase stand on the side of their player", async () => {
  const shown = await seenAt(santase, (game) => Object.assign(game, { points: [20, 31], total: [3, 7] }));
  const [own, other] = ["20 p. ( 3 )", "31 p. ( 7 )"].map((text) => shown.find(({ what }) => what === text));
  expect(own?.y).toBeGreaterThan(other?.y ?? NaN);
});

test("A double at Belote lies at the hand of who has said it", async () => {
  const shown = await seenAt(belote, (game) => {
    Object.assign(game, { Naddavane: 5, Kontra: 4 });
    game.Pkazal[1][5] = true;
  });
  const { x, y } = layout.CardsPos[firstSlot(4)];
  expect(shown).toContainEqual({ what: "bid/7-n1.png", x, y });
});

test("The dummy's cards at Bridge are turned with the first lead", async () => {
  const faces = async (Faza: number): Promise<number> => {
    const shown = await seenAt(bridge, (game) => Object.assign(game, { Faza, Mor: 3 }));
    return namesOf(shown).filter((name) => name.startsWith("cards/cards_")).length;
  };
  expect([await faces(Phase.lead), await faces(Phase.play)]).toEqual([13, 26]);
});

test("The board of Ludo and its pawns have the colours of the user's seat", async () => {
  const shown = await seenAt(nssc, (game) => (game.color_index = 2));
  const pictures = new Set(namesOf(shown).filter((name) => name.startsWith("nssc/")));
  expect([...pictures]).toEqual(["nssc/board2.gif", ...[2, 3, 4, 1].map((colour) => `nssc/pn${colour}.png`)]);
});

test("The user's checkers have the colour that he has chosen", async () => {
  const shown = await seenAt(tabla, () => (CGlobalSettings.player_pools_color = "White"));
  const colours = namesOf(shown).flatMap((name) => /([wb])pool/.exec(name)?.[1] ?? []);
  expect(colours.join(""), "His own come first").toBe("w".repeat(15) + "b".repeat(15));
});

test("A host sees the clock only while somebody waits for him", async () => {
  const hasClock = async (isAlone: boolean): Promise<boolean> => {
    const shown = await seenAt(nssc, (game) => {
      Object.assign(game, { OP: true, SP: false, Server: true, KoiENaRed: 1, online_timer: 17 });
      game.POP[2] = !isAlone;
    });
    return namesOf(shown).includes("17");
  };
  expect([await hasClock(true), await hasClock(false)]).toEqual([false, true]);
});

test("The clock of Blato says how long the score can be read", async () => {
  const shown = await seenAt(blato, (game) =>
    Object.assign(game, { OP: true, SP: false, Faza: BlatoPhase.scoring, online_timer: 17 }),
  );
  expect(namesOf(shown)).toContain("17");
});

test("A player's card begins within the table, however much he tells of himself", async () => {
  const shown = await seenAt(belote, (game) => {
    Object.assign(game, { OP: true, SP: false });
    game.Name[2] = "ann";
    game.show_user[2] = true;
    game.details[2] = { description: "x".repeat(200) };
  });
  expect(shown.find(({ what }) => what === "frame.gif")?.x).toBeGreaterThanOrEqual(0);
});

test("However much was bid at a table, only the newest bids are drawn at first", async () => {
  const { win } = await testWindow();
  for (let bid = 1; bid <= 1000; bid++) win.m_info_bar.AddToInfoBar("ann", String(bid));
  const [, , ...rows] = namesOf(read(<InfoBar bar={win.m_info_bar} />));
  expect(rows.slice(0, 4)).toEqual(["ann", "1000", "ann", "999"]);
  expect(rows.length).toBeLessThan(200);
});

test("What was bid at Bridge is listed in the language that is chosen now", async () => {
  const { win } = await testWindow();
  await loadLanguage("German");
  Translation.setTranslation("German");
  await win.load(bridge.id);
  await win.start.StartOffline(bridge);
  const { bidd } = win.current as CBridge;
  while (!bidd.shown) await pass(1000);
  bidd.say(bid(7, 4));
  await pass();
  Translation.setTranslation("English");
  expect(namesOf(read(<InfoBar bar={win.m_info_bar} />)).slice(0, 4)).toEqual([
    "Players",
    "Bidding",
    "Player1",
    "7 Spades",
  ]);
});
