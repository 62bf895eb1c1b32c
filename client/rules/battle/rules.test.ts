import {
  BattleNumberSource_Battle_Enum,
  EAttrType_Battle_Enum,
  EBuffType_Battle_Enum as Kind,
  EConditionType_Battle_Enum,
} from '#client/proxy/proto/BattleProto';
import { BattleAIBuffParserMgr } from '#client/rules/battle/BattleAIBuffParserMgr';
import { BattleAIConditionMgr } from '#client/rules/battle/BattleAIConditionMgr';
import { BattleAIEntityProcess } from '#client/rules/battle/BattleAIEntityProcess';
import { BattleAISkillData, type BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import { BattleAISkillEffect1 } from '#client/rules/battle/BattleAISkillEffect1';
import { BattleAISkillEffectMgr } from '#client/rules/battle/BattleAISkillEffectMgr';
import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { fighter, lay, playRound, ring } from '#tests/ring';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const { Atk, Crit, CritHurt, CritHurtFree } = EAttrType_Battle_Enum;
const { AtkP, TMLife } = BattleNumberSource_Battle_Enum;
const PUNCH = 1001701;
const UPPERCUT = 1001711;

type Numbers = { Atk?: number; Crit?: number; CritHurt?: number; CritHurtFree?: number; lost?: number };
type NumberCase = [name: string, of: Numbers, against: Numbers, source: number, share: number, value: number, status: number];

test.each([
  ['an attack of 500 by 150 %', { Atk: 500 }, {}, AtkP, 1500, 750, 0],
  ['an attack of 500 by 33.3 %, rounded up', { Atk: 500 }, {}, AtkP, 333, 167, 0],
  ['the same as a critical blow', { Atk: 500, Crit: 1, CritHurt: 0.5 }, { CritHurtFree: 0.2 }, AtkP, 333, 218, 2],
  // 100 × (1 + 0.5 - 0.4): for the computer a hair above 110.
  ['a critical blow without noise', { Atk: 100, Crit: 1, CritHurt: 0.5 }, { CritHurtFree: 0.4 }, AtkP, 1000, 110, 2],
  ['20 % of the lost life', {}, { lost: 100.5 }, TMLife, 200, 21, 0],
  ['lost life of the unhurt', {}, {}, TMLife, 200, 0, 0],
  ['an unknown source', { Atk: 500 }, {}, 9, 1000, 0, 0],
] as NumberCase[])('the number of an effect: %s', (_, of, against, source, share, value, status) => {
  const world = ring();
  const actor = fighter(world, 1101, { [Atk]: of.Atk, [Crit]: of.Crit, [CritHurt]: of.CritHurt });
  const target = fighter(world, 2101, { [CritHurtFree]: against.CritHurtFree });
  target.life -= against.lost ?? 0;
  const effect = { numericalSource: source, coefficient: share };
  expect(new BattleAISkillEffect1().getNumericalSource(actor, target, effect)).toEqual({ value, status });
});

test('an effect with an unknown search and no number of targets still hits exactly one', () => {
  const world = ring();
  const actor = fighter(world, 1101, { [Atk]: 100 }, [PUNCH]);
  for (const place of [1, 2, 3]) fighter(world, 2100 + place);
  const [punch] = BattleAISkillData.get(PUNCH)!.effectLst;
  const lost: BattleAISkillEffectData = { ...punch!, hurtTarget: 77, hurtTargetNum: 0 };
  const said = vi.spyOn(console, 'log').mockImplementation(() => {});
  BattleAIEntityProcess.doSkillEffect2OnPreparation(actor, lost, world);
  expect(said).toHaveBeenCalledWith('尚未支持索敌类型', 77);
  said.mockRestore();
  expect(world.heroes.filter(({ life }) => life < 1000)).toHaveLength(1);
});

test.each([
  ['nothing', null, UPPERCUT],
  ['a stun', Kind.Benumb, null],
  ['ice', Kind.Frozen, null],
  ['stone', Kind.Petrified, null],
  ['silence', Kind.Silence, PUNCH],
  ['a shackle', Kind.GoldLock, UPPERCUT],
])('an angry fighter under %s', (_, control, used) => {
  const world = ring();
  const enemy = fighter(world, 2101);
  const actor = fighter(world, 1101, { [Atk]: 100 }, [PUNCH, UPPERCUT]);
  actor.anger = 100;
  if (control !== null) lay(control, actor, enemy);
  playRound(world);
  const deeds = world.steps.flatMap((steps) => [...steps]).filter(({ sourceId, skillId }) => sourceId === 1101 && skillId);
  expect(deeds[0]?.skillId ?? null).toBe(used);
});

/** What is left of a fighter, his friend and his attacker (1000 each) after a blow of 600. */
test.each([
  ['nothing', null, 0, [400, 1000, 1000]],
  ['a shield of half his life', Kind.Shield2, 500, [900, 1000, 1000]],
  ['a guard who takes half', Kind.Protect, 500, [700, 700, 1000]],
  ['thorns', Kind.Thorny, 500, [400, 1000, 700]],
  ['a skin that lets a tenth of his life through', Kind.FreeHurt, 100, [900, 1000, 1000]],
  ['invincibility', Kind.Invincible, 0, [1000, 1000, 1000]],
  ['dodging normal attacks', Kind.ImmuneNormalAtk, 0, [1000, 1000, 1000]],
])('%s', (_, buff, value, lives) => {
  const world = ring();
  const attacker = fighter(world, 1101, { [Atk]: 600 }, [PUNCH]);
  const struck = fighter(world, 2101);
  const friend = fighter(world, 2103);
  if (buff !== null) lay(buff, struck, friend, value);
  BattleAIEntityProcess.useSkill(attacker, attacker.normalSkill!);
  expect([struck, friend, attacker].map(({ life, shield }) => life + shield)).toEqual(lives);
});

test('thorns hurt no tap attacker', () => {
  const world = ring();
  const torch = fighter(world, 1197, { [Atk]: 600 }, [1000], BattleEntityType.TORCH);
  const struck = fighter(world, 2101);
  lay(Kind.Thorny, struck, struck, 5000);
  BattleAIEntityProcess.useSkill(torch, torch.skillLst[0]!);
  expect([struck.life, torch.life]).toEqual([400, 1000]);
});

test.each([
  ['falls', null, false, 0],
  ['is saved once', Kind.FreeDead, true, 1],
  ['rises from the ashes', Kind.Egg, true, 300],
])('who would die %s', (_, buff, alive, life) => {
  const world = ring();
  const attacker = fighter(world, 1101, { [Atk]: 5000 }, [PUNCH]);
  const struck = fighter(world, 2101);
  if (buff !== null) lay(buff, struck, struck, 300, 0);
  BattleAIEntityProcess.useSkill(attacker, attacker.normalSkill!);
  expect([struck.alive, struck.life]).toEqual([alive, life]);
  BattleAIEntityProcess.useSkill(attacker, attacker.normalSkill!);
  expect(struck.alive).toBe(false);
});

test("whoever falls in the middle of a skill doesn't finish it", () => {
  const world = ring();
  const hero = fighter(world, 1101, { [Atk]: 300 }, [PUNCH]);
  const foe = fighter(world, 2101);
  lay(Kind.Thorny, foe, foe, 5000);
  BattleAIEntityProcess.useSkill(hero, Object.assign(Object.create(hero.normalSkill!), { times: 3 }));
  expect([hero.alive, foe.life]).toEqual([false, 700]);
});

test('a buff lasts its rounds, and leaves no trace', () => {
  const world = ring();
  const hero = fighter(world, 1101, { [Atk]: 333.33 });
  fighter(world, 2101);
  lay(Kind.AttackAdd, hero, hero, 215);
  expect(hero.getAttr(Atk)).toBeCloseTo(333.33 * 1.215);
  playRound(world);
  expect(hero.getAttr(Atk)).toBeCloseTo(333.33 * 1.215);
  playRound(world);
  expect(hero.getAttr(Atk)).toBe(333.33);
});

test.each([
  ['buff kind SnakePosioned (120)', () => BattleAIBuffParserMgr.get(Kind.SnakePosioned)],
  ['condition SexType (47)', () => BattleAIConditionMgr.get(EConditionType_Battle_Enum.SexType)],
  ['skill effect kind 99', () => BattleAISkillEffectMgr.get(99 as never)],
])('a %s without behaviour is refused by its name', (name, load) => {
  expect(load).toThrow(name);
});
