import { single } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';
import { EAttrType_Battle_Enum, EHurtTargetType_Battle_Enum as Search, ETargetType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import type { Fighter } from '#client/rules/battle/Fighter';
import { rowOf } from '#client/rules/battle/positions';

/** What a skill knows beyond its effects. */
export type SkillExtra = {
  /** Widens the search by so many targets. */
  readonly extendTargetNum?: number;
  /** Who has set the skill off. */
  readonly opponent?: Fighter | null;
};

/** It may put the candidates into another order. */
export type TargetFilter = { filter(candidates: Fighter[], count: number, extra: SkillExtra): Fighter[] };

/** The `count` best ones, lowest score first; chance decides between equal ones. */
function lowest(score: (fighter: Fighter) => number): TargetFilter {
  return {
    filter(candidates, count) {
      let left = candidates.length;
      const others = Math.max(left - count, 0);
      while (left > others) {
        const best = indexOfLowest(candidates, left--, score);
        const found = candidates[best]!;
        candidates[best] = candidates[left]!;
        candidates[left] = found;
      }
      return (others ? candidates.slice(others) : candidates).reverse();
    },
  };
}

/** Among the first `count` of them. */
function indexOfLowest(fighters: readonly Fighter[], count: number, score: (fighter: Fighter) => number): number {
  let best = 0;
  let lowestScore = score(fighters[0]!);
  let equals = 1;
  for (let i = 1; i < count; i++) {
    const other = score(fighters[i]!);
    if (other > lowestScore) continue;
    equals = other < lowestScore ? 1 : equals + 1;
    if (fighters[i]!.world.happens(1 / equals)) best = i;
    lowestScore = other;
  }
  return best;
}

const FILTERS: Partial<Record<Search, TargetFilter>> = {
  [Search.Random]: lowest(() => 0),
  [Search.Front]: lowest((fighter) => rowOf(fighter.entityId)),
  [Search.Back]: lowest((fighter) => -rowOf(fighter.entityId)),
  [Search.MinLife]: lowest((fighter) => fighter.lifeShare),
  [Search.MaxAtk]: lowest((fighter) => -fighter.getAttr(EAttrType_Battle_Enum.Atk)),
  [Search.Opponent]: { filter: (candidates, _count, { opponent }) => candidates.filter((fighter) => fighter === opponent) },
};

const NOTHING: SkillExtra = {};

/** Hidden ones only when nobody else stands. */
function enemiesOf(actor: Fighter, candidates: readonly Fighter[]): Fighter[] {
  const { tauntedBy, charmed } = actor;
  if (tauntedBy) return [tauntedBy];
  const enemies: Fighter[] = [];
  let seen = 0;
  for (const fighter of candidates) {
    if (!fighter.alive || (fighter.camp === actor.camp) !== charmed || fighter === actor) continue;
    enemies.push(fighter);
    if (!fighter.hidden) seen++;
  }
  return seen > 0 && seen < enemies.length ? enemies.filter((fighter) => !fighter.hidden) : enemies;
}

export class BattleAITargetFilterMgr {
  static get Ins(): BattleAITargetFilterMgr {
    return single(this);
  }

  /** The living ones at whom an effect may aim. A charmed actor takes its own side for the enemy. */
  static getEntitesByTargetType(actor: Fighter, candidates: readonly Fighter[], targetType: ETargetType_Battle_Enum): Fighter[] {
    if (targetType === ETargetType_Battle_Enum.Enemy) return enemiesOf(actor, candidates);
    const found: Fighter[] = [];
    for (const fighter of candidates) {
      const isMeant = targetType === ETargetType_Battle_Enum.Self
        ? fighter === actor
        : targetType !== ETargetType_Battle_Enum.Own || fighter.camp === actor.camp;
      if (isMeant && fighter.alive) found.push(fighter);
    }
    return found;
  }

  getFilter(search: Search): TargetFilter | null {
    return FILTERS[search] ?? null;
  }

  /** The heroes whom an effect hits. */
  static findTargets(actor: Fighter, effect: BattleAISkillEffectData, extra: SkillExtra = NOTHING): Fighter[] {
    const candidates = this.getEntitesByTargetType(actor, actor.world.heroes, effect.targetType);
    const { hurtTarget, hurtTargetNum } = effect;
    if (hurtTarget < 0 || !candidates.length) return candidates;
    const more = extra.extendTargetNum ?? 0;
    const filter = FILTERS[hurtTarget as Search];
    if (filter) return filter.filter(candidates, hurtTargetNum + more, extra);
    logger.log('尚未支持索敌类型', hurtTarget);
    return FILTERS[Search.Random]!.filter(candidates, Math.max(hurtTargetNum, 1) + more, extra);
  }
}
