import { ItemLO } from '#client/config/lo/ItemLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import type { WayLO } from '#client/config/lo/WayLO';
import type { BaseEntityDataLoader, EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BagProxy } from '#client/module/bag/BagProxy';
import { buttonOf } from '#client/module/bag/itemAction';
import { saleOf } from '#client/module/bag/saleOf';
import { EntityFacts } from '#client/module/common/entites/EntityFacts';
import { GetWayItem } from '#client/module/common/entites/GetWayItem';
import { ItemTerms } from '#client/module/common/entites/ItemTerms';
import { offerQuickAdd } from '#client/module/common/entites/QuickAdd';
import { takeWay, waysTo, whyWayClosed } from '#client/module/common/entites/ways';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { canCompound, chipsOfNewHeroes } from '#client/module/hero/utils/heroChips';
import { ShopConfig } from '#client/module/shop/ShopConfig';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { contentsOf } from '#client/rules/items';
import { Node } from '#engine/Node';

const [ENOUGH, SHORT] = ['#8A6138', '#C8321E'];

/** A button of the panel; it gets the chosen number, which goes up to `most`. */
export type ItemAction = { text: string; run: (num: number) => void; most?: number };
/** `needed`: so many he must have, for something that he can't do yet. Otherwise, without actions, the panel offers what the bag can do with the thing. */
export type ItemDetail = {
  entity: BaseEntityDataLoader | EntityReference;
  needed?: number;
  showsWays?: boolean;
  left?: ItemAction;
  right?: ItemAction;
};

/** All about one thing: what is in it, what it is good for, and the signpost to where it comes from. */
@RefClass
export class ItemDetailView extends EntityFacts {
  override skinName = 'resources/prefabs/view/entites/detai/BaseItemDetailViewSkin';
  @child(Node) accessor gp_reward!: Node;
  @child(ListView, 'list_reward') accessor contents!: ListView<EntityReference>;
  @child(Node) accessor gp_access!: Node;
  @child(ListView) accessor gp_ways!: ListView<WayLO>;
  @child(GameButton) accessor btn_show_way!: GameButton;
  @child(Node) accessor gp_oper!: Node;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(CommonButtonComponent) accessor btn_left!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_right!: CommonButtonComponent;
  @child(GameButton) accessor quickAddResBtn!: GameButton;
  private _leftFun?: ItemAction;
  private _rightFun?: ItemAction;
  readonly #terms = this.part(ItemTerms);
  #ways: WayLO[] = [];
  #offered: ItemDetail = { entity: { type: 0, code: 0 } };

  override init(): void {
    this.gp_ways.setItemComponent(GetWayItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_left, this.callBackLeft);
    this.needs.tap(this.btn_right, this.callBackRight);
    this.needs.tap(this.btn_show_way, () => this.#showWays(true));
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.#holdingsChanged);
    // Chips make a hero only while he isn't there.
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.#showActions);
    this.needs.tapItem(this.gp_ways, this.#go);
  }

  override updateView(data: ItemDetail): void {
    const entity = 'showDetails' in data.entity ? data.entity : EntityDataLoader.Ins.getDataLoader(data.entity);
    if (!entity) return this.close();
    this.#offered = data;
    this.showFacts(entity);
    this.#terms.show(entity);
    const contents = contentsOf(ItemLO.get(entity.code)).map(([type, code, num]) => ({ type, code, num }));
    this.gp_reward.active = contents.length > 0;
    this.contents.dataProvider = contents;
    this.#ways = waysTo(entity);
    this.gp_ways.dataProvider = this.#ways;
    this.#showWays(data.showsWays === true);
    this.#showActions();
    offerQuickAdd(this.needs, this.quickAddResBtn, entity);
  }

  callBackLeft(): void {
    this._leftFun?.run(this.mult_opt_group.num);
  }

  callBackRight(): void {
    this._rightFun?.run(this.mult_opt_group.num);
  }

  protected override showCount(): void {
    super.showCount();
    const { needed = 0 } = this.#offered;
    const isShort = this.entity!.hasNum < needed;
    if (isShort) this.lb_num.string += `/${NumberFormatUtils.formatNumStyle1(needed)}`;
    this.lb_num.color = isShort ? SHORT : ENOUGH;
  }

  #showWays(shown: boolean): void {
    this.gp_access.active = shown && this.#ways.length > 0;
    this.btn_show_way.node.active = !shown && this.#ways.length > 0;
  }

  #go(_node: Node, index: number): void {
    const way = this.#ways[index]!;
    const reason = whyWayClosed(way);
    if (reason) return PopMgr.Ins.show(reason);
    const { type, code } = this.entity!;
    this.close();
    // What a shop always has lies on its counter at once.
    const shop = ShopLO.get(ItemLO.get(code)?.goodsId ?? 0)?.type;
    if (way.moduleId !== Module.Shop || !ShopConfig.openShops.some((open) => open.type === shop)) takeWay(way);
    else EntityDataLoader.Ins.getDataLoader({ type, code, num: this.#offered.needed ?? 0 })!.showBuyView();
  }

  #holdingsChanged(): void {
    this.showCount();
    this.#showActions();
  }

  #showActions(): void {
    const { left, right, needed } = this.#offered;
    // What he lacks he neither sells nor uses: that would lead back to where it is lacking.
    const isPlain = !left && !right && !needed;
    this._leftFun = isPlain ? saleOf(this.entity!) : left;
    this._rightFun = isPlain ? this.#bagAction() : right;
    const most = Math.max(this._leftFun?.most ?? 0, this._rightFun?.most ?? 0);
    this.gp_oper.active = Boolean(this._leftFun ?? this._rightFun);
    this.mult_opt_group.node.active = most > 1;
    this.mult_opt_group.max = Math.max(most, 1);
    for (const [button, action] of [[this.btn_left, this._leftFun], [this.btn_right, this._rightFun]] as const) {
      button.node.active = action !== undefined;
      button.string = action?.text ?? '';
    }
  }

  /** Enough chips become the hero whose they are; other things are used as in the bag. */
  #bagAction(): ItemAction | undefined {
    const { entity } = this;
    if (!(entity instanceof ItemDataLoader) || !entity.hasNum) return undefined;
    const { code } = entity;
    if (chipsOfNewHeroes().some((chips) => chips.item === code && canCompound(chips))) {
      return { text: i18n('合 成'), run: () => BagProxy.Ins.CompoundRequest({ code, num: 1 }) };
    }
    const button = buttonOf(entity);
    return button
      ? {
        text: button.text,
        run: () => {
          this.close();
          button.run();
        },
      }
      : undefined;
  }
}
