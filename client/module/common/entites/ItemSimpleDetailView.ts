import type { EntityDetail, EntityReference, IconRect } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { chancesOf, showChances } from '#client/module/bag/chances';
import { EntityFacts } from '#client/module/common/entites/EntityFacts';
import { ItemDetailView } from '#client/module/common/entites/ItemDetailView';
import { offerQuickAdd } from '#client/module/common/entites/QuickAdd';
import { waysTo } from '#client/module/common/entites/ways';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { DESIGN_WIDTH } from '#engine/screen';

/** `left`: what the left button does, with its caption. */
export type SimpleDetail = EntityDetail & { left?: { text: string; run: () => void } };

const MARGIN = 12;
/** Between the icon and the bubble, for its tail. */
const TAIL = 14;
/** Rows of a box preview, by the most entries that they hold. */
const PREVIEW_HEIGHTS = [[3, 160], [6, 330], [Infinity, 410]] as const;

/** The bubble beside a tapped icon: what it is, and where to get more of it. */
@RefClass
export class ItemSimpleDetailView extends EntityFacts {
  override skinName = 'resources/prefabs/view/entites/item_simple_detail_view';
  override darkAlpha = 0;
  @child(Node) accessor gp_main!: Node;
  @child(Node) accessor img_tail!: Node;
  @child(ScrollerListComponent) accessor gp_reward!: ScrollerListComponent<EntityReference>;
  @child(CommonButtonComponent) accessor btn_left!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_probability!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor ColorBtn!: CommonButtonComponent;
  @child(GameButton) accessor quickAddResBtn!: GameButton;
  #icon: IconRect | null = null;
  #left: SimpleDetail['left'];

  override addEvents(): void {
    this.needs.tap(this.btn_left, this.callBackLeft);
    this.needs.tap(this.btn_probability, this.onBtnProbability);
    this.needs.tap(this.ColorBtn, this.#showWays);
    this.needs.on(this.gp_main, 'size-changed', this._updatePos);
  }

  override updateView({ entity, posInfo, left }: SimpleDetail): void {
    this.#icon = posInfo ?? null;
    this.#left = left;
    this.showFacts(entity);
    this.updateRewardPreView([]);
    this.btn_left.node.active = left !== undefined;
    this.btn_left.string = left?.text ?? '';
    this.btn_probability.node.active = chancesOf(entity) !== null;
    this.ColorBtn.node.active = waysTo(entity).length > 0;
    offerQuickAdd(this.needs, this.quickAddResBtn, entity);
    const buttons = this.btn_left.node.parent!;
    buttons.active = buttons.children.some(({ active }) => active);
    this._updatePos();
  }

  override onOpenAnimationCompleted(): void {
    this._updatePos();
  }

  override onClose(): void {
    this.reset();
  }

  reset(): void {
    this.entity = null;
  }

  callBackLeft(): void {
    this.#left?.run();
  }

  onBtnProbability(): void {
    if (this.entity) showChances(this.entity);
  }

  /** What may be in a box. */
  updateRewardPreView(entries: readonly EntityReference[]): void {
    const list = this.gp_reward;
    list.node.parent!.active = entries.length > 0;
    if (!entries.length) return;
    list.layout!.gapY = entries[0]!.type === Kind.EEntityTypeHero ? 20 : 10;
    list.node.height = PREVIEW_HEIGHTS.find(([most]) => entries.length <= most)![1];
    list.dataProvider = entries;
  }

  /** Below the icon while there is room, else above it, and never beyond the rim of the screen. */
  _updatePos(): void {
    const { root, gp_main, img_tail } = this;
    if (!this.#icon) return;
    const screen = root.parent!;
    const icon = screen.toLocal(this.#icon);
    const half = gp_main.height / 2;
    const distance = this.#icon.height / 2 + TAIL + half;
    const isBelow = icon.y - distance - half > screen.bottom + MARGIN;
    const reach = (DESIGN_WIDTH - gp_main.width) / 2 - MARGIN;
    const highest = screen.top - half - MARGIN;
    root.height = gp_main.height;
    root.setPosition(clamp(icon.x, reach), Math.min(icon.y + (isBelow ? -distance : distance), highest));
    img_tail.setPosition(clamp(icon.x - root.x, gp_main.width / 2 - 40), isBelow ? half + 6 : -half + 1);
    img_tail.scaleY = isBelow ? 1 : -1;
  }

  #showWays(): void {
    const { entity } = this;
    this.close();
    if (entity) UIMgr.Ins.open(ItemDetailView, UILayerType.View, { entity, showsWays: true });
  }
}

const clamp = (value: number, most: number): number => Math.max(-most, Math.min(value, most));
