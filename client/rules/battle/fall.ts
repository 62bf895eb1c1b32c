/*
 * Takes beaten fighters out of the battle and puts revived or summoned ones into it. Life and
 * `standing` are separate: a fighter without life that still stands has yet to fall. A fall is
 * reported first; then either the fighter rises again, or the passive skills waiting for a fall
 * get their turn.
 */
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { BattleAIReportHelper, CURE, type StepCause } from '#client/rules/battle/BattleAIReportHelper';
import { BattleAITriggerMgr } from '#client/rules/battle/BattleAITriggerMgr';
import { dropBuffs } from '#client/rules/battle/buffs';
import type { Fighter } from '#client/rules/battle/Fighter';
import { Moment } from '#client/rules/battle/Moment';

/** Takes a fighter without life out of the battle, unless something lets it rise again. */
export function fallIfBeaten(fighter: Fighter, by: Fighter): void {
  if (fighter.alive || !fighter.standing) return;
  const { world } = fighter;
  const rebirth = fighter.buffs.find((buff) => buff.kind.rebirth);
  // Read before `dropBuffs`, which takes the reviving buff off as well. Rounded up: a share of
  // 0.25 of 1001 gives 251.
  const life = rebirth ? Math.ceil(fighter.lifeMax * rebirth.share) : 0;
  // Cleared before any skill is set off, so that a further call for the same fighter returns at
  // once.
  fighter.standing = false;
  dropBuffs(fighter);
  tell(BattleResTypes.Beaten, fighter, by, null, 0, 0);
  // Whoever rises at once hasn't fallen for the skills: neither Fallen nor AllyFallen is fired.
  if (life > 0) {
    rise(fighter, fighter, life, null);
    return;
  }
  BattleAITriggerMgr.fire(Moment.Fallen, fighter, by);
  for (const ally of world.heroes) {
    if (ally.alive && ally.camp === fighter.camp) BattleAITriggerMgr.fire(Moment.AllyFallen, ally, fighter);
  }
}

/** Somebody stands up (again), or a summoned fighter appears. */
export function rise(fighter: Fighter, by: Fighter, life: number, cause: StepCause): void {
  // The report carries the difference, so that adding it to the old life gives the new one.
  const gained = life - fighter.life;
  fighter.life = life;
  fighter.standing = true;
  tell(BattleResTypes.Call, fighter, by, cause, gained, CURE);
}

function tell(...step: Parameters<typeof BattleAIReportHelper.newStep>): void {
  BattleAIReportHelper.postRes(BattleAIReportHelper.newStep(...step), step[1].world);
}
