declare global {
  interface Navigator {
    /** Only Safari has it. */
    readonly audioSession?: { type: string };
  }
}

// The music that the user hears beside it goes on, and a silenced iPhone stays silent, as in the app.
if (navigator.audioSession) navigator.audioSession.type = "ambient";

interface Player {
  readonly sound: HTMLAudioElement;
  end?: ReturnType<typeof setTimeout>;
}

/** One for each sound: browsers refuse to play more than some hundred. */
const players = new Map<string, Player>();

/** So many new sounds may come between two touches. */
const READY = 8;
/** An iPhone lets a player sound some seconds after a touch only if it was loaded during one. */
const ready: HTMLAudioElement[] = [];

function prepare(): void {
  while (ready.length < READY) {
    const sound = new Audio();
    sound.load();
    ready.push(sound);
  }
}
addEventListener("click", prepare, { capture: true });

function load(address: string): HTMLAudioElement {
  const sound = ready.pop() ?? new Audio();
  sound.src = address;
  return sound;
}

export function playSound(address: string, longestMs: number): void {
  const player: Player = players.get(address) ?? { sound: load(address) };
  players.set(address, player);
  const { sound } = player;
  clearTimeout(player.end);
  sound.currentTime = 0;
  // Firefox says it twice when a sound starts anew.
  sound.onplaying = () => {
    clearTimeout(player.end);
    player.end = setTimeout(() => sound.pause(), longestMs);
  };
  // Browsers stay silent until the page is first touched, and say so by a failure.
  sound.play().catch((error) => {
    console.debug(`Can't play ${address}:`, error);
    // It could not be fetched, or came before any touch, and would stay silent for good: the next time it is asked for anew.
    players.delete(address);
  });
}
