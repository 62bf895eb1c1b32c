import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** The button of the card is the main one until it is bought. */
const [OFFERED, BOUGHT] = [{ x: 0, scale: 1 }, { x: -258, scale: 0.5 }];
type Code = Activity.WeekCard | Activity.HalloweenWeekCard;
const dayOf = (startDt: number): number => Math.floor((serverTime() - startDt) / DAY_SECONDS) + 1;

/** Bought once, it pays for each day of the activity, also for those that have passed. */
@RefClass
export class ActView31 extends ActCommonListView<Code> {
  override skinName = 'activity/prefabs/views/ActView31';
  protected buyColor = BTN_COLOR.GREEN;

  override getDataList(): ActivityRow[] {
    const { info, data } = this;
    if (!info || !data) return [];
    const [, days, goods] = info.config;
    this.#showBuyBar(goods, data.isBuy);
    const today = dayOf(info.startDt);
    const taken = listOf(data.targeted);
    return days.map(([day, rewards]): ActivityRow => {
      const state = this.#stateOf(day > today, data.isBuy, taken.includes(day));
      return { activityCode: this.code, id: day, title: i18n`第${day}天奖励`, rewards, btnFunc: (row) => this.onBtnTap(row), isToday: day === today, ...state };
    }).sort((one, other) => byStatus(one, other));
  }

  override onBtnTap(row: ActivityRow): void {
    if (row.status === Status.AVAILABLE) this.claim({ code: row.id });
    else PopMgr.Ins.show(row.btnLabel!);
  }

  #stateOf(isAhead: boolean, isBought: boolean, isTaken: boolean): Pick<ActivityRow, 'status' | 'btnLabel'> {
    if (isBought && isTaken) return { status: Status.RECEIVED, btnLabel: i18n('已领取') };
    if (isAhead) return { status: Status.UNAVAILABLE, btnLabel: i18n('未开启') };
    return isBought ? { status: Status.AVAILABLE, btnLabel: i18n('领 取') } : { status: Status.UNAVAILABLE, btnLabel: i18n('未购买') };
  }

  #showBuyBar(goods: number, isBought: boolean): void {
    const price = isBought ? null : priceOf(goods);
    this._buyNode.active = true;
    Object.assign(this._buyNode, isBought ? BOUGHT : OFFERED);
    this._funBuy = () => (isBought ? PopMgr.Ins.show(i18n('已购买')) : buyGift(this.code, goods, this.code));
    this._ColorBtn_buy.string = price ?? i18n('已购买');
    this._ColorBtn_buy.color = price === null ? BTN_COLOR.GRAY : this.buyColor;
    this._ColorBtn_buy.node.scale = 0.8;
    this._tip_buy.string = i18n('购买后可领取当前及之前的所有奖励');
    this._tip_buy.node.active = price !== null;
  }
}

/** The days of a bought card that wait. */
export function cardDays(code: Code): Claim[] {
  const info = ActivityModule.Ins.getInfo(code);
  const { isBuy = false, targeted } = ActivityModule.Ins.getData(code) ?? {};
  const days = isBuy && info ? info.config[1].filter(([day]) => day <= dayOf(info.startDt) && !listOf(targeted).includes(day)) : [];
  return days.map(([day]) => ({ values: { code: day } }));
}

@RegisterActConfig(Activity.WeekCard)
export class ActConfig31 implements ActConfig {
  view = ActView31;
  moduleInfo = { claims: cardDays };
}
