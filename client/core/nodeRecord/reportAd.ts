import { sdkMgr } from '#client/core/byName';
import { CMD_RESULT } from '#client/core/constant/platform';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';

/** The player has left before its end. */
const LEFT_EARLY = -1;

/** How far an advertisement came. The platform says so once it is over. */
export function reportAd({ result, code }: { result?: string; code?: number }): void {
  const isSeen = result === CMD_RESULT.Success;
  const steps = isSeen || code === LEFT_EARLY ? [ReportType.RequestAdsSuccess, ReportType.PlayAds] : [ReportType.RequestAdsFail];
  if (isSeen) steps.push(ReportType.PlayAdsFinish);
  for (const step of steps) sdkMgr().nodeRecord(step);
}
