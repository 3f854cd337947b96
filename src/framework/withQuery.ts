/** An address with further query values. Each is escaped: names come from outside. */
export function withQuery(address: string, values: Readonly<Record<string, string>>): string {
  let result = address;
  for (const [name, value] of Object.entries(values))
    result += `${result.indexOf("?") > 0 ? "&" : "?"}${name}=${encodeURIComponent(value)}`;
  return result;
}
