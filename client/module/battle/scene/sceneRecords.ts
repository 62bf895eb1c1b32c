/*
 * Turns a battle into the records that the scene works with: one for each team, and one for each
 * combatant. `teamRecords` comes first, because `entityRecords` takes the player's id from its
 * result. Heroes and summoners share a base record and then get what sets them apart, such as
 * look, exit or visibility. Entities that the client adds already are records and only get their
 * place. Both functions ask in the same way whether the sides are swapped, so a team and its
 * fighters stand on the same side.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { BattleEntityType_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BATTLE_TORCH_GUIDE_POS, BattleAIMode, BattleCampPosType, BattleEntityType, BattleExpressionDyingType } from '#client/rules/battle/BattleClientDef';
import { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import type { BattleEntityVo, BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';
import { directionOf, scenePosition } from '#client/rules/battle/positions';

const USUAL_SUMMONER = 100001;
const { Left, Right } = BattleCampPosType;

/** How beaten enemies of the campaign leave, by the type of their look. */
const CAMPAIGN_EXITS: Record<number, BattleExpressionDyingType> = {
  0: BattleExpressionDyingType.FlyExit,
  1: BattleExpressionDyingType.CrystalTower,
  2: BattleExpressionDyingType.Crystal,
  3: BattleExpressionDyingType.FlyExit,
};

/**
 * The attacker stands at the left and the other camp at the right; swapped, it is the other way
 * round. For a swapped attacker both sides of the comparison are true, which gives Right.
 */
function sideOf({ camp }: BattleTeamVo, swapped: boolean): BattleCampPosType {
  return (camp === EBattleSide_Battle_Enum.EBattleSideAttack) === swapped ? Right : Left;
}

export function teamRecords(battle: BattleVo, config: BattleModuleConfig): BattleTeamData[] {
  const swapped = BattleUtils.isBattleCampPosChanged(battle);
  return battle.teams.map((team) => BattleUtils.getTeamInfo(team, sideOf(team, swapped), config));
}

/** The combatants of the scene: both teams with their summoners, then those that the client adds. */
export function entityRecords(battle: BattleVo, teams: readonly BattleTeamData[]): BattleEntityData[] {
  const swapped = BattleUtils.isBattleCampPosChanged(battle);
  const records = battle.teams.flatMap((team, index) => {
    const side = sideOf(team, swapped);
    // Found by index: `teams` has to be in the order of `battle.teams`, as `teamRecords` gives it.
    const { playerId } = teams[index]!;
    const heroes = team.entities.map((entity) => heroRecord(battle, team, entity, side, playerId));
    return team.destiny ? [...heroes, summonerRecord(battle, team, team.destiny, side, playerId)] : heroes;
  });
  // This changes the battle's own entities, and the same objects are given back below, not copies.
  for (const entity of battle.aiEntitys) place(entity, battle);
  return [...records, ...battle.aiEntitys];
}

function place(entity: BattleEntityData, { aiMode, posConfigType }: BattleVo): void {
  const { entityType, entityId, campPosType } = entity;
  // Any other kind of entity keeps the position that it came with.
  if (entityType !== BattleEntityType.TORCH && entityType !== BattleEntityType.SUMMONER) return;
  const position = aiMode === BattleAIMode.GUIDE ? BATTLE_TORCH_GUIDE_POS : scenePosition(entityId, posConfigType, campPosType);
  // Two separate copies: moving `pos` must change neither `initPos` nor the constant that every
  // guide battle shares.
  entity.pos = { ...position };
  entity.initPos = { ...position };
}

function heroRecord(
  battle: BattleVo,
  team: BattleTeamVo,
  entity: BattleEntityVo,
  side: BattleCampPosType,
  playerId: number,
): BattleEntityData {
  const record = baseRecord(battle, team, entity, side, playerId);
  const look = BattleUtils.getAvatarCfg(entity.code, battle.battleType, entity.dermaCode);
  // A missing look is only reported. The fighter still gets his record, as the battle's steps
  // refer to him.
  if (!look) console.warn('未配置外观', entity.code, battle.battleType, entity.dermaCode);
  record.showAs(look);
  // One who is called in later waits inactive, and `enterStage` doesn't let him run in. The step
  // that calls him makes him active in `takeStep`.
  record.active = entity.type !== BattleEntityType_Battle_Enum.CallEntity;
  record.heroRace = BattleUtils.getHeroCfg(entity.code, battle.battleType)?.race ?? 0;
  const isEnemyOfCampaign = battle.battleType === EBattleType_Battle_Enum.EBattleTypeHangUpSystem && team.camp === EBattleSide_Battle_Enum.EBattleSideDefence;
  // A type that the table doesn't know gives null, and then `leaveStage` lets the fighter simply
  // fall and fade.
  if (isEnemyOfCampaign) record.exitWay = CAMPAIGN_EXITS[record.skinType] ?? null;
  return record;
}

function summonerRecord(
  battle: BattleVo,
  team: BattleTeamVo,
  entity: BattleEntityVo,
  side: BattleCampPosType,
  playerId: number,
): BattleEntityData {
  const record = baseRecord(battle, team, entity, side, playerId);
  record.entityType = BattleEntityType.SUMMONER;
  // A `dermaCode` of 0 counts as none and gets the usual look.
  record.showAs(AvatarLO.get(entity.dermaCode || USUAL_SUMMONER));
  // The tap attacker is the same person.
  record.visible &&= !battle.aiEntitys.some(({ entityType, camp }) => entityType === BattleEntityType.TORCH && camp === team.camp);
  return record;
}

function baseRecord(
  { battleType, posConfigType }: BattleVo,
  { camp }: BattleTeamVo,
  entity: BattleEntityVo,
  side: BattleCampPosType,
  playerId: number,
): BattleEntityData {
  // A kind of battle without a config of its own takes the scales of a fresh `BattleModuleConfig`.
  const { bossScale, fighterScale } = BattleModule.Ins.getConfig(battleType) ?? new BattleModuleConfig();
  const { entityId, code, type, level, sectionLevel, life, lifeMax, anger, angerMax, attr, ext, dermaCode, skillIds } = entity;
  // One who comes without life begins invisible. `pos` starts at -1000, while the place where he
  // belongs is in `initPos`, from which `enterStage` reads it.
  return Object.assign(new BattleEntityData(), {
    entityId,
    code,
    type,
    level,
    sectionLevel,
    life,
    lifeMax,
    anger,
    angerMax,
    attr,
    ext,
    dermaCode,
    playerId,
    camp,
    campPosType: side,
    skillLst: skillIds,
    visible: life > 0,
    scale: type === BattleEntityType_Battle_Enum.Boss ? bossScale : fighterScale,
    direction: directionOf(side),
    pos: { x: -1000, y: -1000, z: 0 },
    initPos: scenePosition(entityId, posConfigType, side),
  });
}
