import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

const HOUR = 3600;

/** What simmers in the homes of the town, the better the rarer. */
const DISHES = [
  ['roasted-sweet-potato', '炉边烤红薯'], ['dumpling', '手捏大水饺'], ['curry-rice', '妈妈牌咖喱饭'],
  ['fondue', '咕嘟小火锅'], ['moon-cake', '月团家的月饼'],
] as const;

export const dishes = rowsOf(FriendCansLO, DISHES.map(([picture, name], index) => {
  const level = index + 1;
  const rewards = JSON.stringify([gold(20_000 * level), item(ITEM.toyLevel, 4 * level), item(ITEM.crystals[index]!, 1)]);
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
