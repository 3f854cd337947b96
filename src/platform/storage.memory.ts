/** What is stored; a test may read and write it. */
export const items = new Map<string, string>();

let failure: Error | undefined;

/** Every call fails with this error until it is taken back. */
export function failStorage(error: Error | undefined): void {
  failure = error;
}

async function store<T>(use: () => T): Promise<T> {
  if (failure) throw failure;
  return use();
}

export const getItem = (key: string): Promise<string | null> => store(() => items.get(key) ?? null);

export const setItem = (key: string, value: string): Promise<void> => store(() => void items.set(key, value));

export const removeItem = (key: string): Promise<void> => store(() => void items.delete(key));
