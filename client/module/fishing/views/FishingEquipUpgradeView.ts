import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishingAttrPoolLO } from '#client/config/lo/FishingAttrPoolLO';
import { ATTR_TYPE } from '#client/core/constant/attribute';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { helpButton } from '#client/module/common/help/helpButton';
import { FISH_COLOR_CONFIG, FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { GEAR_NOTICES } from '#client/module/fishing/gearNotices';
import { FishBreakThroughTaskItem } from '#client/module/fishing/items/FishBreakThroughTaskItem';
import { FishingEquipUpgradeItemEffect } from '#client/module/fishing/items/FishingEquipUpgradeItemEffect';
import { FishingEquipUpgradeViewLevelAttrItem, type LevelAttr } from '#client/module/fishing/items/FishingEquipUpgradeViewLevelAttrItem';
import { WashedAttrComponent, type WashedRow } from '#client/module/fishing/items/WashedAttrComponent';
import type { FishEquipVo } from '#client/module/fishing/records';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { FishingAttr_Fishing_S2C, RefreshFishEquipR_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { gearRow, isGearTaskDone, refineCosts, type FishGear } from '#client/rules/fishing';
import { Node } from '#engine/Node';

const EFFECTS = 4;
/** So long the light shines before one sees what has come out of the tub. */
const REVEAL = 0.5;
/** Written on cloth, the colours of the qualities need more ink. */
const INKS = ['', '#5F6B7A', '#1F7A2A', '#1D5FB8', '#7A35C0', '#B34A00', '#C01F2C'];

/** The washing day of the tackle: what it can is hung up to dry, and new things come out of the tub. */
@RefClass
export class FishingEquipUpgradeView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingEquipUpgradeView';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(ListView) accessor _currentAttrList!: ListView<WashedRow>;
  @child(ListView) accessor _newAttrList!: ListView<WashedRow>;
  @child(Node) accessor _newAttrItemBg!: Node;
  @child(Node) accessor _newAttrItemBg2!: Node;
  @child(CommonButtonComponent) accessor _btn_save_attr!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor btn_refresh!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor btn_upgrade!: ColorCostBtnComponent;
  @child(GameLabel) accessor lb_gear!: GameLabel;
  @child(GameLabel) accessor lb_gear_level!: GameLabel;
  @child(GameLabel) accessor lb_refresh_toast!: GameLabel;
  @child(GameSprite) accessor img_gear!: GameSprite;
  @child(ListView) accessor list_level_attr!: ListView<LevelAttr>;
  @child(ListView) accessor list_unlock!: ListView<number>;
  @child(GameButton) accessor btn_help!: GameButton;
  _fishEquipInfo: FishEquipVo | null = null;
  #effects: GameSpine[] = [];

  override init(): void {
    this.#effects = Array.from({ length: EFFECTS }, (_, index) => this.ResBase.getComponent(`_refresh_effect_${index}`, GameSpine));
    this._currentAttrList.setItemComponent(WashedAttrComponent);
    this._newAttrList.setItemComponent(FishingEquipUpgradeItemEffect);
    this.list_level_attr.setItemComponent(FishingEquipUpgradeViewLevelAttrItem);
    this.list_unlock.setItemComponent(FishBreakThroughTaskItem);
    this.tabBar.onItemSelectCallback = (code) => this.#show(code);
  }

  override addEvents(): void {
    helpButton(this.needs, this.btn_help, Module.FishingAttr);
    this.needs.tap(this.btn_refresh, this.#refresh);
    this.needs.tap(this._btn_save_attr, this.#save);
    this.needs.tap(this.btn_upgrade, this.#upgrade);
    this.needs.listen(FishingModule.Ins, FishingEventType.FishEquipUpdate, this.#changed);
    this.needs.listen(WalletModule.Ins, Currency.EPropertyTypeFishGoldMoney, () => this.#showLevel());
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, () => this._refreshToast());
  }

  override updateView(data?: { code?: number }): void {
    this.tabBar.setData(
      FishEquipLO.store.getValues().map(({ code, name, icon }) => ({ index: code, text: name, icon, notice: GEAR_NOTICES[code as FishGear] })),
    );
    this.tabBar.setIndex(data?.code ?? this._fishEquipInfo?.code ?? FishEquipLO.store.getKeys()[0]!);
  }

  #show(code: number): void {
    this._fishEquipInfo = FishingModule.Ins.getEquip(code);
    if (!this._fishEquipInfo) return;
    this.img_gear.source = FishEquipLO.get(code)!.icon;
    this.#showLevel();
    this._updateRefreshPanel(false);
  }

  /** New attributes come into sight by themselves when the light has faded. */
  #changed(): void {
    const former = this._fishEquipInfo;
    const now = FishingModule.Ins.getEquip(former?.code ?? 0);
    if (!now || now === former) return;
    this._fishEquipInfo = now;
    this.#showLevel();
    if (!now.refreshAttr.length) this._updateRefreshPanel(false);
  }

  // --- refining

  _onRefreshEquip({ fishEquip }: RefreshFishEquipR_Fishing_S2C): void {
    PopMgr.Ins.addMidMsg(i18n('洗练成功'));
    this._fishEquipInfo = fishEquip;
    this._updateRefreshPanel(true);
  }

  _updateRefreshPanel(showEffect: boolean): void {
    const { currentAttr = [], refreshAttr = [] } = this._fishEquipInfo ?? {};
    this._refreshToast();
    this._currentAttrList.dataProvider = [...currentAttr].map((attr) => rowOf(attr));
    const washed = [...refreshAttr].map((attr) => ({ ...rowOf(attr, true), showEffect }));
    for (const { node } of this.#effects) node.active = false;
    if (showEffect) {
      washed.forEach(({ effectName = '' }, index) => {
        const effect = this.#effects[index]!;
        effect.node.active = true;
        effect.source = `fishing/spine/${effectName}/${effectName}`;
        effect.play(effectName, false, true);
      });
      this.needs.later(REVEAL, () => void (this.visible && this.#hangUp(washed)));
    } else this.#hangUp(washed);
    this._btn_save_attr.color = washed.length ? BTN_COLOR.GREEN : BTN_COLOR.GRAY;
    this._updateAllAttr();
  }

  #hangUp(washed: readonly WashedRow[]): void {
    this._newAttrList.dataProvider = washed;
    this._newAttrItemBg.active = washed.length > 0;
    this._newAttrItemBg2.active = washed.length > 2;
  }

  /** What a wash costs, and what is said while the lines are empty. */
  _refreshToast(): void {
    const [cost] = refineCosts();
    this.btn_refresh.cost = cost && { type: cost[0], code: cost[1], num: cost[2] };
    const isEmpty = !this._fishEquipInfo?.currentAttr.length && !this._fishEquipInfo?.refreshAttr.length;
    this.lb_refresh_toast.string = isEmpty ? i18n('洗一洗，晾出新本事') : '';
  }

  _updateAllAttr(): void {
    this.#showLevel();
  }

  #refresh(): void {
    if (!this._fishEquipInfo || !EntityDataLoader.Ins.checkEnough(refineCosts(), true)) return;
    const show = (reply: RefreshFishEquipR_Fishing_S2C): void => void (this.visible && this._onRefreshEquip(reply));
    FishingProxy.Ins.RefreshFishEquipRequest({ code: this._fishEquipInfo.code }, [show]);
  }

  #save(): void {
    if (this._fishEquipInfo?.refreshAttr.length) FishingProxy.Ins.SaveFishEquipRequest({ code: this._fishEquipInfo.code });
  }

  // --- the level

  #showLevel(): void {
    const { code = 0, level = 0 } = this._fishEquipInfo ?? {};
    const [row, next] = [gearRow(code, level), gearRow(code, level + 1)];
    if (!row) return;
    this.lb_gear.string = row.name;
    this.lb_gear_level.string = `Lv.${level}`;
    this.list_level_attr.dataProvider = row.attr.map(([type, value], index) => ({ type, value, next: next?.attr[index]?.[1] }));
    this.list_unlock.dataProvider = next?.unlockTask ? [next.unlockTask] : [];
    const [cost] = next?.costs ?? [];
    this.btn_upgrade.cost = cost && { type: cost[0], code: cost[1], num: cost[2] };
    this.btn_upgrade.string = next ? i18n('升 级') : i18n('已满级');
    this.btn_upgrade.grayEffect.enabled = !next || !isGearTaskDone(next, FishingModule.Ins.landed);
  }

  #upgrade(): void {
    const { code = 0, level = 0 } = this._fishEquipInfo ?? {};
    const next = gearRow(code, level + 1);
    if (!next) return;
    if (!isGearTaskDone(next, FishingModule.Ins.landed)) return PopMgr.Ins.show(i18n('先完成上面的小目标'));
    if (EntityDataLoader.Ins.checkEnough(next.costs, true)) FishingProxy.Ins.UpGradeFishEquipRequest({ code, level });
  }
}

/** The colour of its pool decides how an attribute looks. */
function rowOf({ code, type, value }: FishingAttr_Fishing_S2C, isWet = false): WashedRow {
  const color = FishingAttrPoolLO.get(code)?.poolId ?? 1;
  return {
    type,
    value,
    appendTxt: ':',
    toFixed: 2,
    attrType: ATTR_TYPE.Fishing,
    valueTxtColor: INKS[color],
    cloth: `fishing/new_ui/cloth_${color}${isWet ? '_wet' : ''}`,
    ...(isWet && { effectName: FISH_COLOR_CONFIG[color]?.refreshAttrEffect }),
  };
}
