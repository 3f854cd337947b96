import { Translation } from "../../translations/Translation.ts";
import { AskYesNo, ShowOK } from "../boxes.ts";
import type { CMain } from "../CMain.ts";
import { SendNamesP } from "./host.ts";

/** Who leaves a running table and who joins it. Until then a computer plays the seats of both. */

/** He has gone, or is back: what was told or asked about him is out of date. */
export function closeNewsOf({ win }: CMain, user: string): void {
  for (const box of win.dialogs.boxes) if (box.about === user) box.close();
}

/** Whoever is on turn may have been disturbed, and has the whole time again. A pause goes on. */
function giveTime(game: CMain): void {
  if (game.online_timer < game.online_timer_time) game.restartClock();
}

export async function onPlayerLeft(game: CMain, user: string): Promise<void> {
  const { win } = game;
  if (win.m_d432.shown) {
    win.m_d432.DisconnectPlayer(user);
    return;
  }
  closeNewsOf(game, user);
  giveTime(game);
  if (game.pause_player === user) game.pause_player = "";
  const seat = game.otherSeats.find((seat) => game.Name[seat] === user);
  const asked = game.otherSeats.find((seat) => game.wait_opnames[seat] === user);
  if (seat) {
    game.POP[seat] = false;
    game.PG[seat] = true;
    game.nameSeat(seat, `Computer${seat}`);
  } else if (asked) {
    const isAwaited = game.wait_opplayers[asked];
    game.wait_opplayers[asked] = false;
    game.wait_opnames[asked] = "";
    if (!isAwaited) return;
  } else if (game.Server) return;
  // At a table for two a watcher sees it at the seat.
  if (game.watch && game.Players === 2) return;
  await ShowOK(win, `${user} ${Translation.t("has left the game")}`, { about: user });
}

/** Somebody asks the host for a computer's seat. */
export async function onJoinRequest(game: CMain, user: string, seat: number, rating: string): Promise<void> {
  const { win } = game;
  closeNewsOf(game, user);
  giveTime(game);
  if (game.watch) {
    game.nameSeat(seat, user);
  } else if (win.lists.ExistInIgnoreList(user)) {
    win.lists.refuse(user);
  } else if (game.wait_opplayers[seat]) {
    tellAnswer(game, seat, false);
  } else {
    game.wait_opnames[seat] = user;
    const isAccepted = await win.stay(isWelcome(game, user, seat, rating));
    await answer(game, seat, user, isAccepted);
  }
}

/** At a table for two the seat is not named. */
const tellAnswer = (game: CMain, seat: number, isAccepted: boolean): void =>
  game.tell(`$|s|${game.Players === 2 ? "" : `${seat}|`}${isAccepted ? 1 : 0}`);

async function answer(game: CMain, seat: number, user: string, isAccepted: boolean): Promise<void> {
  const isGone = game.wait_opnames[seat] !== user;
  if (isAccepted && !isGone) {
    game.admit(seat, user);
    return;
  }
  // By now somebody else may ask for a seat that is not kept: he would be refused.
  if (isGone && game.sitsAtOnce) return;
  tellAnswer(game, seat, false);
  if (isGone) return;
  game.wait_opnames[seat] = "";
  await offerToIgnore(game, user);
}

/** He gets the seat with the next deal. */
export function letWait(game: CMain, seat: number): void {
  tellAnswer(game, seat, true);
  game.POP[seat] = false;
  game.wait_opplayers[seat] = true;
  if (game.Players > 2) SendNamesP(game, seat);
}

/** VIP users choose who plays with them; the others are only told. */
async function isWelcome(game: CMain, user: string, seat: number, rating: string): Promise<boolean> {
  const { win } = game;
  const { users } = win.m_main;
  const computer = `${Translation.t("Would you like to replace the computer")} ( ${game.Name[seat]} )`;
  const question = `${computer} ${Translation.t("with")} ${Translation.t("user")} ${user} / ${Translation.t("Rating")}: ${rating}?`;
  // Who is back, or was invited, needs no "Yes", which an absent host could not give.
  const isExpected = game.last_Name[seat] === user || game.invited.delete(user);
  if (!isExpected && users.isVipPlayer(game.Name[1])) return AskYesNo(win, question, { about: user });
  await ShowOK(win, question, { about: user });
  return true;
}

/** Whoever was refused twice in a row may be a nuisance. */
async function offerToIgnore({ win }: CMain, user: string): Promise<void> {
  const isRefusedAgain = win.m_main.last_refused_user === user;
  win.m_main.last_refused_user = user;
  const question = Translation.t("Do you want to add (username) to your ignore list", { username: user });
  if (isRefusedAgain && (await AskYesNo(win, `${question}?`))) await win.lists.AddToIgnoreList(user);
}

const refusals = new Map([
  ["0", "This user refused to join this play"],
  ["2", "You can't connect to this user"],
]);

/** The host's answer to the own request for a seat. */
export async function onAnswer(game: CMain, answer: string): Promise<void> {
  const { Name, otherSeats, Players, win } = game;
  const refusal = refusals.get(answer);
  if (refusal) await win.tables.sendAway(`${Translation.t(refusal)}!`);
  if (answer !== "1") return;
  // The names follow. Those that an earlier host has told are out of date.
  if (Players > 2) for (const seat of otherSeats) Name[seat] = "";
  // Another host may have told him the same.
  closeNewsOf(game, Name[1]);
  await ShowOK(win, "Please wait for the next deal", { about: Name[1], waits: true });
}
