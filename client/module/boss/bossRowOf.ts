import { ServerBossBossLO } from '#client/config/lo/ServerBossBossLO';
import { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import { serverTime } from '#client/core/manager/TimerManager';
import type { BossRow } from '#client/module/boss/BossModule';
import { ServerBossModule } from '#client/module/boss/ServerBossModule';
import { openingPeriods, periodOfToday } from '#client/module/entrance/openingPeriods';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { serverWeekday } from '#client/rules/serverDate';

/** Who is there now: the invader of the weekday, or the king. Null on a day without one. */
export function bossRowOf(module: Module): BossRow | null {
  if (module !== Module.TrialBoss) return ServerBossBossLO.get(ServerBossModule.Ins.bossInfo?.code ?? 1);
  return periodOfToday(openingPeriods(module)) ? TrialBossBossLO.get(serverWeekday(serverTime())) : null;
}
