import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { HeroRaceType_Hero_Enum as Race } from '#client/proxy/proto/HeroProto';

/** Challenges of a day, and how many more are sold. */
export const FORTRESS = { times: 3 };
/** Heroes at home in a ruin fight so much stronger there. */
export const AT_HOME = 4 / 3;
const SUNDAY = 7;

export const isOpenOn = ({ weekNumL }: DailyFortressChapterLO, weekday: number): boolean => weekNumL!.includes(weekday);

/** Whose heroes are at home there. On Sundays those of the fire are at home everywhere. */
export const racesAtHome = ({ race }: DailyFortressChapterLO, weekday: number): number[] => (weekday === SUNDAY ? [race, Race.Fire] : [race]);

export const chapterOf = (stage: number): DailyFortressChapterLO | null =>
  DailyFortressChapterLO.store.getValues().find(({ stages }) => stages!.includes(stage)) ?? null;
