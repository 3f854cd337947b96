/** Chat lines that do something carry one of these, with a user's name behind it. */
type Command = "(kick) " | "(chatoff) " | "(chaton) ";

/** The user whom a line's command is about; nothing when the line has no such command. */
export function findTarget(command: Command, line: string): string | undefined {
  const at = line.indexOf(command);
  return at < 0 ? undefined : line.slice(at + command.length);
}
