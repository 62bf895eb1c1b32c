/*
 * Turns a skill sketch into flat table rows for skills, effects and buffs. `addSkill` first fits
 * the shares to the level, then lets `addEffect` and `addBuff` push their rows into the
 * `SkillRows` it was handed, and links them by the codes these return. Codes nest by tens, so that
 * a parent's code is the start of its children's.
 */
import type { BuffLO } from '#client/config/lo/BuffLO';
import type { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import type { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import type { RowOf } from '#client/config/Table';
import { EBuffDispelType_Battle_Enum, ESkillActionType_Battle_Enum as Action } from '#client/proxy/proto/BattleProto';
import { describe } from '#content/tables/skills/describe';
import { WHOLE_BATTLE, type Buff, type Effect, type Skill } from '#content/tables/skills/sketch';

export type SkillRows = {
  skills: RowOf<typeof SkillBaseLO>[];
  effects: RowOf<typeof SkillEffectLO>[];
  buffs: RowOf<typeof BuffLO>[];
};

/** What a skill's shares are worth at its level. */
const GROWTH = [1, 1, 1.1, 1.2, 1.35, 1.5, 1.7];
const ANGER_COST = 100;

export type Place = {
  code: number;
  action: Action;
  level: number;
  nextCode?: number;
  firstEffect?: number;
  /** Hundredths of fight power. */
  worth?: number;
};

/** Adds the rows of a skill at a level. */
export function addSkill(rows: SkillRows, sketch: Skill, place: Place): void {
  // Skill 1234 has effects from 12341 on, and effect 12341 has buffs from 123411 on. An eleventh
  // effect would get 12351, the first one of skill 1235.
  const { code, action, level, nextCode = 0, firstEffect = code * 10 + 1, worth = 0 } = place;
  // Text and rows are both made from the grown skill, so the numbers in them agree. The first
  // effect alone carries the worth, lest it count once for each effect.
  const skill = atLevel(sketch, level);
  rows.skills.push({
    id: code,
    name: skill.name,
    subType: 0,
    desc: describe(skill),
    iconName: `skill_${skill.icon}`,
    conduct: 0,
    action,
    angerCost: action === Action.Action ? ANGER_COST : 0,
    level,
    skillEffect: skill.effects.map((effect, index) => addEffect(rows, effect, firstEffect + index, index ? 0 : worth)),
    tiggerCondition: skill.when?.map(({ kind, values }) => [kind, ...values]) ?? null,
    times: skill.times ?? 1,
    invalid: 0,
    skillType: 0,
    killRecover: 0,
    nextCode,
    roundTrTimes: skill.perRound ?? 1,
    allTrTimes: skill.perBattle ?? 0,
  });
}

function addEffect(rows: SkillRows, { kind, aim, source, share, buffs }: Effect, code: number, worth: number): number {
  rows.effects.push({
    code,
    kind,
    targetType: aim.side,
    hurtTarget: aim.search,
    hurtTargetNum: aim.count,
    numericalSource: source ?? 0,
    coefficient: (share ?? 0) * 10,
    buffs: buffs.map((buff, index) => [addBuff(rows, buff, code * 10 + index + 1), (buff.chance ?? 100) * 10]),
    worth,
  });
  return code;
}

/** A buff for the whole battle belongs to its bearer: nobody takes it off. */
function addBuff(rows: SkillRows, { kind, share, amount, rounds, stacks }: Buff, code: number): number {
  // Without a share the amount goes in as it is, while a share of 12 becomes 120. Missing rounds
  // and `WHOLE_BATTLE` both give 0 in the row, but only the latter forbids to dispel it.
  rows.buffs.push({
    code,
    type: kind,
    rounds: rounds ?? 0,
    value: share === undefined ? (amount ?? 0) : share * 10,
    overlay: stacks ?? 1,
    dispel: rounds === WHOLE_BATTLE ? EBuffDispelType_Battle_Enum.EBuffDispelNone : EBuffDispelType_Battle_Enum.EBuffDispelOk,
  });
  return code;
}

function atLevel(skill: Skill, level: number): Skill {
  // A share of 50 at level 5 is 67.5 and becomes 68. The level is the index in `GROWTH`, so past 6
  // the result would be NaN.
  const grown = <T extends { share?: number; steady?: true }>(part: T): T =>
    (part.share === undefined || part.steady ? part : { ...part, share: Math.round(part.share * GROWTH[level]!) });
  return { ...skill, effects: skill.effects.map((effect) => ({ ...grown(effect), buffs: effect.buffs.map(grown) })) };
}
