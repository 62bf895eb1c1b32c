import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';

/** A skill to choose from after a stage. */
export type BuffOffer = { skill: number; isChosen: boolean };

@RefClass
export class TransformBuffItem extends BaseComponent<BuffOffer> {
  @child(GameSprite) accessor ground!: GameSprite;
  @child(GameSprite) accessor buffIcon!: GameSprite;
  @child(GameLabel) accessor buffName!: GameLabel;
  @child(GameLabel) accessor buffDesc!: GameLabel;

  override setData(offer: BuffOffer): void {
    super.setData(offer);
    const skill = SkillBaseLO.get(offer.skill)!;
    this.ground.source = `heroTransform/new_ui/label${offer.isChosen ? '_chosen' : ''}`;
    this.buffIcon.source = ResPathUtils.getShuzhiPath(skill.iconName);
    this.buffName.string = skill.name;
    this.buffDesc.string = skill.desc;
  }
}
