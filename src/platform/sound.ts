import { createAudioPlayer, setAudioModeAsync } from "expo-audio";

// The user's own music goes on, and a silenced phone stays silent.
setAudioModeAsync({ interruptionMode: "mixWithOthers", playsInSilentMode: false }).catch((error: unknown) =>
  console.warn("Sounds may stop other music:", error),
);

/** A file that does not start within this time is given up. */
const LONGEST_LOADING = 10_000;

/**
 * Plays a sound for at most the given time. Every call has its own player, so sounds overlap; one
 * that can't be played stays silent.
 */
export function playSound(address: string, longestMs: number): void {
  try {
    const player = createAudioPlayer(address, { updateInterval: 100 });
    let end = setTimeout(() => player.remove(), LONGEST_LOADING);
    let started = false;
    player.addListener("playbackStatusUpdate", (status) => {
      if (started || !status.playing) return;
      started = true;
      clearTimeout(end);
      end = setTimeout(() => player.remove(), longestMs);
    });
    player.play();
  } catch (error) {
    console.warn(`Can't play ${address}:`, error);
  }
}
