import { EConditionType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import type { Occasion } from '#client/rules/battle/BattleAITriggerMgr';
import { BattleAIEntityStatus } from '#client/rules/battle/BattleClientDef';
import type { Fighter } from '#client/rules/battle/Fighter';
import { Moment } from '#client/rules/battle/Moment';

/**
 * A condition of a passive skill. Some say when the skill is looked at, the others whether it acts then.
 * Shares and chances are in thousandths.
 */
export type ConditionKind = {
  readonly moment?: Moment;
  readonly holds?: (occasion: Occasion, values: readonly number[]) => boolean;
};

const CONDITIONS: Partial<Record<Kind, ConditionKind>> = {
  [Kind.BeginBattle]: { moment: Moment.BattleStart },
  [Kind.RoundNumEach]: { moment: Moment.RoundStart, holds: ({ owner }, [every]) => owner.world.round % every! === 0 },
  [Kind.RoundNumUpper]: { moment: Moment.RoundStart, holds: ({ owner }, [round]) => owner.world.round >= round! },
  [Kind.RoundClosing]: { moment: Moment.RoundEnd },
  [Kind.BeforeAction]: { moment: Moment.BeforeAction },
  [Kind.NormalSkill]: { moment: Moment.AfterNormalSkill },
  [Kind.AngerSkill]: { moment: Moment.AfterAngerSkill },
  [Kind.OnAttack]: { moment: Moment.Hit },
  [Kind.Damage]: { moment: Moment.Struck },
  [Kind.EachParry]: { moment: Moment.Parried },
  [Kind.Cure]: { moment: Moment.Healed },
  [Kind.OnCure]: { moment: Moment.WasHealed },
  [Kind.Control]: { moment: Moment.Controlled },
  [Kind.Death]: { moment: Moment.Fallen },
  [Kind.LiveNum]: { moment: Moment.AllyFallen },

  [Kind.Prop]: { holds: ({ owner }, [chance]) => owner.world.happens(chance! / 1000) },
  [Kind.LifeLowerTotalLife]: { holds: ({ owner }, [share]) => owner.lifeShare * 1000 < share! },
  [Kind.LifeUpperTotalLife]: { holds: ({ owner }, [share]) => owner.lifeShare * 1000 > share! },
  [Kind.HurtResultLowerTotalLife]: { holds: ({ opponent }, [share]) => !!opponent && opponent.lifeShare * 1000 <= share! },
  [Kind.HurtResultUpperTotalLife]: { holds: ({ owner, amount }, [share]) => amount * 1000 >= owner.lifeMax * share! },
  [Kind.OpponentCareer]: { holds: ({ opponent }, careers) => !!opponent && careers.includes(opponent.profession) },
  [Kind.OpponentRace]: { holds: ({ opponent }, races) => !!opponent && races.includes(opponent.race) },
  [Kind.SignNum]: { holds: ({ opponent }, [buffKind, times]) => !!opponent && overlayOf(opponent, buffKind!) >= times! },
  [Kind.BuffTrigger]: { holds: ({ owner }, [buffKind]) => overlayOf(owner, buffKind!) > 0 },
  [Kind.AngerUpper]: { holds: ({ owner }, [anger]) => owner.anger >= anger! },
  [Kind.LiveNumLower]: { holds: ({ owner }, [count]) => standing(owner, true) <= count! },
  [Kind.LiveNumUpper]: { holds: ({ owner }, [count]) => standing(owner, false) >= count! },
  [Kind.ControlNum]: { holds: ({ owner }, [count]) => heldEnemies(owner) >= count! },
};

export class BattleAIConditionMgr {
  /** Throws when no such condition exists. */
  static get(kind: Kind): ConditionKind {
    const condition = CONDITIONS[kind];
    if (!condition) throw new Error(`condition ${Kind[kind] ?? ''} (${kind}) has no behaviour`);
    return condition;
  }
}

function overlayOf(fighter: Fighter, buffKind: number): number {
  return fighter.buffs.reduce((sum, buff) => sum + (buff.row.type === buffKind ? buff.overlay : 0), 0);
}

function standing({ world, camp }: Fighter, own: boolean): number {
  return world.heroes.filter((hero) => hero.alive && (hero.camp === camp) === own).length;
}

function heldEnemies({ world, camp }: Fighter): number {
  return world.heroes.filter((hero) => hero.alive && hero.camp !== camp && hero.status !== BattleAIEntityStatus.NORMAL).length;
}
