import type { AttrPair } from '#client/config/lo/shapes';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { playOnce } from '#client/module/common/effects/playOnce';
import { EntryComparison } from '#client/module/magical/items/EntryComparison';
import { LampStove } from '#client/module/magical/items/LampStove';
import { MagicalBigItem } from '#client/module/magical/items/MagicalBigItem';
import { MagicalDetailPanelRandomAttrItem, type EntryRow } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import { MagicalUpStarAttrItem, RISING, STEADY, type StarChange } from '#client/module/magical/items/MagicalUpStarAttrItem';
import { MagicalUpStarSubViewAttrItem, type EntryBulb } from '#client/module/magical/items/MagicalUpStarSubViewAttrItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import type { Magical, MagicalEntryInfo } from '#client/module/magical/types/Magical';
import { unitsByUuid, type ChosenUnits } from '#client/module/magical/utils/chosenUnits';
import { revealedEntries } from '#client/module/magical/utils/entryRows';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

const SLOTS = [1, 2, 3, 4];

/** A magical gains a star when each of its entries has risen. Other magicals go into the stove for it. */
@RefClass
export class MagicalUpStarSubView extends BaseView {
  override skinName = 'magical/prefabs/magicalUpStarSubView';
  override isBlockInputEvents = false;
  @child(MagicalBigItem) accessor magicalBigItem!: MagicalBigItem;
  @child(EntryComparison) accessor randomAttrGroup!: EntryComparison;
  @child(ListView) accessor upStarAttrList!: ListView<StarChange>;
  @child(LampStove) accessor notMaxStarGroup!: LampStove;
  @child(Node) accessor maxTips!: Node;
  @child(GameButton) accessor selectMaigcalItem!: GameButton;
  @child(CommonButtonComponent) accessor upStarBtn!: CommonButtonComponent;
  @child(Node) accessor closeTipsNode!: Node;
  @child(ListView) accessor randomAttrList!: ListView<EntryRow>;
  @child(GameSpine) accessor line_spine!: GameSpine;
  @child(GameSpine) accessor item_spine!: GameSpine;
  private _attrItems: MagicalUpStarSubViewAttrItem[] = [];
  private _curMagicalInfo: Magical | null = null;
  private _curIndex = -1;
  private _chooseNumMap: ChosenUnits = {};
  /** The new star is shown when its light has gone out. */
  private _blockRefresh = false;
  /** The light of a raise is on its way. */
  #isRaising = false;

  override init(): void {
    this._attrItems = SLOTS.map((slot) => this.ResBase.getComponent(`attrItem${slot}`, MagicalUpStarSubViewAttrItem));
    this.upStarAttrList.setItemComponent(MagicalUpStarAttrItem);
    this.randomAttrList.setItemComponent(MagicalDetailPanelRandomAttrItem);
    onTap(this.magicalBigItem.flying, () => this.#explain(true));
    onTap(this.closeTipsNode, () => this.#explain(false));
  }

  override initRunData({ uuid }: { uuid: string }): void {
    if (uuid !== this._curMagicalInfo?.uuid) this._chooseNumMap = {};
    this._curMagicalInfo = MagicalModule.Ins.getMagical(uuid);
    this._blockRefresh = this.#isRaising = false;
    this.line_spine.node.active = this.item_spine.node.active = this.closeTipsNode.active = false;
  }

  override addEvents(): void {
    this.needs.tap(this.selectMaigcalItem, this._onSelectItemClick);
    this.needs.tap(this.upStarBtn, this._onUpStarBtnClick);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.#refresh);
  }

  override updateView(): void {
    this.#refresh();
  }

  override onClose(): void {
    for (const effect of [this.line_spine, this.item_spine]) effect.setCompleteListener(null);
  }

  #refresh(): void {
    if (this._blockRefresh || !this._curMagicalInfo) return;
    this._updateMagicalInfo(this._curMagicalInfo.uuid);
    this._updateMagicalAttrs();
    this._updateCurSelectAttrState();
  }

  private _updateMagicalInfo(uuid: string): void {
    this._curMagicalInfo = MagicalModule.Ins.getMagical(uuid);
    if (this._curMagicalInfo) this.magicalBigItem.data = { magicalInfo: this._curMagicalInfo };
  }

  // --- the four entries

  /** Skills hang to the right; the first that can rise is chosen. */
  private _updateMagicalAttrs(): void {
    const magical = this._curMagicalInfo;
    if (!magical) return;
    const { starLevel = 0, entry } = magical;
    const bulbs = entry.getValues().map((info): EntryBulb => ({
      pos: info.pos,
      info,
      actived: info.level > starLevel || info.level === MagicalUtil.getEntryMaxLevel(info.id),
      selected: false,
      canActive: MagicalUtil.isMagicalEnoughUpStar(magical, info, info.pos),
      onClickItem: (pos) => this._onMagicalAttrItemClick(pos),
    }));
    const isSkill = ({ info }: EntryBulb): boolean => info.isShow && Boolean(MagicalUtil.getMagicalAttrUpStarCfg(info.id, info.level)?.skill);
    const inOrder = [...bulbs.filter((bulb) => !isSkill(bulb)), ...bulbs.filter(isSkill)];
    this._curIndex = inOrder.findIndex(({ info }) => MagicalUtil.isMagicalCanUpStar(magical, info));
    this._attrItems.forEach((item, index) => {
      const bulb = inOrder[index];
      item.data = bulb ? { ...bulb, selected: index === this._curIndex } : null;
    });
  }

  private _onMagicalAttrItemClick(pos: number): void {
    if (this.#isRaising || this._blockRefresh) return;
    this._curIndex = this._attrItems.findIndex(({ data }) => data?.pos === pos);
    this._attrItems.forEach((item, index) => (item.data = item.data && { ...item.data, selected: index === this._curIndex }));
    if (Object.keys(this._chooseNumMap).length > this.#need) this._chooseNumMap = {};
    this._updateCurSelectAttrState();
  }

  private _getCurSelectEntryInfo(): MagicalEntryInfo | null {
    return this._attrItems[this._curIndex]?.data?.info ?? null;
  }

  /** Every other entry has risen already. */
  private _isUpStarClick(): boolean {
    const chosen = this._getCurSelectEntryInfo();
    const { starLevel = 0, entry } = this._curMagicalInfo!;
    return chosen?.level === starLevel && entry.getValues().every(({ pos, level }) => pos === chosen.pos || level > starLevel);
  }

  private _updateCurSelectAttrState(): void {
    const entry = this._getCurSelectEntryInfo();
    const now = entry && MagicalUtil.getMagicalUpStarAttr(entry.pos, entry.level)?.[0];
    const next = entry && MagicalUtil.getMagicalUpStarAttr(entry.pos, entry.level + 1)?.[0];
    const step = now && next ? next[1] - now[1] : 0;
    this.upStarAttrList.dataProvider = MagicalUtil.getMagicalUpStarTotalAttrs(this._curMagicalInfo!).map(([type, value]: AttrPair) => ({
      type,
      leftValue: value,
      rightValue: type === now?.[0] ? value + step : value,
      rightValueTxtColor: type === now?.[0] ? RISING : STEADY,
    }));
    this.randomAttrGroup.data = entry;
    this._updateNotMaxGroup();
    this.upStarBtn.string = this._isUpStarClick() ? i18n('升 星') : i18n('进 阶');
  }

  // --- the stove

  /** How many magicals the chosen entry takes for its next level; 0 at its last one. */
  get #need(): number {
    const entry = this._getCurSelectEntryInfo();
    return entry ? MagicalUtil.getMagicalUpStarCostNum(entry.pos, entry.level + 1) : 0;
  }

  private _updateNotMaxGroup(): void {
    const need = this.#need;
    this.notMaxStarGroup.data = { magical: this._curMagicalInfo!, chosen: Object.keys(this._chooseNumMap).length, need };
    this.maxTips.active = need === 0;
  }

  private _onSelectItemClick(): void {
    if (this.#isRaising || this._blockRefresh || !this.#need) return;
    const { code, uuid } = this._curMagicalInfo!;
    openView('MagicalUpStarItemSelectPanel', UILayerType.View, {
      chooseMap: this._chooseNumMap,
      magicalCode: code,
      needNum: this.#need,
      excludeUuid: uuid,
      onMapUpdate: (chosen: ChosenUnits) => {
        this._chooseNumMap = chosen;
        this._updateNotMaxGroup();
      },
    });
  }

  /** What is chosen now counts, whatever the player touches while the light is on its way. */
  private _onUpStarBtnClick(): void {
    const entry = this._getCurSelectEntryInfo();
    if (!entry || this.#isRaising || this._blockRefresh) return;
    const { uuid, starLevel = 0 } = this._curMagicalInfo!;
    if ((entry.level ?? 0) !== starLevel) return PopMgr.Ins.show(i18n('该词条已经升星'));
    if (!this.#need || Object.keys(this._chooseNumMap).length < this.#need) return this._onSelectItemClick();
    const request = { uuid, pos: entry.pos, uuidInfo: unitsByUuid(this._chooseNumMap) };
    this.#isRaising = true;
    playOnce(this.line_spine, 'ui_sx_01', () => playOnce(this.item_spine, 'ui_sx_02', () => this.#raise(request, starLevel)));
  }

  #raise(request: { uuid: string; pos: number; uuidInfo: { uuid: string; num: number }[] }, before: number): void {
    const refused = (): void => {
      this._blockRefresh = false;
      this.#refresh();
    };
    this._blockRefresh = this._isUpStarClick();
    this.#isRaising = false;
    this._chooseNumMap = {};
    this.needs.answer(() => MagicalProxy.Ins.UpStarMagicalRequest(request, [() => this.#raised(request.uuid, before)]), refused);
    this._updateNotMaxGroup();
  }

  #raised(uuid: string, before: number): void {
    const isStar = (MagicalModule.Ins.getMagical(uuid)?.starLevel ?? 0) > before;
    const endCb = (): void => {
      this._blockRefresh = false;
      if (this.visible) this.#refresh();
    };
    if (isStar) openView('MagicalUpStarEffectView', UILayerType.View, { endCb });
    else endCb();
    PopMgr.Ins.show(isStar ? i18n('升星成功') : i18n('进阶成功'));
  }

  /** What all its entries do, in words. */
  #explain(on: boolean): void {
    this.closeTipsNode.active = on;
    if (on) this.randomAttrList.dataProvider = revealedEntries(this._curMagicalInfo!);
  }
}
