import { i18n } from '#client/extension/i18n/i18n';
import { colorFor, sectionOffer, type GrowthOffer } from '#client/module/hero/utils/growthOffer';
import { HeroEquipUtils } from '#client/module/heroEquip/HeroEquipUtils';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { EquipGrowth } from '#client/rules/heroEquip';

/** What the button of a piece offers; null for one that can't become better. */
export function equipOffer(equip: EquipGrowth): GrowthOffer | null {
  const { code, level, sectionLevel } = equip;
  if (HeroEquipUtils.isUpSectionLevel(equip)) return sectionOffer(Module.EquipUpSection, HeroEquipUtils.getUpSectionCost(code, sectionLevel));
  if (level >= HeroEquipUtils.getMaxLevel(code, sectionLevel)) return null;
  const { upLevel, cost } = HeroEquipUtils.getCanUpLevelAndCostInfo(code, level, HeroEquipUtils.getMaxLevelWithMaster(equip));
  return { text: upLevel > 1 ? i18n`强化${upLevel}次` : i18n('强 化'), color: colorFor(cost), cost, levels: upLevel };
}
