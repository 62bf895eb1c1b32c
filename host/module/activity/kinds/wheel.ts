/*
 * Draws one prize for a fixed price and keeps no state between turns. The drawn cell goes back
 * next to cost and reward, so that the client knows where to stop.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { drawCell, type Stopped } from '#client/rules/events/wheel';
import { did } from '#host/game/deeds';
import { activityKind } from '#host/module/activity/ActivityKind';

/** Twelve prizes round a track, and a runner who stops before one of them. */
export const wheel = activityKind({
  codes: [Activity.Turntable],
  fresh: () => ({}),
  operate({ player, config }) {
    const [cost, cells] = config;
    const cell = drawCell(cells, player.game.random);
    did(player, Deed.ActiviytTurntableMake);
    // Cells are numbered from 1, so cell 1 is the entry at index 0.
    return { costs: [cost], rewards: cells[cell - 1]![2], drawn: { cell } satisfies Stopped };
  },
});
