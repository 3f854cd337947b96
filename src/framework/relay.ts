/**
 * What the server does with the messages of a game: nothing of its play, only who tells whom what. The client never
 * reads this; it stands beside its messages so that one sees both ends of each.
 */

/** A seat in the sender's numbering: each receiver gets it in his own. */
interface SeatField {
  readonly seat: number;
}
export const seat = (field: number): SeatField => ({ seat: field });

/** What arrives: a letter, and fields as they came (by their number), as seats, or the sender's own seat. */
type Delivered = readonly [letter: string, ...fields: (number | SeatField | "me")[]];

/**
 * Who gets a message. 2 to 4: who sits there, counted from the sender. "@": the same for the seat in the first
 * field, where 1 stands for all watchers. "#": the watcher whose index is the first field. "new": newcomers.
 */
export type Receivers = 2 | 3 | 4 | "@" | "#" | "all" | "watchers" | "host" | "new";

/** What the server itself does with a message, before it delivers it. */
export type RelayAction =
  | "begin deal"
  | "record result"
  | "answer asker"
  | "refuse user"
  | "sit"
  | "check seat";

export interface RelayRule {
  /** What players may send, the host may, too: he may have sent it before he learnt of his role. */
  readonly from: "host" | "any";
  readonly letter: string;
  readonly count: number;
  /** The rule holds only for this first field. */
  readonly first?: string;
  readonly action?: RelayAction;
  readonly to?: Receivers;
  readonly messages?: readonly Delivered[];
  /** A move that a player makes for himself alone, in his turn; the host moves for the computers, too. */
  readonly isOwn?: "bid" | "playCard";
  /** The message, or its snapshot, names players, who may have left while it was on its way. */
  readonly names?: true;
}

export interface Relay {
  readonly rules: readonly RelayRule[];
  /** The widths that the clients read: a longer field would be taken for the next message. */
  readonly widths: Readonly<Record<string, readonly number[]>>;
  /** Cards that every client gets in a deal. Whoever lacks some of them can't go on without the host. */
  readonly cards: number;
  /** Letters other than a deal's by which a player gets to know the whole table. */
  readonly showsTable?: readonly string[];
  /**
   * The question for a watcher's snapshot and the letter in which he gets it. Some hosts have nothing to show
   * until some milliseconds after the start of a deal.
   */
  readonly snapshot: { readonly ask: string; readonly answer: string; readonly after?: number };
  /** Whoever the host accepts plays at once and doesn't wait for the next deal. */
  readonly sitsAtOnce?: boolean;
  /** Whether a new host is told who is ready for the next deal: usually once, when it takes over. */
  readonly tellsReady?: "never" | "twice";
}

const to = [2, 3, 4] as const;

/** The host has a letter for each seat. */
const toEachSeat = (letters: readonly [string, string, string], delivered: string): RelayRule[] =>
  letters.map((letter, i) => ({
    from: "host",
    letter,
    count: 1,
    to: to[i],
    messages: [[delivered, 1]],
  }));

/** What the server only takes note of: the start of a deal, and a result, whose first field is 1 for a win. */
export const notes = (results: number): readonly RelayRule[] => [
  { from: "any", letter: "y", count: 0, action: "begin deal" },
  { from: "any", letter: "n", count: results, action: "record result" },
];

/** Names, the start of a deal and seats: the same at every table with more than two seats. */
export const seatRules: readonly RelayRule[] = [
  ...toEachSeat(["a", "d", "g"], "a").map((rule) => ({ ...rule, names: true }) as const),
  ...toEachSeat(["b", "e", "h"], "b"),
  { from: "host", letter: "*a", count: 1, to: "watchers", messages: [["b", 1]] },
  { from: "host", letter: "s", count: 2, action: "answer asker" },
  { from: "host", letter: "x", count: 1, action: "refuse user" },
  { from: "host", letter: "z", count: 2, to: "#", messages: [["v", 2]] },
];

/** The names of so many other seats, for a newcomer or for the watchers: each gets a message of its own. */
export const nameRule = (others: number): RelayRule => ({
  from: "host",
  letter: "t",
  count: others + 1,
  to: "@",
  messages: Array.from({ length: others }, (_, i) => ["a", i + 2]),
  names: true,
});

/** Dealing, bidding, playing cards and sitting down for the next deal. */
export const cardRules: readonly RelayRule[] = [
  ...toEachSeat(["c", "f", "i"], "c"),
  { from: "host", letter: "j", count: 1, to: "watchers", messages: [["c", 1]] },
  { from: "any", letter: "m", count: 1, to: "all", messages: [["d", 1]], isOwn: "bid" },
  { from: "host", letter: "k", count: 1, to: "all", messages: [["f", 1]] },
  { from: "any", letter: "l", count: 1, to: "all", messages: [["f", 1]], isOwn: "playCard" },
  { from: "host", letter: "v", count: 1, action: "sit" },
  { from: "host", letter: "w", count: 2, action: "check seat", to: "all", messages: [["s", seat(1), 2]] },
];
