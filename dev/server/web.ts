import { createReadStream } from "node:fs";
import { readdir, readFile, stat } from "node:fs/promises";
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

export const typeOf = (path: string): string => types[extname(path)] ?? "application/octet-stream";

/** The bundler puts a hash into these names: they never change. */
const isHashed = (path: string): boolean => /[.-][\da-f]{32}\./.test(path);
export const FOREVER = "public, max-age=31536000, immutable";

interface PageFile {
  readonly file: string;
  readonly type: string;
  readonly cache: string;
  /** Texts are kept compressed, so that a first visit waits for the line only. */
  readonly packed?: { readonly br: Buffer; readonly gzip: Buffer };
}

async function readFolder(folder: string): Promise<Map<string, PageFile>> {
  const pages = new Map<string, PageFile>();
  const names = await readdir(folder, { recursive: true }).catch(() => []);
  await Promise.all(
    names.map(async (name) => {
      const file = join(folder, name);
      if (!(await stat(file)).isFile()) return;
      const path = `/${relative(folder, file).split(sep).join("/")}`;
      const type = typeOf(path);
      const isText = /text|json|svg/.test(type);
      const content = isText ? await readFile(file) : undefined;
      pages.set(path, {
        file,
        type,
        cache: isHashed(path) ? FOREVER : "no-cache",
        packed: content && {
          br: await promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
          gzip: await promisify(gzip)(content),
        },
      });
    }),
  );
  return pages;
}

/** Serves the built web page. Only files that were there at the start can be asked for. */
export async function webPage(
  folder: string,
): Promise<(path: string, request: IncomingMessage, response: ServerResponse) => boolean> {
  const pages = await readFolder(folder);
  return (path, request, response) => {
    const page = pages.get(path === "/" ? "/index.html" : path);
    if (!page) return false;
    const accepted = request.headers["accept-encoding"] ?? "";
    const encoding = (["br", "gzip"] as const).find((name) => page.packed && accepted.includes(name));
    response.setHeader("Content-Type", page.type);
    response.setHeader("Cache-Control", page.cache);
    if (encoding && page.packed) {
      response.setHeader("Content-Encoding", encoding);
      response.end(page.packed[encoding]);
    } else {
      createReadStream(page.file).pipe(response);
    }
    return true;
  };
}
