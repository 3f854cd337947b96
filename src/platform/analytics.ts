import { analyticsAddress, analyticsId } from "./manifest";

type Properties = Readonly<Record<string, string | number>>;

let user: Properties = {};

/** Events from now on carry these properties of the user. */
export function initAnalytics(properties: Properties): void {
  user = properties;
}

/** Sends an event to the service, if the build names one. One that can't be delivered is lost. */
export function logEvent(name: string, properties: Properties): void {
  if (!analyticsAddress) return;
  fetch(analyticsAddress, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ id: analyticsId, name, user, properties }),
  }).catch((error) => console.warn(`The event ${name} was not delivered:`, error));
}
