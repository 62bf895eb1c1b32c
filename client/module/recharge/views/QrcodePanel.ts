import { RechargeModuleEventType } from '#client/core/constant/moduleEvents';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { RechargeModule } from '#client/module/recharge/RechargeModule';

/** A payment for another device to scan. It closes when it's paid. */
@RefClass
export class QrcodePanel extends BasePanel {
  override skinName = 'recharge/prefabs/QrcodePanel';
  @child(GameSprite) accessor img_qrCode!: GameSprite;

  override initRunData({ image }: { image: string }): void {
    this.img_qrCode.source = image;
  }

  override addEvents(): void {
    this.needs.listen(RechargeModule.Ins, RechargeModuleEventType.PushRechargeSuccessPPush, this.close);
  }
}
