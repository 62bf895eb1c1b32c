import { ConstLO } from '#client/config/ConstLO';
import { FishLO } from '#client/config/lo/FishLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { kindChoices } from '#client/module/fishing/choices';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { FishingBoxAttrSubItemRenderComponent } from '#client/module/fishing/items/FishingBoxAttrSubItemRenderComponent';
import { FishingBoxListItemComponent, type BoxFish } from '#client/module/fishing/items/FishingBoxListItemComponent';
import { FishingHostListItem, type Choice } from '#client/module/fishing/items/FishingHostListItem';
import { byWorth, type FishVo } from '#client/module/fishing/records';
import { FishTankEventType, FishTankModule } from '#client/module/fishTank/FishTankModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { fishPrice } from '#client/rules/fishing';
import { Node } from '#engine/Node';

/** Every fish of the box on a card; one of them in detail. */
@RefClass
export class FishingBoxAttrView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingBoxAttrView';
  @child(ScrollerListComponent) accessor list_type!: ScrollerListComponent<BoxFish>;
  @child(CommonButtonComponent) accessor btn_sell!: CommonButtonComponent;
  @child(GameButton) accessor btn_selll_all!: GameButton;
  @child(GameLabel) accessor capacity_lb!: GameLabel;
  @child(GameLabel) accessor capacity_lb_max!: GameLabel;
  @child(FishingBoxAttrSubItemRenderComponent) accessor fishItem!: FishingBoxAttrSubItemRenderComponent;
  @child(GameLabel) accessor lb_fish_name!: GameLabel;
  @child(GameLabel) accessor lb_hero_name!: GameLabel;
  @child(GameLabel) accessor lb_sell!: GameLabel;
  @child(GameButton) accessor btn_type!: GameButton;
  @child(GameLabel) accessor lb_btn_type!: GameLabel;
  @child(Node) accessor node_list_fish_type!: Node;
  @child(ListView) accessor list_fish_type!: ListView<Choice>;
  #type = 0;
  #chosen = '';

  override init(): void {
    this.list_type.setItemComponent(FishingBoxListItemComponent);
    this.list_type.addItemTouchEvent((_node, index) => this.#choose(this.list_type.dataProvider[index]!.fish), this);
    this.list_fish_type.setItemComponent(FishingHostListItem);
    this.list_fish_type.addItemTouchEvent((_node, index) => this.#filter(this.list_fish_type.dataProvider[index]!.value), this);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_type, () => (this.node_list_fish_type.active = !this.node_list_fish_type.active));
    this.needs.tap(this.btn_sell, this.#sell);
    this.needs.tap(this.btn_selll_all, () => openView('FishAllSellView'));
    this.needs.listen(FishTankModule.Ins, FishTankEventType.FishTankClientInfoUpdate, this.updateView);
    this.needs.listen(FishingModule.Ins, FishingEventType.FishListUpdate, this.updateView);
  }

  override initRunData(): void {
    this.node_list_fish_type.active = false;
  }

  override updateView(): void {
    const all = FishingModule.Ins.fishList.cloneJsList().filter(({ code }) => !this.#type || FishLO.get(code)?.type === this.#type).sort(byWorth);
    const current = all.find(({ uuid }) => uuid === this.#chosen) ?? all[0] ?? null;
    this.#chosen = current?.uuid ?? '';
    this.list_type.dataProvider = all.map((fish) => ({ fish, isChosen: fish === current }));
    this.capacity_lb.string = String(FishingModule.Ins.box.free.length);
    this.capacity_lb_max.string = `/${ConstLO.number('FishingBoxCapacity')}`;
    const choices = kindChoices(this.#type);
    this.lb_btn_type.string = choices.find(({ isChosen }) => isChosen)!.text;
    this.list_fish_type.dataProvider = choices;
    this.#show(current);
  }

  #show(fish: FishVo | null): void {
    this.fishItem.data = fish;
    this.lb_fish_name.string = FishLO.get(fish?.code ?? 0)?.name ?? '';
    const hero = fish && HeroModule.Ins.getHero(FishTankModule.Ins.ownerOf(fish.uuid));
    this.lb_hero_name.string = hero ? i18n`在${HeroDataLoader.of(hero).name}的鱼缸里` : '';
    this.lb_sell.string = fish ? i18n`能卖${fishPrice(fish, FishingModule.Ins.attributes)}渔币` : '';
  }

  #choose({ uuid }: FishVo): void {
    this.#chosen = uuid;
    this.updateView();
  }

  #filter(type: number): void {
    this.#type = type;
    this.node_list_fish_type.active = false;
    this.updateView();
  }

  #sell(): void {
    if (FishTankModule.Ins.ownerOf(this.#chosen)) return PopMgr.Ins.show(i18n('它住在鱼缸里，先请它出来'));
    const fish = FishingModule.Ins.fishList.cloneJsList().find(({ uuid }) => uuid === this.#chosen);
    if (!fish) return;
    // The best one is shown unless somebody else was chosen.
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`把${FishLO.get(fish.code)!.name}卖了，换${fishPrice(fish, FishingModule.Ins.attributes)}渔币吗？`,
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && FishingProxy.Ins.SellFishRequest({ uuids: [fish.uuid] })),
    });
  }
}
