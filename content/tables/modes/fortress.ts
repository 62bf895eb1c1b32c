import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import type { RewardTriple } from '#client/config/RewardList';
import { at, POWER } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { creepColumns, habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

type Dream = { name: string; weekdays: number[]; scene: string; icon: string; reward: (stage: number) => RewardTriple };

/** What a dream gives is the reason to wait for its day; on Sunday all of them are open. */
const DREAMS: Dream[] = [
  { name: '金币美梦', weekdays: [1, 4, 7], scene: 'beach', icon: 'item_coin', reward: (stage) => gold(20000 * stage) },
  { name: '进阶长梦', weekdays: [2, 5, 7], scene: 'arena', icon: 'item_sports-medal', reward: (stage) => item(ITEM.heroSection, 8 * stage) },
  { name: '工匠怪梦', weekdays: [3, 6, 7], scene: 'factory', icon: 'item_scroll', reward: (stage) => item(ITEM.equipSection, 3 * stage) },
  { name: '玩具甜梦', weekdays: [1, 3, 5, 7], scene: 'city', icon: 'item_teddy-bear', reward: (stage) => item(ITEM.toyLevel, 5 * stage) },
  { name: '冒险乱梦', weekdays: [2, 4, 6, 7], scene: 'night', icon: 'item_notebook', reward: (stage) => item(ITEM.summonerLevel, 8 * stage) },
];
const STAGES = steps(12);
const stageCode = (dream: number, stage: number): number => (dream + 1) * 100 + stage;

export const fortressTables = [
  rowsOf(DailyFortressChapterLO, DREAMS.map(({ name, weekdays, scene }, dream) => ({
    id: dream + 1, name, weekNumL: weekdays, stages: STAGES.map((stage) => stageCode(dream, stage)), background: `bg_${scene}`,
  }))),
  rowsOf(DailyFortressStageLO, DREAMS.flatMap(({ name, icon, reward }, dream) => STAGES.map((stage) => {
    const level = stage * 25;
    return {
      code: stageCode(dream, stage),
      firstReward: JSON.stringify([diamonds(20), reward(stage)]),
      commonReward: [reward(stage)],
      ...creepColumns(lineup(habitatAt(dream * 4 + stage), level, true)),
      positionType: 1,
      typeIcon: icon,
      fightCapacity: at(POWER, level),
      stageName: `${name} ${stage}`,
      hangUpSystemId: Math.max(level - 10, 1),
    };
  }))),
];
