import { ConstLO } from '#client/config/ConstLO';
import { ADV_FUNTION_NAME, ADV_FUNTION_NAME_TO_KEY, PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import type { Needs } from '#client/extension/ui/Needs';
import { TransformHeroProxy } from '#client/module/heroTransform/TransformHeroProxy';
import type { TransformInfo_TransformHero_S2C as TransformInfo } from '#client/proxy/proto/TransformHeroProto';

const POSITION = ADV_FUNTION_NAME.HeroTransformReward;

/** How often an advertisement may still shorten the running break-through today. */
export function adsLeft({ endDt, adTimes }: TransformInfo): number {
  const isServed = SDKMgr.Ins.getPerformConfig<number>(PerformType.AdvFunction, 0) === 1;
  return isServed && endDt ? Math.max(ConstLO.json<number[]>('HeroTransformAdTimes')![0]! - adTimes, 0) : 0;
}

export function watchAd(): void {
  SDKMgr.Ins.playAds({ ad_position: POSITION, ad_key: ADV_FUNTION_NAME_TO_KEY[POSITION] });
}

/** Other places have their own advertisements. */
export function shortenAfterAds(needs: Needs): void {
  needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, (_type: unknown, [ad]: [ad?: Partial<AdParams> | null]) => {
    if (ad?.ad_position === POSITION) TransformHeroProxy.Ins.ReduceTransformingTimeByADRequest();
  });
}
