import { describe, expect, test } from "vitest";
import { cardPlayed, type Position } from "./position.fixture.ts";

/** Why, which card, and where. */
type Case = readonly [why: string, card: string, position: Position];

const playing = (all: Partial<Position>, cases: readonly Case[]) =>
  test.each(cases)("%s: %s", (_, card, position) => expect(cardPlayed({ ...all, ...position })).toBe(card));

describe("the declarer at no trump", () => {
  playing({ contract: "7n", dummy: "partner" }, [
    ["cashes an ace opposite the king and queen", "cA", { me: "cA3", partner: "cKQ2", next: "c45" }],
    ["goes over to the dummy's winners", "d2", { me: "c3 d32", partner: "dAK4", next: "c4 d5" }],
    ["leads towards the ace and queen", "c2", { me: "c32 d2", partner: "cAQ4", next: "cK56 d3" }],
    ["plays high before the dummy's ace", "cQ", { trick: "c5", me: "cQ2", partner: "cA3", next: "cK" }],
    ["takes before a weak dummy", "cA", { trick: "c5", me: "cA2", partner: "cT", next: "cKJ" }],
    [
      "leaves the trick to a partner with the third best card, as the dummy",
      "c2",
      { dummy: "me", trick: "c5", me: "cA2", partner: "cT", next: "cKJ" },
    ],
    ["finesses", "cQ", { trick: "c2 cT", me: "cAQ3", next: "cK54", previous: "c6" }],
    ["plays low to a master", "c2", { trick: "cA c3", me: "cK2", next: "c4" }],
    ["plays low to the dummy's trick", "c2", { trick: "c5 cK c9", me: "cA2" }],
    ["takes as cheaply as it can", "cT", { trick: "c5 c3 c9", me: "cAT2" }],
    ["plays low when a higher suit was thrown", "c2", { trick: "c5 c3 h2", me: "cA2" }],
  ]);
});

describe("the declarer in a suit contract", () => {
  playing({ contract: "7s", dummy: "partner" }, [
    ["draws trumps with the dummy's ace", "s2", { me: "dA sK2", partner: "d2 sA3", next: "s45" }],
    ["draws trumps with its own ace", "sA", { me: "sA2", partner: "s3", next: "s45" }],
    ["leads what the dummy can ruff", "h2", { me: "h2 s32", partner: "d3 s4", next: "h3 s5" }],
    ["cashes its trumps when nobody else has any", "s5", { me: "s25", partner: "s3", next: "h2" }],
    ["ruffs low", "s3", { trick: "c9", me: "d2 s43", partner: "c3 s5", next: "cA" }],
    ["lets the dummy ruff", "d2", { trick: "c9", me: "d2 s43", partner: "s5", next: "cA" }],
    ["throws a trump when it has nothing else", "s2", { trick: "c9", me: "s32", partner: "cA" }],
    ["plays high before the dummy's ace", "cQ", { trick: "c9", me: "cQ2", partner: "cA3", next: "cK" }],
    ["takes with the ace before a short dummy", "cA", { trick: "c9", me: "cA32", partner: "cQ", next: "cK" }],
    ["ruffs above a trump", "s6", { trick: "c9 s5", me: "d2 s46" }],
    ["keeps its trump under the dummy's", "s2", { trick: "s5 sK s6", me: "sA2" }],
    ["leaves the dummy's trick alone", "d2", { trick: "c5 cK c9", me: "d2 s3" }],
    ["beats the third card, whatever the dummy has played", "cT", { trick: "c5 cK c9", me: "cAT2" }],
  ]);
});

const fewOthers = {
  next: "cA dQ hA sA",
  partner: "cKQ dJT9 hKQ sKQ",
  previous: "c87 d876 h87 s87",
};

describe("a defender leads at no trump", () => {
  playing({ contract: "1n" }, [
    [
      "what defeats the contract",
      "dA",
      { contract: "7n", won: 10, me: "c32 dA", next: "cA d2", partner: "c4 d345", previous: "c5 d678" },
    ],
    [
      "through the dummy's ace",
      "c2",
      { won: 10, me: "c32 dA", next: "cA d2", partner: "c4 d345", previous: "c5 d678" },
    ],
    ["the top of five with the two best", "dA", { ...fewOthers, me: "c32 dAK432 h432 s432" }],
    [
      "the top of three sure tricks, however long the dummy is",
      "dA",
      { ...fewOthers, me: "c432 dAKQ2 h432 s432", next: "cA d9876 hA sA", partner: "cKQ dJ hKQ sKQ" },
    ],
    ["low from five others", "d2", { ...fewOthers, me: "c32 dK5432 h432 s432", next: "cA dAQ hA sA" }],
    [
      "low from two of the partner's suit",
      "c2",
      { ...fewOthers, me: "c32 dAK432 h432 s432", bids: { partner: "c" } },
    ],
    [
      "the best card of the partner's suit",
      "dA",
      { ...fewOthers, me: "c32 dA5432 h432 s432", bids: { partner: "hd", next: "c" } },
    ],
    [
      "another suit than the declarer's",
      "h2",
      { ...fewOthers, me: "c32 dK65432 h32 s432", bids: { previous: "c" } },
    ],
  ]);
});

describe("a defender leads in a suit contract", () => {
  playing({ contract: "2s" }, [
    ["a single card", "h4", { ...fewOthers, me: "c5432 d5432 h4 s5432" }],
    ["a single ace", "hA", { ...fewOthers, next: "cA dA sA", me: "c5432 d5432 hA s5432" }],
    [
      "no single second best card",
      "c2",
      { ...fewOthers, partner: "cKQ dJ hQ sKQ", me: "c5432 d5432 hK s5432" },
    ],
    ["only winners that the dummy can't ruff", "dA", { won: 11, me: "cA dA", next: "d2 s3", partner: "c2" }],
  ]);
});

describe("a defender follows", () => {
  playing({ contract: "4s" }, [
    [
      "above the dummy's lead and the hidden cards",
      "cQ",
      { dummy: "previous", trick: "c5", me: "cAQ2", partner: "cT", next: "cJ" },
    ],
    [
      "above the second best hidden card",
      "cQ",
      { dummy: "previous", trick: "c5", me: "cQ2", partner: "cK3", next: "cJ" },
    ],
    ["just above the declarer's lead", "c6", { trick: "c5", me: "cAT62", next: "c7" }],
    ["with a ruff of the dummy's ace", "s3", { dummy: "previous", trick: "cA", me: "d2 s43", partner: "cK" }],
    ["with a ruff above the dummy's trump", "s6", { trick: "cA", me: "d2 s46", next: "d3 s5" }],
    [
      "with the lower of two equals above the dummy",
      "cJ",
      { dummy: "previous", trick: "c5 cT", me: "cQJ2", next: "cA9" },
    ],
    [
      "with the best card where the second best may fall",
      "cA",
      { dummy: "previous", trick: "c5 cT", me: "cAQ2", next: "cK" },
    ],
    ["above what the dummy can spare", "cJ", { trick: "c5 c9", me: "cAJ7", next: "cKT" }],
    ["without a ruff of the partner's ace", "d2", { trick: "cA c3", me: "d2 s3", next: "c4" }],
    ["with a higher ruff", "s7", { trick: "c5 s3 s6", me: "d2 s47" }],
    ["low when the partner has thrown a higher suit", "c2", { trick: "c5 h2 c9", me: "cA2" }],
    ["high after the same at no trump", "cA", { contract: "3n", trick: "c5 h2 c9", me: "cA2" }],
  ]);
});

describe("who can't follow gives up", () => {
  const many = { me: "cA dK", next: "c2345678 dA" };
  const short = { me: "c432 d32", next: "cAKQJ dAKQ" };
  playing({ trick: "h9" }, [
    ["the lower of two equal suits", "c2", { me: "c2 d2", next: "c3 d3" }],
    ["a king and keeps the ace", "dK", many],
    ["an ace with nine cards left", "cA", { ...many, next: "c23456789 dA" }],
    ["from length at no trump", "c2", short],
    ["from shortness with trumps about", "d2", { contract: "3s", ...short }],
  ]);
});
