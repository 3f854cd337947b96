import { Drawable } from "../../framework/Drawable.ts";

/** How many users are online, and how many have registered; empty until the server has said it. */
export class ServerCounters extends Drawable {
  online = "";
  registrations = "";

  SetInfo(online: string): void {
    this.online = online;
    this.Invalidate();
  }

  SetRegistrations(count: string): void {
    this.registrations = count;
    this.Invalidate();
  }
}
