/** Left, top, right, bottom. */
export type Insets = [number, number, number, number];

/** A picture as vector markup. Everything is in design units, the origin is the top left corner. */
export interface Picture {
  width: number;
  height: number;
  body: string;
  /** Borders that keep their size when the picture is stretched. */
  insets?: Insets;
  /** The drawing is as large as there is room, and lies in the middle or stands on the lower edge. */
  fit?: 'middle' | 'foot';
  /** Pixels for one design unit; 2 unless told otherwise. */
  density?: number;
  /** Only for names: everything else that is read must be a label, or it can't be translated. */
  lettering?: Lettering;
}

/** A line of text, centred on x and y. */
export interface Lettering {
  text: string;
  x: number;
  y: number;
  size: number;
  /** One colour, or several from top to bottom. */
  color: string | readonly string[];
  outline: string;
  /** A second outline around the first. */
  rim?: string;
}
