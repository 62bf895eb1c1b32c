/*
 * Computes the limits, bonuses, costs and gifts of the VIP levels from formulas, so that both
 * tables are built over the same LEVELS. The first table gets one extra row, whose values are
 * flags and not amounts.
 */
import { VipLO } from '#client/config/lo/VipLO';
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { at } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const LEVELS = steps(12, 0);
/** The row that says which privileges the page shows. */
const SHOWN = 999999;
/**
 * Read at level - 1, so level 1 takes position 0 of the curve; level 0 bypasses it and needs no
 * exp.
 */
const EXP = { start: 60, stretch: 1, power: 2.4 };

/**
 * Level 5 gives 1 + 2 = 3 canyon purchases, 2 + 3 = 5 golden touches and 30 + 25 = 55 friends.
 * Rounding down raises a limit at even levels, rounding up at odd ones, so these two take turns.
 * heroAttr is JSON text, which is why the SHOWN row has the string '1' there.
 */
export const vipTables = [
  rowsOf(VipLO, [
    ...LEVELS.map((level) => ({
      level,
      canyonBuyTimes: 1 + Math.floor(level / 2),
      friendMaxNum: 30 + 5 * level,
      touchGoldTimes: 2 + Math.ceil(level / 2),
      hangUpHours: 12 + level,
      hangUpGold: 250 * level,
      fortressBuyTimes: 3 + Math.floor(level / 3),
      guildBossBuyTimes: 2 + Math.floor(level / 4),
      shopRefreshTimes: 5 + level,
      heroAttr: JSON.stringify([[Attr.Atk, 1000 * level], [Attr.Hurt, 30 * level], [Attr.FreeHurt, 30 * level]]),
    })),
    {
      level: SHOWN, canyonBuyTimes: 1, friendMaxNum: 1, touchGoldTimes: 1, hangUpHours: 1, hangUpGold: 1, fortressBuyTimes: 1,
      guildBossBuyTimes: 1, shopRefreshTimes: 1, heroAttr: '1',
    },
  ]),
  rowsOf(VipUpgradeLO, LEVELS.map((level) => ({
    level,
    exp: level ? at(EXP, level - 1) : 0,
    // The first gift is free: it shows how the page works.
    costs: level ? [diamonds(100 * level)] : [],
    discount: 20,
    gifts: [item(ITEM.gashaponTicket, 2 + level), item(ITEM.quickIncome, 1 + Math.floor(level / 2)), item(ITEM.anyHeroChip[3]!, 5 + level)],
    wholeLifeCardEmailRewards: [diamonds(50 + 10 * level)],
  }))),
];
