import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { Node } from '#engine/Node';

export type LearnedSkill = { code: number; /** It goes into battle. */ isSet: boolean };

@RefClass
export class LearnedSkillItem extends BaseComponent<LearnedSkill> {
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(Node) accessor chosen!: Node;

  override setData(skill: LearnedSkill): void {
    super.setData(skill);
    this.skillItem.data = { code: skill.code, unlock: true, showSkillType: false };
    this.chosen.active = skill.isSet;
  }
}
