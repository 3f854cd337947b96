import type { Server } from "node:http";
import { WebSocketServer } from "ws";
import type { GameServer } from "./GameServer.ts";

/** Clients send short lines; only a host's snapshot is longer. */
const LONGEST_MESSAGE = 16_384;
/** A client that takes in nothing any more has this much waiting for it. */
const LONGEST_QUEUE = 1_048_576;
/** Who misses two pings has gone. */
const PING = 10_000;

/** Carries the game protocol. Whatever is wrong with a client ends its own socket and no other. */
export function openSockets(server: Server, games: GameServer): WebSocketServer {
  const sockets = new WebSocketServer({ server, path: "/", maxPayload: LONGEST_MESSAGE });
  sockets.on("connection", (socket, { socket: line }) => {
    const session = games.connect({
      send: (text) => {
        // With thousands in the lobby each write counts: what is said at once goes out as one.
        if (line.writableCorked === 0) {
          line.cork();
          setImmediate(() => line.uncork());
        }
        if (socket.bufferedAmount < LONGEST_QUEUE) socket.send(text);
        else socket.terminate();
      },
      close: () => socket.close(),
    });
    let missed = 0;
    const pings = setInterval(() => {
      if (missed++ < 2) socket.ping();
      else socket.terminate();
    }, PING);
    socket.on("pong", () => (missed = 0));
    socket.on("message", (data, isBinary) => {
      if (isBinary || !Buffer.isBuffer(data)) return;
      try {
        session.receive(data.toString());
      } catch (error) {
        console.error(`Taking a message of ${session.name}`, error);
        socket.terminate();
      }
    });
    socket.on("error", ({ message }) => session.log(`has a broken connection: ${message}`));
    socket.on("close", () => {
      clearInterval(pings);
      session.closed();
    });
  });
  return sockets;
}
