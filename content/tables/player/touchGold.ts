import { TouchGoldHandRewardsLO } from '#client/config/lo/TouchGoldHandRewardsLO';
import { rowsOf } from '#content/tables/rows';

/** How often the golden hand is how lucky, in a hundred touches. */
const LUCK: [critTimes: number, weight: number][] = [[1, 70], [2, 20], [3, 8], [10, 2]];

export const touchGold = rowsOf(TouchGoldHandRewardsLO, LUCK.map(([critTimes, weight], index) => ({ id: index + 1, critTimes, weight })));
