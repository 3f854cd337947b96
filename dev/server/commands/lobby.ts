import type { Commands } from "../commands.ts";

export const lobbyCommands: Commands = {
  E: { counts: [1], from: "lobby", handle: (session, [game]) => session.server.lobby.open(session, game) },
  V: {
    counts: [2],
    from: "lobby",
    handle: (session, [game, room]) => session.server.lobby.listTables(session, game, room),
  },
  U: {
    counts: [1],
    handle: (session, [owner]) => {
      const table = session.server.lobby.findTable(owner);
      if (table) session.send("W", table.names.join(", "));
    },
  },
  // Some games send their type before the last two.
  B: {
    counts: [5, 6],
    from: "lobby",
    handle: (session, [game, password, mayWatch, ...rest]) =>
      session.server.lobby.create(session, game, {
        password,
        mayWatch: mayWatch === "1",
        type: rest.length === 3 ? rest[0] : "-",
        isInTournament: rest.at(-2) === "1",
      }),
  },
  O: {
    counts: [4],
    from: "lobby",
    handle: (session, [owner, password, tournament]) =>
      session.server.lobby.enter(session, owner, (table) =>
        table.join(session, password, tournament === "1"),
      ),
  },
  P: {
    counts: [2],
    from: "lobby",
    handle: (session, [owner, password]) =>
      session.server.lobby.enter(session, owner, (table) => table.watch(session, password)),
  },
};
