import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { ADV_FUNTION_NAME_TO_KEY, PerformType, type ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { CmdType, type AdParams } from '#client/core/utils/sdks/SdkInterface';
import type { Needs } from '#client/extension/ui/Needs';

/** Tells the game centre of every advertisement, watched or not. Nobody waits for its answer. */
export const adReports = {
  start(needs: Needs): void {
    const { Ins } = SDKMgr;
    if (Ins.getPerformConfig<number>(PerformType.AdvFunction, 0) === 1) Ins.sdk.cmd({ type: CmdType.CreatorAndLoadAdvertisement });
    needs.listen(Ins, SDKMgrEvents.AdWatchDone, onAdCBOK);
    needs.listen(Ins, SDKMgrEvents.AdWatchFaild, onAdCBFaild);
  },
};

type Told = [ad?: Partial<AdParams> | null];

function onAdCBOK(_type: unknown, [ad]: Told): void {
  if (ad?.ad_position) reportAdToPHP(ad.ad_position, '1');
}

function onAdCBFaild(_type: unknown, [ad]: Told): void {
  if (ad?.ad_position) reportAdToPHP(ad.ad_position, '0');
}

function reportAdToPHP(position: ADV_FUNTION_NAME, type: '0' | '1'): void {
  GameHttp.Ins.get(HostType.GameCenter, httpParameters({
    action: 'recordAdsApi',
    platform: AgentConfig.Ins.AGENT_CODE,
    placement_id: ADV_FUNTION_NAME_TO_KEY[position],
    type,
    server_id: String(AgentMgr.Ins.selectServer?.area ?? 0),
  }));
}
