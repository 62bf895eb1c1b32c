/*
 * Keeps the buffs of a fighter from laying to ending, together with the shield and status that
 * hang on them. `setBuff` either lets a buff happen at once or adds it to the bearer's list or
 * renews it there; after the bearer's actions its rounds count down until `endBuff` takes it off.
 * Shield and status on the fighter are sums over its buffs, so list and sums must change together.
 * Laying and ending are reported, dropping is not.
 */
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { BattleAIBuffData } from '#client/rules/battle/BattleAIBuffData';
import { BattleAIReportHelper, CURE, type StepCause } from '#client/rules/battle/BattleAIReportHelper';
import type { BuffOfEffect } from '#client/rules/battle/BattleAISkillData';
import { BattleAITriggerMgr } from '#client/rules/battle/BattleAITriggerMgr';
import { BattleAIEntityStatus } from '#client/rules/battle/BattleClientDef';
import type { Fighter } from '#client/rules/battle/Fighter';
import { Moment } from '#client/rules/battle/Moment';

/** Lays a buff on a fighter, or renews the one that lies there already. */
export function setBuff(target: Fighter, caster: Fighter, { row, kind }: Omit<BuffOfEffect, 'chance'>, cause: StepCause): void {
  if (kind.harmful && target.warded) return;
  if (kind.now) {
    const happening = new BattleAIBuffData(target.world.generateBuffID(), row, kind, target, caster);
    // Reported before it happens, so that the steps it causes follow their cause. Such a buff is
    // not put into the list.
    tellOfBuff(BattleResTypes.BuffSet, happening, cause, 0, 0);
    kind.now(happening);
    return;
  }
  let buff = target.buffOf(row);
  // At the most layers a renewal resets caster and rounds, but `begin` doesn't run again.
  const grows = !buff || buff.overlay < row.overlay;
  if (!buff) target.buffs.push(buff = new BattleAIBuffData(target.world.generateBuffID(), row, kind, target, caster));
  else if (grows) buff.overlay++;
  buff.caster = caster;
  buff.rounds = row.rounds;
  // Laid during the bearer's own action, it would otherwise lose a round at the end of that same
  // action.
  buff.fresh = target.world.actor === target;
  if (grows) kind.begin?.(buff);
  target.status |= kind.status ?? 0;
  tellOfBuff(BattleResTypes.BuffSet, buff, cause, fillShield(buff), kind.shield ? CURE : 0);
  if (kind.status) BattleAITriggerMgr.fire(Moment.Controlled, target, caster);
}

export function endBuff(buff: BattleAIBuffData): void {
  const { bearer } = buff;
  takeOff(buff);
  // Takes away what this buff still holds, so shield from other buffs stays.
  bearer.shield -= buff.amount;
  tellOfBuff(BattleResTypes.BuffEnd, buff, null, buff.amount, 0);
}

/** Ends what the last step has used up. */
export function endSpentBuffs(fighter: Fighter): void {
  // The filter makes a copy before `endBuff` splices the list, and the return leaves the loop over
  // that list.
  for (const buff of fighter.buffs) if (buff.spent) return fighter.buffs.filter((present) => present.spent).forEach(endBuff);
}

/** A beaten fighter loses all of them, without a word. */
export function dropBuffs(fighter: Fighter): void {
  for (const buff of [...fighter.buffs]) takeOff(buff);
}

export function doBuffLstOnRoundStart(fighter: Fighter): void {
  for (const { kind } of fighter.buffs) fighter.status |= kind.status ?? 0;
}

/** After the bearer's action. What it laid on itself in this action begins to run out with the next. */
export function doBuffLstOnRoundEnd(fighter: Fighter): void {
  if (!fighter.buffs.length) return;
  // Works on a copy, because a hook can wound the bearer and so take buffs off midway.
  for (const buff of [...fighter.buffs]) {
    if (!fighter.alive) return;
    buff.kind.roundEnd?.(buff);
    // A row with 0 rounds doesn't run out here. The look into the list matters when the hook has
    // already removed the buff: `takeOff` would splice at -1 and lose another one.
    if (buff.fresh) buff.fresh = false;
    else if (buff.row.rounds > 0 && --buff.rounds === 0 && fighter.buffs.includes(buff)) endBuff(buff);
  }
}

function fillShield(buff: BattleAIBuffData): number {
  if (!buff.kind.shield) return 0;
  // Renewing refills and doesn't stack: with 30 left of 100 it adds 70, and a smaller new shield
  // adds nothing.
  const added = Math.max(0, buff.kind.shield(buff) - buff.amount);
  buff.amount += added;
  buff.bearer.shield += added;
  return added;
}

function takeOff(buff: BattleAIBuffData): void {
  const { bearer, kind } = buff;
  bearer.buffs.splice(bearer.buffs.indexOf(buff), 1);
  kind.end?.(buff);
  if (!kind.status) return;
  // Built anew from the remaining buffs, since another one may cause the same status; clearing
  // just this buff's part would free the bearer too early.
  bearer.status = BattleAIEntityStatus.NORMAL;
  for (const other of bearer.buffs) bearer.status |= other.kind.status ?? 0;
}

function tellOfBuff(type: BattleResTypes, buff: BattleAIBuffData, cause: StepCause, value: number, status: number): void {
  const step = BattleAIReportHelper.newStep(type, buff.bearer, buff.caster, cause, value, status, buff);
  BattleAIReportHelper.postRes(step, buff.bearer.world);
}
