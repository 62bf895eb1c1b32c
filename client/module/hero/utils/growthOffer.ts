import type { ColorCostBtnComponent } from '#client/component/button/ColorCostBtnComponent';
import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { i18n } from '#client/core/i18n/i18n';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';

/** What a growth button offers. */
export type GrowthOffer = {
  text: string;
  color: BTN_COLOR;
  cost: readonly RewardTriple[];
  /** 0 for the step to the next section. */
  levels: number;
};

/** Null for a hero who can't rise any further. */
export function growthOffer(hero: Hero): GrowthOffer | null {
  if (HeroUtils.isUpSectionLevel(hero)) {
    return { text: i18n('进 阶'), color: BTN_COLOR.PURPLE, cost: HeroUtils.getHeroUpSectionCost(hero.sectionLevel), levels: 0 };
  }
  if (hero.level >= HeroUtils.getHeroMaxLevel(hero)) return null;
  const { upLevel, cost } = HeroUtils.getCanUpLevelAndCostInfo(hero.level, HeroUtils.getHeroMaxLevelWithMaster(hero));
  return { text: i18n`升${upLevel > 1 ? upLevel : ' '}级`, color: colorFor(cost), cost, levels: upLevel };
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
