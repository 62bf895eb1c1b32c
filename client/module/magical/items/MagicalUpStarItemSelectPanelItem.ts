import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { OfferedMagical } from '#client/module/magical/items/OfferedMagical';
import type { Magical } from '#client/module/magical/types/Magical';
import { Node } from '#engine/Node';

export type StarFood = {
  magical: Magical;
  /** How many of it lie in the stove. */
  chosen: number;
  /** Why it can't be fed; empty for what can. */
  lock: string;
  change(by: 1 | -1): void;
};

/** A magical, or a heap of blanks, that may go into the stove. */
@RefClass
export class MagicalUpStarItemSelectPanelItem extends OfferedMagical<StarFood> {
  @child(Node) accessor lockImg!: Node;

  get #isFull(): boolean {
    return this._data.chosen >= this._data.magical.num;
  }

  override setData(food: StarFood): void {
    super.setData(food);
    const { chosen, lock } = food;
    this.show(food, lock || (chosen && !this.#isFull ? i18n`已放入${chosen}个` : ''));
    this.lockImg.active = lock !== '';
    this.selectBtn.node.active = lock === '';
    this.selectBtn.string = this.#isFull ? i18n('取 出') : i18n('放 入');
    this.selectBtn.color = this.#isFull ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW;
  }

  protected override choose(): void {
    this._data.change(this.#isFull ? -1 : 1);
  }
}
