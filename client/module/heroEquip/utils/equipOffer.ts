import { BTN_COLOR } from '#client/core/constant/screen';
import { i18n } from '#client/core/i18n/i18n';
import { colorFor, type GrowthOffer } from '#client/module/hero/utils/growthOffer';
import { HeroEquipUtils } from '#client/module/heroEquip/HeroEquipUtils';
import type { EquipGrowth } from '#client/rules/equipment';

/** What the button of a piece offers; null for one that can't become better. */
export function equipOffer(equip: EquipGrowth): GrowthOffer | null {
  const { code, level, sectionLevel } = equip;
  if (HeroEquipUtils.isUpSectionLevel(equip)) {
    return { text: i18n('进 阶'), color: BTN_COLOR.PURPLE, cost: HeroEquipUtils.getUpSectionCost(code, sectionLevel), levels: 0 };
  }
  if (level >= HeroEquipUtils.getMaxLevel(code, sectionLevel)) return null;
  const { upLevel, cost } = HeroEquipUtils.getCanUpLevelAndCostInfo(code, level, HeroEquipUtils.getMaxLevelWithMaster(equip));
  return { text: upLevel > 1 ? i18n`强化${upLevel}次` : i18n('强 化'), color: colorFor(cost), cost, levels: upLevel };
}
