/*
 * Checks when conditions hold and at which moments passive skills are looked at. The first table
 * asks conditions directly about one prepared scene, with values on both sides of the limit. The
 * later tests put listeners in place of the fighters' passive skills, run a deed and compare what
 * was heard. Since the listeners refuse to go off, they don't change the battle they listen to.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum as Buff, EConditionType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { HeroProfessionType_Hero_Enum as Profession, HeroRaceType_Hero_Enum as Race } from '#client/proxy/proto/HeroProto';
import { BattleAIConditionMgr } from '#client/rules/battle/BattleAIConditionMgr';
import { BattleAIEntityProcess } from '#client/rules/battle/BattleAIEntityProcess';
import { BattleAIMainLoop } from '#client/rules/battle/BattleAIMainLoop';
import type { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import type { Fighter } from '#client/rules/battle/Fighter';
import { Moment } from '#client/rules/battle/Moment';
import { fighter, lay, playRound, ring } from '#tests/ring';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { Atk, Speed, Parry } = EAttrType_Battle_Enum;
const PUNCH = 1001701;
const HEAL = 1005411;
const TAUNTING_BLOW = 1003811;

/**
 * Round 4: the owner has half of his life, an anger of 40 and a mark; his mate stands. Of three enemies one is stunned; the
 * opponent has three tenths of his life and burns twice. The owner has just lost a quarter of his life.
 */
test.each([
  [Kind.RoundNumEach, [2], [3]],
  [Kind.RoundNumUpper, [4], [5]],
  [Kind.Prop, [1000], [0]],
  [Kind.LifeLowerTotalLife, [501], [500]],
  [Kind.LifeUpperTotalLife, [499], [500]],
  [Kind.HurtResultLowerTotalLife, [300], [299]],
  [Kind.HurtResultUpperTotalLife, [250], [251]],
  [Kind.OpponentCareer, [Profession.Pastor, Profession.Warrior], [Profession.Pastor]],
  [Kind.OpponentRace, [Race.Soil], [Race.Fire]],
  [Kind.SignNum, [Buff.Firing, 2], [Buff.Firing, 3]],
  [Kind.BuffTrigger, [Buff.Sign], [Buff.Firing]],
  [Kind.AngerUpper, [40], [41]],
  [Kind.LiveNumLower, [2], [1]],
  [Kind.LiveNumUpper, [3], [4]],
  [Kind.ControlNum, [1], [2]],
])('condition %i holds with %j, not with %j', (kind, yes, no) => {
  const world = ring();
  world.round = 4;
  // Five fighters join, though three get a name. The other two count among the living: two stand
  // on the owner's side and three against them.
  const [owner, opponent, stunned] = [1101, 2101, 2102, 2103, 1103].map((id) => fighter(world, id)) as [Fighter, Fighter, Fighter];
  // Half of 1000 life sits right on the limit: "lower" holds with 501 and "upper" with 499,
  // neither with 500 itself.
  Object.assign(owner, { life: 500, anger: 40 });
  opponent.life = 300;
  lay(Buff.Sign, owner, opponent);
  // Two rounds, laid twice, which makes the two layers that SignNum counts.
  lay(Buff.Firing, opponent, owner, 100, 2, 2);
  lay(Buff.Benumb, stunned, owner);
  const { holds } = BattleAIConditionMgr.get(kind);
  // The amount is a quarter of 1000 life, so the condition on it holds with 250 and no longer with
  // 251.
  const occasion = { owner, opponent, amount: 250 };
  expect([holds!(occasion, yes), holds!(occasion, no)]).toEqual([true, false]);
});

/** Tells each moment at which somebody's passive skills are looked at. */
function listen(owner: Fighter, hear: (moment: string) => void): void {
  for (const [name, moment] of Object.entries(Moment)) {
    // A numeric enum also lists its reverse pairs, from number to name. Skipping those leaves one
    // entry for each moment.
    if (typeof moment !== 'number') continue;
    // Being asked is what gets recorded; the answer false then stops the skill, so nothing follows
    // from it.
    const holds = (): boolean => {
      hear(`${owner.entityId} ${name}`);
      return false;
    };
    // A stand for a real skill with a single condition, hence the cast. It has one use per round
    // and none of it spent.
    const skill = { roundTrTimes: 1, allTrTimes: 0, conditions: [{ holds, values: [] }] } as unknown as BattleAISkillData;
    // Replaces whatever passive skills the fighter had for this moment, so that nothing else
    // answers.
    owner.passives[moment] = [{ skill, round: 0, usedInRound: 0, used: 0 }];
  }
}

/** A quick hero against a foe in front of his friend, who do nothing. */
test.each<[string, number[], (hero: Fighter, foe: Fighter) => void, string[]]>([
  ['a round', [PUNCH], ({ world }) => playRound(world), [
    '1101 BattleStart',
    '2101 BattleStart',
    '2103 BattleStart',
    '1101 RoundStart',
    '2101 RoundStart',
    '2103 RoundStart',
    '1101 BeforeAction',
    '1101 Hit',
    '2101 Struck',
    '1101 AfterNormalSkill',
    '2101 BeforeAction',
    '2103 BeforeAction',
    '1101 RoundEnd',
    '2101 RoundEnd',
    '2103 RoundEnd',
  ]],
  ['an angry healer', [PUNCH, HEAL], (hero) => {
    hero.anger = 100;
    // Advances the battle bit by bit until the anger changes, which is when the healer has used
    // his anger skill.
    while (hero.anger === 100) BattleAIMainLoop.advance(hero.world);
  }, ['1101 BeforeAction', '1101 Healed', '1101 WasHealed', '1101 AfterAngerSkill']],
  ['a stun', [], (hero, foe) => lay(Buff.Benumb, foe, hero), ['2101 Controlled']],
  ['a parried blow', [PUNCH], (hero, foe) => {
    // A chance of 1 makes the parry certain and the order of moments repeatable.
    foe.attributes.setInitial(Parry, 1);
    BattleAIEntityProcess.useSkill(hero, hero.normalSkill!);
  }, ['2101 Parried', '1101 Hit', '2101 Struck']],
  ['a last blow', [PUNCH], (hero, foe) => {
    // With 1 life left the blow has to kill. The fallen hears of it before his friend does.
    foe.life = 1;
    BattleAIEntityProcess.useSkill(hero, hero.normalSkill!);
  }, ['1101 Hit', '2101 Struck', '2101 Fallen', '2103 AllyFallen']],
])('%s sets off what waits for it, in order', (_, skills, deed, moments) => {
  const world = ring();
  // Speed puts the hero's action before those of the others, as the expected order of a round
  // needs.
  const hero = fighter(world, 1101, { [Atk]: 100, [Speed]: 10 }, skills);
  const [foe, friend] = [2101, 2103].map((id) => fighter(world, id)) as [Fighter, Fighter];
  const heard: string[] = [];
  for (const listener of [hero, foe, friend]) listen(listener, (moment) => heard.push(moment));
  deed(hero, foe);
  // Compares just the end of what was heard, as long as the expected list. Moments on the way
  // there, such as the start of the battle, don't count.
  expect(heard.slice(-moments.length)).toEqual(moments);
});

test('a skill that waits for a mark finds the one of the blow that sets it off', () => {
  const world = ring();
  const hero = fighter(world, 1101, { [Atk]: 100 }, [TAUNTING_BLOW]);
  const foe = fighter(world, 2101);
  const found: Buff[] = [];
  // Notes the foe's buffs at the very moment of asking. Looking after the blow wouldn't show
  // whether the mark was there in time.
  listen(hero, () => found.push(...foe.buffs.map(({ row }) => row.type)));
  BattleAIEntityProcess.useSkill(hero, hero.angerSkill!);
  expect(found).toContain(Buff.Taunt);
});
