import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SKILL_CODE } from '#client/core/constant/hero';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { AwakeSkill } from '#client/module/hero/items/HeroSkillAwakeComp';
import type { Hero } from '#client/module/hero/types/Hero';
import { awakenStars } from '#client/module/hero/utils/awakening';
import { HeroSkillAwakeDetailView } from '#client/module/hero/views/HeroSkillAwakeDetailView';

/** The skill that a hero awakens next: as it is, and as it will be at its star. */
@RefClass
export class HeroAwakeView extends HeroSkillAwakeDetailView {
  override skinName = 'hero/prefabs/heroAwakeView';
  override useDefaultAnimation = false;
  override isPlayDefaultCloseSound = false;
  _curHero: Partial<Hero> = {};

  /** Without a hero the one before stays. */
  override updateView(hero: Partial<Hero> = this._curHero): void {
    this._curHero = hero;
    const { awakeLevel = 0 } = hero;
    const subType = HeroLO.get(hero.code ?? 0)?.subType;
    if (!subType) return;
    const step = Math.min(awakeLevel, awakenStars().length - 1) + 1;
    const first = HeroLO.get(HeroHandbookLO.get(subType)!.code)!;
    const code = first[SKILL_CODE[step] as 'actSkill'];
    const skill = SkillBaseLO.get(code);
    if (!skill) return this.logError(`技能详情界面找不到对应技能配置，code：${code}`);
    this._updateBaseInfo(skill);
    const state: AwakeSkill = { code, unlock: true, showSkillType: false, heroCurAwakedLevel: awakeLevel, skillAwakeLevel: step };
    this.skillItem.data = state;
    this.unlockTxt.node.active = false;
    this.showAwakened(subType, step);
  }
}
