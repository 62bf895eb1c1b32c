import { AgentConfig } from '#client/core/agent/AgentConfig';
import { agentMgr } from '#client/core/byName';
import type { HostType } from '#client/core/http/HostType';
import { HttpMgr, type HttpCallback, type HttpParameters } from '#client/core/http/HttpMgr';
import { single } from '#client/extension/basecore/Single';
import { BaseLog } from '#client/extension/log/BaseLog';
import { signature } from '#client/rules/signature';

/** Both are signed alike and sent as GET. */
export enum GameHttpMethodType {
  Get,
  Post,
}

/** Signed requests to the services of the game. */
export class GameHttp extends BaseLog {
  static get Ins() {
    return single(this);
  }

  get(host: HostType, parameters: HttpParameters, callback: HttpCallback | null = null): void {
    parameters.add('os_code', agentMgr().osCode);
    parameters.add('platform', AgentConfig.Ins.AGENT_CODE);
    parameters.add('time', String(Date.now()));
    parameters.remove('sign');
    parameters.add('sign', this.calSign(parameters, GameHttpMethodType.Get));
    const address = AgentConfig.Ins.getHost(host);
    if (address) HttpMgr.Ins.get(address, callback, parameters);
    else this.logError('host 不存在', host);
  }

  /** Neither the signed text nor the key ever goes into the log: they hold the account's secrets. */
  calSign(parameters: HttpParameters, _method: GameHttpMethodType): string {
    return signature(parameters.getKeys().map((key) => [key, String(parameters.getValue(key))]), agentMgr().loginKey);
  }
}
