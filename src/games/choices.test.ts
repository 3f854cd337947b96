import { createHash } from "node:crypto";
import { expect, test } from "vitest";
import { playDeals as playBelote } from "./belote/ai/deals.fixture.ts";
import { playMatch } from "./blato/ai/deals.fixture.ts";
import { bidDeals } from "./bridge/ai/bidding/auctions.fixture.ts";
import { playDeals as playBridge } from "./bridge/ai/play/deals.fixture.ts";
import { playGames } from "./tabla/ai/selfPlay.fixture.ts";

/** A short name that changes with any of the choices. */
const nameOf = (choices: unknown): string =>
  createHash("sha256").update(JSON.stringify(choices)).digest("hex").slice(0, 12);

test("The computers choose as before", () => {
  const chosen = {
    "Belote, cards": nameOf(playBelote(300).chosen),
    "Blato, matches": nameOf(Array.from({ length: 12 }, (_, seed) => playMatch(seed, 9))),
    "Bridge, calls": nameOf(bidDeals(600).chosen),
    "Bridge, cards": nameOf(playBridge(300).chosen),
    "Backgammon, moves": nameOf(playGames(0, 40).moves),
    "Tapa, moves": nameOf(playGames(1, 20).moves),
    "Gulbara, moves": nameOf(playGames(2, 1).moves),
  };
  expect(chosen, "A choice has changed. If that was meant: npx vitest run --project unit choices -u")
    .toMatchInlineSnapshot(`
      {
        "Backgammon, moves": "18e07bb98bda",
        "Belote, cards": "5985477f1053",
        "Blato, matches": "95a4f175c72f",
        "Bridge, calls": "ec0233109341",
        "Bridge, cards": "d1dbb592cc03",
        "Gulbara, moves": "2badf70b490d",
        "Tapa, moves": "d68ec201d5bd",
      }
    `);
});
