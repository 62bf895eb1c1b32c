import { HeroLO } from '#client/config/lo/HeroLO';
import { EAttrType_Battle_Enum, type EBattleType_Battle_Enum, type EEffectStatus_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { Attributes } from '#client/rules/battle/attributes';
import type { BattleAIWorldData, TorchCommand } from '#client/rules/battle/BattleAIWorldData';
import { BattleEntityType, type BattleCampPosType, type BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleUserCmdResVo } from '#client/rules/battle/BattleResVo';
import type { Fighter } from '#client/rules/battle/Fighter';
import { lookOf } from '#client/rules/battle/look';
import { campOf, directionOf, scenePosition } from '#client/rules/battle/positions';

export class BattleAIUtils {
  /** A combatant that the server's record lacks; null for a hero without row. */
  static createEntity(
    _battleType: EBattleType_Battle_Enum,
    layout: BattlePosConfigType,
    side: BattleCampPosType,
    code: number,
    playerId: number,
    entityId: number,
    entityType: BattleEntityType,
    attributes: Attributes,
  ): BattleEntityData | null {
    const hero = HeroLO.get(code);
    if (entityType === BattleEntityType.HERO && !hero) return null;
    const entity = new BattleEntityData();
    entity.entityType = entityType;
    entity.entityId = entityId;
    entity.code = code;
    entity.playerId = playerId;
    entity.camp = campOf(entityId);
    entity.campPosType = side;
    entity.attr = attributes;
    entity.life = entity.lifeMax = attributes[EAttrType_Battle_Enum.Life] ?? 0;
    entity.anger = attributes[EAttrType_Battle_Enum.Anger] ?? 0;
    entity.angerMax = hero?.maxEnergy ?? 0;
    entity.heroRace = hero?.race ?? 0;
    entity.direction = directionOf(side);
    entity.pos = scenePosition(entityId, layout, side);
    entity.initPos = { ...entity.pos };
    entity.showAs(lookOf(code));
    return entity;
  }

  static sortEntitesByAttrType(fighters: Fighter[], type: EAttrType_Battle_Enum, descending = true): Fighter[] {
    const direction = descending ? -1 : 1;
    return fighters.sort((a, b) => (a.getAttr(type) - b.getAttr(type)) * direction);
  }

  static getAlivedEntitesByType(world: BattleAIWorldData, type: BattleEntityType): Fighter[] {
    return world.entites.getValues().filter((fighter) => fighter.entityType === type && fighter.alive);
  }

  static mergeEffectStatus(status: number, effect: EEffectStatus_Battle_Enum): number {
    return status | (1 << effect);
  }

  static getSkillDoingKey(actorId: number, skillId: number): string {
    return `${actorId}_${skillId}`;
  }

  /** Shows a tap that changes nothing: the last real one again, at another place. */
  static torchFakeAttack(world: BattleAIWorldData, tap?: TorchCommand): void {
    if (!world.lastTorchCmd) return;
    const sham = (world.lastTorchCmd = world.lastTorchCmd.clone());
    sham.isEventRes = false;
    sham.battleUUID = '';
    sham.isSham = true;
    if (sham.cmdVo && tap) sham.cmdVo = new BattleUserCmdResVo(tap.pos ?? sham.cmdVo.touchPos, tap.bulletEffect, tap.hitEffect);
    world.agency?.pushBattleCmdRes(sham);
  }
}
