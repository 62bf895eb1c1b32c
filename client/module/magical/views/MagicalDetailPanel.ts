import { MagicalLO } from '#client/config/lo/MagicalLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { pictureOf } from '#client/module/magical/items/MagicalBigItem';
import { MagicalDetailPanelRandomAttrItem, type EntryRow } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import { magicalOf, type Magical } from '#client/module/magical/types/Magical';
import { revealedEntries } from '#client/module/magical/utils/entryRows';
import { putOn, takeOff } from '#client/module/magical/utils/wear';
import { mark } from '#client/module/notice/mark';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import { magicalLevel } from '#client/rules/magical';
import { Node } from '#engine/Node';

export type MagicalDetail = {
  myMagicalUuid: string;
  /** Offers the way to where magicals are worn. */
  showGoWearBtn?: boolean;
  notShowOperateBtn?: boolean;
  /** For a hero's slot. */
  heroUuid?: string;
  /** In a saved team. */
  teamId?: number;
  /** Somebody else's. */
  magicalInfo?: Parameters<typeof magicalOf>[0];
};

const MARK = { x: 84, y: 34 };

/** One magical under its glass dome: what it gives and can, and what may be done with it. */
@RefClass
export class MagicalDetailPanel extends BasePanel {
  override skinName = 'magical/prefabs/magicalDetailPanel';
  @child(GameSprite) accessor exhibit!: GameSprite;
  @child(GameSprite) accessor board!: GameSprite;
  @child(GameLabel) accessor magicalName!: GameLabel;
  @child(GameLabel) accessor magicalLevel!: GameLabel;
  @child(HeroStarComponent) accessor heroStart!: HeroStarComponent;
  @child(GameLabel) accessor descTxt!: GameLabel;
  @child(ListView) accessor basicAttrList!: ListView<AttrRow>;
  @child(ListView) accessor randomAttrList!: ListView<EntryRow>;
  @child(GameLabel) accessor hiddenTips!: GameLabel;
  @child(Node, 'btnGroup') accessor _btnGroup!: Node;
  @child(CommonButtonComponent, 'upBtn') accessor _upBtn!: CommonButtonComponent;
  @child(CommonButtonComponent, 'wearBtn') accessor _wearBtn!: CommonButtonComponent;
  @child(CommonButtonComponent, 'goWearBtn') accessor _goWearBtn!: CommonButtonComponent;
  private _param: MagicalDetail = { myMagicalUuid: '' };
  private _curMagicalInfo: Magical | null = null;
  private _isMyMagical = false;

  override init(): void {
    this.basicAttrList.setItemComponent(HeroAttrItemComponent);
    this.randomAttrList.setItemComponent(MagicalDetailPanelRandomAttrItem);
  }

  override initRunData(param: MagicalDetail): void {
    this._param = param;
  }

  override addEvents(): void {
    this.needs.tap(this._upBtn, this._onUpBtnClick);
    this.needs.tap(this._wearBtn, this._onWearBtnClick);
    this.needs.tap(this._goWearBtn, this._onGoWearBtnClick);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this._onMagicalListUpdate);
  }

  override updateView(): void {
    const own = MagicalModule.Ins.getMagical(this._param.myMagicalUuid);
    this._isMyMagical = own !== null;
    this._curMagicalInfo = own ?? (this._param.magicalInfo ? magicalOf(this._param.magicalInfo) : null);
    if (!this._curMagicalInfo) return this.close();
    this.#show(this._curMagicalInfo, MagicalLO.get(this._curMagicalInfo.code)!);
    this._updateBtnState();
  }

  private _onMagicalListUpdate(): void {
    this.updateView();
  }

  #show(magical: Magical, row: MagicalLO): void {
    const isMaterial = row.type === Type.Material;
    this.exhibit.source = pictureOf(row);
    this.board.source = `magical/new_ui/board_${row.color}`;
    this.magicalName.string = row.name;
    this.magicalLevel.string = isMaterial ? `x${magical.num}` : `Lv.${magical.level}`;
    this.heroStart.data = magical.starLevel;
    this.descTxt.string = row.desc;
    const basic = isMaterial ? [] : GeneralConfig.AttrAddAttr(magicalLevel(row.code, magical.level)!.attr, MagicalUtil.getMagicalUpStarTotalAttrs(magical));
    this.basicAttrList.dataProvider = basic.filter(([, value]) => value > 0).map(([type, value]) => ({ type, value, valuePrefix: '+' }));
    this.randomAttrList.dataProvider = revealedEntries(magical);
    const hidden = magical.entry.getValues().filter(({ isShow }) => !isShow).length;
    this.hiddenTips.string = isMaterial ? useOf(row) : i18n`还有${hidden}条词条，升星时点亮`;
    this.hiddenTips.node.active = isMaterial || hidden > 0;
  }

  private _updateBtnState(): void {
    const { notShowOperateBtn, showGoWearBtn, heroUuid, teamId } = this._param;
    const magical = this._curMagicalInfo!;
    this._btnGroup.active = !notShowOperateBtn && this._isMyMagical && MagicalLO.get(magical.code)!.type === Type.Normal;
    this._goWearBtn.node.active = Boolean(showGoWearBtn) && !magical.heroUuid;
    this._wearBtn.node.active = !this._goWearBtn.node.active;
    this._upBtn.node.active = !heroUuid && !teamId;
    this._wearBtn.string = this.#isWorn ? i18n('卸 下') : i18n('穿 戴');
    this._wearBtn.color = this.#isWorn ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW;
    const isDue = this._isMyMagical && !teamId && magical.heroUuid !== '' && MagicalModule.Ins.isHeroMagicalHaveRed(magical.heroUuid);
    mark(this._upBtn.node, isDue, MARK);
  }

  get #isWorn(): boolean {
    const { teamId, myMagicalUuid } = this._param;
    const shown = teamId ? BattleFormationModule.Ins.getTeamMagical(teamId, myMagicalUuid) : this._curMagicalInfo;
    return Boolean(shown?.heroUuid);
  }

  private _onUpBtnClick(): void {
    openView('MagicalTrainPanel', UILayerType.View, { magicalInfo: this._curMagicalInfo! });
  }

  private _onWearBtnClick(): void {
    const magical = this._curMagicalInfo!;
    const { heroUuid = magical.heroUuid, teamId } = this._param;
    if (this.#isWorn) takeOff(magical, { heroUuid, teamId });
    else if (heroUuid) putOn(magical, { heroUuid, teamId });
    else return this._onGoWearBtnClick();
    this.close();
  }

  private _onGoWearBtnClick(): void {
    this.close();
    JumpMgr.Ins.jumpTo(Module.Magical);
  }
}

/** What a material is good for. */
function useOf({ exp }: MagicalLO): string {
  return exp ? i18n`喂给神器，增加${exp}点经验` : i18n('升星时可以代替任何同品质的神器');
}
