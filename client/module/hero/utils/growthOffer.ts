import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { briefly } from '#client/module/common/whyClosed';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** What a growth button offers. */
export type GrowthOffer = {
  text: string;
  color: BTN_COLOR;
  cost: readonly RewardTriple[];
  /** 0 for the step to the next section. */
  levels: number;
  /** Why it can't be had yet. */
  closed?: string;
};

/** Null for a hero who can't rise any further. */
export function growthOffer(hero: Hero): GrowthOffer | null {
  if (HeroUtils.isUpSectionLevel(hero)) return sectionOffer(Module.HeroUpSection, HeroUtils.getHeroUpSectionCost(hero.sectionLevel));
  if (hero.level >= HeroUtils.getHeroMaxLevel(hero)) return null;
  const { upLevel, cost } = HeroUtils.getCanUpLevelAndCostInfo(hero.level, HeroUtils.getHeroMaxLevelWithMaster(hero));
  return { text: i18n`升${upLevel > 1 ? upLevel : ' '}级`, color: colorFor(cost), cost, levels: upLevel };
}

/** The step to the next section. Until that is open, the button says when. */
export function sectionOffer(module: Module, cost: readonly RewardTriple[]): GrowthOffer {
  const { allow, ext } = UnlockMgr.Ins.checkPass(module);
  if (allow) return { text: i18n('进 阶'), color: BTN_COLOR.PURPLE, cost, levels: 0 };
  return { text: briefly(ext.tips!), color: BTN_COLOR.GRAY, cost: [], levels: 0, closed: ext.tips! };
}

/** Of a button that takes this price: grey for who can't pay it. */
export function colorFor(cost: readonly RewardTriple[]): BTN_COLOR {
  return EntityDataLoader.Ins.checkEnough(cost) ? BTN_COLOR.YELLOW : BTN_COLOR.GRAY;
}

export function showOffer(button: ColorCostBtnComponent, offer: GrowthOffer | null): void {
  button.node.active = offer !== null;
  if (!offer) return;
  const [cost] = offer.cost;
  button.string = offer.text;
  button.color = offer.color;
  button.cost = cost && { type: cost[0], code: cost[1], num: cost[2] };
}
