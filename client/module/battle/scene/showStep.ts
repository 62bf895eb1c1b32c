/*
 * Brings one step of a battle to the stage: first `takeStep` changes the fighter's record, then
 * the HUD is refreshed from it, and last comes the sign that fits the kind of step. A sham step
 * only makes the model flinch and leaves the record alone.
 */
import type { BattleHUD } from '#client/module/battle/scene/BattleHUD';
import { takeStep } from '#client/module/battle/scene/takeStep';
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { EEffectStatus_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { CURE, MISS } from '#client/rules/battle/BattleAIReportHelper';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';
import { BuffData } from '#client/rules/battle/BuffData';

/**
 * `status` is a set of bits, and the enum gives the position of the bit.
 */
const CRIT = 1 << EEffectStatus_Battle_Enum.Crit;

/** Lets a step happen on the stage. A number that comes in parts is whole at the end, and so is the life bar. */
export function showStep(hud: BattleHUD, entity: BattleEntityData, step: BattleResVo, part: number, parts: number): void {
  const model = hud.getModel(entity.entityId);
  if (step.isSham) {
    model?.flinch();
    return;
  }
  // Has to be asked before `takeStep`, which adds the buff: afterwards none would be new, and no
  // name would appear.
  const isNewBuff = step.resType === BattleResTypes.BuffSet && !entity.buffs.some(({ id }) => id === step.step.buffId);
  // Of three parts the first leaves 3, the second 2 and the last 1, and with 1 the record takes
  // the step's values in full.
  takeStep(entity, step, Math.max(parts - part, 0) + 1);
  if (step.resType === BattleResTypes.Call) return hud.callEntity(entity);
  hud.refresh(entity);
  if (step.resType === BattleResTypes.Beaten) hud.fellEntity(entity);
  else if (isNewBuff) hud.showBuffName(entity, new BuffData(step.step));
  else if (step.resType !== BattleResTypes.BuffEnd && step.resType !== BattleResTypes.BuffSet) showBlow(hud, step, part, parts);
}

function showBlow(hud: BattleHUD, step: BattleResVo, part: number, parts: number): void {
  const { entityId, sourceId, skillId, effectId, status, value } = step;
  // The difference of two rounded sums, so that the parts add up to the whole: 10 in three parts
  // gives 3, 3 and 4.
  const amount = Math.floor((value * part) / parts) - Math.floor((value * (part - 1)) / parts);
  const [cures, miss] = [(status & CURE) > 0, (status & MISS) > 0];
  // A small value may have empty parts: 2 in three parts gives 0, 1 and 1, and the first shows
  // nothing. A miss is shown even without an amount.
  if (!amount && !miss) return;
  if (!cures) hud.getModel(entityId)?.flinch(miss);
  hud.addDamage(sourceId, entityId, effectId, skillId, cures ? amount : -amount, { crit: (status & CRIT) > 0, miss }, part >= parts);
}
