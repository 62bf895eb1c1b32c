import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { GameLabel } from '#client/extension/display/GameLabel';
import { LongTouchButtonComponent } from '#client/extension/display/LongTouchButtonComponent';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Magical } from '#client/module/magical/types/Magical';
import { magicalEntity } from '#client/module/magical/utils/magicalEntity';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** `change`: takes so many more of it, or fewer. */
export type Food = { magical: Magical; chosen: number; change(by: number): void };

/** Something to feed: a touch puts one in, a long touch more and more; the little button takes it out again. */
@RefClass
export class MagicalUpLevelSubViewItem extends BaseComponent<Food> {
  @child(BaseItem) accessor food!: BaseItem;
  @child(GameLabel) accessor stock!: GameLabel;
  @child(GameLabel) accessor chosenNum!: GameLabel;
  @child(GameButton) accessor addBtn!: GameButton;
  @child(GameButton) accessor reduceBtn!: GameButton;

  protected override onLoad(): void {
    for (const [button, by] of [[this.addBtn, 1], [this.reduceBtn, -1]] as const) {
      const long = button.getComponent(LongTouchButtonComponent)!;
      button.onTap(() => long.wasLong || this._data.change(by));
      long.addListener(LongTouchEventType.OnTouching, () => this._data.change(by), this);
    }
  }

  override setData(food: Food): void {
    super.setData(food);
    const { magical, chosen } = food;
    this.food.data = magicalEntity(magical);
    this.stock.string = `x${magical.num - chosen}`;
    this.reduceBtn.node.active = chosen > 0;
    this.chosenNum.string = String(chosen);
  }
}
