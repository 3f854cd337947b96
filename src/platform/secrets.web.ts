declare global {
  /** Only Chrome and its kin have it. */
  var PasswordCredential: (new (login: { id: string; password: string }) => Credential) | undefined;
}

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

/** The browser asks the user whether to keep his login, and fills it in at the next visit. */
export async function offerLogin(id: string, password: string): Promise<void> {
  const { PasswordCredential: Login } = globalThis;
  if (Login) await navigator.credentials.store(new Login({ id, password }));
}
