/*
 * Builds the ladder of the qualifying mode as one flat run of levels and derives its tables from
 * that run. The level number ties them together: it gives the score, the idle reward belongs to
 * it, and the stage gifts hang on the level where a stage begins. The gifts for numbers of battles
 * stand apart from the ladder.
 */
import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { QualifyingIsRewardLO } from '#client/config/lo/QualifyingIsRewardLO';
import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { goldBags } from '#content/tables/income';
import { diamonds, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * The place in this list gives a stage its number, its icon and its levels, so a stage put in the
 * middle renumbers whatever comes after it.
 */
const STAGES = ['青铜', '白银', '黄金', '铂金', '钻石', '星耀', '王者'];
const TIERS = ['一阶', '二阶', '三阶'];
const STARS = 4;

/** Each won match is a star, four stars a tier, three tiers a stage. */
const levels = STAGES.flatMap((stage, index) => TIERS.flatMap((tier, place) => steps(STARS).map((star) => ({
  level: (index * TIERS.length + place) * STARS + star, name: `${stage}${tier}`, stage: index + 1, star, icon: `qualifying/new_ui/stage${index + 1}`,
  score: ((index * TIERS.length + place) * STARS + star) * 10,
}))));
/**
 * Twelve levels. Without the first stage, 白银 has index 0 and its gift lies on level 1 * 12 + 1 =
 * 13 with 20 diamonds; 王者 has index 5, level 73 and 70 diamonds.
 */
const LEVELS_OF_STAGE = TIERS.length * STARS;

export const qualifyingTables = [
  rowsOf(QualifyingLevelLO, levels),
  rowsOf(QualifyingHLevelLO, STAGES.slice(1).map((_, index) => ({
    level: (index + 1) * LEVELS_OF_STAGE + 1, rewards: [diamonds(20 + 10 * index), ...goldBags(1)],
  }))),
  /** What a day of idling at a level brings beside gold. */
  rowsOf(QualifyingIsRewardLO, levels.map(({ level, stage }) => ({ level, rewards: [diamonds(4 + stage)] }))),
  rowsOf(QualifyingBattleTimesLO, ([[5, 15], [15, 25], [30, 25], [50, 30], [80, 35], [120, 40]] as const).map(([times, num]) => ({
    times, rewards: [diamonds(num), ...goldBags(1)],
  }))),
];
