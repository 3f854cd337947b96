import { onlineWindow, pass } from "../../app/testWindow.ts";

interface Room {
  readonly name?: string;
  readonly tournament?: string;
  readonly access?: string;
  readonly password?: string;
  readonly watch?: string;
  readonly game?: string;
}

/** What the server says of a room. */
export function roomText({
  name = "General Room",
  tournament = "NONE",
  access = "GUEST",
  password = "GUEST",
  watch = "GUEST",
  game = "Belote 4 Players",
}: Room = {}): string {
  return `*|E|${name}|${tournament}|NONE|${access}|-|GUEST|GUEST|${password}|${watch}|-|1|2|${game}|-|`;
}

interface Table {
  readonly owner?: string;
  readonly game?: string;
  readonly players?: string;
  readonly watch?: string;
  readonly password?: string;
  readonly room?: string;
  readonly type?: string;
}

/** What the server says of a table: "C" for a new one, "D" for one that has changed. */
export function tableText(
  head: "C" | "D",
  {
    owner = "bob",
    game = "Belote 4 Players",
    players = "2/4",
    watch = "1",
    password = "0",
    room = "General Room",
    type = "-",
  }: Table = {},
): string {
  return `${head}|${owner}|${game}|${players}|Wait|1480|${watch}|${password}|${room}|cid|${type}|`;
}

/** "ann" in the lobby of a game, with these rooms. */
export async function inLobby({
  level = "VIP",
  game = "Belote 4 Players",
  rooms = [{}] as readonly Room[],
} = {}) {
  const test = await onlineWindow(level);
  const lobby = test.win.m_dbo;
  lobby.OnSelchangeFilterGame(game);
  await pass();
  await test.server.send(rooms.map((room) => roomText({ game, ...room })).join(""));
  test.server.take();
  return { ...test, lobby };
}
