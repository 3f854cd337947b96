type Properties = Readonly<Record<string, string | number>>;

/** The events sent, in their order. */
export const events: { readonly name: string; readonly properties: Properties }[] = [];

export function initAnalytics(_properties: Properties): void {}

export function logEvent(name: string, properties: Properties): void {
  events.push({ name, properties });
}
