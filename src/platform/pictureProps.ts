/** In screen units. Without a place the picture stands in the flow of its siblings. */
export interface PictureProps {
  readonly address: string;
  readonly x?: number;
  readonly y?: number;
  readonly width: number;
  readonly height: number;
  readonly opacity?: number;
  readonly color?: string;
}
