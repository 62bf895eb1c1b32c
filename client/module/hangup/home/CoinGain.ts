import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

const RISE = 24;

/** Says beside the purse how many coins have just fallen into it. */
export class CoinGain extends SubView {
  @child(GameLabel) accessor lb_addcoin!: GameLabel;

  override addEvents(): void {
    this.needs.listen(HangUpModule.Ins, Event.CollectCoin, (_type, [flag, amount]) => (flag === 1 ? this.openAddPanel(amount) : this.closeAddPanel()));
  }

  override removeEvents(): void {
    this.resetAddCoinPanel();
  }

  openAddPanel(amount = 0): void {
    this.lb_addcoin.string = `+${amount}`;
    this.resetAddCoinPanel();
    this.root.active = true;
    tween(this.lb_addcoin.node).to(0.25, { y: 0, opacity: 255 }, easing.backOut).start();
  }

  closeAddPanel(): void {
    tween(this.lb_addcoin.node).to(0.25, { y: RISE, opacity: 0 }).call(() => (this.root.active = false)).start();
  }

  resetAddCoinPanel(): void {
    const { node } = this.lb_addcoin;
    stopTweens(node);
    Object.assign(node, { y: -RISE, opacity: 0 });
    this.root.active = false;
  }
}
