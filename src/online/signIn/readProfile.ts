/** Reads what a provider knows of the person who has just signed in. */
export async function readProfile<Profile>(
  address: string,
  headers?: Readonly<Record<string, string>>,
): Promise<Partial<Profile>> {
  const answer = await fetch(address, { headers });
  if (!answer.ok) throw new Error(`The provider answers with ${answer.status}`);
  return (await answer.json()) as Partial<Profile>;
}
