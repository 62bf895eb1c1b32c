import { BattleUtils } from '#client/module/battle/BattleUtils';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleCampPosType } from '#client/rules/battle/BattleClientDef';
import { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { campOf, directionOf } from '#client/rules/battle/positions';

type Place = { entityId: number; playerId: number; x: number; y: number };

/** A hero of a stage without battle; null for a code that nobody has. */
export function fighterRecord(code: number, { entityId, playerId, x, y }: Place): BattleEntityData | null {
  const type = EBattleType_Battle_Enum.EBattleTypeTest;
  const hero = BattleUtils.getHeroCfg(code, type);
  if (!hero) return null;
  const camp = campOf(entityId);
  const campPosType = camp === 1 ? BattleCampPosType.Left : BattleCampPosType.Right;
  const record = Object.assign(new BattleEntityData(), {
    entityId,
    code,
    playerId,
    camp,
    campPosType,
    level: 1,
    life: 100,
    lifeMax: 100,
    anger: 0,
    angerMax: hero.maxEnergy,
    heroRace: hero.race,
    direction: directionOf(campPosType),
    pos: { x, y, z: 0 },
    initPos: { x, y, z: 0 },
  });
  record.showAs(BattleUtils.getAvatarCfg(code, type));
  return record;
}
