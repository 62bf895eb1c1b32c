import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import {
  SBattle_BattleDef_S2C,
  SBattleEntity_BattleDef_S2C,
  SBattleEntityResult_BattleDef_S2C,
  SBattleTeam_BattleDef_S2C,
} from '#client/proxy/proto/BattleDefProto';
import { KeyValue_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { shownAttribute, storedAttribute } from '#client/rules/battle/attributes';
import { BattleEntityResultVo, BattleEntityVo, BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';

/** The message that carries a battle, fought or still to be fought. */
export function writeBattle(battle: BattleVo): SBattle_BattleDef_S2C {
  const { uuid, battleType, seed, maxRound, clientKey, clientReward } = battle;
  const message = new SBattle_BattleDef_S2C({ uuid, battleType, seed, maxRound, clientKey, teams: battle.teams.map(writeTeam) });
  if (clientReward) message.clientReward = clientReward;
  if (!battle.result) return message;
  message.result = battle.result;
  message.rounds = battle.rounds;
  message.entityResults = List.fromValues(battle.entityResults.map((result) => new SBattleEntityResult_BattleDef_S2C(result)));
  return message;
}

export function readBattle(message: SBattle_BattleDef_S2C): BattleVo {
  const { uuid, battleType, seed, maxRound, clientKey, teams, result = 0, rounds, entityResults, clientReward } = message;
  const battle = Object.assign(new BattleVo(), {
    uuid,
    battleType,
    seed,
    maxRound,
    clientKey,
    result,
    clientReward: clientReward ?? null,
    rounds: rounds ?? new List(),
    teams: List.fromValues(teams.map(readTeam)),
    entityLifeResult: new Dictionary<number, number>(),
  });
  for (const entity of entityResults ?? []) {
    battle.entityResults.add(Object.assign(new BattleEntityResultVo(entity.entityId, entity.life), entity));
    battle.entityLifeResult.add(entity.entityId, entity.life);
  }
  return battle;
}

function writeTeam({ camp, entities, destiny, baseInfo }: BattleTeamVo): SBattleTeam_BattleDef_S2C {
  const team = new SBattleTeam_BattleDef_S2C({ camp, entities: entities.map(writeEntity) });
  if (destiny) team.destiny = writeEntity(destiny);
  if (baseInfo) team.baseInfo = baseInfo;
  return team;
}

function readTeam({ camp, entities, destiny, baseInfo }: SBattleTeam_BattleDef_S2C): BattleTeamVo {
  return Object.assign(new BattleTeamVo(camp), {
    entities: List.fromValues(entities.map(readEntity)),
    destiny: destiny ? readEntity(destiny) : null,
    baseInfo: baseInfo ?? null,
  });
}

function writeEntity(entity: BattleEntityVo): SBattleEntity_BattleDef_S2C {
  const attr = Object.entries(entity.attr).map(([attribute, value]) =>
    new KeyValue_GameDef_S2C({ key: Number(attribute), value: storedAttribute(Number(attribute), value!) })
  );
  return new SBattleEntity_BattleDef_S2C({ ...entity, attr });
}

function readEntity(entity: SBattleEntity_BattleDef_S2C): BattleEntityVo {
  const attr = Object.fromEntries(entity.attr.map(({ key, value }) => [key, shownAttribute(key, value)]));
  return Object.assign(new BattleEntityVo(), entity, { attr });
}
