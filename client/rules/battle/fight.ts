import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { SBattleRound_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BattleAIMainLoop } from '#client/rules/battle/BattleAIMainLoop';
import { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import { BattleAIWorldData, type BattleOrder } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIMode, BattleEntityType, BattleWinWay } from '#client/rules/battle/BattleClientDef';
import { BattleEntityResultVo, type BattleVo } from '#client/rules/battle/BattleVo';
import { Fighter, type FighterRecord } from '#client/rules/battle/Fighter';
import type { quickHand } from '#client/rules/battle/quickHand';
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
  if (entityType !== BattleEntityType.TORCH) world.fighters.push(fighter);
  return fighter;
}

/** Sets how the battle is won, once everybody is there. Where the player has no team, he stands in its place and can be beaten. */
export function setMode(world: BattleAIWorldData, mode: BattleAIMode): void {
  if (mode === BattleAIMode.ONLY_TORCH) world.winWay = BattleWinWay.Guide;
  if (mode === BattleAIMode.GUIDE) world.heroes.push(...BattleAIUtils.getAlivedEntitesByType(world, BattleEntityType.TORCH));
}

/**
 * Fights a battle to its end and writes the outcome into its record. What a player did meanwhile comes in `orders`: the
 * `orders` of the world that a screen has played repeat exactly what was seen there. A battle of the campaign needs its
 * rules (`setWaveRules`) and the player himself (`tapAttacker` in `aiEntitys`); and the host must fight the record that it
 * has sent (`readBattle(writeBattle(battle))`), in which attributes are rounded. Of his blows only those count that `counts`.
 */
export function fight(battle: BattleVo, orders: readonly BattleOrder[] = [], counts: ReturnType<typeof quickHand> = () => true): BattleAIWorldData {
  const world = new BattleAIWorldData(seeded(battle.seed));
  world.uuid = battle.uuid;
  if (battle.maxRound > 0) world.maxRound = battle.maxRound;
  for (const { entities, destiny } of battle.teams) {
    for (const entity of entities) addFighter(world, entity, BattleEntityType.HERO, entity.skillIds);
    if (destiny) addFighter(world, destiny, BattleEntityType.SUMMONER, destiny.skillIds);
  }
  for (const entity of battle.aiEntitys) {
    if (entity.entityType === BattleEntityType.TORCH) addFighter(world, entity, entity.entityType, entity.skillLst);
  }
  setMode(world, battle.aiMode);
  let next = 0;
  while (!world.isEnd) {
    for (; orders[next]?.step === world.step; next++) {
      const { taps, attribute } = orders[next]!;
      if (attribute) BattleAIMainLoop.setInitAttr(world, ...attribute);
      world.cmd = taps?.filter((tap) => counts(tap, world)) ?? [];
      if (world.cmd.length) BattleAIMainLoop.procressPreCmd(world);
    }
    BattleAIMainLoop.advance(world);
  }
  writeOutcome(world, battle);
  return world;
}

/** What the record tells when somebody has won. */
export function writeOutcome(world: BattleAIWorldData, battle: BattleVo): void {
  battle.result = world.result;
  battle.orders = world.orders;
  battle.rounds = List.fromValues(
    world.steps.map((steps, index) => new SBattleRound_BattleDef_S2C({ round: index + 1, steps })),
  );
  battle.entityResults = new List();
  battle.entityLifeResult = new Dictionary();
  for (const { entityId, life, totalHurt, totalCure, totalInjury, overkill } of world.entites.getValues()) {
    battle.entityResults.add(Object.assign(new BattleEntityResultVo(entityId, life), { totalHurt, totalCure, totalInjury, overkill }));
    battle.entityLifeResult.add(entityId, life);
  }
}
