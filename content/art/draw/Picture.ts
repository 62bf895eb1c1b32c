/** Left, top, right, bottom. */
export type Insets = [number, number, number, number];

/** A picture as vector markup. Everything is in design units, the origin is the top left corner. */
export interface Picture {
  width: number;
  height: number;
  body: string;
  /** Borders that keep their size when the picture is stretched. */
  insets?: Insets;
  /** Pixels for one design unit; 2 unless told otherwise. */
  density?: number;
}
