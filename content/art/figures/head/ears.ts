/**
 * Holds the outlines of animals' ears as SVG path data, without any colour. Each entry draws one
 * ear around an origin of its own and tells separately where on the head it belongs, so a shape
 * can be changed without moving it. The keys of EARS are the names that an Animal may give as its
 * ears, and satisfies checks the entries while keeping those names exact.
 */
export interface Ear {
  /**
   * x is never negative here: the data describe the ear on the right.
   */
  at: [x: number, y: number, turn: number];
  /**
   * Has to be a valid path even for no ear at all, hence 'M0 0Z' in none, a point without area.
   */
  shape: string;
  /**
   * Uses the same origin as shape and stays within it: small has radius 7 inside 13, big 19 inside
   * 30.
   */
  inner: string;
  /** The part that another colour may fill. */
  tip?: string;
}

/** A circle whose outline can cut off what lies on it. */
const round = (r: number) =>
  `M0 ${-r}C${r * 0.6} ${-r} ${r} ${-r * 0.5} ${r} 0C${r} ${r * 0.6} ${r * 0.6} ${r} 0 ${r}C${-r * 0.6} ${r} ${-r} ${r * 0.6} ${-r} 0C${-r} ${-r * 0.5} ${-r * 0.6} ${-r} 0 ${-r}Z`;

/**
 * The tip of point is a block from x -30 to 30, far wider than the ear itself, so it looks right
 * only when cut off at the outline of shape. Its lower edge, curving around y -28, is where the
 * second colour begins.
 */
export const EARS = {
  point: {
    at: [29, -27, 20],
    shape: 'M-17 10C-19 -14 -10 -36 2 -46C14 -35 21 -12 18 12Z',
    inner: 'M-9 6C-10 -11 -4 -25 2 -33C9 -24 12 -9 10 8Z',
    tip: 'M-30 -60H30V-24Q2 -32 -30 -24Z',
  },
  round: {
    at: [35, -29, 0],
    shape: 'M0 -19C13 -19 20 -9 20 1C20 12 11 19 0 19C-11 19 -20 12 -20 1C-20 -9 -13 -19 0 -19Z',
    inner: 'M0 -10C7 -10 11 -5 11 1C11 7 6 11 0 11C-6 11 -11 7 -11 1C-11 -5 -7 -10 0 -10Z',
  },
  long: {
    at: [19, -36, 9],
    shape: 'M-12 10C-19 -20 -15 -58 0 -62C15 -58 19 -20 12 10Z',
    inner: 'M-6 4C-10 -20 -8 -46 0 -50C8 -46 10 -20 6 4Z',
  },
  flop: {
    at: [43, -30, -16],
    shape: 'M-16 -8C-4 -22 16 -16 22 6C29 32 25 54 11 55C-4 55 -13 24 -16 -8Z',
    inner: '',
  },
  none: { at: [0, 0, 0], shape: 'M0 0Z', inner: '' },
  small: { at: [36, -30, 0], shape: round(13), inner: round(7) },
  big: { at: [43, -33, 0], shape: round(30), inner: round(19) },
  side: { at: [52, 0, 0], shape: round(18), inner: round(11) },
  leaf: {
    at: [42, -16, 66],
    shape: 'M-9 8C-17 -8 -11 -30 0 -38C11 -30 17 -8 9 8Z',
    inner: 'M-4 4C-9 -8 -6 -22 0 -28C6 -22 9 -8 4 4Z',
  },
  stand: {
    at: [25, -34, 14],
    shape: 'M-11 8C-15 -10 -8 -30 2 -38C10 -30 15 -10 11 8Z',
    inner: 'M-5 4C-8 -10 -4 -22 2 -27C6 -22 8 -8 5 4Z',
  },
  bat: {
    at: [31, -26, 24],
    shape: 'M-20 12C-27 -20 -14 -56 8 -72C20 -48 24 -14 18 12Z',
    inner: 'M-11 6C-16 -18 -6 -44 6 -56C13 -38 15 -12 10 6Z',
  },
  tuft: {
    at: [30, -30, 20],
    shape: 'M-16 10C-14 -14 -4 -32 12 -44C13 -24 16 -6 13 10Z',
    inner: 'M-8 4C-6 -10 0 -22 8 -30C8 -16 9 -6 7 4Z',
  },
  fin: {
    at: [44, -8, 58],
    shape: 'M-10 8C-22 -14 -14 -26 -12 -36L-2 -28L6 -42L12 -26L22 -30C20 -14 16 0 10 8Z',
    inner: 'M-5 4C-10 -8 -6 -16 -6 -22L3 -26L9 -16C8 -6 6 0 4 4Z',
  },
  pig: {
    at: [30, -30, 18],
    shape: 'M-16 12Q-20 -16 -6 -26Q12 -24 20 -4Q22 8 12 6Q2 4 16 14Z',
    inner: 'M-8 6Q-12 -10 -4 -17Q6 -14 10 -2Z',
  },
  lop: {
    at: [38, -24, 4],
    shape: 'M-12 -10C-4 -24 14 -16 20 6C28 36 24 62 10 64C-6 62 -10 20 -12 -10Z',
    inner: 'M0 0C6 -6 14 8 16 24C18 42 14 54 9 54C2 50 0 20 0 0Z',
  },
} satisfies Record<string, Ear>;
