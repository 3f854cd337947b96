import { accountCommands } from "./commands/account.ts";
import { lobbyCommands } from "./commands/lobby.ts";
import { shopCommands } from "./commands/shop.ts";
import { tableCommands } from "./commands/table.ts";
import type { Session } from "./Session.ts";

/** What clients ask of the server, by the head of the message. */
interface Command {
  /** How many fields it may have. */
  readonly counts: readonly number[];
  /** Who may send it: whoever has logged in when nothing else is said. */
  readonly from?: "anybody" | "lobby" | "table" | "host";
  readonly handle: (session: Session, fields: readonly string[]) => void;
}

export type Commands = Readonly<Record<string, Command>>;

const commands: ReadonlyMap<string, Command> = new Map(
  Object.entries({ ...accountCommands, ...shopCommands, ...lobbyCommands, ...tableCommands }),
);

/** Longer ones come from no client of ours. */
const LONGEST_FIELD = 512;

function maySend(session: Session, { from }: Command): boolean {
  if (from === "anybody") return true;
  if (from === "lobby") return session.account !== undefined && !session.table;
  if (from === "table") return session.table !== undefined;
  if (from === "host") return session.table?.host.session === session;
  return session.account !== undefined;
}

/** Does what a client asks for. False when he may not ask for it, or not so. */
export function obey(session: Session, head: string, fields: readonly string[]): boolean {
  const command = commands.get(head);
  if (!command?.counts.includes(fields.length) || !maySend(session, command)) return false;
  if (fields.some((field) => field === "" || field.length > LONGEST_FIELD)) return false;
  command.handle(session, fields);
  return true;
}
