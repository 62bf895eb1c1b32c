import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export const LiveStreamEvent = { Update: 'Update' } as const;

export type LiveCell = {
  info: { type: number; code: number; num: number };
  /** From 10 on there is none. */
  discount: number;
  /** One of the better ones. */
  quality?: boolean;
  /** How many are left. */
  limit: number;
  select: boolean;
  btnFunc?: () => void;
};

const [NO_DISCOUNT, SMALL] = [10, 0.8];

/** Something that is sold from the stage. */
@RefClass
export class ActViewLiveStreamComp extends BaseComponent<LiveCell> {
  @child(GameLabel) accessor discount!: GameLabel;
  @child(BaseItem) accessor baseItem!: BaseItem;
  @child(Node) accessor bg_discount!: Node;
  @child(Node) accessor img_get!: Node;
  @child(Node) accessor item_spine!: Node;

  override setData(data: LiveCell): void {
    super.setData(data);
    this.dataChange();
  }

  dataChange(): void {
    const { info, discount, quality = false, limit, select } = this.data;
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(info.type, info.code);
    const isReduced = loader !== null && discount < NO_DISCOUNT;
    this.baseItem.node.active = loader !== null;
    if (loader) {
      this.baseItem.touchEnable = false;
      this.baseItem.data = info;
      this.item_spine.active = Boolean(quality);
    }
    this.discount.node.active = this.bg_discount.active = isReduced;
    if (isReduced) this.discount.string = ZoneUtils.Ins.getDiscount(discount);
    UIUtils.setGrey(this.baseItem.node, limit <= 0);
    this.img_get.active = limit <= 0;
    this.node.scale = select ? 1 : SMALL;
  }

  _onClick(): void {
    this.data?.btnFunc?.();
  }

  protected override onLoad(): void {
    onTap(this.node, () => this._onClick());
  }
}
