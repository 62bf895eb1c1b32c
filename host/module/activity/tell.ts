import { ActivityLO } from '#client/config/lo/ActivityLO';
import { ActivityListP_Activity_S2C, CommonActivityInfoP_Activity_S2C } from '#client/proxy/proto/ActivityProto';
import type { Player } from '#host/game/Player';
import type { Run } from '#host/module/activity/ActivityKind';
import { earnedToday } from '#host/module/activity/earnings';
import { offered } from '#host/module/activity/offers';
import { kindOf, runsOf } from '#host/module/activity/runs';

export function activityList(player: Player) {
  return runsOf(player).map(({ code, config, startDt, endDt }) => ({
    code,
    startDt,
    endDt,
    content: JSON.stringify(config),
    productName: ActivityLO.get(code)!.productName,
  }));
}

export function activityInfo(run: Run) {
  const offer = offered(run);
  const earned = earnedToday(run);
  const told = kindOf(run.code)!.told?.(run) ?? run.data;
  return { code: run.code, info: JSON.stringify({ ...told, ...(offer && { offer }), ...(earned && { earned }) }) };
}

/** The player's state has changed. */
export function tellActivity(run: Run): void {
  run.player.push(CommonActivityInfoP_Activity_S2C, { info: activityInfo(run) });
}

/** Other activities run now. */
export function tellActivities(player: Player): void {
  player.push(ActivityListP_Activity_S2C, { list: activityList(player) });
}
