import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { mainAttributes } from '#client/module/hero/items/HeroUpgradeAttrItem';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { GrowthSuccessView } from '#client/module/hero/views/GrowthSuccessView';
import { Node } from '#engine/Node';

/** On the chest, from the hips. */
const MEDAL = { x: -10, y: 22 };

export type GrownHero = { oldHero: Hero; newHero: Hero };

/** A hero has reached his next section. */
@RefClass
export class HeroUpSectionSuccessView extends GrowthSuccessView {
  @child(Node) accessor medal!: Node;

  override updateView({ oldHero, newHero }: GrownHero): void {
    this.attrs.dataProvider = [
      { name: i18n('等级上限：'), leftAttr: HeroUtils.getHeroMaxLevel(oldHero), rightAttr: HeroUtils.getHeroMaxLevel(newHero), showBackground: true },
      ...mainAttributes(oldHero, newHero),
    ];
    const skill = HeroUtils.getHeroActiveSkillBySecLevel(oldHero.code, newHero.sectionLevel);
    this.skills.active = skill !== undefined;
    this.skillItem.data = { code: skill, unlock: true };
    this.heroStarBig.node.active = false;
    this.prepare(i18n('升阶成功'), newHero);
    // What the rise has cost is worn from now on.
    this.heroDynamicModel.pin(this.medal, MEDAL);
  }
}
