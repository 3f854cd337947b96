import { fourthInColour, secondInColour, thirdInColour } from "./colourFollow.ts";
import { leadInColour } from "./colourLead.ts";
import type { Turn } from "./turn.ts";

const places = [leadInColour, secondInColour, thirdInColour, fourthInColour];

/** The card that a seat plays in a colour contract. */
export const IntelectBoia = (turn: Turn): number => places[turn.place - 1](turn);
