import { Image } from "expo-image";

/** Fetches the pictures so that they are at hand when they are drawn; rejects as soon as one fails. */
export async function prefetchPictures(addresses: readonly string[]): Promise<void> {
  if (!(await Image.prefetch([...addresses], "memory-disk"))) throw new Error("A picture can't be fetched");
}
