export const screen = { awake: false };

export function keepScreenAwake(): void {
  screen.awake = true;
}
