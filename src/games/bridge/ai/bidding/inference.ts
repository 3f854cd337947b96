import { callerOf, callOf, DOUBLE, highestBid, strainOf } from "../../calls.ts";
import { type BridgeTable, partnerOf, type PlayerInfo, type Seat, suits } from "../../table.ts";
import type { Heard } from "./heard.ts";
import { lengthShown } from "./lengthShown.ts";
import { answers, laterCalls, longSuitAnswers, type Meaning, openings, type Shown } from "./meanings.ts";
import { oneNoTrump } from "./namedBids.ts";
import { hasJustBidOneClub, type Stage, stageOf } from "./stage.ts";

function hear(call: number, before: readonly number[], seat: Seat, partner: PlayerInfo): Heard {
  const highest = highestBid(before);
  return {
    call,
    meant: call >= DOUBLE ? highest : call,
    highest,
    partner,
    partnersSuit: suits.find((suit) => partner[lengthShown[suit]] === 4),
    isAfterOneClub: hasJustBidOneClub(before, seat),
  };
}

/** What the call can mean where it stands in the auction. */
function meaningsAt(stage: Stage, { highest, partner }: Heard): readonly Meaning[] {
  if (stage === "opening") return [...openings, ...laterCalls];
  if (stage === "later") return laterCalls;
  const first = highest < oneNoTrump ? longSuitAnswers : [];
  return [...first, ...(answers[partner.GestPoints] ?? []), ...laterCalls];
}

/** The suit's shortest length after a call that shows cards of it. */
function lengthAfter(known: number, { cards = known, isLonger }: Shown): number {
  if (isLonger) return known === 0 ? 4 : known + 1;
  return cards;
}

function learn(info: PlayerInfo, meant: number, shown: Shown): PlayerInfo {
  const [MinPoints, GestPoints, MaxPoints] = shown.points ?? [
    info.MinPoints,
    info.GestPoints,
    shown.mostPoints ?? info.MaxPoints,
  ];
  const suit = suits.find((named) => named === (shown.suit ?? strainOf(meant)));
  return {
    ...info,
    ...(suit && { [lengthShown[suit]]: lengthAfter(info[lengthShown[suit]], shown) }),
    MinPoints,
    GestPoints,
    MaxPoints,
    AskingAsa: shown.asks ?? info.AskingAsa,
    BroiAsa: shown.answers ? strainOf(meant) : info.BroiAsa,
    CloseAnons: shown.closes ?? info.CloseAnons,
  };
}

/** What the seats have shown after the last call of the auction. It has to be counted once for every call. */
export function WhatMyPartnerKnowAboutMe({
  Anon,
  PlayerI,
}: Pick<BridgeTable, "Anon" | "PlayerI">): readonly PlayerInfo[] {
  const before = Anon.slice(0, -1);
  const last = Anon[before.length];
  const seat = callerOf(last);
  const partner = partnerOf(seat);
  const heard = hear(callOf(last), before, seat, PlayerI[partner]);

  const fits = ([call, , ...when]: Meaning) => [call, ...when].every((test) => test(heard));
  const shown = meaningsAt(stageOf(before, seat), heard).find(fits)?.[1];
  if (shown === undefined) return PlayerI;
  return PlayerI.map((info, of) => {
    if (of === seat) return learn(info, heard.meant, shown);
    return of === partner && shown.answers ? { ...info, AskingAsa: false } : info;
  });
}
