/** The addresses asked for, in their order. */
export const prefetched: string[] = [];

let answer = (): Promise<void> => Promise.resolve();

/** Decides how the next fetches end: at once, never, with a failure. */
export function setPictureAnswer(next: () => Promise<void>): void {
  answer = next;
}

export function prefetchPictures(addresses: readonly string[]): Promise<void> {
  prefetched.push(...addresses);
  return answer();
}
