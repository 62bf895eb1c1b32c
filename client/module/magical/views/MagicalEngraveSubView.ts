import { ItemLO } from '#client/config/lo/ItemLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonModule } from '#client/module/common/CommonModule';
import { playOnce } from '#client/module/common/effects/playOnce';
import { TipsAnswer } from '#client/module/common/types';
import { MagicalBigItem } from '#client/module/magical/items/MagicalBigItem';
import { entryValue } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import { MagicalEngraveSubViewAttrItem, type Plate } from '#client/module/magical/items/MagicalEngraveSubViewAttrItem';
import { MagicalEngraveSubViewSkillItem, type Stamp } from '#client/module/magical/items/MagicalEngraveSubViewSkillItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import type { Magical } from '#client/module/magical/types/Magical';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { engravedEntry, GIFT } from '#client/rules/magical';

/** Seconds, design units, times. */
const STRIKE = [0.4, 8, 3] as const;

const attributeText = ([type, value]: AttrPair): string => `${GeneralConfig.getAttrName(type)} +${entryValue(type, value)}`;

/** A stamp makes another attribute of an entry. */
@RefClass
export class MagicalEngraveSubView extends BaseView {
  override skinName = 'magical/prefabs/magicalEngraveSubView';
  override isBlockInputEvents = false;
  @child(MagicalBigItem) accessor magicalBigItem!: MagicalBigItem;
  @child(ListView) accessor attrList!: ListView<Plate>;
  @child(ListView) accessor itemList!: ListView<Stamp>;
  @child(GameLabel) accessor preview!: GameLabel;
  @child(CommonButtonComponent) accessor engraveBtn!: CommonButtonComponent;
  @child(GameSpine) accessor _uplevel_spine!: GameSpine;
  private _curMagicalInfo: Magical | null = null;
  private _targetPos = 0;
  private _curItemCode = 0;
  private _isInAnim = false;
  private _blockRefresh = false;

  override init(): void {
    this.attrList.setItemComponent(MagicalEngraveSubViewAttrItem);
    this.itemList.setItemComponent(MagicalEngraveSubViewSkillItem);
  }

  override initRunData({ uuid }: { uuid: string }): void {
    this._curMagicalInfo = MagicalModule.Ins.getMagical(uuid);
    this._targetPos = this._curItemCode = 0;
    this._isInAnim = this._blockRefresh = false;
    this._uplevel_spine.node.active = false;
  }

  override addEvents(): void {
    this.needs.tap(this.engraveBtn, this._onEngraveBtnClick);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.updateView);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateView);
  }

  override updateView(): void {
    if (this._blockRefresh || !this._curMagicalInfo) return;
    this._updateMagicalInfo(this._curMagicalInfo.uuid);
    this._updateEngraveItemList();
  }

  private _updateMagicalInfo(uuid: string): void {
    const magical = (this._curMagicalInfo = MagicalModule.Ins.getMagical(uuid));
    if (!magical) return;
    this.magicalBigItem.data = { magicalInfo: magical };
    this.attrList.dataProvider = magical.entry.getValues().map((info) => ({
      info,
      selected: info.pos === this._targetPos,
      choose: (pos) => this.#chooseEntry(pos),
    }));
    this.#showPreview();
  }

  private _updateEngraveItemList(): void {
    this.itemList.dataProvider = MagicalUtil.magicalSkillItemCodeList.map((code) => ({
      code,
      selected: code === this._curItemCode,
      choose: (chosen) => this.#chooseItem(chosen),
    }));
  }

  #chooseEntry(pos: number): void {
    if (pos === GIFT) return PopMgr.Ins.show(i18n('这是它与生俱来的本领，改不了'));
    if (!this._curMagicalInfo!.entry.getValue(pos)!.isShow) return PopMgr.Ins.show(i18n('这条词条还没有点亮，先去升星'));
    this._targetPos = pos;
    this.updateView();
  }

  #chooseItem(code: number): void {
    this._curItemCode = code;
    this.updateView();
  }

  /** What the entry will be. */
  #showPreview(): void {
    const entry = this._curMagicalInfo!.entry.getValue(this._targetPos);
    const next = entry && MagicalUtil.getMagicalAttrUpStarCfg(engravedEntry(ItemLO.get(this._curItemCode)), entry.level)?.attr[0];
    const now = entry && MagicalUtil.getMagicalAttrUpStarCfg(entry.id, entry.level)?.attr[0];
    this.preview.string = now && next
      ? i18n`${attributeText(now)} 将变成 ${attributeText(next)}`
      : i18n('选一条词条，再选一枚刻印');
  }

  /** What is chosen now is engraved, whatever the player touches before he answers. */
  private _onEngraveBtnClick(): void {
    if (this._isInAnim || this._blockRefresh) return;
    if (!this._targetPos) return PopMgr.Ins.show(i18n('请先选择要刻印的词条'));
    if (!this._curItemCode) return PopMgr.Ins.show(i18n('请选择一枚刻印'));
    const cost = [[EEntityType_Common_Enum.EEntityTypeItem, this._curItemCode, 1]] as const;
    if (!EntityDataLoader.Ins.checkEnough(cost.map(([type, code, num]) => [type, code, num]), true, EntityGetWayType.Panel)) return;
    const request = { uuid: this._curMagicalInfo!.uuid, itemCode: this._curItemCode, pos: this._targetPos };
    CommonModule.Ins.showCommonTip({
      commonTips: i18n('刻印后，重置将不会返还消耗的材料，请确认是否继续？'),
      cb: true,
      source: 'MagicalEngraveTips',
      clickCB: ({ type }) => type !== TipsAnswer.Cancel && this.#engrave(request),
    });
  }

  #engrave(request: { uuid: string; itemCode: number; pos: number }): void {
    this._blockRefresh = true;
    const answered = (): void => {
      this._blockRefresh = false;
      if (this.visible) this.updateView();
    };
    this.needs.answer(() => MagicalProxy.Ins.EngraveMagicalRequest(request, [() => {
      answered();
      if (this.visible) this._doAnim();
    }]), answered);
  }

  /** The stamp falls on the plate. */
  private _doAnim(): void {
    this._isInAnim = true;
    const place = this.attrList.dataProvider.findIndex(({ selected }) => selected);
    const plate = this.attrList.getItemByIndex(place);
    if (plate) UIUtils.shake(plate, ...STRIKE, 1).start();
    playOnce(this._uplevel_spine, 'ui_kycg', () => (this._isInAnim = false));
  }
}
