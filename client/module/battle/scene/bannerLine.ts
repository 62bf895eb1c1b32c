import { screen } from '#engine/screen';

/** From the upper edge of the screen: below names and purses, where waves hang while nobody uses a skill. */
const BELOW_TOP = 240;

/** The height at which a skill's banner and the count of its blows stand, from the middle of the stage. */
export const bannerLine = (): number => screen.visibleHeight / 2 - BELOW_TOP;
