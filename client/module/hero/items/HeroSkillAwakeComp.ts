import { RefClass } from '#client/extension/basecore/RefDecorator';
import { optionalChild } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { SkillItemComponent, type SkillData } from '#client/pieces/item/SkillItemComponent';
import { Node } from '#engine/Node';

export type AwakeSkill = SkillData & {
  /** The hero's awakening, and the step that awakens this skill. */
  heroCurAwakedLevel?: number;
  skillAwakeLevel?: number;
  isShowAwakeLb?: boolean;
  isHandBook?: boolean;
  heroSubType?: number;
};

const DEGREES_A_FRAME = 0.5;

export function isAwakened({ heroCurAwakedLevel, skillAwakeLevel }: AwakeSkill): boolean {
  return heroCurAwakedLevel !== undefined && skillAwakeLevel !== undefined && heroCurAwakedLevel >= skillAwakeLevel;
}

/** A skill of a hero, with a light behind it once it has awakened. */
@RefClass
export class HeroSkillAwakeComp extends SkillItemComponent<AwakeSkill> {
  @optionalChild(Node) accessor spineShow: Node | null = null;
  @optionalChild(Node) accessor awakeShow: Node | null = null;

  override setData(data: AwakeSkill): void {
    super.setData(data);
    this.updateAwakePart();
  }

  updateAwakePart(): void {
    const { isShowAwakeLb = false, isHandBook = false, code } = this._data;
    if (this.awakeShow) this.awakeShow.active = isShowAwakeLb;
    if (this.spineShow) this.spineShow.active = code !== undefined && isAwakened(this._data) && !isHandBook;
  }

  /** An awakened skill carries its kind without a ground. */
  protected override showType(isActive: boolean | null): void {
    super.showType(isActive);
    if (!isAwakened(this._data ?? {}) || this._data.isHandBook) return;
    for (const ground of [this.activeSkill, this.passiveSkill]) if (ground) ground.node.active = false;
  }

  protected override showName(): void {}

  protected override showDetails(): void {
    openView('HeroSkillAwakeDetailView', UILayerType.View, this._data);
  }

  protected override update(): void {
    if (this.spineShow?.active) this.spineShow.angle += DEGREES_A_FRAME;
  }
}
