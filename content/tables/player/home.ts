import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { FriendClearLO } from '#client/config/lo/FriendClearLO';
import { FriendDisturbLO } from '#client/config/lo/FriendDisturbLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const HOUR = 3600;

/** What simmers in the homes of the town, the better the rarer. */
const DISHES = [
  ['roasted-sweet-potato', '炉边烤红薯'], ['dumpling', '手捏大水饺'], ['curry-rice', '妈妈牌咖喱饭'],
  ['fondue', '咕嘟小火锅'], ['moon-cake', '月团家的月饼'],
] as const;

/** What a dish holds beside the gold for which its eater would have to idle: `dishRewards` adds it. */
export const dishes = rowsOf(FriendCansLO, DISHES.map(([picture, name], index) => {
  const level = index + 1;
  const rewards = JSON.stringify([item(ITEM.toyLevel, 4 * level), item(ITEM.crystals[index]!, 1)]);
  return {
    level,
    weight: 2 ** (DISHES.length - level),
    poolRewards: rewards,
    openDts: JSON.stringify([2 * level * HOUR]),
    quickCap: JSON.stringify(diamonds(10 * level)),
    name,
    color: Color.EColorTypeWhite + level,
    showRewards: rewards,
    icon: `dish_${picture}`,
  };
}));

/** What turns up under a sofa, while one makes a mess and while one clears it away. Often nothing. */
const findsOf = (finds: readonly [weight: number, ...things: RewardTriple[]][]) =>
  finds.map(([weight, ...things], index) => ({ index: index + 1, weight, rewards: JSON.stringify(things) }));

export const messTables = [
  rowsOf(FriendDisturbLO, findsOf([[60], [25, item(ITEM.toyLevel, 2)], [12, item(ITEM.crystals[0]!, 1)], [3, diamonds(2)]])),
  rowsOf(FriendClearLO, findsOf([[50], [25, item(ITEM.toyLevel, 3)], [15, item(ITEM.friendPower, 1)], [10, diamonds(2)]])),
];
