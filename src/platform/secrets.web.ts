/** A browser has no protected store: secrets last as long as the page. */
export const secrets = new Map<string, string>();

export async function getSecret(name: string): Promise<string | null> {
  return secrets.get(name) ?? null;
}

export async function setSecret(name: string, value: string): Promise<void> {
  secrets.set(name, value);
}

export async function removeSecret(name: string): Promise<void> {
  secrets.delete(name);
}
