/*
 * Turns a festival's list of daily rewards into rows, of which only today's can be claimed; a day
 * that was missed is lost. Both activities share the same row builder and the same claim rule, and
 * differ in the view that shows the rows: one is a list view of the common kind, the other a panel
 * that fills its own list, title and timer. The current day is counted from the activity's start
 * in server time, and the taken days come from the activity data.
 */
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseList } from '#client/extension/list/BaseList';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { serverDaysBetween } from '#client/rules/serverDate';

type Code = Activity.DailyLogin | Activity.LanternDailyLogin;
/**
 * Serves as the label of a missed day and also as the key that sorts such days to the end.
 */
const LATE = '已经凉了';

/**
 * Counts from 1, so the day of the start is day 1 and matches the first entry of the config.
 */
function today(code: Code): number {
  return serverDaysBetween(ActivityModule.Ins.getInfo(code)?.startDt ?? 0, serverTime()) + 1;
}

function treats(code: Code, btnFunc: (row: ActivityRow) => void): ActivityRow[] {
  const taken = listOf(ActivityModule.Ins.getData(code)?.taken);
  const now = today(code);
  return listOf(ActivityModule.Ins.getInfo(code)?.config).map((rewards, index): ActivityRow => {
    const day = index + 1;
    // Taken is tested before the date, so today's row turns to received once it is claimed, and a
    // past day that was claimed doesn't count as missed.
    const [status, btnLabel] = taken.includes(day)
      ? [Status.RECEIVED, i18n('已领取')] as const
      : day === now
      ? [Status.AVAILABLE, i18n('领 取')] as const
      : [Status.UNAVAILABLE, i18n(day < now ? LATE : '还没出锅')] as const;
    const title = day === now ? i18n('今天的点心') : i18n`第${day}天的点心`;
    // Missed days go last, and within both groups the day number decides. On day 3 with only day 1
    // taken, the order is 1, 3, 4 and so on, then 2. The translated labels are compared, so both
    // sides have to go through i18n.
    return { activityCode: code, id: day, title, status, rewards, btnLabel, isToday: day === now, btnFunc };
  }).sort((one, other) => Number(one.btnLabel === i18n(LATE)) - Number(other.btnLabel === i18n(LATE)) || one.id - other.id);
}

/** A festival cooks something fresh every day; it doesn't keep until the next one. */
@RefClass
export class ActView68 extends ActCommonListView<Code> {
  override skinName = 'activity/prefabs/views/ActView68';

  override getDataList(): ActivityRow[] {
    return treats(this.code, (row) => this.onBtnTap(row));
  }

  override onBtnTap(row: ActivityRow): void {
    // The request names no day, which is enough because only today's row is ever available. The
    // other rows answer a tap with their own button label as the reason.
    if (row.status === Status.AVAILABLE) this.claim({});
    else PopMgr.Ins.show(row.btnLabel!);
  }
}

/** The same for a festival that no hub lists. */
@RefClass
export class ActView1068 extends ActivityBasePanel<Code> {
  override skinName = 'activity/prefabs/views/ActView1068';
  @child(BaseList) accessor _list!: BaseList<ActivityRow>;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._list.dataProvider = treats(this.code, () => this.claim({}));
    this.decorateTitle(this.lb_title);
    this.decorateTimer(this._lb_time);
  }
}

/**
 * One object for both configs. It keeps no state and gets the activity code with each call, so
 * sharing it mixes nothing up.
 */
const moduleInfo = {
  claims(code: Code): Claim[] {
    // Without activity info there is nothing to claim; otherwise it depends on whether today's
    // number is among the taken days.
    const isThere = ActivityModule.Ins.getInfo(code) !== null && !listOf(ActivityModule.Ins.getData(code)?.taken).includes(today(code));
    return isThere ? [{ values: {} }] : [];
  },
};

@RegisterActConfig(Activity.DailyLogin)
export class ActConfig68 implements ActConfig {
  view = ActView68;
  moduleInfo = moduleInfo;
}

@RegisterActConfig(Activity.LanternDailyLogin)
export class ActConfig1068 implements ActConfig {
  view = ActView1068;
  moduleInfo = moduleInfo;
}
