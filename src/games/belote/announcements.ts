import { Translation } from "../../translations/Translation.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";

/** What the seats say as they play a card: belotes and, in the first trick, their declarations. */

const BELOTE_SOUND = 1;

export function announceBelote(game: CBelot4Players, seat: number): void {
  game.Belot[seat]++;
  game.showBelot[seat] = true;
  game.win.m_sndSound.Play(BELOTE_SOUND, game.pls[seat]);
}

/** The seat's declarations are heard; what it does not declare now never counts. */
export function announceDeclarations(game: CBelot4Players, seat: number): void {
  game.PTerci[seat] = game.PTerci[seat].map((code, index) => (game.terci[seat][index] ? code : 0));
  for (const { sound } of declared(game, seat)) game.win.m_sndSound.Play(sound, game.pls[seat]);
}

/** A kind of declaration: its codes, what is said for one and for two of the kind, and the sounds. */
interface Kind {
  readonly first: number;
  readonly last: number;
  readonly label: () => string;
  readonly sound: number;
  readonly pair?: { readonly label: (language: string) => string; readonly sound: number };
}

const kinds: readonly Kind[] = [
  {
    first: 1,
    last: 6,
    label: () => Translation.t("Run of three"),
    sound: 11,
    pair: { label: () => `2 ${Translation.t("Run of threes")}`, sound: 16 },
  },
  { first: 11, last: 15, label: () => "50", sound: 12, pair: { label: () => "2*50", sound: 17 } },
  { first: 21, last: 24, label: () => "100", sound: 13 },
  {
    first: 31,
    last: 36,
    label: () => Translation.t("Four of a kind"),
    sound: 24,
    // Bulgarian has a plural of its own.
    pair: {
      label: (language) =>
        language === "Bulgarian" ? Translation.t("2 Four of a kind") : `2 ${Translation.t("Four of a kind")}`,
      sound: 18,
    },
  },
];

const kindOf = (code: number): Kind | undefined =>
  kinds.find(({ first, last }) => code >= first && code <= last);

/** What a seat says of its declarations, by their places; two of one kind are one announcement. */
export function declared(
  game: CBelot4Players,
  seat: number,
): { readonly label: string; readonly sound: number }[] {
  const said = game.PTerci[seat].map((code, index) => (game.terci[seat][index] ? kindOf(code) : undefined));
  const [first, second] = said;
  if (first?.pair && first === second) {
    return [{ label: first.pair.label(game.win.m_main.language), sound: first.pair.sound }];
  }
  return said.flatMap((kind) => (kind ? [{ label: kind.label(), sound: kind.sound }] : []));
}
