import type { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';

/** The summed life of a side. Who is called in the middle of the battle counts from then on. */
export function lifeOf(entities: readonly BattleEntityData[], camp: EBattleSide_Battle_Enum | null): { life: number; lifeMax: number } {
  let [life, lifeMax] = [0, 0];
  for (const entity of entities) {
    if (entity.camp !== camp || entity.entityType !== BattleEntityType.HERO || !entity.active) continue;
    life += entity.life;
    lifeMax += entity.lifeMax;
  }
  return { life, lifeMax };
}
