/** With its cookies off a browser has none, and says so by a failure. */
function openStore(): Storage | undefined {
  try {
    return localStorage;
  } catch (error) {
    console.error("Nothing is kept beyond this page", error);
    return undefined;
  }
}

const store = openStore();

/** What the browser doesn't keep, or has no room for, lasts as long as the page. */
const unkept = new Map<string, string>();

export async function getItem(key: string): Promise<string | null> {
  return unkept.get(key) ?? store?.getItem(key) ?? null;
}

/** Fails when the store is full. */
export async function setItem(key: string, value: string): Promise<void> {
  unkept.set(key, value);
  if (!store) return;
  store.setItem(key, value);
  unkept.delete(key);
}

export async function removeItem(key: string): Promise<void> {
  unkept.delete(key);
  store?.removeItem(key);
}
