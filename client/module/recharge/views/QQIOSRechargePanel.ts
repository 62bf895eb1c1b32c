import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';

type Payment = { url: string; price: number };

/** Where the game can't open a browser itself: the player takes the link there. */
@RefClass
export class QQIOSRechargePanel extends BasePanel {
  override skinName = 'recharge/prefabs/QQIOSRechargePanel';
  @child(GameLabel) accessor lb_price!: GameLabel;
  @child(GameButton) accessor btn_copy!: GameButton;
  #url = '';

  override initRunData({ url, price }: Payment): void {
    this.#url = url;
    this.lb_price.string = i18n`您当前准备花费${ZoneUtils.Ins.getPriceText(price)}进行购买`;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_copy, this.#copy);
  }

  #copy(): void {
    if (!this.#url) return PopMgr.Ins.show(i18n('支付链接生成失败'));
    SDKMgr.Ins.sdk.copyToClipBoard(this.#url, (isCopied) => PopMgr.Ins.show(isCopied ? i18n('复制成功') : i18n('复制失败')));
  }
}
