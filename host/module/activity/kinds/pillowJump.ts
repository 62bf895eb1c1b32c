/*
 * Plugs the jump game into scoreGame: begin builds a Jump from the second config element and the
 * seed, with Deed.UltimateJumpGrade as its deed.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { Jump } from '#client/rules/runs/jump/Jump';
import { scoreGame } from '#host/module/activity/scoreGame';

/** From bed to bed over the sleeping town. */
export const pillowJump = scoreGame({
  code: Activity.UltimateJump,
  begin: (seed, [, setting]) => new Jump(setting, seed),
  deed: Deed.UltimateJumpGrade,
});
