import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { PlayerModule } from '#client/module/player/PlayerModule';

/** The phone is bound: what that brings, and whom to write to for it. */
@RefClass
export class BindPhonePanelResult extends BasePanel {
  override skinName = 'player/prefabs/view/bindPhonePanelResult';
  @child(ListView) accessor rewardList!: ListView;
  @child(GameLabel) accessor lb_contact!: GameLabel;
  @child(GameButton) accessor buyBtn!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.buyBtn, this.close);
  }

  override updateView(): void {
    UIMgr.Ins.close('BindPhonePanel');
    this.rewardList.dataProvider = [...PlayerModule.Ins.bindPhoneRewards];
    this.lb_contact.string = SDKMgr.Ins.getPerformConfig(PerformType.BindPhoneKefu, '');
  }
}
