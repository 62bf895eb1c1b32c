import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { invite, isInviting } from '#client/module/activity/invite';

const SEEN = 'PassSeason';

/** Each season of the campaign's pass invites once. */
export function teaseOnce(code: number): void {
  const { startDt = 0 } = ActivityModule.Ins.getInfo(code) ?? {};
  if (!startDt || !isInviting() || !ActivityModule.Ins.isOpen(code) || UserCacheMgr.Ins.getData(SEEN) === startDt) return;
  UserCacheMgr.Ins.saveData(SEEN, startDt);
  invite('ActView5Jump');
}
