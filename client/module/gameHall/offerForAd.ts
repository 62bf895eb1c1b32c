import { ADV_FUNTION_NAME_TO_KEY, PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import type { Needs } from '#client/extension/ui/Needs';
import type { ADV_FUNTION_NAME } from '#client/rules/advertisements';

/** For a button that gives something after an advertisement, or at once where the hall of games goes without them. */
export function offerForAd(needs: Needs, place: ADV_FUNTION_NAME, give: () => void): () => void {
  needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, (_type: unknown, [ad]: [ad?: Partial<AdParams> | null]) => {
    if (ad?.ad_position === place) give();
  });
  return () => {
    if (SDKMgr.Ins.getPerformConfig(PerformType.IsGameHallAdvPass, false)) give();
    else SDKMgr.Ins.playAds({ ad_position: place, ad_key: ADV_FUNTION_NAME_TO_KEY[place] });
  };
}
