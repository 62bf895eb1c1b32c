/*
 * Sets up a score game played as Snake with the PARADE setting, each run begun from a seed, and
 * names the deed that goes with it.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { scoreGame } from '#host/module/activity/scoreGame';

export const dragonDance = scoreGame({
  code: Activity.GluttonousSnake,
  begin: (seed) => new Snake(PARADE, seed),
  deed: Deed.GluttonousSnakeGrade,
});
