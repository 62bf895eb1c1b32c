import { seeded } from '#client/rules/random';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { tasksOf } from '#host/module/task/taskPoints';

/** What somebody has done by the evening whom nobody plays: as little, and as much. */
const [LEAST, MOST] = [50, 150];

/** The task points that all members had earned on a day by then. */
export const activityOf = (guild: Group, at = guild.game.clock.now): number => guild.members.reduce((sum, member) => sum + pointsOf(member, at), 0);

/** What those whom nobody plays do on a whole day. */
export const usualActivity = (guild: Group): number => guild.memberIds.filter(isRobot).reduce((sum, id) => sum + wholeDay(id, guild.game.clock.day), 0);

const wholeDay = (id: number, day: number): number => LEAST + (MOST - LEAST) * seeded(id + day)();

function pointsOf(player: Player, at: number): number {
  const day = serverDayStart(at);
  if (!isRobot(player.id)) return player.state.day === day ? tasksOf(player).day.points : 0;
  return Math.floor(wholeDay(player.id, day) * Math.min(1, (1.2 * (at - day)) / DAY_SECONDS));
}
