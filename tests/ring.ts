import { BattleEntityType_Battle_Enum, type EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { Attributes } from '#client/rules/battle/attributes';
import { BattleAIBuffParserMgr } from '#client/rules/battle/BattleAIBuffParserMgr';
import { BattleAIMainLoop } from '#client/rules/battle/BattleAIMainLoop';
import { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { setBuff } from '#client/rules/battle/buffs';
import { addFighter } from '#client/rules/battle/fight';
import type { Fighter } from '#client/rules/battle/Fighter';
import { seeded } from '#client/rules/random';

/** A battle without anybody, to try out single rules. */
export function ring(): BattleAIWorldData {
  return new BattleAIWorldData(seeded(1));
}

/** Somebody with a life of 1000, who can do and has only what is said. */
export function fighter(
  world: BattleAIWorldData,
  entityId: number,
  attr: Attributes = {},
  skills: number[] = [],
  type = BattleEntityType.HERO,
): Fighter {
  const body = { code: 41001705, type: BattleEntityType_Battle_Enum.Normal, life: 1000, lifeMax: 1000, anger: 0, angerMax: 100 };
  return addFighter(world, { ...body, entityId, attr }, type, skills);
}

/** Lays a buff on somebody as an effect of the tables would, up to twice. */
export function lay(type: EBuffType_Battle_Enum, bearer: Fighter, caster: Fighter, value = 0, rounds = 2, times = 1): void {
  const row = { code: type, type, rounds, value, overlay: 2, dispel: 1 };
  for (let time = 0; time < times; time++) setBuff(bearer, caster, { row, kind: BattleAIBuffParserMgr.get(type) }, null);
}

export function playRound(world: BattleAIWorldData): void {
  const { round } = world;
  while (world.round === round && !world.isEnd) BattleAIMainLoop.advance(world);
}
