import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';

/** A thing with a bar: how much of it the step takes or, with `time`, what shortens the wait. */
export type Price = { cost: RewardTriple; time?: { text: string; part: number } };

@RefClass
export class TransformPrice extends BaseComponent<Price> {
  @child(BaseItem) accessor priceItem!: BaseItem;
  @child(GameLabel) accessor priceName!: GameLabel;
  @child(GameLabel) accessor priceNum!: GameLabel;
  @child(commonProgressBar) accessor priceBar!: commonProgressBar;

  override setData(price: Price): void {
    super.setData(price);
    const { cost: [type, code, num], time } = price;
    const loader = EntityDataLoader.Ins.getDataLoader({ type, code })!;
    this.priceItem.data = loader;
    this.priceName.string = loader.name;
    this.priceNum.string = time?.text ?? `${loader.hasNum}/${num}`;
    this.priceBar.init(time?.part ?? loader.hasNum, time ? 1 : num);
  }
}
