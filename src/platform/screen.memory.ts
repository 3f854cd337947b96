export const screen = { awake: false, splash: true };

export function keepScreenAwake(): void {
  screen.awake = true;
}

export async function hideSplash(): Promise<void> {
  screen.splash = false;
}
