/*
 * Puts the conditions of passive skills into Chinese phrases and sorts them into a few groups by
 * their kind. Each entry of the table unpacks the values in the order in which the makers in
 * `conditions.ts` store them, so the two have to change together. Moments come first in the table,
 * further requirements, which begin with "若" or state a probability, after them.
 */
import { EConditionType_Battle_Enum as When, type EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { HeroProfessionType_Hero_Enum as Profession, HeroRaceType_Hero_Enum as Race } from '#client/proxy/proto/HeroProto';
import { buffWords } from '#content/tables/skills/buffWords';
import type { Condition } from '#content/tables/skills/sketch';

/**
 * Common has an empty name, so a condition naming it would leave a gap in the sentence.
 */
const PROFESSIONS: Record<Profession, string> = {
  [Profession.Common]: '', [Profession.Warrior]: '战士', [Profession.Enchanter]: '坦克', [Profession.Assassinator]: '刺客',
  [Profession.Pastor]: '法师', [Profession.Assistor]: '辅助', [Profession.Shooter]: '游侠',
};
export const RACES: Record<Race, string> = { [Race.None]: '', [Race.Fire]: '火', [Race.Water]: '水', [Race.Soil]: '土', [Race.Wind]: '风' };

/**
 * Throws for a buff kind without words, as `buffWords` does.
 */
const buffName = (kind: number): string => buffWords(kind as EBuffType_Battle_Enum).name;

/** `who` is the one that has set the skill off. */
const WORDS: Partial<Record<When, (values: number[], who: string) => string>> = {
  [When.BeginBattle]: () => '战斗开始时',
  // `everyRounds(1)` gets a phrase of its own, so that it does not read as "每1回合".
  [When.RoundNumEach]: ([every]) => (every === 1 ? '每回合开始时' : `每${every}回合`),
  [When.RoundNumUpper]: ([round]) => `从第${round}回合起，每回合`,
  [When.RoundClosing]: () => '回合结束时',
  [When.BeforeAction]: () => '行动前',
  [When.NormalSkill]: () => '普攻后',
  [When.AngerSkill]: () => '释放怒气技能后',
  [When.OnAttack]: () => '命中敌人时',
  [When.Damage]: () => '受到攻击时',
  [When.EachParry]: () => '格挡时',
  [When.Cure]: () => '治疗时',
  [When.OnCure]: () => '受到治疗时',
  [When.Control]: () => '被控制时',
  [When.Death]: () => '倒下时',
  [When.LiveNum]: () => '队友倒下时',

  // Shares are stored in tenths of a percent: `odds(30)` holds 300 and is printed as 30%.
  [When.Prop]: ([share]) => `有${share! / 10}%概率`,
  [When.LifeLowerTotalLife]: ([share]) => `若自身生命低于${share! / 10}%`,
  [When.LifeUpperTotalLife]: ([share]) => `若自身生命高于${share! / 10}%`,
  // A share of 0 means that no life is left, so it reads as a defeat; this is the phrase for
  // `kills`. 300 reads as life of at most 30%.
  [When.HurtResultLowerTotalLife]: ([share], who) => (share === 0 ? `若击倒${who}` : `若${who}生命不高于${share! / 10}%`),
  [When.HurtResultUpperTotalLife]: ([share]) => `若一次损失${share! / 10}%以上的生命`,
  // Several professions are alternatives and are joined with "或".
  [When.OpponentCareer]: (kinds, who) => `若${who}是${kinds.map((kind) => PROFESSIONS[kind as Profession]).join('或')}`,
  [When.OpponentRace]: ([race], who) => `若${who}是${RACES[race as Race]}系`,
  // The number of layers is mentioned from two upwards; one layer is just the buff's name.
  [When.SignNum]: ([buff, times], who) => `若${who}身上有${times! > 1 ? `${times}层` : ''}${buffName(buff!)}`,
  [When.BuffTrigger]: ([buff]) => `若自身有${buffName(buff!)}`,
  [When.AngerUpper]: ([anger]) => `若怒气不少于${anger}点`,
  [When.LiveNumLower]: ([count]) => `若我方只剩${count}人以内`,
  [When.LiveNumUpper]: ([count]) => `若敌方不少于${count}人`,
  [When.ControlNum]: ([count]) => `若不少于${count}名敌人被控制`,
};

/**
 * `who` matters only to phrases about the other side; those about oneself ignore it. A kind
 * without a phrase throws, so a new condition needs an entry above before it can be described.
 */
export function conditionWords({ kind, values }: Condition, who: string): string {
  const words = WORDS[kind];
  if (!words) throw new Error(`condition ${When[kind]} (${kind}) has no words`);
  return words(values, who);
}

/**
 * Tells the probability apart from the conditions that depend on the state of the battle.
 */
export function isChance({ kind }: Condition): boolean {
  return kind === When.Prop;
}

/**
 * Moments tied to single blows, heals or falls. Those bound to a fixed point, such as the start or
 * end of a round, are left out, and so are the ones after one's own skills.
 */
const RECURRING = [When.OnAttack, When.Damage, When.EachParry, When.Cure, When.OnCure, When.Control, When.LiveNum];

/** The moment may come several times in a round. */
export function recurs({ kind }: Condition): boolean {
  return RECURRING.includes(kind);
}

/** The skill answers a blow. */
export function isAnswer({ kind }: Condition): boolean {
  return kind === When.Damage || kind === When.EachParry;
}
