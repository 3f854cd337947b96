import { getItem, removeItem, setItem } from "../platform/storage";
import { _ttoi, IntToString } from "./numbers.ts";

/**
 * The user's settings and histories, kept between runs as texts. A value that was never written, was removed or
 * can't be read is the caller's default: a broken store keeps nobody from playing.
 */
const keyOf = (key: string): string => `Options_${key}`;

async function read(key: string): Promise<string | null> {
  try {
    return await getItem(keyOf(key));
  } catch (error) {
    console.error(`Reading "${key}" from the profile`, error);
    return null;
  }
}

export async function GetProfileString<Default>(key: string, otherwise: Default): Promise<string | Default> {
  return (await read(key)) ?? otherwise;
}

export async function GetProfileInt<Default>(key: string, otherwise: Default): Promise<number | Default> {
  const text = await read(key);
  return text === null ? otherwise : _ttoi(text);
}

/** Writing no value removes the key. */
export async function WriteProfileString(key: string, value: string | null): Promise<void> {
  try {
    await (value === null ? removeItem(keyOf(key)) : setItem(keyOf(key), value));
  } catch (error) {
    console.error(`Writing "${key}" to the profile`, error);
  }
}

export function WriteProfileInt(key: string, value: number | null): Promise<void> {
  return WriteProfileString(key, value === null ? null : IntToString(value));
}

/** Writes what follows from the present text, which stays as it is when it can't be read. */
async function change(key: string, next: (text: string) => string): Promise<void> {
  try {
    await setItem(keyOf(key), next((await getItem(keyOf(key))) ?? ""));
  } catch (error) {
    console.error(`Changing "${key}" in the profile`, error);
  }
}

/** Writes a text behind the present one. */
export const AddToProfileString = (key: string, text: string): Promise<void> =>
  change(key, (present) => present + text);

/** Counts one more of something. */
export const countUp = (key: string): Promise<void> => change(key, (count) => IntToString(_ttoi(count) + 1));
