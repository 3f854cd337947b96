import type { Session } from "./Session.ts";

const LONGEST_LINE = 300;

/** Passes a line on to the others at the table, and does what a VIP player orders with it. */
export function chat(session: Session, typed: string): void {
  const { table, name } = session;
  const sender = table?.person(session);
  if (!table || !sender || sender.isMuted || !session.news.allows()) return;
  // The client writes a name before the line; who it is, the server knows better.
  const text = typed.replace(/^\S+ : /, "");
  table.tellOthers(sender, `${name} : ${text}`.slice(0, LONGEST_LINE), "newcomer");

  const [, order, user] = /\((kick|chaton|chatoff)\) ([\w-]+)/.exec(text) ?? [];
  const target = table.with("player", "watcher").find((person) => person.name === user);
  if (!target || target === sender || session.level !== "VIP" || sender.role !== "player") return;
  if (order === "kick") {
    const isPaid = target.session.level !== "VIP" && session.paidKick === user;
    if (target.role === "player" && !isPaid) return;
    if (target.role === "player") session.paidKick = undefined;
    table.kick(target);
  } else if (target.role === "watcher") {
    target.isMuted = order === "chatoff";
    target.session.send("*M", target.isMuted ? "0" : "1");
  }
}
