/** The development server: the page, its pictures and sounds and the game protocol on one port. */
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { fileURLToPath } from "node:url";
import { WebSocketServer } from "ws";
import { drawAsset } from "../assets/assets.ts";
import { GameServer } from "./GameServer.ts";
import { FOREVER, typeOf, webPage } from "./web.ts";

const env: Readonly<Record<string, string | undefined>> = process.env;
const WEB = fileURLToPath(new URL("../../dist/web", import.meta.url));

/** Users for trying the game; the first one is a VIP. Their password is a setting. */
const users = ["ann", "bob", "cid"];

/** Clients send short lines; only a host's snapshot is longer. */
const LONGEST_MESSAGE = 16_384;
/** Who misses two pings has gone. */
const PING = 10_000;

interface Options {
  /** 0 takes any free port. */
  readonly port?: number;
  readonly host?: string;
  /** Where the built page lies. */
  readonly web?: string;
  readonly log?: (text: string) => void;
}

async function sendAsset(path: string, response: ServerResponse): Promise<void> {
  const asset = await drawAsset(path);
  if (!asset) {
    response.writeHead(404).end();
    return;
  }
  // A phone or the bundler loads them from another address.
  response.setHeader("Access-Control-Allow-Origin", "*");
  response.setHeader("Content-Type", typeOf(path));
  response.setHeader("Cache-Control", FOREVER);
  response.end(asset);
}

function pathOf(request: IncomingMessage): string {
  try {
    return decodeURIComponent(new URL(request.url ?? "/", "http://localhost").pathname);
  } catch {
    return "";
  }
}

export async function startServer({ port = 8484, host = "localhost", web = WEB, log }: Options = {}) {
  const password = env.DEMO_PASSWORD ?? "demo";
  const games = new GameServer({ log, users: Object.fromEntries(users.map((name) => [name, password])) });
  const page = await webPage(web);

  const server = createServer((request, response) => {
    const path = pathOf(request);
    if (page(path, request, response)) return;
    if (path.startsWith("/assets/")) {
      sendAsset(path.slice("/assets/".length), response).catch((error: unknown) => {
        console.error(`Drawing ${path}`, error);
        response.writeHead(500).end();
      });
      return;
    }
    response.writeHead(404).end();
  });

  const sockets = new WebSocketServer({ server, maxPayload: LONGEST_MESSAGE });
  sockets.on("connection", (socket) => {
    const session = games.connect({
      send: (text) => socket.send(text),
      close: () => socket.close(),
    });
    let missed = 0;
    const pings = setInterval(() => {
      if (missed++ < 2) socket.ping();
      else socket.terminate();
    }, PING);
    socket.on("pong", () => (missed = 0));
    socket.on("message", (data, isBinary) => {
      if (!isBinary && Buffer.isBuffer(data)) session.receive(data.toString());
    });
    socket.on("error", (error) => log?.(`${session.name}: ${error.message}`));
    socket.on("close", () => {
      clearInterval(pings);
      session.closed();
    });
  });

  await new Promise<void>((ready, fail) => server.once("error", fail).listen(port, host, ready));
  return {
    address: `http://${host}:${(server.address() as AddressInfo).port}`,
    games,
    stop: async (): Promise<void> => {
      games.stop();
      for (const socket of sockets.clients) socket.terminate();
      server.closeAllConnections();
      await new Promise((stopped) => server.close(stopped));
    },
  };
}

if (import.meta.main) {
  const { address } = await startServer({
    port: Number(env.PORT ?? 8484),
    host: env.HOST,
    web: env.WEB_FOLDER,
    log: (text) => console.log(text),
  });
  console.log(
    `\nPlay at ${address}\nUsers for trying the online games: ${users.join(", ")}; password: ${env.DEMO_PASSWORD ? "your setting" : "demo"}\n`,
  );
}
