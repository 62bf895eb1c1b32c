import { REWARD_STATUS } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { CommunityWelfareRewardVo } from '#client/module/community/communityData';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

/** A reward of the community, which lies under a cover once it has been sent. */
@RefClass
export class CommunityWelfareGetItem extends BaseComponent<CommunityWelfareRewardVo | null> {
  @child(Node) accessor getImg!: Node;
  @child(Node) accessor grayNode!: Node;
  @child(BaseItem) accessor baseItemNode!: BaseItem;

  override setData(record: CommunityWelfareRewardVo | null): void {
    if (!record) return;
    super.setData(record);
    this.baseItemNode.loader = EntityDataLoader.Ins.getDataLoader(record.rewardData);
    this.#cover(record.status === REWARD_STATUS.RECEIVED);
  }

  protected override onDisable(): void {
    this.#cover(false);
  }

  #cover(isReceived: boolean): void {
    this.getImg.active = this.grayNode.active = isReceived;
  }
}
