/*
 * Builds five dreams with twelve stages each, open on fixed weekdays and each paying one kind of
 * thing. An entry of `DREAMS` supplies name, days, scenery, icon and a reward function, and all
 * stages are derived from it. Chapters list their stages by `stageCode`, the same function that
 * numbers the stage rows, so a change to it reaches both tables.
 */
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import type { RewardTriple } from '#client/config/RewardList';
import { at, POWER } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { creepColumns, habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

/**
 * `reward` takes the number of the stage, from 1 to 12, and not the enemy level.
 */
type Dream = { name: string; weekdays: number[]; scene: string; icon: string; reward: (stage: number) => RewardTriple };

function dream(name: string, weekdays: number[], scene: string, icon: string, reward: Dream['reward']): Dream {
  // Callers give the icon without its prefix: `coin` becomes `item_coin`.
  return { name, weekdays, scene, icon: `item_${icon}`, reward };
}

/** What a dream gives is the reason to wait for its day; on Sunday all of them are open. */
const DREAMS: Dream[] = [
  dream('金币美梦', [1, 4, 7], 'beach', 'coin', (stage) => gold(20000 * stage)),
  dream('进阶长梦', [2, 5, 7], 'arena', 'sports-medal', (stage) => item(ITEM.heroSection, 8 * stage)),
  dream('工匠怪梦', [3, 6, 7], 'factory', 'scroll', (stage) => item(ITEM.equipSection, 3 * stage)),
  dream('玩具甜梦', [1, 3, 5, 7], 'city', 'teddy-bear', (stage) => item(ITEM.toyLevel, 5 * stage)),
  dream('冒险乱梦', [2, 4, 6, 7], 'stars', 'notebook', (stage) => item(ITEM.summonerLevel, 8 * stage)),
];
const STAGES = steps(12);
/**
 * The position of a dream is part of the code: the second has 201 to 212. Moving an entry
 * renumbers its stages.
 */
const stageCode = (index: number, stage: number): number => (index + 1) * 100 + stage;

/**
 * Enemies come from a habitat four steps further on for each dream, so neighbours overlap: stage 5
 * of the first and stage 1 of the second both ask for step 5. The boss leads in all stages.
 */
export const fortressTables = [
  rowsOf(DailyFortressChapterLO, DREAMS.map(({ name, weekdays, scene }, index) => ({
    id: index + 1, name, weekNumL: weekdays, stages: STAGES.map((stage) => stageCode(index, stage)), background: `bg_${scene}`,
  }))),
  rowsOf(DailyFortressStageLO, DREAMS.flatMap(({ name, icon, reward }, index) => STAGES.map((stage) => {
    // Runs from 25 to 300 and sets the enemies, the shown power and the idle stage required, which
    // lies 10 below.
    const level = stage * 25;
    // The first win pays 20 diamonds on top of the usual reward. It is stored as JSON text, while
    // the common reward stays a list.
    return {
      code: stageCode(index, stage),
      firstReward: JSON.stringify([diamonds(20), reward(stage)]),
      commonReward: [reward(stage)],
      ...creepColumns(lineup(habitatAt(index * 4 + stage), level, true)),
      positionType: 1,
      typeIcon: icon,
      fightCapacity: at(POWER, level),
      stageName: `${name} ${stage}`,
      hangUpSystemId: Math.max(level - 10, 1),
    };
  }))),
];
