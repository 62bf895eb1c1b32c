import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { attributesOf, type FishVo } from '#client/module/fishing/records';
import { FishTankEventType, FishTankModule, MAX_TYPE, tankTypes, typeNotice } from '#client/module/fishTank/FishTankModule';
import { FishTankProxy } from '#client/module/fishTank/FishTankProxy';
import { FishTankFishItem } from '#client/module/fishTank/items/FishTankFishItem';
import { FishTankFishSwimCmp } from '#client/module/fishTank/items/FishTankFishSwimCmp';
import { FishTankUpInfoItem } from '#client/module/fishTank/items/FishTankUpInfoItem';
import { tankRows } from '#client/module/fishTank/tankRows';
import type { FishTankFishItemVo, FishTankMainViewVo, FishTankUpInfoItemVo } from '#client/module/fishTank/vos/FishTankVos';
import { HeroModule } from '#client/module/hero/HeroModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { breederOf } from '#client/rules/fishing';
import { tankAttributes } from '#client/rules/fishTank';
import { Node } from '#engine/Node';

const PLACES = 4;
const FISH_MONEY = Currency.EPropertyTypeFishGoldMoney;

/** The hero looks through his tank, which enlarges whatever of him is below the water. */
@RefClass
export class FishTankMainView extends BasePanel {
  override skinName = 'fish_tank/prefabs/fish_tank_main_view';
  readonly MaxType = MAX_TYPE;
  curSelectFishType = 1;
  @child(TabBarComponent) accessor fish_tab_bar!: TabBarComponent;
  @child(ScrollerListComponent) accessor fish_list!: ScrollerListComponent<FishTankFishItemVo>;
  @child(FishTankFishSwimCmp) accessor swim!: FishTankFishSwimCmp;
  @child(GameSpine) accessor owner_above!: GameSpine;
  @child(GameSpine) accessor owner_below!: GameSpine;
  @child(ListView) accessor list_level!: ListView<FishTankUpInfoItemVo>;
  @child(ColorCostBtnComponent) accessor btn_upgrade!: ColorCostBtnComponent;
  @child(Node) accessor gp_upgrade!: Node;
  @child(GameLabel) accessor lb_tank_level!: GameLabel;
  @child(GameButton) accessor btn_attr!: GameButton;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  #data: FishTankMainViewVo | null = null;
  #breeder = 0;

  override init(): void {
    this.fish_list.setItemComponent(FishTankFishItem);
    this.list_level.setItemComponent(FishTankUpInfoItem);
    this.fish_tab_bar.onItemSelectCallback = (type) => this.#selectType(type);
  }

  /** Without data it is that of the first hero of the team. */
  override initRunData(given: FishTankMainViewVo | null): void {
    const data = (this.#data = given ?? { heroUuid: HeroModule.Ins.uuidListOnPos[0] ?? '' });
    FishTankModule.Ins.shownHero = data.showFishInfos ? '' : data.heroUuid;
    this.#breeder = data.showFishInfos ? 0 : breederOf(FishingModule.Ins.fishEquipInfoList);
    for (let place = 0; place < tankTypes().length; place++) NoticeMgr.Ins.updateNotice(typeNotice(place));
  }

  override addEvents(): void {
    this.needs.tap(this.btn_attr, this.#showTotal);
    this.needs.tap(this.btn_upgrade, this.#upgrade);
    this.needs.listen(FishTankModule.Ins, FishTankEventType.FishTankClientInfoUpdate, this.#redraw);
    this.needs.listen(WalletModule.Ins, FISH_MONEY, this.#showLevel);
  }

  override updateView(): void {
    const hero = HeroModule.Ins.getHero(this.#data!.heroUuid);
    for (const owner of [this.owner_above, this.owner_below]) owner.source = hero ? HeroDataLoader.of(hero).model : '';
    const common = ResPathUtils.getCommonTexturePath;
    this.fish_tab_bar.setData(tankTypes().map(({ type, name }, place) => ({
      index: type,
      text: name,
      background: common('tab/common_bth_cwanniu_02'),
      backgroundSelected: common('tab/common_bth_cwanniu_07'),
      notice: typeNotice(place),
    })));
    this.fish_tab_bar.setIndex(this.curSelectFishType);
    this.#redraw();
  }

  override onClose(): void {
    this.curSelectFishType = 1;
    this.#breeder = 0;
    FishTankModule.Ins.shownHero = '';
  }

  #redraw(): void {
    const { heroUuid, showFishInfos } = this.#data!;
    this.swim.data = { heroUuid, showFish: showFishInfos?.fishInfo, fishScale: 0.9 };
    this.#selectType(this.curSelectFishType);
    this.#showLevel();
  }

  #selectType(type: number): void {
    this.curSelectFishType = type;
    const counts = FishTankModule.Ins.tankLevelFishTypeNumMap.getValue(type);
    if (!this.#data || !counts) return;
    const { heroUuid, teamId, showFishInfos } = this.#data;
    const most = counts.getValues().at(-1) ?? 0;
    const firstLevels = new Map<number, number>();
    counts.foreach((level, count) => void (firstLevels.has(count) || firstLevels.set(count, level)));
    this.fish_list.dataProvider = Array.from({ length: Math.max(most, PLACES) }, (_, index) => {
      const pos = index + 1;
      return {
        pos,
        fishType: type,
        isNull: pos > most,
        unlockLevel: firstLevels.get(pos),
        breederAttrValue: this.#breeder,
        heroUuid,
        teamId,
        ...(showFishInfos &&
          { justShowFish: true, showFishTankLevel: showFishInfos.level ?? 1, showFish: showFishInfos.fishInfo.getValue(type)?.getValue(pos) }),
      };
    });
  }

  get #level(): number {
    const { heroUuid, showFishInfos } = this.#data!;
    return showFishInfos ? (showFishInfos.level ?? 1) : (FishTankModule.Ins.getFishTankClientInfoByUuid(heroUuid)?.level ?? 1);
  }

  #showLevel(): void {
    const row = FishingBoxUpgradeLO.get(this.#level);
    const isOwn = !this.#data!.showFishInfos;
    this.lb_tank_level.string = i18n`鱼缸 ${this.#level}级`;
    this.resourceBar.node.active = isOwn;
    this.resourceBar.data = { data: [[Entity.EEntityTypeMoney, FISH_MONEY, false]] };
    const chosen = tankTypes().findIndex(({ type }) => type === this.curSelectFishType) + 1;
    this.list_level.dataProvider = tankRows(this.#level).filter(({ index }) => index === 0 || index === chosen);
    this.btn_upgrade.node.active = isOwn;
    const [cost] = row?.costs.triples ?? [];
    this.btn_upgrade.cost = cost && { type: cost[0], code: cost[1], num: cost[2] };
    this.btn_upgrade.string = row?.nextLevel ? i18n('升 级') : i18n('已满级');
    this.btn_upgrade.grayEffect.enabled = !row?.nextLevel;
  }

  #upgrade(): void {
    const row = FishingBoxUpgradeLO.get(this.#level);
    if (!row?.nextLevel || !EntityDataLoader.Ins.checkEnough(row.costs.triples, true)) return;
    FishTankProxy.Ins.FishTankUpGradeRequest({ heroUuid: this.#data!.heroUuid, level: this.#level });
  }

  get #fish(): readonly FishVo[] {
    const { heroUuid, showFishInfos } = this.#data!;
    if (showFishInfos) return showFishInfos.fishInfo.getValues().flatMap((places) => [...places.getValues()]);
    return FishTankModule.Ins.getFishByHeroUuid(heroUuid).cloneJsList();
  }

  /** What all of them add together. */
  #showTotal(): void {
    const attrDic = new Dictionary<number, number>();
    for (const [type, value] of Object.entries(tankAttributes(this.#level, this.#fish.map(attributesOf), this.#breeder))) attrDic.setValue(Number(type), value);
    if (attrDic.length) openView('SummonerDestinyAttrPanel', UILayerType.View, { attrDic });
    else PopMgr.Ins.show(i18n('暂无属性'));
  }
}
