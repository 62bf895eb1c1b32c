import { RewardItem } from '#client/component/ui/item/RewardItem';
import type { Entity } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';

/** One thing that a passed section pays. */
@RefClass
export class HangupBattleResultRewardItem extends BaseComponent<Entity> {
  @child(RewardItem) accessor reward!: RewardItem;

  override setData(entity: Entity): void {
    super.setData(entity);
    this.reward.data = entity;
  }
}
