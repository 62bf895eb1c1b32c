/*
 * Provides the conditions of passive skills and the function that assembles such a skill. A
 * condition is a kind with a list of numbers, whose order and unit the phrases in
 * `conditionWords.ts` rely on. Skills name a moment, add requirements if they like, and hand both
 * to `passive` with their looks and effects.
 */
import type { HeroProfessionType_Hero_Enum, HeroRaceType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { EBuffType_Battle_Enum, EConditionType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { sorted } from '#content/tables/skills/effects';
import type { Condition, Effect, Look, Skill } from '#content/tables/skills/sketch';

/**
 * The exports made with it are single objects shared by all skills that use them, so they must not
 * be changed in place.
 */
const plain = (kind: Kind): Condition => ({ kind, values: [] });
/**
 * Keeps the number as it is, for rounds, anger and heads; percentages go through `shared`.
 */
const counted = (kind: Kind) => (count: number): Condition => ({ kind, values: [count] });
/** In percent, as everywhere in these files. */
const shared = (kind: Kind) => (share: number): Condition => ({ kind, values: [share * 10] });

// When a passive skill is looked at.
export const atStart = plain(Kind.BeginBattle);
export const everyRounds = counted(Kind.RoundNumEach);
export const fromRound = counted(Kind.RoundNumUpper);
export const atRoundEnd = plain(Kind.RoundClosing);
export const beforeActing = plain(Kind.BeforeAction);
export const afterNormal = plain(Kind.NormalSkill);
export const afterActive = plain(Kind.AngerSkill);
export const onHit = plain(Kind.OnAttack);
export const whenHit = plain(Kind.Damage);
export const whenParrying = plain(Kind.EachParry);
export const whenHealing = plain(Kind.Cure);
export const whenHealed = plain(Kind.OnCure);
export const whenHeld = plain(Kind.Control);
export const whenFalling = plain(Kind.Death);
export const whenAllyFalls = plain(Kind.LiveNum);

// Whether it acts then.
export const odds = shared(Kind.Prop);
/**
 * Percent in, tenths stored: `lifeBelow(40)` holds 400. It looks at the bearer's own life,
 * `targetBelow` at the other one's.
 */
export const lifeBelow = shared(Kind.LifeLowerTotalLife);
export const lifeAbove = shared(Kind.LifeUpperTotalLife);
/**
 * Zero is a special case that stands for a defeat, see `kills`.
 */
export const targetBelow = shared(Kind.HurtResultLowerTotalLife);
/**
 * Measures the life lost at one blow, not the life that remains.
 */
export const heavyBlow = shared(Kind.HurtResultUpperTotalLife);
/**
 * Includes the number itself, despite the name: the phrase says "at least".
 */
export const angerAbove = counted(Kind.AngerUpper);
export const standingAtMost = counted(Kind.LiveNumLower);
export const enemiesAtLeast = counted(Kind.LiveNumUpper);
export const heldEnemies = counted(Kind.ControlNum);

/**
 * One match is enough when several professions are given. Called with none, it would hold an empty
 * list and read as an unfinished sentence.
 */
export function against(...professions: HeroProfessionType_Hero_Enum[]): Condition {
  return { kind: Kind.OpponentCareer, values: professions };
}

export function againstRace(race: HeroRaceType_Hero_Enum): Condition {
  return { kind: Kind.OpponentRace, values: [race] };
}

/**
 * Stores the buff before the number of layers, the order in which the phrase unpacks them. It asks
 * about the other one's buffs, `bearing` about one's own.
 */
export function marked(buff: EBuffType_Battle_Enum, times = 1): Condition {
  return { kind: Kind.SignNum, values: [buff, times] };
}

export function bearing(buff: EBuffType_Battle_Enum): Condition {
  return { kind: Kind.BuffTrigger, values: [buff] };
}

/**
 * `when` may be one condition or a list: wrapping and flattening turns both into a list, so
 * `atRoundEnd` alone becomes `[atRoundEnd]`. Looks and effects may be passed together, as `sorted`
 * receives them all and its result is spread into the skill.
 */
export function passive(name: string, icon: string, when: Condition | Condition[], ...parts: (Look | Effect)[]): Skill {
  return { name, icon, when: [when].flat(), ...sorted(parts) };
}

/** The hit that the skill answers was the last. */
export const kills = targetBelow(0);
