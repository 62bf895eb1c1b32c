/*
 * Announces an activity once per start time. The start time last announced stays in the user
 * cache, so a later one lets the news through again.
 */
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { openView } from '#client/extension/ui/openView';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { isInviting } from '#client/module/activity/invite';
import { tellOpening } from '#client/module/activity/unlockNews';

const SEEN = 'PassSeason';

/** Each season of the campaign's pass is told once. */
export function teaseOnce(code: number): void {
  const { startDt = 0 } = ActivityModule.Ins.getInfo(code) ?? {};
  if (!startDt || !isInviting() || !ActivityModule.Ins.isOpen(code) || UserCacheMgr.Ins.getData(SEEN) === startDt) return;
  // Saved before the telling, so a repeated call stops at the check above.
  UserCacheMgr.Ins.saveData(SEEN, startDt);
  tellOpening(code, () => void openView('ActView5Jump'));
}
