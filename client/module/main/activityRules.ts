import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { Json } from '#client/extension/stream/Json';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { ActivityCode, ContentOf } from '#client/rules/activityContents';

export const activityModule = () => named('ActivityModule');
export const isActivityOpen = (code: number): boolean => activityModule()?.isOpen(code) === true;
export const areActivitiesUnlocked = (): boolean => UnlockMgr.Ins.checkPass(MODULE_Common_Enum.Activity).allow;

/** In seconds. */
export function timeUntil(moment: number | undefined): number | undefined {
  return moment === undefined ? undefined : moment - serverTime();
}

export function timeLeftOf(code: number): number | undefined {
  return timeUntil(activityModule()?.getActivityEndDt(code));
}

/** False while the activity is closed, or while something of it hasn't arrived yet. */
function holds<Code extends ActivityCode>(code: Code, rule: (data: ActivityData<Code>, config: ContentOf<Code>) => boolean): boolean {
  if (!isActivityOpen(code)) return false;
  const data = activityModule()!.getData(code);
  const info = activityModule()!.getInfo(code);
  return data && info ? rule(data, info.config) : false;
}

export function hasFirstRechargeLeft(): boolean {
  return holds(Activity.FirstRecharge, ({ rewardTargeted }, config) => (Json.parse<unknown[]>(rewardTargeted)?.length ?? 0) < config.length);
}

export function hasNewFirstRechargeLeft(): boolean {
  return holds(Activity.Newfirstrecharge, ({ oneisget, twoisget, threeisget }) => !(oneisget && twoisget && threeisget));
}

/** The offer that follows the first recharge. */
export function isCareerGiftDue(): boolean {
  const recharge = activityModule()?.getData(Activity.Newfirstrecharge);
  const info = activityModule()?.getInfo(Activity.Newfirstrecharge);
  return Boolean(info && recharge?.lDt) && isActivityOpen(Activity.CareerGift);
}

/** In seconds; until the last gift on offer has gone. */
export function passGiftTime(): number {
  if (!isActivityOpen(Activity.PassGift)) return 0;
  const { timeLimit = {}, targeted = [] } = activityModule()!.getData(Activity.PassGift) ?? {};
  const offered = Object.entries(timeLimit).filter(([code]) => !targeted.includes(Number(code)));
  return Math.max(0, ...offered.map(([, { endDt }]) => timeUntil(endDt)!));
}

export function hasLoginRewardLeft(): boolean {
  return holds(Activity.SevenLoginDay, ({ tasks }, [, days]) => days.some(([day]) => listOf(tasks).some(({ code, targeted }) => code === day && !targeted)));
}

export function hasSmallGiftLeft(): boolean {
  return areActivitiesUnlocked() &&
    holds(Activity.SmallGift, ({ targeted }, config) => config.some(([code]) => !listOf(targeted).includes(code)));
}

/** How long the first of the lucky gifts is still to be had. */
export function luckyGiftTime(): number | undefined {
  if (!isActivityOpen(Activity.NoRechargeGift)) return undefined;
  return timeUntil(activityModule()!.getData(Activity.NoRechargeGift)?.giftL?.[0]?.dt);
}
