/** A browser forgets decoded pictures that nothing holds. */
const held: HTMLImageElement[] = [];

/** The lines that a browser has to a host: more would only queue up before what the user asks for meanwhile. */
const LINES = 6;

const fetchPicture = (address: string): Promise<void> =>
  new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve();
    picture.onerror = () => reject(new Error(`Can't fetch the picture ${address}`));
    picture.src = address;
    held.push(picture);
  });

export function prefetchPictures(addresses: readonly string[]): Promise<void> {
  const waiting = addresses.values();
  return new Promise((resolve, reject) => {
    const fetchNext = async (): Promise<void> => {
      for (const address of waiting) await fetchPicture(address).catch(reject);
    };
    void Promise.all(Array.from({ length: LINES }, fetchNext)).then(() => resolve());
  });
}
