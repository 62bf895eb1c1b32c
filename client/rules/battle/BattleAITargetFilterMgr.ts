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

export type TargetFilter = { filter(candidates: readonly Fighter[], count: number, extra: SkillExtra): Fighter[] };

/** The best `count` by a score, lowest first; equal ones in random order. */
function lowest(score: (fighter: Fighter) => number): TargetFilter {
  return {
    filter: (candidates, count) => shuffled(candidates).sort((a, b) => score(a) - score(b)).slice(0, count),
  };
}

const FILTERS: Partial<Record<Search, TargetFilter>> = {
  [Search.Random]: { filter: (candidates, count) => shuffled(candidates).slice(0, count) },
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

  /** Whom an effect may aim at. A charmed actor takes its own side for the enemy. */
  static getEntitesByTargetType(actor: Fighter, candidates: readonly Fighter[], targetType: ETargetType_Battle_Enum): Fighter[] {
    switch (targetType) {
      case ETargetType_Battle_Enum.Self:
        return candidates.filter((fighter) => fighter === actor);
      case ETargetType_Battle_Enum.Own:
        return candidates.filter((fighter) => fighter.camp === actor.camp);
      case ETargetType_Battle_Enum.Enemy: {
        if (actor.tauntedBy?.alive) return [actor.tauntedBy];
        const enemies = candidates.filter((fighter) => (fighter.camp === actor.camp) === actor.charmed && fighter !== actor);
        const seen = enemies.filter((fighter) => !fighter.hidden);
        return seen.length ? seen : enemies;
      }
      default:
        return [...candidates];
    }
  }

  getFilter(search: Search): TargetFilter | null {
    return FILTERS[search] ?? null;
  }

  /** The heroes whom an effect hits. */
  findTargets(actor: Fighter, effect: BattleAISkillEffectData, extra: SkillExtra = {}): Fighter[] {
    const standing = actor.world.heroes.filter((hero) => hero.alive);
    const candidates = BattleAITargetFilterMgr.getEntitesByTargetType(actor, standing, effect.targetType);
    const { hurtTarget, hurtTargetNum } = effect;
    if (hurtTarget < 0 || !candidates.length) return candidates;
    const more = extra.extendTargetNum ?? 0;
    const filter = this.getFilter(hurtTarget);
    if (filter) return filter.filter(candidates, hurtTargetNum + more, extra);
    logger.log('尚未支持索敌类型', hurtTarget);
    return this.getFilter(Search.Random)!.filter(candidates, Math.max(hurtTargetNum, 1) + more, extra);
  }
}

function shuffled(fighters: readonly Fighter[]): Fighter[] {
  const mixed = [...fighters];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = Math.floor(mixed[0]!.world.random() * (i + 1));
    [mixed[i], mixed[j]] = [mixed[j]!, mixed[i]!];
  }
  return mixed;
}
