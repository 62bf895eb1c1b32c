import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerDestinySubView } from '#client/module/summoner/views/SummonerDestinySubView';
import { SummonerUpLevelSubView } from '#client/module/summoner/views/SummonerUpLevelSubView';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

export enum SummonerSubViewType {
  UpLevel,
  Destiny,
}
const { UpLevel, Destiny } = SummonerSubViewType;

const VIEWS: Record<SummonerSubViewType, ViewClass> = { [UpLevel]: SummonerUpLevelSubView, [Destiny]: SummonerDestinySubView };

/** Where the player raises his own character: at the fair, and in the training book. */
@RefClass
export class SummonerMainPanel extends ScreenPanel {
  override skinName = 'summoner/prefabs/summonerMainPanel';
  @child(GameLabel) accessor title!: GameLabel;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ViewStackComponent) accessor subViewContent!: ViewStackComponent;

  override addEvents(): void {
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this._updateRed);
    this.needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this._updateRed);
  }

  override updateView(data?: { tab?: SummonerSubViewType } | null): void {
    this._initTabbar();
    this.tabbar.setIndex(data?.tab ?? UpLevel);
  }

  override onClose(): void {
    this.subViewContent.closeCurrent();
  }

  private _initTabbar(): void {
    this.tabbar.onItemSelectCallback = (tab) => this._openSubView(tab);
    const tabs = [{ ...TAB_LOOK, index: UpLevel, text: '培 养', icon: 'shuzhi/item_seedling', notice: NoticeType.Summoner_Upgrade_And_Upsection }];
    if (UnlockMgr.Ins.checkPass(Module.SummonerDestiny).allow) {
      tabs.push({ ...TAB_LOOK, index: Destiny, text: '训练手册', icon: 'shuzhi/item_blue-book', notice: NoticeType.Summoner_Destiny_Active });
    }
    this.tabbar.setData(tabs);
  }

  private _openSubView(tab: SummonerSubViewType): void {
    this.subViewContent.open(VIEWS[tab]);
  }

  private _updateRed(): void {
    for (const id of [NoticeType.Summoner_Upgrade_And_Upsection, NoticeType.Summoner_Destiny_Active]) NoticeMgr.Ins.updateNotice(id);
  }
}
