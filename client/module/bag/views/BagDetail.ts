import { EntityActionType } from '#client/core/entity/EntityActionType';
import type { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { EventSubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { chancesOf, showChances } from '#client/module/bag/chances';
import { buttonOf, type ItemButton } from '#client/module/bag/itemAction';
import { BAG_ITEM_TYPE, type BagEntry, type IBagSelecter } from '#client/module/bag/types/IBagSelecter';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { stopTweens, tween } from '#engine/tween';

/** Names on bright ground, by quality. */
const INKS = ['#6B4423', '#5E6875', '#2F7D24', '#24609E', '#6E3FB4', '#A8520F', '#B3262C', '#8F5F00', '#3A2E26'];

/** What the chipmunk holds up, and the bubble that tells about it. */
export class BagDetail extends EventSubView {
  @child(GameButton) accessor btn_held!: GameButton;
  @child(GameSprite) accessor held!: GameSprite;
  @child(Node) accessor bubble!: Node;
  @child(GameLabel) accessor itemName!: GameLabel;
  @child(GameLabel) accessor itemNum!: GameLabel;
  @child(GameLabel) accessor itemDesc!: GameLabel;
  @child(ScrollView) accessor desc!: ScrollView;
  @child(ListView) accessor upLevelAttrList!: ListView<AttrRow>;
  @child(Node) accessor lb_worn!: Node;
  @child(CommonButtonComponent) accessor btnUse!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_detail!: CommonButtonComponent;
  @child(GameButton) accessor sp_icon_name!: GameButton;
  #entry: BagEntry | null = null;
  #button: ItemButton | null = null;

  override init(node: Node): void {
    super.init(node);
    this.upLevelAttrList.setItemComponent(HeroAttrItemComponent);
  }

  show(entry: BagEntry | null, selecter: IBagSelecter): void {
    const isOther = entry?.code !== this.#entry?.code;
    this.#entry = entry;
    this.held.source = entry?.icon ?? '';
    this.bubble.active = entry !== null;
    if (!entry) return;
    if (isOther) this.#lift();
    this.itemName.string = entry.name;
    this.itemName.color = INKS[entry.color]!;
    this.itemNum.string = i18n`拥有：${NumberFormatUtils.formatBrief(entry.num)}`;
    this.itemDesc.string = entry.desc;
    this.itemDesc.node.active = entry.desc !== '';
    this.upLevelAttrList.dataProvider = selecter.attributesOf(entry);
    this.lb_worn.active = Boolean(entry.originData?.heroUuid);
    this.#button = selecter.showUseBtn() ? this.#buttonOf(entry, selecter) : null;
    this.btnUse.node.active = this.#button !== null;
    this.btnUse.string = this.#button?.text ?? '';
    this.btn_detail.node.active = selecter.itemType === BAG_ITEM_TYPE.ITEM;
    this.sp_icon_name.node.active = chancesOf(entry) !== null;
  }

  use(): void {
    this.#button?.run();
  }

  showChances(): void {
    if (this.#entry) showChances(this.#entry);
  }

  /** All about it: where it comes from, what it sells for, what it can become. */
  showDetails(): void {
    if (this.#entry?.type !== undefined) this.#open(this.#entry);
  }

  #buttonOf(entry: BagEntry, { itemType }: IBagSelecter): ItemButton | null {
    if (itemType === BAG_ITEM_TYPE.ITEM) return buttonOf(entry as ItemDataLoader);
    return { text: i18n('查 看'), run: () => this.#open(entry) };
  }

  #open(entry: BagEntry): void {
    const { x, y } = this.btn_held.node.middle;
    if (entry.originData) entry.showDetails(EntityActionType.Detial, { x, y, width: this.btn_held.node.width, height: this.btn_held.node.height });
    else openView('ItemDetailView', UILayerType.View, { entity: entry });
  }

  #lift(): void {
    const { node } = this.held;
    stopTweens(node);
    node.scale = 0.6;
    tween(node).to(0.28, { scale: 1 }, easing.backOut).start();
    this.desc.scrollToStart();
  }
}
