import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { SummonerProxy } from '#client/module/summoner/SummonerProxy';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { CAST_SLOTS } from '#client/rules/summoner';
import type { Node, Point } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/** A finger that moves this far drags; less is a tap. */
const DRAG = 14;

/** The skills that the summoner casts, in their order. Dragging one onto another exchanges them. */
@RefClass
export class SummonerSkillSetComponent extends BaseComponent<readonly number[]> {
  #slots: { node: Node; icon: SkillItemComponent; home: Point }[] = [];
  #isDragging = false;

  override setData(skills: readonly number[]): void {
    super.setData(skills);
    this.#slots.forEach(({ icon, home }, index) => {
      icon.node.active = index < skills.length;
      icon.node.setPosition(home.x, home.y);
      if (icon.node.active) icon.data = { code: skills[index]!, unlock: true, showSkillType: false };
    });
  }

  protected override onLoad(): void {
    this.#slots = Array.from({ length: CAST_SLOTS }, (_, index) => {
      const node = this.node.find(`slot${index}`)!;
      const icon = node.find('skillItem')!.getComponent(SkillItemComponent)!;
      node.on(TouchType.Start, (touch: Touch) => this.#has(index) && touch.keep());
      node.on(TouchType.Move, (touch: Touch) => this.#drag(index, touch));
      node.on(TouchType.End, (touch: Touch) => this.#drop(index, touch));
      node.on(TouchType.Cancel, () => this.#back());
      return { node, icon, home: { x: icon.node.x, y: icon.node.y } };
    });
  }

  #has(index: number): boolean {
    return index < this._data.length;
  }

  #drag(index: number, touch: Touch): void {
    this.#isDragging ||= Math.hypot(touch.x - touch.start.x, touch.y - touch.start.y) > DRAG;
    if (!this.#isDragging) return;
    const { node, icon } = this.#slots[index]!;
    node.siblingIndex = -1;
    const { x, y } = node.toLocal(touch);
    icon.node.setPosition(x, y);
  }

  #drop(index: number, touch: Touch): void {
    const target = this.#slots.findIndex(({ node }) => node.reaches(touch));
    if (!this.#isDragging) {
      if (target === index) openView('SkillDetailPanel', UILayerType.View, { code: this._data[index]!, unlock: true });
      return;
    }
    this.#back();
    if (target < 0 || target === index || !this.#has(target)) return;
    const battleSkills = this._data.with(index, this._data[target]!).with(target, this._data[index]!);
    SummonerProxy.Ins.SetBattleSkillsRequest({ battleSkills });
  }

  #back(): void {
    this.#isDragging = false;
    this.setData(this._data);
  }
}
