import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { suitAhead } from '#client/module/heroEquip/utils/suitAhead';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import type { EquipGrowth } from '#client/rules/heroEquip';

/** What the pieces of a hero give together, or will give once he has all four. */
@RefClass
export class SuitComponent extends BaseComponent<readonly EquipGrowth[]> {
  @child(SkillItemComponent) accessor suitSkill!: SkillItemComponent;
  @child(GameLabel) accessor suitName!: GameLabel;
  @optionalChild(GameLabel) accessor suitDesc: GameLabel | null = null;
  @child(ListView) accessor suitAttrs!: ListView<AttrRow>;

  override setData(pieces: readonly EquipGrowth[]): void {
    super.setData(pieces);
    const { section, skill, num, isWorn } = suitAhead(pieces);
    const { name, attr } = EquipSuitLO.get(section)!;
    this.suitSkill.data = { code: skill, unlock: isWorn };
    this.suitName.string = `${name} (${num}/4)`;
    if (this.suitDesc) this.suitDesc.string = SkillBaseLO.get(skill)!.desc;
    this.suitAttrs.dataProvider = attr.map(([type, value]) => ({ type, value, valuePrefix: '+' }));
  }

  protected override onLoad(): void {
    this.suitAttrs.setItemComponent(HeroAttrItemComponent);
  }
}
