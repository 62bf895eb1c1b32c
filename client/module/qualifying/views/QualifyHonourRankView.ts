import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { QualifyHonourRankViewRankItem } from '#client/module/qualifying/items/QualifyHonourRankViewRankItem';
import { QualifyHonourRankViewTopItem, type Honoured } from '#client/module/qualifying/items/QualifyHonourRankViewTopItem';
import { QualifyingModuleEventType } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { RankList_Ranking_S2C } from '#client/proxy/proto/RankingProto';

/** The best of each area stand here for everybody to see. */
@RefClass
export class QualifyHonourRankView extends BaseView {
  override skinName = 'qualifying/prefabs/qualifyHonourRankView';
  override ignoreWidgetTopAdjust = true;
  override isOpaque = true;
  @child(QualifyHonourRankViewTopItem) accessor firstNode!: QualifyHonourRankViewTopItem;
  @child(QualifyHonourRankViewTopItem) accessor secondNode!: QualifyHonourRankViewTopItem;
  @child(QualifyHonourRankViewTopItem) accessor thirdNode!: QualifyHonourRankViewTopItem;
  @child(ScrollerListComponent) accessor rankList!: ScrollerListComponent<Honoured>;
  @child(CommonButtonComponent) accessor closeBtn!: CommonButtonComponent;
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(GameButton) accessor lastBtn!: GameButton;
  @child(GameButton) accessor nextBtn!: GameButton;
  _curArea = -1;
  private _rankListInitHeight = 0;
  #rootHeight = 0;

  override init(): void {
    this.rankList.setItemComponent(QualifyHonourRankViewRankItem);
    this._rankListInitHeight = this.rankList.node.height;
    this.#rootHeight = this.root.height;
    this._initTabbar();
  }

  override addEvents(): void {
    this.needs.tap(this.closeBtn, this.close);
    this.needs.tap(this.lastBtn, () => this.#step(-1));
    this.needs.tap(this.nextBtn, () => this.#step(1));
    this.needs.listen(QualifyingModule.Ins, QualifyingModuleEventType.QualifyingAreaRankDataReturn, this._onRankDataGet);
    this.needs.on(this.root, 'size-changed', this._updateListHeight);
  }

  override initRunData(_data?: { area?: number } | null): void {
    this._curArea = -1;
  }

  override updateView(data?: { area?: number } | null): void {
    this._updateListHeight();
    this._updateRankList(null);
    const area = Math.max(1, Math.min(data?.area || 1, QualifyingModule.Ins.qualifyingAreaTotalNum));
    this.needs.later(0, () => this.tabBar.setIndex(area));
  }

  _initTabbar(): void {
    const { qualifyingAreaTotalNum } = QualifyingModule.Ins;
    this.tabBar.onItemSelectCallback = (area) => this._switchArena(area);
    this.tabBar.setData(Array.from({ length: qualifyingAreaTotalNum }, (_, index) => ({ index: index + 1, text: i18n`第${index + 1}区` })));
  }

  _updateListHeight(): void {
    this.rankList.node.height = this._rankListInitHeight + this.root.height - this.#rootHeight;
  }

  /** Shows what is known at once, and asks for what is new. */
  _switchArena(area: number): void {
    if (area === this._curArea) return;
    this._curArea = area;
    const known = QualifyingModule.Ins._qualifyingAreaRankData[area];
    this._updateRankList(known ?? null);
    QualifyingProxy.Ins.GetRankByAreaIdRequest({ areaId: area });
  }

  _onRankDataGet(_type: unknown, [area, data]: [number, RankList_Ranking_S2C | null]): void {
    if (area !== this._curArea) return;
    this._updateRankList(data);
    if (!data?.ranks.length) PopMgr.Ins.show(i18n('荣耀殿堂暂无排名数据'));
  }

  _updateRankList(data: RankList_Ranking_S2C | null): void {
    const tops = [this.firstNode, this.secondNode, this.thirdNode];
    for (const top of tops) top.data = {};
    const others: Honoured[] = [];
    for (const rankData of data?.ranks ?? []) {
      if (!rankData.rank) continue;
      const top = tops[rankData.rank - 1];
      if (top) top.data = { rankData };
      else others.push({ rankData });
    }
    this.rankList.dataProvider = others;
  }

  /** From the last area one comes to the first. */
  #step(by: number): void {
    const areas = QualifyingModule.Ins.qualifyingAreaTotalNum || 1;
    this.tabBar.setIndex(((this._curArea - 1 + by + areas) % areas) + 1);
  }
}
