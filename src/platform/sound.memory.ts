/** The addresses of the sounds played, in their order. */
export const played: string[] = [];

export function playSound(address: string, _longestMs: number): void {
  played.push(address);
}
