/*
 * Fights whole battles with the loaded content and checks what must be true of any of them: that
 * sums add up, that the content gets used, that a seed repeats its battle and that neither side is
 * favoured. Teams are drawn from seeded randomness, so a failure can be repeated. Smaller tests at
 * the end look at summoners, calls and a player who fights by tapping alone.
 */
import { BuffLO } from '#client/config/lo/BuffLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import { decode, encode } from '#client/extension/stream/codec';
import { BattleResTypes, SBattle_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BattleEntityType_Battle_Enum, EAttrType_Battle_Enum, EBattleResult_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { CURE } from '#client/rules/battle/BattleAIReportHelper';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { heroAt } from '#client/rules/battle/lineup';
import { readBattle, writeBattle } from '#client/rules/battle/record';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { battleTeam, type Contender } from '#client/rules/battle/team';
import { setWaveRules, waveAt, waveTeam } from '#client/rules/campaign';
import { seeded } from '#client/rules/random';
import { battleOf, everybody, FIRST_OF_FIGHTERS, MAX_ROUND, randomTeam, skillOf } from '#tests/randomBattles';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { Atk } = EAttrType_Battle_Enum;
test('the teams decide: the same ones with ten times and a tenth of the attack win and lose', () => {
  const team = randomTeam(everybody(), seeded(3));
  // Copies the team with a changed attack and leaves the original alone, because that one serves
  // as the opponent. Rounding keeps the attack whole.
  const armed = (factor: number): Record<number, Contender> =>
    Object.fromEntries(Object.entries(team).map(([place, contender]) => {
      const { attributes } = contender;
      return [place, { ...contender, attributes: { ...attributes, [Atk]: Math.round(attributes[Atk]! * factor) } }];
    }));
  expect(battleOf(armed(10), team).result).toBe(EBattleResult_Battle_Enum.EBattleResultWin);
  expect(battleOf(armed(0.1), team).result).toBe(EBattleResult_Battle_Enum.EBattleResultLose);
});

test('in 300 random battles every sum adds up, and every skill, kind of buff and condition occurs', () => {
  const contenders = everybody();
  // One source of chance feeds all 300 battles, so the teams differ from battle to battle but are
  // the same in each run.
  const random = seeded(8);
  const skills = new Set<number>();
  const buffs = new Set<number>();
  for (let seed = 1; seed <= 300; seed++) {
    const battle = battleOf(randomTeam(contenders, random), randomTeam(contenders, random), seed);
    expect(battle.rounds.length).toBeLessThanOrEqual(MAX_ROUND);
    checkSums(battle);
    for (const { skillId, buffCode } of battle.rounds.flatMap(({ steps }) => [...steps])) {
      skills.add(skillOf(skillId));
      // Steps without a buff carry no code and are skipped.
      if (buffCode) buffs.add(BuffLO.get(buffCode)!.type);
    }
  }
  // What the content holds is compared with what occurred. New skills that no random team ever
  // uses therefore fail here by name.
  const ofFighters = SkillBaseLO.store.getValues().filter(({ id }) => id > FIRST_OF_FIGHTERS);
  const missing = ofFighters.filter(({ id }) => !skills.has(skillOf(id))).map(({ name }) => name);
  expect(missing).toEqual([]);
  // Asks for kinds of buffs that the table uses, not for all that the enum knows.
  const kinds = new Set(BuffLO.store.getValues().map(({ type }) => type));
  expect([...kinds].filter((kind) => !buffs.has(kind)).map((kind) => EBuffType_Battle_Enum[kind])).toEqual([]);
});

/** Each step says what changed: life and shield of everybody must follow from the steps alone. */
function checkSums({ teams, rounds, entityResults, entityLifeResult }: BattleVo): void {
  // Starts with the life from the teams. Entities of type 3 begin at 0, so for them the steps have
  // to account for all life they show.
  const fighters = new Map(
    teams.flatMap(({ entities, destiny }) => [...entities, destiny!]).map((
      { entityId, type, life },
    ) => [entityId, { left: type === 3 ? 0 : life, hurt: 0, cure: 0, injury: 0 }]),
  );
  for (const step of rounds.flatMap(({ steps }) => [...steps])) {
    const target = fighters.get(step.entityId)!;
    const cured = (step.status & CURE) > 0;
    // A shield counts like life here: laying one is a cure, and ending it takes away what is left
    // of it.
    target.left += cured ? step.value : -step.value;
    if (target.left !== step.life + step.shield) throw new Error(`the sum is ${target.left} after ${JSON.stringify(step)}`);
    // Other steps, such as laying a shield, move the sum but don't count towards anybody's hurt or
    // cure.
    if (step.type !== BattleResTypes.Effect && step.type !== BattleResTypes.Answer) continue;
    const source = fighters.get(step.sourceId)!;
    if (cured) source.cure += step.value;
    else {
      source.hurt += step.value;
      target.injury += step.value;
    }
  }
  for (const { entityId, life, totalHurt, totalCure, totalInjury } of entityResults) {
    const { hurt, cure, injury } = fighters.get(entityId)!;
    // The totals of the result must match those gathered from the steps, for the one who deals as
    // well as the one who suffers.
    expect({ totalHurt, totalCure, totalInjury }).toEqual({ totalHurt: hurt, totalCure: cure, totalInjury: injury });
    expect(entityLifeResult.getValue(entityId)).toBe(life);
  }
}

test('the same seed gives the same record, however many battles lie between; it survives the wire', () => {
  const contenders = everybody();
  // Teams and battle both depend on this seed alone. Encoded bytes are compared, so any difference
  // in the written record shows.
  const bytesOf = (seed: number): Uint8Array => {
    const random = seeded(seed);
    const battle = battleOf(randomTeam(contenders, random), randomTeam(contenders, random), seed);
    return encode(SBattle_BattleDef_S2C, writeBattle(battle));
  };
  const first = bytesOf(1);
  // Fights 998 other battles in between, so that anything left over from one battle would change
  // the repeated one.
  for (let seed = 2; seed < 1000; seed++) bytesOf(seed);
  expect(bytesOf(1)).toEqual(first);

  const received = readBattle(decode(SBattle_BattleDef_S2C, first));
  expect(encode(SBattle_BattleDef_S2C, writeBattle(received))).toEqual(first);
  // The teams of a record can fight again.
  fight(received);
  // Fighting again from the received record has to lead to the same bytes, so the battle must not
  // depend on what the first fight left in it.
  expect(encode(SBattle_BattleDef_S2C, writeBattle(received))).toEqual(first);
});

test('of two equal teams either wins as often', () => {
  const random = seeded(4);
  // Bosses hold out until the last round, which the attacker loses.
  const contenders = everybody().filter(({ type }) => type !== BattleEntityType_Battle_Enum.Boss);
  const fights = 1500;
  let wins = 0;
  for (let seed = 1; seed <= fights; seed++) {
    // Both sides get the same team, so that any lead could come only from the side itself.
    const team = randomTeam(contenders, random);
    if (battleOf(team, team, seed).result === EBattleResult_Battle_Enum.EBattleResultWin) wins++;
  }
  // Allows 683 to 817 wins of 1500. Chance alone strays by about 0.013 here, so the limit lies
  // some three and a half times as far out.
  expect(Math.abs(wins / fights - 0.5)).toBeLessThan(0.045);
});

test('a summoner acts and is never aimed at', () => {
  const battle = Object.assign(new BattleVo(), { seed: 1, maxRound: MAX_ROUND });
  const team = randomTeam(everybody(), seeded(2));
  battle.teams.add(battleTeam(1, team)).add(battleTeam(2, team));
  // Built like an ordinary fighter at place 98 and then given its own id, by which the steps below
  // can be told apart.
  battle.teams[0]!.destiny = Object.assign(battleTeam(1, { 98: team[1]! }).entities[0]!, { entityId: 1198 });
  fight(battle);
  // Keeps the steps that come from an effect of a skill; others say nothing about aiming.
  const steps = battle.rounds.flatMap((round) => [...round.steps]).filter(({ effectId }) => effectId > 0);
  expect(steps.some(({ sourceId }) => sourceId === 1198)).toBe(true);
  // Its own effects may touch the summoner, those of others may not.
  expect(steps.filter(({ sourceId, entityId }) => sourceId !== 1198 && entityId === 1198)).toEqual([]);
});

test.each([
  ['an image appears', { 1: [41004501, 200] }, 1121],
  ['a fallen friend stands up again', { 1: [41001701, 1], 3: [41000301, 200] }, 1101],
])('%s when a skill calls it', (_, places, called) => {
  // A place maps to a code and a level, from which the hero is made.
  const team = Object.fromEntries(Object.entries(places).map(([place, [code, level]]) => [place, heroAt(code!, level!)]));
  const { teams, rounds } = battleOf(team, { 1: heroAt(41001701, 200) });
  const { lifeMax } = teams[0]!.entities.find(({ entityId }) => entityId === 1101)!;
  const call = rounds.flatMap(({ steps }) => [...steps]).find(({ type }) => type === BattleResTypes.Call)!;
  const share = SkillEffectLO.get(call.effectId)!.coefficient / 1000;
  // The life of the called one follows the life of fighter 1101, by a share in thousandths: 500 of
  // 1001 gives 501, rounded up.
  expect(call).toMatchObject({ entityId: called, life: Math.ceil(lifeMax * share), status: CURE });
});

test('without a team the player can tap his way through the first waves, and not much further', () => {
  // The early section has to be won and the late one lost with the same attack, which pins the
  // player's own strength from both sides.
  const results = [2, 40].map((sectionId) => {
    const battle = Object.assign(new BattleVo(), { seed: 1 });
    battle.teams.add(battleTeam(1, {})).add(waveTeam(waveAt({ sectionId, round: 1 })!));
    setWaveRules(battle, { sectionId, round: 1 });
    battle.aiEntitys.add(tapAttacker(200));
    // One tap in each of the first 200 steps; where it lands makes no difference.
    fight(battle, Array.from({ length: 200 }, (_, index) => ({ step: index + 1, taps: [{ pos: { x: 0, y: 0, z: 0 } }] })));
    return battle.result;
  });
  expect(results).toEqual([EBattleResult_Battle_Enum.EBattleResultWin, EBattleResult_Battle_Enum.EBattleResultLose]);
});
