interface Player {
  readonly sound: HTMLAudioElement;
  end?: ReturnType<typeof setTimeout>;
}

/** One for each sound: browsers refuse to play more than some hundred. */
const players = new Map<string, Player>();

export function playSound(address: string, longestMs: number): void {
  const player: Player = players.get(address) ?? { sound: new Audio(address) };
  players.set(address, player);
  const { sound } = player;
  clearTimeout(player.end);
  sound.currentTime = 0;
  sound.onplaying = () => (player.end = setTimeout(() => sound.pause(), longestMs));
  // Browsers stay silent until the page is first touched, and say so by a failure.
  sound.play().catch((error) => {
    console.debug(`Can't play ${address}:`, error);
    // It could not be fetched, and would stay silent for good: the next time it is asked for anew.
    if (sound.error) players.delete(address);
  });
}
