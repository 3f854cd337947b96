import { type Account, isPassword, isUserName } from "../accounts.ts";
import type { Commands } from "../commands.ts";
import type { Session } from "../Session.ts";

const CREATED = "0";
const TAKEN = "1";
const REFUSED = "2";

/** The new password by which a user deletes his account. */
const DELETE_ACCOUNT = "removed_acct?";

export const ONLINE_VERSION = "497";

/** Tells an old client that it has to be renewed. */
function isCurrent(session: Session, version: string): boolean {
  if (Number(version) >= Number(ONLINE_VERSION)) return true;
  session.send("*L");
  return false;
}

const fullName = (first: string, last: string): string =>
  [first, last].filter((name) => name !== "-").join(" ") || "-";

/** Adds somebody to a list of the user's, or takes him off. */
const changeList =
  (listOf: (account: Account) => Set<string>) =>
  (session: Session, [change, user]: readonly string[]): void => {
    if (!session.account) return;
    const list = listOf(session.account);
    const name = session.server.accounts.find(user)?.name;
    if (change === "-") list.delete(name ?? user);
    if (change !== "+") return;
    if (name) list.add(name);
    session.send("*R", name ? "1" : "0", name ?? user);
  };

export const accountCommands: Commands = {
  A: {
    counts: [7],
    from: "anybody",
    handle: (session, [user, password, version, language, device]) => {
      const { accounts } = session.server;
      const account = accounts.find(user);
      if (!isCurrent(session, version)) return;
      if (account && accounts.hasPassword(account, password)) {
        session.login(account, language, device);
      } else {
        session.send("B");
        session.countWrongPassword();
      }
    },
  },
  N: {
    counts: [5],
    from: "anybody",
    handle: (session, [version, language, device]) => {
      if (isCurrent(session, version)) session.login(session.server.accounts.guest(), language, device);
    },
  },
  "*S": {
    counts: [17],
    from: "anybody",
    handle: (session, [email, first, last, picture, uid, , , version, language, device]) => {
      if (!isCurrent(session, version)) return;
      if (uid === "-") {
        session.send("B");
        return;
      }
      const account = session.server.accounts.ofProvider(uid, email);
      account.fullName = fullName(first, last);
      account.picture = picture;
      session.login(account, language, device);
    },
  },
  I: {
    counts: [12],
    from: "anybody",
    handle: (session, [first, last, email, user, password]) => {
      const { accounts } = session.server;
      if (!isUserName(user) || !isPassword(password) || !email.includes("@")) {
        session.send("M", REFUSED);
        return;
      }
      const account = accounts.register(user, password);
      if (account) account.fullName = fullName(first, last);
      session.send("M", account ? CREATED : TAKEN);
      session.server.lobby.tellCounts();
    },
  },
  D: { counts: [0], handle: (session) => session.logout() },
  J: { counts: [1], handle: (session, [time]) => session.send("H", time) },
  Y: { counts: [1], from: "anybody", handle: (session, [text]) => session.log(`reports: ${text}`) },
  S: {
    counts: [3],
    handle: (session, [old, password, again]) => {
      const { account, server } = session;
      const { accounts } = server;
      if (!account || password !== again) return;
      if (!accounts.hasPassword(account, old)) {
        session.countWrongPassword();
      } else if (password === DELETE_ACCOUNT) {
        session.logout();
        accounts.remove(account);
      } else if (isPassword(password)) accounts.setPassword(account, password);
    },
  },
  Z: {
    counts: [1],
    handle: (session, [user]) => {
      session.table?.asksFor(session, user);
      const account = session.server.accounts.find(user);
      if (account) session.sendRating(account);
    },
  },
  "*B": {
    counts: [1],
    handle: (session, [user]) => {
      const account = session.server.accounts.find(user);
      if (account) session.sendDetails(account);
    },
  },
  "*M": { counts: [2], handle: changeList(({ ignored }) => ignored) },
  "*N": { counts: [2], handle: changeList(({ friends }) => friends) },
};
