/*
 * Collects steps and sends them to the game centre in batches. `add` queues a step and starts the
 * timer; `#send` then tries at every tick until the host is known, stops the timer and empties the
 * queue into one request.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { agentMgr } from '#client/core/byName';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { GameReportConfig } from '#client/core/nodeRecord/GameReportConfig';
import { ReportLimit, type ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { currentRole } from '#client/core/utils/sdks/role';

import { Timer } from '#client/extension/time/Timer';
const COLLECT_SECONDS = 1;

/** The game's own record of how far players get. The first steps wait here until the service is known. */
export class HomeReport {
  #waiting: { type: ReportType; extra?: unknown }[] = [];
  readonly #timer = new Timer(this);

  add(type: ReportType, extra: unknown): void {
    const row = GameReportConfig.get(type);
    if (!row || row.reportLimit === ReportLimit.OnlySdk) return;
    this.#waiting.push({ type, extra });
    // Steps that come while the timer runs join the same batch: three within one second make one
    // request.
    if (!this.#timer.isSet) this.#timer.every(COLLECT_SECONDS, this.#send);
  }

  #send(): void {
    if (!AgentConfig.Ins.getHost(HostType.GameCenter)) return;
    this.#timer.stop();
    // Account and role are read now, not in `add`, so steps queued before the login carry the
    // values known at sending.
    GameHttp.Ins.get(HostType.GameCenter, httpParameters({
      action: 'nodeRecord',
      username: agentMgr().account,
      player_id: String(currentRole().id),
      steps: JSON.stringify(this.#waiting.splice(0)),
    }));
  }
}
