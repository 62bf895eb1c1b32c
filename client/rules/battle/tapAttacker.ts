import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { EAttrType_Battle_Enum as Attr, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import { AI_TORCH_ENTITY_ID, AI_TORCH_ENTITY_SKILL_ID, BattleCampPosType, BattleEntityType, BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';

const BODY = { [Attr.Life]: 1000, [Attr.Defence]: 1000, [Attr.Anger]: 50 };

/**
 * The player himself in a battle of the campaign: each tap takes `attack` from an enemy, and a running turret has a skill
 * of its own. He belongs into `aiEntitys`; when he strikes, the orders of `fight` say.
 */
export function tapAttacker(attack: number, turret = 0, playerId = 0): BattleEntityData {
  const { frequence = 0, skill = 0 } = HangUpTurretLO.get(turret) ?? {};
  const attacker = BattleAIUtils.createEntity(
    EBattleType_Battle_Enum.EBattleTypeHangUpSystem,
    BattlePosConfigType.Hangup,
    BattleCampPosType.Left,
    turret,
    playerId,
    AI_TORCH_ENTITY_ID,
    BattleEntityType.TORCH,
    { ...BODY, [Attr.Atk]: attack, [Attr.Speed]: frequence },
  )!;
  attacker.skillLst.add(AI_TORCH_ENTITY_SKILL_ID);
  if (skill > 0) attacker.skillLst.add(skill);
  return attacker;
}
