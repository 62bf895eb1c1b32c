/*
 * Turns what a buff does into lost life, healing or lost anger, and posts it as an `Effect` step
 * of the battle report. The hooks of the buff kinds hand in a raw amount. After a wound, used-up
 * buffs and a possible fall are dealt with here too, so the hooks needn't care.
 */
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { roundUp } from '#client/rules/battle/arithmetic';
import type { BattleAIBuffData } from '#client/rules/battle/BattleAIBuffData';
import { BattleAIReportHelper, CURE } from '#client/rules/battle/BattleAIReportHelper';
import { endSpentBuffs } from '#client/rules/battle/buffs';
import { fallIfBeaten } from '#client/rules/battle/fall';
import type { Fighter } from '#client/rules/battle/Fighter';
import { changeAnger, heal, takeLife } from '#client/rules/battle/life';

/** The buff's share of the attack of whoever laid it. */
export function attackShare(buff: BattleAIBuffData): number {
  return buff.caster.getAttr(EAttrType_Battle_Enum.Atk) * buff.share;
}

/** A buff costs somebody life, by default for whoever laid it. */
export function wound(buff: BattleAIBuffData, victim: Fighter, amount: number, by = buff.caster): void {
  // Zero and negative amounts leave no step in the report, and the fallen can't be wounded again.
  if (!victim.alive || !victim.isHero || amount <= 0) return;
  tell(buff, victim, by, takeLife(victim, by, roundUp(amount)), 0);
  // Must follow the report of the loss and precede the fall, which drops the remaining buffs
  // without reporting them.
  endSpentBuffs(victim);
  fallIfBeaten(victim, by);
}

export function mend(buff: BattleAIBuffData, amount: number): void {
  tell(buff, buff.bearer, buff.caster, heal(buff.bearer, buff.caster, amount), CURE);
}

export function drainAnger(buff: BattleAIBuffData, victim: Fighter, amount: number): void {
  if (!victim.isHero) return;
  changeAnger(victim, -amount);
  // The value stays 0 because it counts as life: drained anger in it would upset the sums of the
  // report.
  tell(buff, victim, buff.bearer, 0, 0);
}

function tell(buff: BattleAIBuffData, target: Fighter, source: Fighter, value: number, status: number): void {
  const step = BattleAIReportHelper.newStep(BattleResTypes.Effect, target, source, null, value, status, buff);
  BattleAIReportHelper.postRes(step, target.world);
}
