import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { mainAttributes } from '#client/module/hero/items/HeroUpgradeAttrItem';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { GrowthSuccessView } from '#client/module/hero/views/GrowthSuccessView';

export type GrownHero = { oldHero: Hero; newHero: Hero };

/** A hero has reached his next section. */
@RefClass
export class HeroUpSectionSuccessView extends GrowthSuccessView {
  override updateView({ oldHero, newHero }: GrownHero): void {
    this.attrs.dataProvider = [
      { name: i18n('等级上限：'), leftAttr: HeroUtils.getHeroMaxLevel(oldHero), rightAttr: HeroUtils.getHeroMaxLevel(newHero) },
      ...mainAttributes(oldHero, newHero),
    ];
    const skill = HeroUtils.getHeroActiveSkillBySecLevel(oldHero.code, newHero.sectionLevel);
    this.skills.active = skill !== undefined;
    this.skillItem.data = { code: skill, unlock: true };
    this.heroStarBig.node.active = false;
    this.heroDynamicModel.model = HeroDataLoader.of(newHero).model;
    this.prepare(i18n('升阶成功'));
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { HeroUpSectionSuccessView: HeroUpSectionSuccessView } }
