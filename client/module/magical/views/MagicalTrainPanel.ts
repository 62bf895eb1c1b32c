import { MagicalLO } from '#client/config/lo/MagicalLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { helpButton } from '#client/module/common/help/helpButton';
import { setSignedTabs } from '#client/module/common/tabLook';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { growthOf, type Magical } from '#client/module/magical/types/Magical';
import { canRaiseEntry, canRise } from '#client/module/magical/utils/food';
import { MagicalEngraveSubView } from '#client/module/magical/views/MagicalEngraveSubView';
import { MagicalUpLevelSubView } from '#client/module/magical/views/MagicalUpLevelSubView';
import { MagicalUpStarSubView } from '#client/module/magical/views/MagicalUpStarSubView';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isRaised } from '#client/rules/magical';
import type { Node } from '#engine/Node';

export enum MagicalTrainSubViewType {
  UpLevel,
  UpStar,
  Engrave,
}
const { UpLevel, UpStar, Engrave } = MagicalTrainSubViewType;

type TabKind = { text: string; sign: string; view: ViewClass; isDue?(magical: Magical): boolean };

const TABS: Record<MagicalTrainSubViewType, TabKind> = {
  [UpLevel]: { text: '升级', sign: 'shuzhi/item_fire', view: MagicalUpLevelSubView, isDue: canRise },
  [UpStar]: { text: '升星', sign: 'shuzhi/item_star', view: MagicalUpStarSubView, isDue: canRaiseEntry },
  [Engrave]: { text: '刻印', sign: 'shuzhi/item_black-nib', view: MagicalEngraveSubView },
};

/** The attic in which a magical is raised, starred and engraved. */
@RefClass
export class MagicalTrainPanel extends ScreenPanel {
  override skinName = 'magical/prefabs/magicalTrainPanel';
  @child(GameLabel) accessor title!: GameLabel;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ViewStackComponent) accessor subViewContent!: ViewStackComponent;
  @child(CommonButtonComponent) accessor rebornBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor helpBtn!: CommonButtonComponent;
  #uuid = '';

  override init(): void {
    this.tabbar.onItemSelectCallback = (tab) => this._openSubView(tab);
  }

  override initRunData({ magicalInfo }: { magicalInfo: Magical }): void {
    this.#uuid = magicalInfo.uuid;
  }

  override addEvents(): void {
    this.needs.tap(this.rebornBtn, this._onRebornBtnClick);
    helpButton(this.needs, this.helpBtn, Module.Magical);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this._onMagicalListUpdate);
  }

  override updateView(): void {
    this._initTabbar();
    this.tabbar.setIndex(UpLevel);
    this._onMagicalListUpdate();
  }

  override onClose(): void {
    this.subViewContent.closeCurrent();
  }

  private _initTabbar(): void {
    const { MinUpStarMagicalColoe, MinEngraveMagicalColoe } = MagicalModule.Ins;
    const color = MagicalLO.get(MagicalModule.Ins.getMagical(this.#uuid)?.code ?? 0)?.color ?? 0;
    const kinds = [UpLevel];
    if (color >= MinUpStarMagicalColoe) kinds.push(UpStar);
    if (color >= MinEngraveMagicalColoe) kinds.push(Engrave);
    setSignedTabs(this.tabbar, kinds, TABS);
  }

  private _openSubView(tab: MagicalTrainSubViewType): void {
    this.subViewContent.open(TABS[tab].view, { uuid: this.#uuid });
  }

  private _onMagicalListUpdate(): void {
    const magical = MagicalModule.Ins.getMagical(this.#uuid);
    if (!magical) return;
    this.tabbar.data.forEach(({ index }, place) =>
      this._updateNodeRed(this.tabbar.getItemByIndex(place), TABS[index as MagicalTrainSubViewType].isDue?.(magical) === true)
    );
  }

  private _updateNodeRed(tab: Node | null | undefined, on: boolean): void {
    const notice = tab?.getChildByName('noticeParent');
    if (notice) notice.active = on;
  }

  private _onRebornBtnClick(): void {
    const magical = MagicalModule.Ins.getMagical(this.#uuid)!;
    if (isRaised(growthOf(magical))) openView('MagicalRebornPanel', UILayerType.View, { uuid: this.#uuid });
    else PopMgr.Ins.show(i18n('它还是刚点亮时的样子，不用重生'));
  }
}
