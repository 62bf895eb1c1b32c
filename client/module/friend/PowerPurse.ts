import { ConstLO } from '#client/config/ConstLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import type { Needs } from '#client/extension/ui/Needs';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { HAM } from '#client/rules/friend';
import { Node } from '#engine/Node';

/** The power on a screen: how much there is, when the next point comes, and the way to more. Its prefab is `Power`. */
export class PowerPurse {
  @child(GameLabel) accessor powerNum!: GameLabel;
  @child(GameSprite) accessor powerIcon!: GameSprite;
  @child(GameButton) accessor btn_add!: GameButton;
  @child(Node) accessor powerTimeInfoGroup!: Node;
  @child(GameLabel) accessor recoverTime!: GameLabel;

  constructor(readonly root: Node) {
    this.powerIcon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(...HAM)?.icon ?? '';
  }

  /** For as long as the screen is open. */
  watch(needs: Needs): void {
    needs.tap(this.btn_add, () => FriendModule.Ins.openBuyPowerView());
    needs.listen(FriendModule.Ins, FriendEventType.POWER_INFO_UPDATE, () => this.show());
    needs.every(1, () => this._updatePowerTimeInfo(needs));
    if ((FriendModule.Ins.powerInfo?.power ?? 0) < this.powerMax) FriendProxy.Ins.GetFriendPetCanInfoRequest();
    this.show();
  }

  show(): void {
    const left = this._powerRecoverLeftTime;
    this.powerNum.string = String(FriendModule.Ins.powerInfo?.power ?? 0);
    this.powerTimeInfoGroup.active = left > 0;
    this.recoverTime.string = TimerManager.Ins.getFormatBySecond1(left);
  }

  private get powerMax(): number {
    return ConstLO.number('FriendPowerMax');
  }

  /** Until the next point; 0 while none is on its way. */
  private get _powerRecoverLeftTime(): number {
    const { power = 0, recoverDt = 0 } = FriendModule.Ins.powerInfo ?? {};
    if (!recoverDt || power >= this.powerMax) return 0;
    return Math.max(recoverDt + ConstLO.number('FriendRecoverPowerCD') - serverTime(), 0);
  }

  /** The point counts at once; a moment later the server tells how it goes on. */
  private _updatePowerTimeInfo(needs: Needs): void {
    const wasRunning = this.powerTimeInfoGroup.active;
    const { powerInfo } = FriendModule.Ins;
    if (wasRunning && this._powerRecoverLeftTime === 0 && powerInfo && powerInfo.power < this.powerMax) {
      powerInfo.power++;
      needs.later(2, () => FriendProxy.Ins.GetFriendPetCanInfoRequest());
    }
    this.show();
  }
}
