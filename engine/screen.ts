/** The game is drawn for this width; a taller screen shows more below and above. */
export const DESIGN_WIDTH = 720;
export const DESIGN_HEIGHT = 1280;

/** What is known of the screen, in design units where not said otherwise. */
export const screen = {
  /** Device pixels for one design unit. Texts are drawn this sharp, pixel on pixel: any other number would blur them. */
  pixelsPerUnit: 1,
  /** How much of the top and bottom the device itself covers. */
  safeTop: 0,
  safeBottom: 0,
  /** On a wide window there is room beside the game. */
  visibleWidth: DESIGN_WIDTH,
  visibleHeight: DESIGN_HEIGHT,
  /** Pictures a second at most. */
  frameRate: 60,
  showsStatistics: false,
};
