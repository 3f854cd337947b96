import type { Socket, SocketEvents } from "./socket";

export type { Socket, SocketEvents };

type Server = (events: SocketEvents, address: string) => Socket;

let server: Server | undefined;

/** Decides who answers the sockets opened from now on; without a server they never open. */
export function setServer(next: Server | undefined): void {
  server = next;
}

export function openSocket(address: string, events: SocketEvents): Socket {
  return server?.(events, address) ?? { send: () => {}, close: events.close };
}
