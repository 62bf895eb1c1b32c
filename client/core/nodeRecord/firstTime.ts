import { sdkMgr } from '#client/core/byName';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import type { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { List } from '#client/extension/basecore/List';

/** Where the player's first steps are kept. */
const FIRST_STEPS = 'FirstSteps';

/** Notes a step in one of the player's lists. False when it stands there already. */
export function firstTime(type: ReportType, list: string): boolean {
  const told = UserCacheMgr.Ins.getData<List<ReportType>>(list) ?? new List<ReportType>();
  if (told.contains(type)) return false;
  UserCacheMgr.Ins.saveData(list, told.add(type));
  return true;
}

/** For steps of the first minutes: only the first time counts, however often the player does it again. */
export function reportFirst(type: ReportType): void {
  if (firstTime(type, FIRST_STEPS)) sdkMgr().nodeRecord(type);
}
