/** The development server: the page, its pictures and sounds and the game protocol on one port. */
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { fileURLToPath } from "node:url";
import { GameServer } from "./GameServer.ts";
import { identityProviders } from "./identityProviders.ts";
import { openSockets } from "./sockets.ts";
import { pageOf, readPages, sendPage } from "./web.ts";

const env: Readonly<Record<string, string | undefined>> = process.env;
const WEB = fileURLToPath(new URL("../../dist/web", import.meta.url));

/** Users for trying the game; the first one is a VIP. Their password is a setting. */
const users = ["ann", "bob", "cid"];

/**
 * No visit waits for a changed drawing. A browser that has asked for one in vain forgets the old one, too: asked more
 * often than once a day, a game that goes on without a network would lose its cards.
 */
const PICTURES = "public, max-age=86400, stale-while-revalidate=604800";

/** Help, news and the shop are pages of the site, which is not here. */
const NO_SITE = `<!doctype html><meta name="viewport" content="width=device-width"><title>No such page</title>
<body style="font: 18px sans-serif; margin: 15vh auto; max-width: 30em; padding: 1em">
<h1>No such page</h1>The development server has the games only, not the site around them.`;

interface Options {
  /** 0 takes any free port. */
  readonly port?: number;
  readonly host?: string;
  /** Where the built page lies. */
  readonly web?: string;
  readonly log?: (text: string) => void;
}

/** Loads what draws the pictures and sounds; the games go on without them. */
const loadArtist = () =>
  import("../assets/assets.ts").catch((error: unknown) => {
    console.error("There are no pictures and sounds", error);
    return undefined;
  });

async function sendAsset(
  artist: ReturnType<typeof loadArtist>,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const asset = await (await artist)?.drawAsset(path);
  // A phone or the bundler loads them from another address.
  response.setHeader("Access-Control-Allow-Origin", "*");
  if (asset) sendPage(request, response, pageOf(path, asset, PICTURES));
  else response.writeHead(404).end();
}

/** Answers to a sign-in page are short. */
const LONGEST_BODY = 16_384;

async function bodyOf(request: IncomingMessage): Promise<string> {
  let body = "";
  for await (const part of request.setEncoding("utf8")) {
    body += part;
    if (body.length > LONGEST_BODY) throw new Error("The body is too long");
  }
  return body;
}

/** Lets the providers answer, which know nothing of sockets. */
async function signIn(
  providers: (request: Request) => Promise<Response>,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { method, headers, url } = request;
  const body = method === "POST" ? await bodyOf(request) : undefined;
  const Authorization = headers.authorization ?? "";
  const answer = await providers(
    new Request(`http://${headers.host}${url}`, { method, headers: { Authorization }, body }),
  );
  response.writeHead(answer.status, {
    ...Object.fromEntries(answer.headers),
    // The bundler shows the page under another address.
    "Access-Control-Allow-Origin": "*",
    "Access-Control-Allow-Headers": "Authorization",
  });
  response.end(await answer.text());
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
  const pages = await readPages(web);
  const artist = loadArtist();
  const providers = identityProviders();

  /** What answers below a folder of its own. */
  const routes: Readonly<
    Record<string, (path: string, request: IncomingMessage, response: ServerResponse) => Promise<void>>
  > = {
    "/assets/": (path, request, response) => sendAsset(artist, path, request, response),
    "/sign-in/": (_, request, response) => signIn(providers, request, response),
  };

  const server = createServer((request, response) => {
    const path = pathOf(request);
    const page = pages.get(path);
    const folder = Object.keys(routes).find((begin) => path.startsWith(begin));
    if (page) sendPage(request, response, page);
    else if (!folder) response.writeHead(404, { "Content-Type": "text/html" }).end(NO_SITE);
    else
      routes[folder](path.slice(folder.length), request, response).catch((error: unknown) => {
        console.error(`Answering ${path}`, error);
        if (!response.headersSent) response.writeHead(500);
        response.end();
      });
  });

  await new Promise<void>((ready, fail) => server.once("error", fail).listen(port, host, ready));
  const sockets = openSockets(server, games);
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
  const port = Number(env.PORT ?? 8484);
  const { address } = await startServer({
    port,
    host: env.HOST,
    web: env.WEB_FOLDER,
    log: (text) => console.log(text),
  }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== "EADDRINUSE") throw error;
    console.error(`\nPort ${port} is taken, perhaps by this server. The variable PORT names another one.\n`);
    process.exit(1);
  });
  console.log(
    `\nPlay at ${address}\nUsers for trying the online games: ${users.join(", ")}; password: ${env.DEMO_PASSWORD ? "your setting" : "demo"}\n`,
  );
}
