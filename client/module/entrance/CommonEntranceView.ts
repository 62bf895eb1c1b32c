import { Node } from '#engine/Node';
import { CommonButtonComponent } from '#client/component/button/CommonButtonComponent';
import { i18n } from '#client/extension/i18n/i18n';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BaseView } from '#client/extension/ui/BaseView';
import { CommonEntranceComponent } from '#client/module/entrance/CommonEntranceComponent';
import type { EntranceConfigInterface } from '#client/module/entrance/EntranceConfigInterface';
import { EntranceToConfig, offeredModes } from '#client/module/entrance/PveEntranceConfig';
import { redPoint } from '#client/module/notice/redPoint';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** The modes that the player can choose from. */
@RefClass
export class CommonEntranceView extends BaseView {
  override skinName = 'entrance/prefabs/view/commonEntranceView';
  override isOpaque = true;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<EntranceConfigInterface>;
  @child(CommonButtonComponent) accessor btn_qualifying!: CommonButtonComponent;
  @child(Node) accessor gp_shelf!: Node;

  override init(): void {
    this.list.setItemComponent(CommonEntranceComponent);
  }

  override addEvents(): void {
    const { node } = this.btn_qualifying;
    this.needs.tap(this.btn_qualifying, () => JumpMgr.Ins.jumpTo(Module.Qualifying));
    redPoint(this.needs, NoticeType.Qualifying, node);
  }

  override updateView(): void {
    this.lb_title.string = i18n(EntranceToConfig.Pve.titleStr);
    this.list.hasPlayAnimation = false;
    this.list.dataProvider = offeredModes();
    this.gp_shelf.active = this.btn_qualifying.node.active = named('QualifyingModule')?.isShowEntrance === true
      && UnlockMgr.Ins.checkPass(Module.Qualifying, false).allow;
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { CommonEntranceView: CommonEntranceView } }
