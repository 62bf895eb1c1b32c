import { HERO_RUNE_LEVEL } from '#client/core/constant/hero';
import { BaseItemType } from '#client/core/constant/screen';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BAG_ITEM_TYPE, type BagEntry } from '#client/module/bag/types/IBagSelecter';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { Node } from '#engine/Node';

/** `info` is null in an empty pocket. */
export type Pocketed = { itemType: BAG_ITEM_TYPE; info: BagEntry | null; isChosen?: boolean; isDue?: boolean };

/** How far the chosen thing is pulled out of its pocket. */
const PULLED = 16;

/** A thing that sticks out of its pocket. */
@RefClass
export class BagItem extends BaseComponent<Pocketed | null> {
  @child(Node) accessor thing!: Node;
  @child(GameSprite) accessor frame!: GameSprite;
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameLabel) accessor num!: GameLabel;
  @child(GameLabel) accessor itemLevel!: GameLabel;
  @child(HeroStarComponent) accessor starComp!: HeroStarComponent;
  @child(GameLabel) accessor runeLevel!: GameLabel;
  @child(Node) accessor toyWear!: Node;
  @child(Node) accessor redPoint!: Node;
  @child(Node) accessor chooseSpine!: Node;
  #restY?: number;

  override setData(entry: Pocketed | null): void {
    super.setData(entry);
    this.#draw();
  }

  override reset(): void {
    this.setData(null);
  }

  #draw(): void {
    const { info = null, itemType, isChosen = false, isDue = false } = this._data ?? {};
    const look = info?.getItemRenderData(BaseItemType.Plus);
    const isRune = itemType === BAG_ITEM_TYPE.RUNE;
    const isOne = itemType !== BAG_ITEM_TYPE.ITEM && (info?.num ?? 0) <= 1;
    this.icon.source = look?.icon ?? '';
    this.frame.source = look?.frame ?? '';
    this.num.string = look && !isOne ? NumberFormatUtils.formatBrief(info!.num) : '';
    this.itemLevel.string = !isRune && (look?.level ?? 0) > 0 ? `Lv.${look!.level}` : '';
    this.starComp.data = look?.starInfo ?? 0;
    this.runeLevel.string = isRune ? (HERO_RUNE_LEVEL[info?.config?.level ?? 0] ?? '') : '';
    this.toyWear.active = isRune && Boolean(info?.originData?.heroUuid);
    this.redPoint.active = isDue;
    this.chooseSpine.active = isChosen;
    this.#restY ??= this.thing.y;
    this.thing.y = this.#restY + (isChosen ? PULLED : 0);
  }
}
