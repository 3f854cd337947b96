import { _ttoi } from "./numbers.ts";
import { isUserPicture } from "./pictureAddress.ts";

/** What the server tells of a user, as the texts received; "-" stands for no value. */
export interface UserDetails {
  readonly user: string;
  readonly name: string;
  readonly country: string;
  readonly city: string;
  /** The language in which he plays. */
  readonly language: string;
  /** "0" not given, "1" a man, "2" a woman. */
  readonly sex: string;
  readonly age: string;
  readonly description: string;
  /** The protocol version of his client. */
  readonly version: string;
  /** The address of his picture. */
  readonly image: string;
  readonly rating: string;
  /** The platform code of his client. */
  readonly os: string;
  readonly level: string;
  /** Minutes of VIP rights left. */
  readonly vipTime: string;
  readonly chips: string;
  /** The chips from which prices are paid. */
  readonly account: string;
}

/** Of the player on a seat; none is known while nobody sits there. */
export type SeatDetails = Partial<UserDetails>;
export const emptySeat = (): SeatDetails => ({});

/** So many users and pictures are kept. */
const MOST = 1000;

/** Makes it the newest. The oldest one makes room. */
function keep<T>(known: Map<string, T>, key: string, value: T): void {
  known.delete(key);
  known.set(key, value);
  const [oldest] = known.keys();
  if (known.size > MOST) known.delete(oldest);
}

/** The users whom the server has described: in the end those who were met or asked about last. */
export class UserDirectory {
  readonly #users = new Map<string, UserDetails>();
  /** By the name in lower case: a user's first picture stays. */
  readonly #pictures = new Map<string, { readonly user: string; readonly address: string }>();

  AddUserDetails(details: UserDetails): void {
    keep(this.#users, details.user, details);
  }

  find(user: string): UserDetails | undefined {
    const details = this.#users.get(user);
    if (details) keep(this.#users, user, details);
    return details;
  }

  /** A user of whom nothing is known counts as VIP: the server decides in the end. */
  getVipStatus(user: string): string {
    return this.find(user)?.level ?? "VIP";
  }

  isVipPlayer(user: string): boolean {
    return this.getVipStatus(user) === "VIP";
  }

  isNoVipPlayer(user: string): boolean {
    return this.getVipStatus(user) === "NOVIP";
  }

  IsGuestUser(user: string): boolean {
    return this.getVipStatus(user) === "GUEST";
  }

  GetUserVersion(user: string): number {
    return _ttoi(this.find(user)?.version ?? "0");
  }

  /** The chips from which the user pays. */
  GetDBCash(user: string): number {
    return _ttoi(this.find(user)?.account ?? "0");
  }

  AddToCustomImage(user: string, address: string): void {
    if (!isUserPicture(address)) return;
    const key = user.toLowerCase();
    keep(this.#pictures, key, this.#pictures.get(key) ?? { user, address });
  }

  /** The address of the user's own picture, "-" for none. */
  GetCustomImage(user: string): string {
    const picture = this.#pictures.get(user.toLowerCase());
    return picture?.user === user ? picture.address : "-";
  }
}
