/** A browser forgets decoded pictures that nothing holds. */
const held: HTMLImageElement[] = [];

export async function prefetchPictures(addresses: readonly string[]): Promise<void> {
  await Promise.all(
    addresses.map(
      (address) =>
        new Promise<void>((resolve, reject) => {
          const picture = new Image();
          picture.onload = () => resolve();
          picture.onerror = () => reject(new Error(`Can't fetch the picture ${address}`));
          picture.src = address;
          held.push(picture);
        }),
    ),
  );
}
