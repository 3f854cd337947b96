import { type AudioPlayer, createAudioPlayer, preload, setAudioModeAsync } from "expo-audio";
import { platformName } from "./device";

// The user's own music goes on, and a silenced iPhone stays silent. On Android its media volume counts, not the bell's.
setAudioModeAsync({
  interruptionMode: "mixWithOthers",
  playsInSilentMode: platformName === "android",
}).catch((error: unknown) => console.warn("Sounds may stop other music:", error));

interface Player {
  readonly sound: AudioPlayer;
  end?: ReturnType<typeof setTimeout>;
}

/** One for each sound, however often it is played; the one heard last stands last. */
const players = new Map<string, Player>();
/** Android gives an app forty, and further ones stay silent. */
const MOST = 24;

function release(address: string): void {
  const player = players.get(address);
  clearTimeout(player?.end);
  players.delete(address);
  player?.sound.release();
}

/** What Android has at hand for every player that is still to come. */
const fetched = new Set<string>();

/**
 * Android's players keep nothing of what they have played: they would fetch it anew each time, and after a failure
 * never again. So the whole sound is fetched first.
 */
function createPlayer(address: string): AudioPlayer {
  if (platformName !== "android" || fetched.has(address)) return createAudioPlayer(address);
  const sound = createAudioPlayer();
  const isWanted = (): boolean => players.get(address)?.sound === sound;
  preload(address)
    .then(() => {
      fetched.add(address);
      if (isWanted()) sound.replace(address);
    })
    .catch((error: unknown) => {
      console.warn(`Can't fetch ${address}:`, error);
      if (isWanted()) release(address);
    });
  return sound;
}

/**
 * An iPhone plays nothing at a sound's end, and goes only near its beginning unless it has to be exact. In a sound that
 * is still on its way it must not seek: that may end the app.
 */
async function again(sound: AudioPlayer): Promise<void> {
  if (sound.currentTime > 0) await sound.seekTo(0, 0, 0);
  sound.play();
}

/** Plays a sound from its beginning, for at most the given time. One that can't be played stays silent. */
export function playSound(address: string, longestMs: number): void {
  const failed = (error: unknown): void => console.warn(`Can't play ${address}:`, error);
  try {
    const known = players.get(address);
    const player: Player = known ?? { sound: createPlayer(address) };
    players.delete(address);
    players.set(address, player);
    if (players.size > MOST) release([...players.keys()][0]);
    clearTimeout(player.end);
    player.end = setTimeout(() => {
      player.sound.pause();
      // It could not be fetched, and would stay silent for good: the next time it is asked for anew.
      if (!(player.sound.duration > 0)) release(address);
    }, longestMs);
    if (known) again(known.sound).catch(failed);
    else player.sound.play();
  } catch (error) {
    failed(error);
  }
}
