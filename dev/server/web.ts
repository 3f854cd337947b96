import { createHash } from "node:crypto";
import { readdir, readFile } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join, relative, sep } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";

const types: Readonly<Record<string, string>> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".css": "text/css",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".gif": "image/gif",
  ".jpg": "image/jpeg",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".mp3": "audio/mpeg",
};

interface Page {
  readonly content: Uint8Array;
  readonly type: string;
  readonly cache: string;
  /** Changes with the content. */
  readonly tag: string;
  /** Texts are kept compressed, so that a first visit waits for the line only. */
  readonly packed?: { readonly br: Buffer; readonly gzip: Buffer };
}

/** Something to send, with how long a browser may keep it without asking. */
export const pageOf = (path: string, content: Uint8Array, cache: string): Page => ({
  content,
  type: types[extname(path)] ?? "application/octet-stream",
  cache,
  tag: `"${createHash("sha256").update(content).digest("base64url")}"`,
});

/** What a browser asks for of it, from the first byte to the last; nothing when it wants the whole. */
function partOf({ headers }: IncomingMessage, { content, tag }: Page): readonly [number, number] | undefined {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? "") ?? [];
  const part = [Number(first), Math.min(Number(last || Infinity), content.length - 1)] as const;
  // It may hold the beginning of an older one.
  return part[0] <= part[1] && (headers["if-range"] ?? tag) === tag ? part : undefined;
}

export function sendPage(request: IncomingMessage, response: ServerResponse, page: Page): void {
  response.setHeader("Cache-Control", page.cache);
  response.setHeader("ETag", page.tag);
  if (request.headers["if-none-match"] === page.tag) {
    response.writeHead(304).end();
    return;
  }
  response.setHeader("Content-Type", page.type);
  const { packed } = page;
  const accepted = request.headers["accept-encoding"] ?? "";
  const encoding = packed && (["br", "gzip"] as const).find((name) => accepted.includes(name));
  if (packed) response.setHeader("Vary", "Accept-Encoding");
  if (encoding) response.setHeader("Content-Encoding", encoding);
  // Safari and iPhones play a sound only from a server that sends parts of it.
  const part = packed ? undefined : partOf(request, page);
  if (!part) {
    response.end(encoding ? packed[encoding] : page.content);
    return;
  }
  const [first, last] = part;
  response.statusCode = 206;
  response.setHeader("Content-Range", `bytes ${first}-${last}/${page.content.length}`);
  response.end(page.content.subarray(first, last + 1));
}

/** The bundler puts a hash into these names: they never change. */
const isHashed = (path: string): boolean => /[.-][\da-f]{32}\./.test(path);
const FOREVER = "public, max-age=31536000, immutable";

async function readPage(file: string): Promise<Page> {
  const content = await readFile(file);
  const page = pageOf(file, content, isHashed(file) ? FOREVER : "no-cache");
  if (!/text|json|svg/.test(page.type)) return page;
  const params = { [constants.BROTLI_PARAM_QUALITY]: 9 };
  const [br, gzipped] = await Promise.all([
    promisify(brotliCompress)(content, { params }),
    promisify(gzip)(content),
  ]);
  return { ...page, packed: { br, gzip: gzipped } };
}

/** Reads the built web page. Only what was there at the start can be asked for. */
export async function readPages(folder: string): Promise<ReadonlyMap<string, Page>> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch((error: unknown) => {
    console.error("There is no web page yet: npm run build:web makes it.", error);
    return [];
  });
  const files = entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
  const pages = new Map(
    await Promise.all(
      files.map(
        async (file) => [`/${relative(folder, file).split(sep).join("/")}`, await readPage(file)] as const,
      ),
    ),
  );
  const start = pages.get("/index.html");
  return start ? pages.set("/", start) : pages;
}
