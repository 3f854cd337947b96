/** Points, sizes and rectangles in units of the table surface, x to the right and y downward. */

export class CPoint {
  x: number;
  y: number;

  constructor(x: number, y: number) {
    this.x = x;
    this.y = y;
  }
}

/** A point, for long lists of them. */
export const at = (x: number, y: number): CPoint => new CPoint(x, y);

export class CSize {
  cx: number;
  cy: number;

  constructor(cx: number, cy: number) {
    this.cx = cx;
    this.cy = cy;
  }
}

export class CRect {
  left: number;
  top: number;
  right: number;
  bottom: number;

  constructor(left: number, top: number, right: number, bottom: number) {
    this.left = left;
    this.top = top;
    this.right = right;
    this.bottom = bottom;
  }

  Width(): number {
    return this.right - this.left;
  }

  Height(): number {
    return this.bottom - this.top;
  }

  TopLeft(): CPoint {
    return new CPoint(this.left, this.top);
  }

  BottomRight(): CPoint {
    return new CPoint(this.right, this.bottom);
  }

  /** A point on an edge is outside. */
  PtInRect(point: CPoint): boolean {
    return point.x > this.left && point.x < this.right && point.y > this.top && point.y < this.bottom;
  }
}
