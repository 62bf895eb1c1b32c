/*
 * Turns the state of activities into messages: the list of those running, the details of one, and
 * what a whole town shares. Details travel as JSON text, put together from the run's data and what
 * its kind adds. One player is told at once, while news for a town waits as a scheduled event that
 * looks the run up again when it is due.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { ActivityListP_Activity_S2C, CommonActivityInfoP_Activity_S2C, TownInfoP_Activity_S2C } from '#client/proxy/proto/ActivityProto';
import { scheduled } from '#host/game/events';
import type { Player } from '#host/game/Player';
import type { Run } from '#host/module/activity/ActivityKind';
import { earnedToday } from '#host/module/activity/earnings';
import { offered } from '#host/module/activity/offers';
import { kindOf, runOf, runsOf } from '#host/module/activity/runs';

export function activityList(player: Player) {
  return runsOf(player).map(({ code, config, startDt, endDt }) => ({
    code,
    startDt,
    endDt,
    content: JSON.stringify(config),
    productName: ActivityLO.get(code)!.productName,
  }));
}

/**
 * Where keys are equal the later part wins: first the kind's own telling or else the raw data,
 * then the town's part, then `offer` and `earned`, which are left out when empty.
 */
export function activityInfo(run: Run) {
  const offer = offered(run);
  const earned = earnedToday(run);
  const kind = kindOf(run.code)!;
  const told = kind.told?.(run) ?? run.data;
  return { code: run.code, info: JSON.stringify({ ...told, ...kind.town?.(run), ...(offer && { offer }), ...(earned && { earned }) }) };
}

/** The player's state has changed. */
export function tellActivity(run: Run): void {
  run.player.push(CommonActivityInfoP_Activity_S2C, { info: activityInfo(run) });
}

/**
 * The first player's run stands for the town's, so nothing is sent when the town is empty or he
 * has no such run. The kind must have `town`, or this throws.
 */
const townHears = scheduled('the town hears of an activity', (game, { serverId, code }: { serverId: number; code: number }) => {
  const { players } = game.realm(serverId);
  const run = players[0] && runOf(players[0], code);
  if (run) game.shout(players, TownInfoP_Activity_S2C, { info: { code, info: JSON.stringify(kindOf(code)!.town!(run)) } });
});

/** Something has changed for everybody: all hear of it in the next second, once, however much happens until then. */
export function tellTown({ player: { game, state }, code }: Run): void {
  townHears.at(game, game.clock.now, { serverId: state.serverId, code });
}

/** Other activities run now. */
export function tellActivities(player: Player): void {
  player.push(ActivityListP_Activity_S2C, { list: activityList(player) });
}
