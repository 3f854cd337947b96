import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { Drawable } from "../../framework/Drawable.ts";

/** So many rows are drawn above and below those in view; they change once in so many rows. */
const AROUND = 16;
const STEP = 4;

/** Which rows of a long list are in view. Only its content follows the scrolling, not the list around it. */
export class RowsInView extends Drawable {
  readonly #rowHeight: () => number;
  #first = 0;
  #count = 0;

  constructor(rowHeight: () => number) {
    super();
    this.#rowHeight = rowHeight;
  }

  readonly onLayout = ({ nativeEvent }: LayoutChangeEvent): void => {
    this.#count = Math.ceil(nativeEvent.layout.height / this.#rowHeight()) + 1;
    this.Invalidate();
  };

  readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const first = STEP * Math.floor(nativeEvent.contentOffset.y / this.#rowHeight() / STEP);
    if (first === this.#first) return;
    this.#first = first;
    this.Invalidate();
  };

  /** The rows to draw, and the empty room in their place above them and in all. */
  of<Row>(rows: readonly Row[]): {
    readonly drawn: readonly Row[];
    readonly paddingTop: number;
    readonly height: number;
  } {
    // Rows may have gone while the list was scrolled to its end.
    const top = Math.min(this.#first, Math.max(0, rows.length - this.#count));
    const first = Math.max(0, top - AROUND);
    const height = this.#rowHeight();
    return {
      drawn: rows.slice(first, top + this.#count + AROUND),
      paddingTop: first * height,
      height: rows.length * height,
    };
  }
}
