/** A table as the lobby lists it, in the texts of the server. */
export interface TableRow {
  /** The host's user name, by which the table is known. */
  readonly owner: string;
  readonly game: string;
  /** People and seats, such as "2/4". */
  readonly players: string;
  readonly state: string;
  readonly rating: string;
  readonly watch: string;
  readonly password: string;
  readonly room: string;
  readonly others: string;
  readonly type: string;
}

export interface RoomRow {
  readonly room: string;
  readonly tournament: string;
  readonly option: string;
  readonly access: string;
  readonly description: string;
  readonly chat: string;
  readonly emote: string;
  readonly password: string;
  readonly watch: string;
  readonly tooltip: string;
  readonly tables: string;
  readonly players: string;
  readonly game: string;
  readonly extra: string;
}

export interface Tournament {
  /** "-" for none. */
  readonly name: string;
  readonly price: string;
  readonly free: string;
  readonly participants: string;
  readonly place: string;
}
