import { CCardGamesView } from "../../src/app/CCardGamesView.ts";
import type { CMain } from "../../src/framework/CMain.ts";
import type { PlayedGame } from "../../src/games/games.ts";
import type { Play } from "../../src/games/play.fixture.ts";
import { setRandom } from "../../src/platform/chance.ts";
import { type PlatformName, setDevice } from "../../src/platform/device.memory.ts";
import { setServer } from "../../src/platform/socket.memory.ts";
import { items } from "../../src/platform/storage.memory.ts";

/** How the game is played lies in its folder. */
export async function loadPlay({ build }: PlayedGame): Promise<Play<CMain>> {
  const { play } = await import(`../../src/games/${build.toLowerCase()}/person.fixture.ts`);
  return play as Play<CMain>;
}

interface Surroundings {
  readonly platformName: PlatformName;
  readonly random: () => number;
  /** Answers when the app opens a socket. */
  readonly connect: Exclude<Parameters<typeof setServer>[0], undefined>;
  /** What the user has chosen earlier. */
  readonly options: Readonly<Record<string, string>>;
}

/** Starts an app. Each copy of this module is the app of another person. */
export function startApp({ platformName, random, connect, options }: Surroundings): CCardGamesView {
  setDevice({ platformName });
  setRandom(random);
  setServer(connect);
  for (const [option, value] of Object.entries(options)) items.set(`Options_${option}`, value);
  const win = new CCardGamesView();
  win.isConnected = true;
  void win.OnCreate();
  return win;
}
