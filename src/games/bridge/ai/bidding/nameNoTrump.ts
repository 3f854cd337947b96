import { oneNoTrump, threeNoTrump, twoNoTrump } from "./namedBids.ts";
import { below, bidOrDouble, firstOf } from "./rules.ts";

/** No trump at the lowest level that is left for it, up to a game. Opponents who have bid one or two are doubled. */
export const nameNoTrump = firstOf(bidOrDouble(oneNoTrump), bidOrDouble(twoNoTrump), below(threeNoTrump));
