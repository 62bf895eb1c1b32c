import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseList, type Item } from '#client/extension/list/BaseList';
import { child } from '#client/extension/prefab/child';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { GiftCaseItem } from '#client/module/activity/hub/GiftCaseItem';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import { Node } from '#engine/Node';

/** Of the tray: a row of compartments with its gap, and the rims above and below them. */
const [ROW, RIMS] = [190, 40];
/** The lid shows at least so much of itself. */
const LEAST_LID = 232;
/** The best is drawn for a lid of this height, and grows with it until so large. */
const [USUAL_LID, LARGEST] = [250, 1.3];

/** Goods: the best lies large in the lid, the others in the tray. The fewer they are, the larger the best. */
@RefClass
export class GiftCase extends BaseList<ActivityRow> {
  @child(GiftCaseItem) accessor gp_best!: GiftCaseItem;
  @child(Node) accessor gp_thing!: Node;
  @child(Node) accessor gp_lid!: Node;
  @child(Node) accessor img_tray!: Node;
  @child(Node) accessor gp_tray!: Node;
  readonly #items: Item<ActivityRow>[] = [];
  #best = -1;

  override get content(): Node {
    return this.gp_tray.getChildByName('content')!;
  }

  override getItemByIndex(index: number): Node | null {
    if (index === this.#best) return this.gp_best.node;
    return this.#items.find((item) => item.index === index)?.node ?? null;
  }

  protected override onEnable(): void {
    this.node.on('size-changed', this.#arrange, this);
    this.#arrange();
  }

  protected override onDisable(): void {
    this.node.off('size-changed', this.#arrange, this);
  }

  protected override redraw(): void {
    this.#best = bestOf(this.elements);
    const others = [...this.elements.keys()].filter((index) => index !== this.#best);
    while (this.#items.length > others.length) this.giveBack(this.#items.pop()!);
    others.forEach((index, place) => this.draw(this.#items[place] ??= this.take(), index));
    this.gp_best.node.active = this.#best >= 0;
    if (this.#best >= 0) this.gp_best.data = this.elements[this.#best]!;
    this.#arrange();
  }

  #arrange(): void {
    const { height } = this.node;
    const rows = Math.ceil(this.#items.length / 2);
    const tray = Math.min(rows * ROW + RIMS, height - LEAST_LID);
    const lid = height - tray;
    const seam = tray - height / 2;
    this.img_tray.height = tray;
    this.img_tray.y = this.gp_tray.y = seam;
    this.gp_tray.height = tray - RIMS;
    this.gp_tray.y -= RIMS / 2;
    this.gp_lid.height = lid + RIMS;
    this.gp_lid.y = seam - RIMS;
    this.gp_best.node.y = seam + lid / 2;
    this.gp_thing.scale = Math.min(LARGEST, lid / USUAL_LID);
    this.layout?.updateLayout();
  }
}

/** The dearest that can still be had. What is free or gone never lies in the lid while there is anything else. */
function bestOf(rows: readonly ActivityRow[]): number {
  const worth = (row: ActivityRow): number => {
    const price = row.cost?.[2] ?? RechargeModule.Ins.getGoodInfo(row.id)?.price ?? 0;
    return row.status === Status.HASBUY || row.status === Status.RECEIVED ? price - Number.MAX_SAFE_INTEGER : price;
  };
  return rows.reduce((best, row, index) => (best < 0 || worth(row) > worth(rows[best]!) ? index : best), -1);
}
