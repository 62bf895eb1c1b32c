import { single } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';
import {
  EAttrType_Battle_Enum, EHurtTargetType_Battle_Enum as Search, ETargetType_Battle_Enum,
} from '#client/proxy/proto/BattleProto';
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

export type TargetFilter = { filter(candidates: readonly Fighter[], count: number, extra: SkillExtra): Fighter[] };

/** The `count` best ones, lowest score first; chance decides between equal ones. */
function lowest(score: (fighter: Fighter) => number): TargetFilter {
  return {
    filter(candidates, count) {
      const left = [...candidates];
      const found: Fighter[] = [];
      while (found.length < count && left.length) {
        const best = indexOfLowest(left, score);
        found.push(left[best]!);
        left[best] = left[left.length - 1]!;
        left.pop();
      }
      return found;
    },
  };
}

function indexOfLowest(fighters: readonly Fighter[], score: (fighter: Fighter) => number): number {
  let best = 0;
  let lowestScore = score(fighters[0]!);
  let equals = 1;
  for (let i = 1; i < fighters.length; i++) {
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

export class BattleAITargetFilterMgr {
  static get Ins(): BattleAITargetFilterMgr {
    return single(this);
  }

  /** The living ones at whom an effect may aim. A charmed actor takes its own side for the enemy. */
  static getEntitesByTargetType(actor: Fighter, candidates: readonly Fighter[], targetType: ETargetType_Battle_Enum): Fighter[] {
    switch (targetType) {
      case ETargetType_Battle_Enum.Self:
        return candidates.filter((fighter) => fighter === actor && fighter.alive);
      case ETargetType_Battle_Enum.Own:
        return candidates.filter((fighter) => fighter.camp === actor.camp && fighter.alive);
      case ETargetType_Battle_Enum.Enemy: {
        const { tauntedBy, charmed } = actor;
        if (tauntedBy) return [tauntedBy];
        const enemies = candidates.filter(
          (fighter) => fighter.alive && (fighter.camp === actor.camp) === charmed && fighter !== actor,
        );
        if (!enemies.some((fighter) => fighter.hidden)) return enemies;
        const seen = enemies.filter((fighter) => !fighter.hidden);
        return seen.length ? seen : enemies;
      }
      default:
        return candidates.filter((fighter) => fighter.alive);
    }
  }

  getFilter(search: Search): TargetFilter | null {
    return FILTERS[search] ?? null;
  }

  /** The heroes whom an effect hits. */
  findTargets(actor: Fighter, effect: BattleAISkillEffectData, extra: SkillExtra = {}): Fighter[] {
    const candidates = BattleAITargetFilterMgr.getEntitesByTargetType(actor, actor.world.heroes, effect.targetType);
    const { hurtTarget, hurtTargetNum } = effect;
    if (hurtTarget < 0 || !candidates.length) return candidates;
    const more = extra.extendTargetNum ?? 0;
    const filter = this.getFilter(hurtTarget);
    if (filter) return filter.filter(candidates, hurtTargetNum + more, extra);
    logger.log('尚未支持索敌类型', hurtTarget);
    return this.getFilter(Search.Random)!.filter(candidates, Math.max(hurtTargetNum, 1) + more, extra);
  }
}
