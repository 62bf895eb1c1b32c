import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { invite } from '#client/module/activity/invite';
import { HangUpModule } from '#client/module/hangup/HangUpModule';

const SEEN = 'PassSeason';
/** Sections after which a newcomer is invited to anything. */
const PEACE = 10;

/** Each season of the campaign's pass invites once. */
export function teaseOnce(code: number): void {
  const { startDt = 0 } = ActivityModule.Ins.getInfo(code) ?? {};
  const { sectionId = 1 } = HangUpModule.Ins.challengeInfo ?? {};
  if (!startDt || sectionId <= PEACE || !ActivityModule.Ins.isOpen(code) || UserCacheMgr.Ins.getData(SEEN) === startDt) return;
  UserCacheMgr.Ins.saveData(SEEN, startDt);
  invite('ActView5Jump');
}
