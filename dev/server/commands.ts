import { type Account, isUserName, vipMinutes } from "./accounts.ts";
import { prices } from "./GameServer.ts";
import { findTournament } from "./rooms.ts";
import type { Session } from "./Session.ts";

interface Command {
  /** How many fields it may have. */
  readonly counts: readonly number[];
  readonly handle: (session: Session, fields: readonly string[]) => void;
  /** It needs no login. */
  readonly isOpen?: boolean;
}

const REGISTERED = { created: "0", taken: "1", refused: "2" };
const NO_TOURNAMENT = ["-", "0", "1", "0", "-"];
/** The new password by which a user deletes his account. */
const DELETE_ACCOUNT = "removed_acct?";
const VIP_DAYS = 30;

function sendTournament(session: Session, game: string): void {
  const tournament = findTournament(game);
  const fields = tournament
    ? [tournament.name, String(tournament.price), tournament.free, "12", "5"]
    : NO_TOURNAMENT;
  session.send("*", "F", ...fields);
}

/** The lists of a user: one of them is named by the command. */
const changeList =
  (listOf: (account: Account) => Set<string>) =>
  (session: Session, [change, user]: readonly string[]): void => {
    if (!session.account) return;
    const list = listOf(session.account);
    if (change === "-") {
      list.delete(user);
      return;
    }
    const found = session.server.accounts.find(user);
    if (found) list.add(found.name);
    session.send("*", "R", found ? "1" : "0", found?.name ?? user);
  };

export const commands: ReadonlyMap<string, Command> = new Map<string, Command>([
  [
    "A",
    {
      counts: [7],
      isOpen: true,
      handle: (session, [user, password, version, language, device]) => {
        const { server } = session;
        const account = server.accounts.find(user);
        if (!account || !server.accounts.hasPassword(account, password)) session.send("B");
        else server.login(session, account, version, device, language);
      },
    },
  ],
  [
    "N",
    {
      counts: [5],
      isOpen: true,
      handle: (session, [version, language, device]) =>
        session.server.login(session, session.server.accounts.guest(), version, device, language),
    },
  ],
  [
    "I",
    {
      counts: [12],
      isOpen: true,
      handle: (session, [first, last, email, user, password]) => {
        const { accounts } = session.server;
        const isSound = isUserName(user) && /^[\w-]{3,12}$/.test(password) && email.includes("@");
        const account = isSound ? accounts.register(user, password) : undefined;
        if (account) account.fullName = [first, last].filter((name) => name !== "-").join(" ") || "-";
        const { created, taken, refused } = REGISTERED;
        session.send("M", account ? created : isSound ? taken : refused);
      },
    },
  ],
  ["D", { counts: [0], handle: (session) => session.closed() }],
  ["J", { counts: [1], handle: (session, [time]) => session.send("H", time.slice(0, 20)) }],
  [
    "Y",
    {
      counts: [1],
      isOpen: true,
      handle: (session, [text]) => session.server.log(`${session.name} reports: ${text}`),
    },
  ],
  [
    "Z",
    {
      counts: [1],
      handle: (session, [user]) => {
        const account = session.server.accounts.find(user);
        if (account) session.sendRating(account);
      },
    },
  ],
  [
    "S",
    {
      counts: [3],
      handle: (session, [old, password, again]) => {
        const { accounts } = session.server;
        const { account } = session;
        if (!account || account.isGuest || password !== again || !accounts.hasPassword(account, old)) return;
        if (password === DELETE_ACCOUNT) accounts.remove(account);
        else accounts.setPassword(account, password);
      },
    },
  ],

  // Lobby
  [
    "E",
    {
      counts: [1],
      handle: (session, [game]) => {
        session.lobby = { game, room: session.room };
        session.server.sendRooms(session, game);
        if (session.account) {
          session.sendRating(session.account);
          session.send("L", String(vipMinutes(session.account)));
        }
        sendTournament(session, game);
        session.server.sendCounts(session);
      },
    },
  ],
  [
    "V",
    {
      counts: [2],
      handle: (session, [game, room]) => {
        session.lobby = { game, room };
        session.room = room;
        for (const table of session.server.tables(game, room)) session.send("C", ...table.row);
      },
    },
  ],
  [
    "U",
    {
      counts: [1],
      handle: (session, [owner]) => {
        const table = session.server.findTable(owner);
        if (table) session.send("W", table.names.join(", "));
      },
    },
  ],

  // Tables
  [
    "B",
    {
      counts: [5, 6],
      handle: (session, [game, password, watch, ...rest]) => {
        const type = rest.length === 3 ? rest[0] : "-";
        if (session.table || !session.server.create(session, game, password, watch === "1", type))
          session.send("O");
      },
    },
  ],
  [
    "O",
    {
      counts: [4],
      handle: (session, [owner, password]) => session.server.enter(session, owner, password, "join"),
    },
  ],
  [
    "P",
    {
      counts: [2],
      handle: (session, [owner, password]) => session.server.enter(session, owner, password, "watch"),
    },
  ],
  ["F", { counts: [0], handle: (session) => ownTable(session)?.start() }],
  ["C", { counts: [2], handle: (session, [seat, user]) => ownTable(session)?.seat(Number(seat), user) }],
  ["G", { counts: [0], handle: () => {} }],
  ["R", { counts: [0], handle: (session) => session.table?.ready(session) }],
  ["L", { counts: [0], handle: () => {} }],
  ["X", { counts: [1], handle: () => {} }],
  ["K", { counts: [1], handle: (session, [line]) => chat(session, line) }],
]);

/** The table that this client hosts. */
const ownTable = (session: Session) => (session.table?.host.session === session ? session.table : undefined);

const LONGEST_LINE = 300;

function chat(session: Session, typed: string): void {
  const { table } = session;
  const sender = table?.person(session);
  if (!table || !sender || sender.isMuted) return;
  const text = typed.replace(/^\S+ : /, "");
  table.tellOthers(sender, `${session.name} : ${text}`.slice(0, LONGEST_LINE));
  if (session.level !== "VIP" || sender.role !== "player") return;
  const [, order, user] = /\((kick|chaton|chatoff)\) ([\w-]+)/.exec(text) ?? [];
  const target = table.people().find((person) => person.session.name === user);
  if (!target) return;
  if (order !== "kick") {
    if (target.role !== "watcher") return;
    target.isMuted = order === "chatoff";
    target.session.send("*", "M", target.isMuted ? "0" : "1");
    return;
  }
  const mayKick = target.role === "watcher" || (target.session.level !== "VIP" && session.hasPaidKick);
  if (!mayKick) return;
  if (target.role !== "watcher") session.hasPaidKick = false;
  table.leave(target.session);
  target.session.send("*", "I");
}

const leaveTable = (session: Session): void => session.table?.leave(session);

export const starCommands: ReadonlyMap<string, Command> = new Map<string, Command>([
  [
    "S",
    {
      counts: [17],
      isOpen: true,
      handle: (session, fields) => {
        const [email, first, last, picture, uid, , , version, language, device] = fields;
        if (uid === "-") {
          session.send("B");
          return;
        }
        const account = session.server.accounts.ofProvider(uid, email);
        account.fullName = [first, last].filter((name) => name !== "-").join(" ") || "-";
        account.picture = picture;
        session.server.login(session, account, version, device, language);
      },
    },
  ],
  [
    "B",
    {
      counts: [1],
      handle: (session, [user]) => {
        const account = session.server.accounts.find(user);
        if (account) session.sendDetails(account);
      },
    },
  ],
  ["M", { counts: [2], handle: changeList(({ ignored }) => ignored) }],
  ["N", { counts: [2], handle: changeList(({ friends }) => friends) }],

  // What costs chips
  [
    "P",
    {
      counts: [1, 2],
      handle: (session) => {
        if (!session.pay(prices.kick)) return;
        session.hasPaidKick = true;
        session.sendAccount();
      },
    },
  ],
  [
    "Q",
    {
      counts: [1],
      handle: (session, [game]) => {
        if (!session.pay(prices.deleteResults)) return;
        session.account?.ratings.delete(game);
        session.sendAccount();
      },
    },
  ],
  ["R", { counts: [1], handle: (session) => session.buyVip(VIP_DAYS, prices.vip) }],
  [
    "O",
    {
      counts: [2],
      handle: (session, [game]) => {
        const tournament = findTournament(game);
        if (!tournament || !session.pay(tournament.price)) return;
        session.sendAccount();
        sendTournament(session, game);
      },
    },
  ],

  // At a table
  ["F", { counts: [0], handle: leaveTable }],
  ["H", { counts: [0], handle: leaveTable }],
  [
    "A",
    {
      counts: [1],
      handle: (session) => {
        for (const person of session.table?.people() ?? [])
          if (person.session !== session && person.role !== "candidate")
            person.session.send("*", "C", session.name);
      },
    },
  ],
  [
    "G",
    {
      counts: [1],
      handle: (session, [user]) => {
        const table = ownTable(session);
        const watcher = table
          ?.people()
          .find((person) => person.session.name === user && person.role === "watcher");
        watcher?.session.send("*", "K", session.name, session.name);
      },
    },
  ],
  [
    "E",
    {
      counts: [1],
      handle: (session, [flag]) => {
        const table = ownTable(session);
        if (!table) return;
        if (flag === "1") table.password = "-";
        if (flag === "3" || flag === "4") table.mayWatch = flag === "3";
        table.changed();
      },
    },
  ],
  [
    "I",
    {
      counts: [1],
      handle: (session, [password]) => {
        const table = ownTable(session);
        if (!table) return;
        table.password = password;
        table.changed();
      },
    },
  ],
]);
