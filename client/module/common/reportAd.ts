import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { ADV_FUNTION_NAME_TO_KEY, type ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';

/** Tells the game centre of an advertisement; `type` is 1 for one that was watched. Nobody waits for its answer. */
export function reportAd(position: ADV_FUNTION_NAME, type: '0' | '1'): void {
  GameHttp.Ins.get(HostType.GameCenter, httpParameters({
    action: 'recordAdsApi',
    platform: AgentConfig.Ins.AGENT_CODE,
    placement_id: ADV_FUNTION_NAME_TO_KEY[position],
    type,
    server_id: String(AgentMgr.Ins.selectServer?.area ?? 0),
  }));
}
