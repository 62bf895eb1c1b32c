import { BattleResTypes, SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';

/** A step that no battle has led to. */
export function stepOf(entityId: number, sourceId: number, values: Partial<SBattleRes_BattleDef_S2C>): SBattleRes_BattleDef_S2C {
  const nothing = { type: BattleResTypes.Effect, effectId: 0, value: 0, status: 0, life: 0, anger: 0, shield: 0, skillId: 0 };
  return new SBattleRes_BattleDef_S2C({ ...nothing, entityId, sourceId, ...values });
}
