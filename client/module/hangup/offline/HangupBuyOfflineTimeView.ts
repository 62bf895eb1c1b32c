import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType } from '#client/module/activity/ActivityModuleEventType';
import { cardButton, cardOf, useCard } from '#client/module/activity/cards/cardState';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { fillingTime } from '#client/module/hangup/offline/bowl';
import { idleBoost } from '#client/module/hangup/offline/idleBoost';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { idleLimit } from '#client/rules/idleIncome';

const HOUR = 3600;
const CARD = Activity.WholeLifeCard;

/** The lifelong card, seen from the bowl: how much longer it will fill. */
@RefClass
export class HangupBuyOfflineTimeView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupBuyOfflineTimeView';
  @child(GameLabel) accessor lb_curTime!: GameLabel;
  @child(GameLabel) accessor lb_toTime!: GameLabel;
  @child(GameLabel) accessor countdownLb!: GameLabel;
  @child(CommonButtonComponent) accessor btn_buyTime!: CommonButtonComponent;

  override addEvents(): void {
    this.needs.tap(this.btn_buyTime, () => useCard(CARD));
    this.needs.listen(ActivityModule.Ins, ActivityModuleEventType.DATA_UPDATE, this.updateView);
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.InfoUpdate, this.updateView);
    this.needs.every(1, this.#updateTime);
  }

  override updateView(): void {
    const card = cardOf(CARD);
    if (!card) return;
    // Nothing more is sold here.
    if (card.runs) return void this.close();
    const limit = idleLimit(idleBoost());
    this.lb_curTime.string = i18n`${limit / HOUR}小时`;
    this.lb_toTime.string = i18n`${(limit + card.seconds) / HOUR}小时`;
    Object.assign(this.btn_buyTime, cardButton(CARD));
    this.#updateTime();
  }

  /** Until the bowl is full. */
  #updateTime(): void {
    const { seconds, limit } = fillingTime();
    this.countdownLb.string = TimerManager.Ins.getFormatBySecond1(limit - seconds);
  }
}
