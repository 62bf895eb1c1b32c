import { VipLO } from '#client/config/lo/VipLO';
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { PER_SHELF, privilegesOf, type PrivilegeLine } from '#client/module/recharge/privileges';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';

/** What the trolley's frame and all that lies below it take of the page, and its upper rim alone. */
const [FRAME, RIM] = [196, 36];
/** A thing with the board on which it stands. */
const [THING, BOARD] = [104, 6];

/** What a VIP level gives, and the gift that belongs to it. */
@RefClass
export class VipPage extends ListItemRenderComponent<{ level: number }> {
  @child(ColorCostBtnComponent) accessor btn_buy!: ColorCostBtnComponent;
  @child(Node) accessor gp_shelves!: Node;

  protected override onEnable(): void {
    super.onEnable();
    this.node.on('size-changed', this.#spread, this);
  }

  protected override onDisable(): void {
    super.onDisable();
    this.node.off('size-changed', this.#spread, this);
  }

  lb_title(): ChildState {
    return { string: i18n`VIP${this.data.level}特权` };
  }

  list_desc(): ChildState {
    return { dataProvider: this.#privileges };
  }

  gp_today(): ChildState {
    return { active: this.#today > 0 };
  }

  lb_today(): ChildState {
    return { string: i18n`比VIP${this.#today}多出的` };
  }

  gp_reward(): ChildState {
    return { dataProvider: [...this.#row.gifts.entites] };
  }

  lb_price_origin(): ChildState {
    return { string: String(this.#price.num / (this.#row.discount / 100)) };
  }

  icon_price_origin(): ChildState {
    return { source: this.#price.num ? EntityDataLoader.Ins.getDataLoaderByTypeCode(this.#price.type, this.#price.code)?.icon ?? '' : '' };
  }

  showNode1(): ChildState {
    return { active: this.#price.num > 0 };
  }

  showNode2(): ChildState {
    return { active: this.#price.num > 0 };
  }

  node_price(): ChildState {
    return { active: !this.#isAhead };
  }

  lb_lock_tip(): ChildState {
    return { active: this.#isAhead, string: i18n`累积获得${this.#row.exp}特权经验即可解锁` };
  }

  override onUpdateComponentDone(): void {
    this.#spread();
    const { btn_buy: button } = this;
    const { num } = this.#price;
    const isFree = num === 0;
    button.cost = this.#isTaken || isFree ? null : this.#price;
    if (this.#isTaken) button.string = i18n('已兑换');
    else button.string = isFree ? i18n('免费领取') : NumberFormatUtils.formatNumStyle1(num);
    button.color = this.#isTaken ? BTN_COLOR.GRAY : isFree ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW;
  }

  onBtnBuyTap(): void {
    const { level } = this.data;
    if (this.#isTaken || this.#isAhead) return;
    if (this.#price.num && !EntityDataLoader.Ins.checkEntities([this.#price], true)) return;
    PlayerInfoProxy.Ins.GetVipLevelGiftRequest({ level });
  }

  /** The trolley has as many shelves as it takes, and none is empty. */
  #spread(): void {
    if (!this.data) return;
    const count = Math.ceil(this.#privileges.reduce((sum, { places }) => sum + places, 0) / PER_SHELF);
    const step = (this.node.height - FRAME) / count;
    // The lowest stand on the trolley's own floor.
    this.gp_shelves.children.forEach((shelf, place) => {
      shelf.active = place < count - 1;
      shelf.y = -RIM - step * (place + 1);
    });
    const layout = this.node.find('list_desc')!.getComponent(Layout)!;
    layout.paddingTop = step - THING - BOARD;
    layout.gapY = step - THING;
    layout.updateLayout();
  }

  get #privileges(): PrivilegeLine[] {
    return privilegesOf(VipLO.get(this.data.level), this.#today ? VipLO.get(this.#today) : null);
  }

  get #row(): VipUpgradeLO {
    return VipUpgradeLO.get(this.data.level)!;
  }

  get #price() {
    const [type, code, num] = this.#row.costs.triples[0] ?? [0, 0, 0];
    return { type, code, num };
  }

  /** The level with which this one is compared, where it gives more. */
  get #today(): number {
    return this.#isAhead ? PlayerModule.Ins.playerVip.vipLevel : 0;
  }

  get #isAhead(): boolean {
    return this.data.level > PlayerModule.Ins.playerVip.vipLevel;
  }

  get #isTaken(): boolean {
    return PlayerModule.Ins.playerVip.vipGiftGot.includes(this.data.level);
  }
}
