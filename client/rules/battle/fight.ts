import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { SBattleRound_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BattleAIMainLoop } from '#client/rules/battle/BattleAIMainLoop';
import { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import { BattleAIWorldData, type TorchCommand } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIMode, BattleEntityType, BattleWinWay } from '#client/rules/battle/BattleClientDef';
import { BattleEntityResultVo, type BattleVo } from '#client/rules/battle/BattleVo';
import { Fighter, type FighterRecord } from '#client/rules/battle/Fighter';
import { seeded } from '#client/rules/random';

export function addFighter(
  world: BattleAIWorldData,
  record: FighterRecord,
  entityType: BattleEntityType,
  skillIds: readonly number[],
): Fighter {
  const skills = skillIds.map((id) => BattleAISkillData.get(id)).filter((skill) => skill !== null);
  const fighter = new Fighter(world, record, entityType, skills);
  world.entites.add(fighter.entityId, fighter);
  if (entityType === BattleEntityType.HERO) world.heroes.push(fighter);
  return fighter;
}

/** Fights a battle to its end and writes the outcome into its record. */
export function fight(battle: BattleVo): BattleAIWorldData {
  const world = new BattleAIWorldData(seeded(battle.seed));
  world.uuid = battle.uuid;
  if (battle.maxRound > 0) world.maxRound = battle.maxRound;
  for (const { entities, destiny } of battle.teams) {
    for (const entity of entities) addFighter(world, entity, BattleEntityType.HERO, entity.skillIds);
    if (destiny) addFighter(world, destiny, BattleEntityType.SUMMONER, destiny.skillIds);
  }
  while (!world.isEnd) BattleAIMainLoop.advance(world);
  writeOutcome(world, battle);
  return world;
}

function writeOutcome(world: BattleAIWorldData, battle: BattleVo): void {
  battle.result = world.result;
  battle.rounds = List.fromValues(
    world.steps.map((steps, index) => new SBattleRound_BattleDef_S2C({ round: index + 1, steps })),
  );
  battle.entityResults = new List();
  battle.entityLifeResult = new Dictionary();
  for (const { entityId, life, totalHurt, totalCure, totalInjury } of world.entites.getValues()) {
    battle.entityResults.add(Object.assign(new BattleEntityResultVo(entityId, life), { totalHurt, totalCure, totalInjury }));
    battle.entityLifeResult.add(entityId, life);
  }
}
