/** What the app uses of a WebSocket. */
export interface Socket {
  send(text: string): void;
  close(): void;
}

export interface SocketEvents {
  readonly open: () => void;
  readonly message: (text: string) => void;
  readonly close: () => void;
}

export function openSocket(address: string, events: SocketEvents): Socket {
  const socket = new WebSocket(address);
  socket.onopen = events.open;
  socket.onmessage = ({ data }) => {
    if (typeof data === "string") events.message(data);
  };
  socket.onclose = events.close;
  return {
    // A socket that is still connecting would throw; the callers send only once it is open.
    send: (text) => {
      if (socket.readyState === WebSocket.OPEN) socket.send(text);
    },
    close: () => socket.close(),
  };
}
