import { BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import { screen } from '#engine/screen';

/** From the upper edge of the screen: below names and purses. */
const BELOW_TOP = 240;
/** At home lanterns, cup and buttons stay where they are: there it lies between them and the fighters, beside the captain. */
const AT_HOME = { x: 100, y: 212, scale: 0.8 };

/** From the middle of the screen, for a fighter on the left; a fighter on the right has it mirrored. */
const ASIDE = 135;
/** The count of blows hangs below the banner. */
const [COUNT_BELOW, COUNT_AT_HOME] = [112, 70];

/** The height at which a skill's banner stands, from the middle of the stage. */
export const bannerLine = (): number => screen.visibleHeight / 2 - BELOW_TOP;

const isHome = (layout: BattlePosConfigType | null): boolean => layout === BattlePosConfigType.Hangup || layout === BattlePosConfigType.HangupBoss;

/** Where a skill's banner stands, and how large it is. */
export const bannerPlace = (
  layout: BattlePosConfigType | null,
  direction: number,
): typeof AT_HOME => (isHome(layout) ? AT_HOME : { x: -ASIDE * direction, y: bannerLine(), scale: 1 });

export const countLine = (layout: BattlePosConfigType | null): number => (isHome(layout) ? AT_HOME.y - COUNT_AT_HOME : bannerLine() - COUNT_BELOW);
