import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { get, type IncomingMessage } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { buffer } from "node:stream/consumers";
import { brotliDecompressSync } from "node:zlib";
import { afterAll, beforeAll, expect, test } from "vitest";
import { WebSocket } from "ws";
import { startServer } from "./main.ts";

const HASHED = `/index-${"a1".repeat(16)}.js`;
let web: string;
let server: Awaited<ReturnType<typeof startServer>>;

beforeAll(async () => {
  web = await mkdtemp(join(tmpdir(), "web-"));
  await writeFile(join(web, "index.html"), "<p>Cards</p>");
  await writeFile(join(web, HASHED), "play()");
  server = await startServer({ port: 0, web });
});
afterAll(async () => {
  await server.stop();
  await rm(web, { recursive: true });
});

/** Asks for a path just as it is written. */
async function ask(path: string, headers: Record<string, string> = {}) {
  const answer = await new Promise<IncomingMessage>((resolve, fail) =>
    get(server.address, { path, headers }, resolve).on("error", fail),
  );
  return { status: answer.statusCode, headers: answer.headers, body: await buffer(answer) };
}

test("The page is sent compressed, and once only; its hashed files are kept for ever", async () => {
  const page = await ask("/", { "Accept-Encoding": "gzip, br" });
  expect(brotliDecompressSync(page.body).toString()).toBe("<p>Cards</p>");
  expect(page.headers["cache-control"]).toBe("no-cache");
  const again = await ask("/", { "If-None-Match": page.headers.etag ?? "" });
  expect([again.status, again.body.length]).toEqual([304, 0]);
  const script = await ask(HASHED);
  expect(script.body.toString()).toBe("play()");
  expect(script.headers["cache-control"]).toContain("immutable");
});

test("A second server learns that the port is taken", async () => {
  const port = Number(new URL(server.address).port);
  await expect(startServer({ port, web })).rejects.toThrow("EADDRINUSE");
});

test("Pictures are for every site; nothing outside the folders can be had", async () => {
  const picture = await ask("/assets/files_1.0/no_img0.gif");
  expect(picture.headers).toMatchObject({ "content-type": "image/gif", "access-control-allow-origin": "*" });
  const outside = ["/../package.json", "/..%2fpackage.json", "/assets/..%2f..%2fpackage.json", "/%"];
  for (const path of outside) expect((await ask(path)).status, path).toBe(404);
});

test("A sound can be had in parts, as Safari wants it", async () => {
  const address = "/assets/files_1.0/no_img0.gif";
  const whole = await ask(address);
  const size = whole.body.length;
  const parts: [range: string, begin: number, end: number][] = [
    ["bytes=0-1", 0, 2],
    [`bytes=2-${size + 5}`, 2, size],
    ["bytes=5-", 5, size],
  ];
  for (const [Range, begin, end] of parts) {
    const part = await ask(address, { Range });
    expect([part.status, part.headers["content-range"]]).toEqual([206, `bytes ${begin}-${end - 1}/${size}`]);
    expect(part.body).toEqual(whole.body.subarray(begin, end));
  }
  const changed = await ask(address, { Range: "bytes=5-", "If-Range": '"older"' });
  expect([changed.status, changed.body.length]).toEqual([200, size]);
});

test("A client who sends too much loses his own line only", async () => {
  const connect = (path = "/") => new WebSocket(server.address.replace("http", "ws") + path);
  const next = (socket: WebSocket, event: string) =>
    new Promise<string>((resolve) => socket.once(event, (data) => resolve(String(data))));
  const [good, bad] = [connect(), connect()];
  await Promise.all([next(good, "open"), next(bad, "open")]);
  bad.send("x".repeat(20_000));
  expect(await next(bad, "close")).toBe("1009");
  good.send("N|497|English|h5c1|0|-|");
  expect(await next(good, "message")).toBe("P|guest1|");
  expect(await next(connect("/elsewhere"), "error")).toContain("400");
});
