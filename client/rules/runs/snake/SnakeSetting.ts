/** What a run of the snake plays on. Lengths in units of the screen. */
export type SnakeSetting = {
  readonly width: number;
  readonly height: number;
  readonly seconds: number;
  /** Buns that lie about at the same time. */
  readonly buns: number;
  readonly obstacles: number;
  readonly cannons: number;
  /** Barrels that roll to and fro. */
  readonly barrels: number;
  /** Whoever runs into himself has lost. */
  readonly isSolid: boolean;
  /** Segments that win the run; without a number it goes for points until the end. */
  readonly goal: number;
};

/** A level of the hall: everybody finds the same map. */
export type SnakeLevel = SnakeSetting & { readonly seed: number };

/** The large square, for points. */
export const PARADE: SnakeSetting = { width: 1440, height: 1920, seconds: 180, buns: 7, obstacles: 7, cannons: 3, barrels: 0, isSolid: false, goal: 0 };
