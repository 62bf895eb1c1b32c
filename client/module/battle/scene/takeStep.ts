import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';
import { BuffData } from '#client/rules/battle/BuffData';

/** What a step changes of its fighter's record. With several parts the bars come down bit by bit. */
export function takeStep(entity: BattleEntityData, { step, resId, resType }: BattleResVo, partsLeft = 1): void {
  takeValues(entity, step, resId, partsLeft);
  if (partsLeft > 1) return;
  if (resType === BattleResTypes.BuffSet) takeBuff(entity, new BuffData(step));
  else if (resType === BattleResTypes.BuffEnd) entity.buffs = entity.buffs.filter(({ id }) => id !== step.buffId);
  else if (resType === BattleResTypes.Call) {
    entity.isDead = false;
    entity.active = entity.visible = true;
  } else if (resType === BattleResTypes.Beaten) {
    entity.isDead = true;
    entity.buffs = [];
  }
}

/** A bullet may land after later blows: then the newer values stay. */
function takeValues(entity: BattleEntityData, step: BattleResVo['step'], resId: number, partsLeft: number): void {
  if (resId < entity._resIndex) return;
  entity._resIndex = resId;
  entity.life += Math.round((step.life - entity.life) / partsLeft);
  entity.shield += Math.round((step.shield - entity.shield) / partsLeft);
  entity.anger = step.anger;
}

/** One without layers only happens: it has no sign that stays. */
function takeBuff(entity: BattleEntityData, buff: BuffData): void {
  const others = entity.buffs.filter(({ id }) => id !== buff.id);
  entity.buffs = buff.overlay > 0 ? [...others, buff] : others;
}
