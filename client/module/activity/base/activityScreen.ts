import { RechargeModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { Holdings } from '#client/core/entity/Holdings';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { Json } from '#client/extension/stream/Json';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { showTimeLeft } from '#client/module/activity/base/showTimeLeft';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import type { Touch } from '#engine/Touches';
import { Widget } from '#engine/Widget';

/** Where the title of a pop-up stands that is a picture. */
const TITLE = { left: -125, y: 438 };

type Screen = abstract new (...values: any[]) => BaseView;

/** What pages and pop-ups of activities have in common: a code, a countdown, and replies that are booked once. */
export function ForActivity<S extends Screen>(Base: S) {
  abstract class ActivityScreen extends Base {
    /** The activity that is shown. */
    code = 0;
    /** Of the countdown. */
    readonly timer = this.needs.timer();
    #hasRun = false;
    /** An activity that shows its rewards in its own way books its replies itself. */
    protected booksReplies = true;

    /** It plays something, and closes only when that has ended. */
    protected get isBusy(): boolean {
      return false;
    }

    override initRunData(params?: { activityCode?: number }): void {
      if (params?.activityCode) this.code = params.activityCode;
    }

    override addEvents(): void {
      this.#hasRun = false;
      this.needs.listen(ActivityModule.Ins, Event.DATA_UPDATE, this.onDataUpdate);
      this.needs.listen(RechargeModule.Ins, RechargeModuleEventType.GoodListUpdated, () => this.updateView());
      this.needs.listen(Holdings.Ins, 'changed', this.updateMoney);
      if (this.host === UIMgr.Ins) this.needs.every(1, this.#leaveWhenOver);
      if (this.booksReplies) this.needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle);
    }

    override updateView(params?: { activityCode?: number }): void {
      if (params?.activityCode) this.code = params.activityCode;
    }

    /** Says how much the player has of something. The new data come before the costs are booked, and rewards are booked once he has seen them. */
    updateMoney(): void {}

    onDataUpdate(_type: Event, [code]: [code: number]): void {
      if (code === this.code) this.updateView();
    }

    commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
      if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
      EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost, true);
    }

    /** When it is over: a gift may go before its activity ends. */
    protected get endDt(): number {
      return ActivityModule.Ins.getActivityEndDt(this.code);
    }

    /** Shows the time that is left, second by second. */
    decorateTimer(label: GameLabel): void {
      showTimeLeft(this.timer, label, () => this.endDt);
    }

    /** Plain, or the first of a JSON list. */
    get title(): string {
      const title = this.#look?.des_title ?? '';
      return title.startsWith('[') ? i18n(Json.parse<string[]>(title)?.[0] ?? '') : title;
    }

    decorateTitle(label: GameLabel): void {
      label.string = this.title;
    }

    decorateBanner(label: GameLabel): void {
      label.string = this.#look?.des_banner || this.title;
    }

    decorateTitleImg(sprite: GameSprite | null): void {
      const look = this.#look;
      if (!look || !sprite) return;
      sprite.source = `ext_ui/activity/title/${Json.parse<string[]>(look.img_title)?.[0] ?? ''}`;
      const widget = sprite.node.getComponent(Widget);
      if (!widget) return;
      widget.left = TITLE.left;
      sprite.node.y = TITLE.y;
    }

    /** Claims from the activity, or does something with it. */
    protected claim(values: object): void {
      ActivityModule.Ins.getCommonReward({ code: this.code, jsonArgs: JSON.stringify(values) });
    }

    protected operate(values: object): void {
      ActivityModule.Ins.doCommonOperation({ code: this.code, jsonArgs: JSON.stringify(values) });
    }

    /** The rules, which come out of the button that was tapped. */
    showHelp(_type?: unknown, [worldPos]: readonly Touch[] = []): void {
      openView('CommonRulerHelperView', UILayerType.View, { moduleId: ActivityModule.Ins.getActivityModuleId(this.code), worldPos });
    }

    /** In the hub the next one takes its place. */
    #leaveWhenOver(): void {
      const isOn = ActivityModule.Ins.getInfo(this.code) !== null;
      this.#hasRun ||= isOn;
      if (!this.#hasRun || isOn || this.isBusy || UIMgr.Ins.isCovered(this)) return;
      PopMgr.Ins.show(i18n('活动已结束'));
      this.close();
    }

    get #look() {
      return ActivityConfig.Ins.getActivityImg(this.code);
    }
  }
  return ActivityScreen;
}
