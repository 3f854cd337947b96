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

/** Writes a text behind the present one, which stays as it is when it can't be read. */
export async function AddToProfileString(key: string, text: string): Promise<void> {
  try {
    await setItem(keyOf(key), `${(await getItem(keyOf(key))) ?? ""}${text}`);
  } catch (error) {
    console.error(`Adding to "${key}" in the profile`, error);
  }
}

/** Counts one more of something. */
export async function countUp(key: string): Promise<void> {
  await WriteProfileInt(key, (await GetProfileInt(key, 0)) + 1);
}
