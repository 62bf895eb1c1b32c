import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroUpgradeAttrItem, mainAttributes, type BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import type { Hero } from '#client/module/hero/types/Hero';
import { grownBy } from '#client/module/hero/utils/grownBy';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

/** What the next section of a hero brings, and what it costs. */
@RefClass
export class HeroUpSectionView extends BasePanel {
  override skinName = 'hero/prefabs/heroUpSectionView';
  @child(ListView) accessor attrs!: ListView<BeforeAndAfter>;
  @child(Node) accessor skill_node!: Node;
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(ColorCostBtnComponent) accessor upSectionButton!: ColorCostBtnComponent;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  #hero!: Hero;

  override init(): void {
    this.attrs.setItemComponent(HeroUpgradeAttrItem);
  }

  override addEvents(): void {
    this.needs.tap(this.upSectionButton, this._onUpSectionBtnClick);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.ItemAccessJump, this.close);
  }

  override updateView({ uuid }: { uuid: string }): void {
    const hero = HeroModule.Ins.getHero(uuid);
    if (!hero) return this.close();
    this.#hero = hero;
    this.heroDynamicModel.model = HeroDataLoader.of(hero).model;
    const sectionLevel = hero.sectionLevel + 1;
    this.attrs.dataProvider = [
      { name: i18n('等级上限：'), leftAttr: HeroUtils.getHeroMaxLevel(hero), rightAttr: HeroUtils.getHeroMaxLevel(hero.code, sectionLevel) },
      ...mainAttributes(hero, { attr: grownBy(hero, { sectionLevel }) }),
    ];
    const skill = HeroUtils.getHeroActiveSkillBySecLevel(hero.code, sectionLevel);
    this.skill_node.active = skill !== undefined;
    this.skillItem.data = { code: skill, unlock: true };
    const [type, code, num] = HeroUtils.getHeroUpSectionCost(hero.sectionLevel)[0]!;
    this.upSectionButton.cost = { type, code, num };
  }

  private _onUpSectionBtnClick(): void {
    const { uuid, sectionLevel } = this.#hero;
    const costs = HeroUtils.getHeroUpSectionCost(sectionLevel);
    if (!UnlockMgr.Ins.checkPass(Module.HeroUpSection, true).allow) return;
    if (!EntityDataLoader.Ins.checkEnough(costs, true, EntityGetWayType.Panel)) return;
    HeroProxy.Ins.HeroUpSectionRequest({ uuid, sectionLevel }, [(oldHero: Hero, newHero: Hero) => {
      this.close();
      openView('HeroUpSectionSuccessView', UILayerType.View, { oldHero, newHero });
    }]);
  }
}
