import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';

/** Where players write to the customer service. */
@RefClass
export class KR_KefuPanel extends BasePanel {
  override skinName = 'player/prefabs/KR_KefuPanel';
  @child(GameLabel) accessor lb_host!: GameLabel;
  @child(GameButton) accessor btn_copy!: GameButton;

  override initRunData(): void {
    const info = SDKMgr.Ins.getPerformConfig<string>(PerformType.KefuInfo0, '');
    this.lb_host.string = info.split(',')[1] ?? '';
  }

  override addEvents(): void {
    this.needs.tap(this.btn_copy, () => SDKMgr.Ins.sdk.copyToClipBoard(this.lb_host.string));
  }
}
