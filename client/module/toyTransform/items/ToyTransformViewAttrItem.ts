/*
 * Draws one line of what a step brings: either an attribute with its values before and after, or
 * the name of a skill. The kind of row decides which of two nodes is visible, and only the labels
 * of that node are written. Tapping the skill's name or its tip button opens the details of the
 * skill.
 */
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { Node } from '#engine/Node';

/** An attribute before and after the step, or a skill that it brings. */
export type ToyStepRow = { attrName: string; curNum: string; nextNum: string } | { skillCode: number };

@RefClass
export class ToyTransformViewAttrItem extends BaseComponent<ToyStepRow> {
  @child(Node) accessor attrNode!: Node;
  @child(GameLabel) accessor attrName!: GameLabel;
  @child(GameLabel) accessor attrCurNum!: GameLabel;
  @child(GameLabel) accessor attrNextNum!: GameLabel;
  @child(Node) accessor attrSkillNode!: Node;
  @child(GameLabel) accessor attrSkillName!: GameLabel;
  @child(GameButton) accessor btnSkillName!: GameButton;
  @child(GameButton) accessor btnSkillTip!: GameButton;

  override setData(row: ToyStepRow): void {
    super.setData(row);
    // The presence of the key decides, not its value, so a row with skillCode 0 is a skill row
    // too.
    const isSkill = 'skillCode' in row;
    this.attrNode.active = !isSkill;
    this.attrSkillNode.active = isSkill;
    // A skill without a config row still shows its node, with the name left empty.
    if (isSkill) this.attrSkillName.string = SkillBaseLO.get(row.skillCode)?.name ?? '';
    else {
      this.attrName.string = row.attrName;
      this.attrCurNum.string = row.curNum;
      this.attrNextNum.string = row.nextNum;
    }
  }

  protected override onLoad(): void {
    // Both buttons share one handler, hooked up once; it looks at the current row on each tap.
    for (const button of [this.btnSkillName, this.btnSkillTip]) button.onTap(this.#showSkill, this);
  }

  #showSkill(): void {
    // The kind is checked again here because the buttons stay hooked up when the row is given an
    // attribute.
    if ('skillCode' in this._data) openView('SkillDetailPanel', UILayerType.View, { code: this._data.skillCode, unlock: true });
  }
}
