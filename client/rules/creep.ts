/*
 * Works out a creature's attributes: those of its hero at the given level and that level's rate,
 * with four of them scaled by the creature's row of factors.
 */
import { CreepFactorLO } from '#client/config/lo/CreepFactorLO';
import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { attributesAtLevel, type StoredAttributes } from '#client/rules/hero';

const FACTORS = [[Attr.Atk, 'atk'], [Attr.Life, 'life'], [Attr.Defence, 'defence'], [Attr.Speed, 'speed']] as const;

export function creepAttributes(code: number, level: number): StoredAttributes {
  const creep = CreepLO.get(code);
  if (!creep) throw new RangeError(`no enemy ${code}`);
  const attributes = attributesAtLevel(creep.heroId, level, CreepLevelLO.get(level)!.rate);
  const factors = CreepFactorLO.get(creep.factor)!;
  // Factors are ten-thousandths, and the result is rounded down: 333 with a factor of 15000 gives
  // 499.
  for (const [type, factor] of FACTORS) attributes[type] = Math.floor((attributes[type]! * factors[factor]) / 10000);
  return attributes;
}
