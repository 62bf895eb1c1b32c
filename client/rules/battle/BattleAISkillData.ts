import { BuffLO } from '#client/config/lo/BuffLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import { single } from '#client/extension/basecore/Single';
import type { ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAIBaseSkillEffect } from '#client/rules/battle/BattleAIBaseSkillEffect';
import { BattleAIBuffParserMgr } from '#client/rules/battle/BattleAIBuffParserMgr';
import { BattleAIConditionMgr } from '#client/rules/battle/BattleAIConditionMgr';
import { BattleAISkillEffectMgr } from '#client/rules/battle/BattleAISkillEffectMgr';
import type { Occasion } from '#client/rules/battle/BattleAITriggerMgr';
import type { BuffKind } from '#client/rules/battle/BuffKind';
import type { Moment } from '#client/rules/battle/Moment';

export type BuffOfEffect = { readonly row: BuffLO; readonly kind: BuffKind; readonly chance: number };
type Condition = { readonly values: readonly number[]; holds(occasion: Occasion, values: readonly number[]): boolean };

/** An effect of a skill, with its handlers found. */
export type BattleAISkillEffectData = {
  readonly id: number;
  readonly skillID: number;
  readonly skill: BattleAISkillData;
  readonly kind: BattleAIBaseSkillEffect;
  readonly targetType: number;
  /** Negative: every candidate. */
  readonly hurtTarget: number;
  readonly hurtTargetNum: number;
  readonly numericalSource: number;
  readonly coefficient: number;
  readonly buffs: readonly BuffOfEffect[];
};

/** A skill as the simulation uses it: read from the tables once, with everything that its rows name. */
export class BattleAISkillData {
  readonly id: number;
  readonly action: ESkillActionType_Battle_Enum;
  readonly angerCost: number;
  /** How often its effects are repeated. */
  readonly times: number;
  /** How often it may be set off in a round, and in the battle (0 = any number). */
  readonly roundTrTimes: number;
  readonly allTrTimes: number;
  readonly effectLst: readonly BattleAISkillEffectData[];
  /** When it is looked at; null for skills that their owner uses himself. */
  readonly moment: Moment | null = null;
  readonly conditions: readonly Condition[];

  /** Null for a skill that isn't in the tables. Throws when the tables name a behaviour that doesn't exist. */
  static get(id: number): BattleAISkillData | null {
    const { skills } = single(SkillBook);
    let skill = skills.get(id);
    if (skill === undefined) {
      const row = SkillBaseLO.get(id);
      skills.set(id, skill = row && new BattleAISkillData(row));
    }
    return skill;
  }

  private constructor(row: SkillBaseLO) {
    this.id = row.id;
    this.action = row.action;
    this.angerCost = row.angerCost;
    this.times = Math.max(row.times, 1);
    this.roundTrTimes = Math.max(row.roundTrTimes, 1);
    this.allTrTimes = row.allTrTimes;
    this.effectLst = [...(row.skillEffect ?? [])].map((code) => effectOf(this, code));
    const conditions = [];
    for (const [kind, ...values] of row.tiggerCondition ?? []) {
      const { moment, holds } = BattleAIConditionMgr.get(kind!);
      if (moment !== undefined) this.moment = moment;
      if (holds) conditions.push({ holds, values });
    }
    this.conditions = conditions;
  }
}

class SkillBook {
  readonly skills = new Map<number, BattleAISkillData | null>();
}

function effectOf(skill: BattleAISkillData, code: number): BattleAISkillEffectData {
  const row = SkillEffectLO.get(code);
  if (!row) throw new Error(`skill ${skill.id} names the effect ${code}, which doesn't exist`);
  const { targetType, hurtTarget, hurtTargetNum, numericalSource, coefficient } = row;
  const kind = BattleAISkillEffectMgr.get(row.kind);
  const buffs = (row.buffs ?? []).map(([buff, chance]) => buffOf(code, buff, chance));
  return {
    id: code,
    skillID: skill.id,
    skill,
    kind,
    targetType,
    hurtTarget,
    hurtTargetNum,
    numericalSource,
    coefficient,
    buffs,
  };
}

function buffOf(effect: number, code: number, chance: number): BuffOfEffect {
  const row = BuffLO.get(code);
  if (!row) throw new Error(`effect ${effect} names the buff ${code}, which doesn't exist`);
  return { row, kind: BattleAIBuffParserMgr.get(row.type), chance: chance / 1000 };
}
