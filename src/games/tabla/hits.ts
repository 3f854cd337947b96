import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPoint, CRect } from "../../framework/geometry.ts";
import { areas, checkerPoint, dicePoints } from "./layout.ts";
import { isOff, ownerOf, type Seat, type State } from "./state.ts";

/** What lies under a finger. Touches come in screen units, the table has units of its own. */

export const onSurface = ({ x, y }: CPoint): CPoint =>
  new CPoint(x / CGlobalSettings.scale, y / CGlobalSettings.scale);

const around = ({ x, y }: CPoint, width: number, height: number): CRect =>
  new CRect(x - width, y - height, x + width, y + height);

export const isOnDie = (at: CPoint): boolean =>
  dicePoints.some((die) =>
    around(die, CGlobalSettings.diceWidth / 2, CGlobalSettings.diceHeight / 2).PtInRect(at),
  );

/** The place of the seat's checkers that is touched; a finger needs more room than a checker takes. */
export function checkerAt({ places }: State, seat: Seat, at: CPoint): number | undefined {
  const place = places.findIndex(
    (stack, place) =>
      !isOff(place) &&
      stack.some(
        (checker, i) => ownerOf(checker) === seat && around(checkerPoint(place, i), 19, 25).PtInRect(at),
      ),
  );
  return place < 0 ? undefined : place;
}

/** The place where a checker is let go: behind the points come those of the checkers that are off. */
export function placeAt(at: CPoint): number | undefined {
  const area = areas.findIndex((area) => area.PtInRect(at));
  return area < 0 ? undefined : area < 24 ? area : area + 2;
}
