import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** `haveNumOffset`: how many more can be spent than are owned; less than 0 where some can't. */
export type ToyCost = { typeCodeNum: RewardTriple; showBackground: boolean; showHave: boolean; haveNumOffset: number };

const [ENOUGH, SHORT] = ['#B8FF8A', '#FF9A8A'];

@RefClass
export class ToyCostItem extends BaseComponent<ToyCost> {
  @child(GameSprite) accessor costBg!: GameSprite;
  @child(BaseItem) accessor costItem!: BaseItem;
  @child(GameLabel) accessor costNum!: GameLabel;

  override setData(cost: ToyCost): void {
    super.setData(cost);
    const { typeCodeNum: [type, code, num], showBackground, showHave, haveNumOffset } = cost;
    const have = EntityDataLoader.Ins.getDataLoader({ type, code })!.hasNum + haveNumOffset;
    this.costBg.enabled = showBackground;
    this.costItem.data = { type, code };
    this.costNum.string = showHave ? `${have}/${num}` : String(num);
    this.costNum.color = have >= num ? ENOUGH : SHORT;
  }
}
