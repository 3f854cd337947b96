import { bid, DOUBLE, levelOf, PASS } from "../../calls.ts";
import { NO_TRUMP } from "../../table.ts";
import type { Bidder } from "./Bidder.ts";
import { firstOf, type Rule, when } from "./rules.ts";

/** Doubles opponents who have outbid the side; its own bid is left as it is. */
export const doubleTheirs: Rule = ({ isOurs, isUndoubled }) => (!isOurs && isUndoubled ? DOUBLE : undefined);

/** The next level: clubs for no ace or three, diamonds for one or four, hearts for two. */
const answer: Rule = ({ highest, aces }) => bid(levelOf(highest) + 1, (aces % 3) + 1);

export const answerAboutAces = when(({ partner }) => partner.AskingAsa, firstOf(doubleTheirs, answer));

/** The partner's answer leaves two numbers: the seat's own aces and the partner's points tell which. */
function partnersAces({ aces, partner }: Bidder): number {
  if (partner.BroiAsa === 3) return 2;
  if (partner.BroiAsa === 2) return aces === 0 && partner.GestPoints >= 16 ? 4 : 1;
  return aces < 2 && partner.GestPoints >= 12 ? 3 : 0;
}

const slam: Rule = (bidder) => {
  const { aces, combinedPoints, fit, isUndoubled } = bidder;
  const hasAllAces = aces + partnersAces(bidder) >= 4;
  if (combinedPoints < 32 && fit === undefined && !hasAllAces && isUndoubled) return PASS;
  return bid(combinedPoints >= 36 && hasAllAces ? 7 : 6, fit ?? NO_TRUMP);
};

export const slamAfterAnswer = when(({ partner }) => partner.BroiAsa > 0, firstOf(doubleTheirs, slam));
