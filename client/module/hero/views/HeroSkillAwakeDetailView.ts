import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SKILL_CODE } from '#client/core/constant/hero';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { isAwakened, type AwakeSkill } from '#client/module/hero/items/HeroSkillAwakeComp';
import { awakenStars, getHeroMaxStarLevelInfo } from '#client/module/hero/utils/awakening';
import { SkillDetailPanel } from '#client/module/heroSkill/SkillDetailPanel';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { Node } from '#engine/Node';

type SkillColumn = (typeof SKILL_CODE)[1 | 2 | 3 | 4];

/** A hero's skill; in the hand book also what it awakens to. */
@RefClass
export class HeroSkillAwakeDetailView extends SkillDetailPanel {
  override skinName = 'hero/prefabs/heroSkillAwakeDetail';
  @child(Node) accessor awakened!: Node;
  @child(HeroStarComponent) accessor starsAfter!: HeroStarComponent;
  @child(GameLabel) accessor skillDesc_show!: GameLabel;

  override updateView(data: AwakeSkill): void {
    super.updateView(data);
    this.updateHandbookPart(data);
  }

  updateHandbookPart(data: AwakeSkill): void {
    const step = data.isHandBook && isAwakened(data) ? data.skillAwakeLevel! : 0;
    this.showAwakened(data.heroSubType ?? 0, step);
  }

  /** What the step of awakening makes of its skill; 0 for nothing. */
  protected showAwakened(subType: number, step: number): void {
    const column = SKILL_CODE[step] as SkillColumn;
    const skill = step ? SkillBaseLO.get(getHeroMaxStarLevelInfo(subType)?.[column] ?? 0) : null;
    this.awakened.active = skill !== null;
    if (!skill) return;
    this.skillDesc_show.string = skill.desc;
    this.starsAfter.data = awakenStars()[step - 1] ?? 0;
  }
}
