import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { HeroUpStarAttrItem, type StarAttr } from '#client/module/hero/items/HeroUpStarAttrItem';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { grownBy } from '#client/module/hero/utils/grownBy';
import { colorFor } from '#client/module/hero/utils/growthOffer';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { AwakeBlock } from '#client/module/hero/views/AwakeBlock';
import { mark } from '#client/module/notice/mark';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { chipsInstead, nextStar } from '#client/rules/heroGrowth';
import { Node } from '#engine/Node';

const GROWING = [Attr.Atk, Attr.Life, Attr.Defence];

/** A hero's next star; and, once he has stars enough, the awakening of his skills. */
@RefClass
export class HeroUpStarSubView extends BaseView {
  override skinName = 'hero/prefabs/heroUpStarSubView';
  override isBlockInputEvents = false;
  @child(Node) accessor star_node!: Node;
  @child(BaseItem) accessor oldHeroItem!: BaseItem;
  @child(BaseItem) accessor newHeroItem!: BaseItem;
  @child(BaseItem) accessor costItem!: BaseItem;
  @child(GameLabel) accessor costItemName!: GameLabel;
  @child(GameLabel) accessor costItemNum!: GameLabel;
  @child(commonProgressBar) accessor costItemBar!: commonProgressBar;
  @child(GameButton) accessor addBtn!: GameButton;
  @child(ListView) accessor attrList!: ListView<StarAttr>;
  @child(ColorCostBtnComponent) accessor upStarBtn!: ColorCostBtnComponent;
  @child(Node) accessor fullStar_node!: Node;
  @child(BaseItem) accessor fullStarCostItem!: BaseItem;
  @child(GameLabel) accessor fullStarItemName!: GameLabel;
  @child(GameLabel) accessor fullStarItemNum!: GameLabel;
  @child(GameButton) accessor btnEx!: GameButton;
  private _curHero: Hero | null = null;
  private _curCost: RewardTriple[] = [];
  #uuid = '';
  #awakening!: AwakeBlock;

  override init(): void {
    this.attrList.setItemComponent(HeroUpStarAttrItem);
    this.#awakening = new AwakeBlock(this.ResBase, () => this.updateView());
  }

  override initRunData({ myHeroUuid }: { myHeroUuid: string }): void {
    if (this.#uuid !== myHeroUuid) this.#awakening.isChosen = false;
    this.#uuid = myHeroUuid;
  }

  override addEvents(): void {
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.updateView);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateView);
    this.needs.tap(this.upStarBtn, this.#rise);
    this.needs.tap(this.btnEx, () => openView('HeroChipExchangePanel', UILayerType.View, { heroCode: this._curHero!.code }));
    this.needs.tap(this.addBtn, () => openView('HeroUpStarAutoExchangePanel', UILayerType.View, { heroCode: this._curHero!.code }));
  }

  override updateView(): void {
    const hero = (this._curHero = HeroModule.Ins.getHero(this.#uuid));
    if (!hero) return;
    const isMaxStar = HeroUtils.isHeroMaxStar(hero.code);
    this._curCost = HeroUtils.getHeroUpStarCost(hero.code);
    this.#awakening.show(hero);
    this.star_node.active = !this.#awakening.isChosen && !isMaxStar;
    this.fullStar_node.active = !this.#awakening.isChosen && isMaxStar;
    if (isMaxStar) this.#showFullStar(hero);
    else this.#showNextStar(hero, nextStar(hero.code)!);
    this._updateRed();
  }

  #showNextStar(hero: Hero, code: number): void {
    const next = HeroDataLoader.of({ code });
    next.showLevel = hero.level;
    this.oldHeroItem.data = HeroDataLoader.of(hero);
    this.newHeroItem.data = next;
    const grown = grownBy(hero, { code });
    this.attrList.dataProvider = GROWING.map((type) => ({ type, value: hero.attr.getValue(type)!, next: grown.getValue(type)! }));
    const [chips, price] = this._curCost;
    this.#showChips(chips![1], chips![2], this.costItem, this.costItemName, this.costItemNum);
    this.costItemBar.init(BagModule.Ins.getItemNumByID(chips![1]), chips![2]);
    this.upStarBtn.cost = price && { type: price[0], code: price[1], num: price[2] };
    this.upStarBtn.color = colorFor(this._curCost);
  }

  #showFullStar({ code }: Hero): void {
    this.#showChips(chipsInstead(code)[0]![1], 0, this.fullStarCostItem, this.fullStarItemName, this.fullStarItemNum);
  }

  #showChips(code: number, needed: number, item: BaseItem, name: GameLabel, num: GameLabel): void {
    const chips = EntityDataLoader.Ins.getDataLoader({ type: EEntityType_Common_Enum.EEntityTypeItem, code })!;
    item.data = chips;
    name.string = chips.name;
    const owned = NumberFormatUtils.formatBrief(chips.hasNum);
    num.string = needed ? `${owned}/${needed}` : i18n`拥有 ${owned}`;
  }

  /** How many of the missing chips the universal ones can become. */
  private _getAutoUpStarItemNum(): number {
    const color = HeroLO.get(this._curHero!.code)!.color;
    return BagModule.Ins.getItemNumByID(HeroModule.Ins.heroColor2UpStarItemCodeMap.getValue(color) ?? 0);
  }

  private _updateRed(): void {
    const hero = this._curHero!;
    mark(this.upStarBtn.node, HeroModule.Ins.isHeroCanUpStar(hero), { x: this.upStarBtn.node.width / 2 - 14, y: 40 });
    mark(this.#awakening.button, this.#awakening.isChosen && HeroModule.Ins.isHeroCanAwake(hero), { x: 168, y: 40 });
    if (!this.star_node.active) return;
    const [, code, num] = this._curCost[0]!;
    const owned = BagModule.Ins.getItemNumByID(code);
    mark(this.addBtn.node, owned < num && owned + this._getAutoUpStarItemNum() >= num, { x: 30, y: 30 }, 0.8);
  }

  #rise(): void {
    const { uuid, starLevel } = this._curHero!;
    if (!UnlockMgr.Ins.checkPass(Module.HeroUpStar, true).allow) return;
    if (!EntityDataLoader.Ins.checkEnough(this._curCost, true, EntityGetWayType.Panel)) return;
    HeroProxy.Ins.HeroUpStarRequest({ uuid, starLevel }, [(oldHero: Hero, newHero: Hero) => {
      openView('HeroUpStarSuccessView', UILayerType.View, { oldHero, newHero });
    }]);
  }
}
