import { pageQuery } from "../platform/device";
import { isLoopback } from "../platform/loopback.ts";
import { gameServer, trustedServers } from "../platform/manifest";

/** "host" or "host:port", without anything else that an address can hold. */
function hostOf(server: string): string | undefined {
  const [, host, port = "443"] = /^(\[[\da-f:]+\]|[\w.-]+)(?::(\d{1,5}))?$/i.exec(server) ?? [];
  return Number(port) < 65_536 ? host?.toLowerCase() : undefined;
}

/**
 * The address of the game server's socket. A page may name another server in its query, and whoever
 * writes the link decides who gets the password: only hosts that the build trusts count.
 */
export function serverAddress(): string {
  const asked = pageQuery().getAll("server");
  const named = asked.length > 1 && asked[0] === "" ? "localhost:443" : (asked[0] ?? "");
  const host = hostOf(named);
  const trusted =
    host !== undefined && (isLoopback(host) || host === hostOf(gameServer) || trustedServers.includes(host));
  const server = trusted ? named : gameServer;
  return `${isLoopback(hostOf(server) ?? "") ? "ws" : "wss"}://${server}`;
}
