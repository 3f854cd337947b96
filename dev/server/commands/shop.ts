import { addVipDays, vipMinutes } from "../accounts.ts";
import type { Commands } from "../commands.ts";

export const prices = { kick: 100, vip: 5000, deleteResults: 2000 };
const VIP_DAYS = 30;

/** What costs chips: the price is the server's own, whatever the client names. */
export const shopCommands: Commands = {
  "*P": {
    counts: [2],
    from: "table",
    handle: (session, [, reason]) => {
      const [, user] = /^kick user: ([\w-]+)$/.exec(reason) ?? [];
      if (user) session.buy(prices.kick, () => (session.paidKick = user));
    },
  },
  "*Q": {
    counts: [1],
    handle: (session, [game]) => {
      session.buy(prices.deleteResults, ({ ratings }) => ratings.delete(game));
    },
  },
  "*R": {
    counts: [1],
    handle: (session) => {
      const { account } = session;
      if (account && session.buy(prices.vip, () => addVipDays(account, VIP_DAYS)))
        session.send("L", String(vipMinutes(account)));
    },
  },
  "*O": {
    counts: [2],
    handle: (session, [game]) => {
      const { lobby, tournaments } = session.server;
      const tournament = tournaments.get(game);
      if (tournament && session.buy(tournament.price, (account) => tournament.restart(account)))
        lobby.renewTournament(session, game);
    },
  },
};
