import { chat } from "../chat.ts";
import type { Commands } from "../commands.ts";
import type { Session } from "../Session.ts";

const leave = (session: Session): void => session.table?.leave(session);
const takeNote = (): void => {};

export const tableCommands: Commands = {
  F: { counts: [0], from: "host", handle: ({ table }) => table?.start() },
  C: { counts: [2], from: "host", handle: ({ table }, [seat, user]) => table?.seat(Number(seat), user) },
  G: { counts: [0], from: "host", handle: takeNote },
  L: { counts: [0], from: "table", handle: takeNote },
  X: { counts: [1], from: "table", handle: (session) => session.table?.endDeal(session) },
  R: { counts: [0], from: "table", handle: (session) => session.table?.ready(session) },
  K: { counts: [1], from: "table", handle: (session, [line]) => chat(session, line) },
  "*A": { counts: [1], from: "table", handle: (session) => session.table?.pause(session) },
  "*F": { counts: [0], handle: leave },
  "*H": { counts: [0], handle: leave },

  "*G": { counts: [1], from: "host", handle: ({ table }, [user]) => table?.invite(user) },
  "*E": {
    counts: [1],
    from: "host",
    handle: ({ table }, [flag]) => {
      if (table && flag === "1") table.password = "-";
      if (table && (flag === "3" || flag === "4")) table.mayWatch = flag === "3";
    },
  },
  "*I": {
    counts: [1],
    from: "host",
    handle: ({ table }, [password]) => {
      if (table) table.password = password;
    },
  },
};
