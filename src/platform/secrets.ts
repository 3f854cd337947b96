import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

/** Passwords and sign-in identifiers, in the device's protected store. Without it they have to be typed again. */
async function attempt<T>(use: () => Promise<T>): Promise<T | null> {
  try {
    return await use();
  } catch (error) {
    console.error("The device's protected store", error);
    return null;
  }
}

export const getSecret = (name: string): Promise<string | null> => attempt(() => getItemAsync(name));

export async function setSecret(name: string, value: string): Promise<void> {
  await attempt(() => setItemAsync(name, value));
}

export async function removeSecret(name: string): Promise<void> {
  await attempt(() => deleteItemAsync(name));
}

/** Only browsers have a store of their own for it. */
export const offerLogin = async (_name: string, _password: string): Promise<void> => {};
