/*
 * Checks kinds of buffs one by one in a tiny battle whose outcome can be reckoned by hand. A table
 * row holds a name, a deed and the expected result; the body at the end builds a new world for the
 * row, runs the deed and compares. Fighters start with 1000 life and the hero has an attack of
 * 100, so a plain blow costs 100. Values laid as shares count in thousandths.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { BattleAIEntityProcess } from '#client/rules/battle/BattleAIEntityProcess';
import type { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import type { Fighter } from '#client/rules/battle/Fighter';
import { fighter, lay, playRound, ring } from '#tests/ring';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { Atk } = EAttrType_Battle_Enum;
/** Hits whoever stands in front with all of his attack. */
const PUNCH = 1001701;

type Corner = { world: BattleAIWorldData; hero: Fighter; mate: Fighter; foe: Fighter; friend: Fighter };

/**
 * Uses the skill directly, outside any round, so buffs neither run out nor act at a round's end in
 * between.
 */
function punch(hero: Fighter): void {
  BattleAIEntityProcess.useSkill(hero, hero.normalSkill!);
}

function kinds({ buffs }: Fighter): Kind[] {
  return buffs.map(({ row }) => row.type);
}

/** The hero, with an attack of 100, and a mate against a foe in front of his friend; all others do nothing. */
test.each<[string, (corner: Corner) => unknown, unknown]>([
  ["fire costs a share of its layer's attack after each action", ({ world, hero, friend }) => {
    // 300 thousandths of the hero's attack of 100 make 30, taken once.
    lay(Kind.Firing, friend, hero, 300);
    playRound(world);
    return friend.life;
  }, 970],
  ['poison costs a share of life', ({ world, hero, friend }) => {
    // Measured by the victim's life, not the attack: a tenth of 1000. The cap of two attacks, 200,
    // isn't reached.
    lay(Kind.Posioned, friend, hero, 100);
    playRound(world);
    return friend.life;
  }, 900],
  ['doom waits for its last round', ({ world, hero, friend }) => {
    // Four times the attack is 400. The first round has to leave the friend untouched, since the
    // hook strikes with one round left.
    lay(Kind.DeathSign, friend, hero, 4000);
    playRound(world);
    const { life } = friend;
    playRound(world);
    return [life, friend.life];
  }, [1000, 600]],
  ['regrowth heals after each action', ({ world, hero, mate }) => {
    mate.life = 500;
    lay(Kind.BloodResume, mate, hero, 300);
    playRound(world);
    return mate.life;
  }, 530],
  ['detonation burns at once what was left of the fire', ({ hero, foe }) => {
    lay(Kind.Firing, foe, hero, 300);
    // Two rounds of fire at 30 each are still to come, so a share of 1 burns 60 at once, and the
    // fire is gone afterwards.
    lay(Kind.Detonate, foe, hero, 1000);
    return [foe.life, kinds(foe)];
  }, [940, []]],
  ["harm lasts longer, help doesn't", ({ hero, foe }) => {
    lay(Kind.Firing, foe, hero, 300);
    lay(Kind.Shield, foe, foe, 300);
    // Both buffs start with two rounds. Two more go to the harmful fire, while the shield keeps
    // its own.
    lay(Kind.BuffRoundAdd, foe, hero, 2);
    return foe.buffs.map(({ rounds }) => rounds);
  }, [4, 2]],
  ['nobody below a share of life survives an execution', ({ hero, foe, friend }) => {
    // One point under the limit of 300 in 1000 is enough to die; the friend with full life is
    // spared.
    foe.life = 299;
    for (const victim of [foe, friend]) lay(Kind.DirectDeath, victim, hero, 300);
    return [foe.life, friend.life];
  }, [0, 1000]],

  ['a shock follows each blow', ({ hero, foe }) => {
    lay(Kind.StaticEle, foe, hero, 300);
    punch(hero);
    return foe.life;
  }, 870],
  ['a mark makes blows heavier', ({ hero, foe }) => {
    lay(Kind.Sign, foe, hero, 500);
    punch(hero);
    return foe.life;
  }, 850],
  ['ice makes blows heavier', ({ hero, foe }) => {
    lay(Kind.Frozen, foe, hero, 500);
    punch(hero);
    return foe.life;
  }, 850],
  ['stone makes them lighter', ({ hero, foe }) => {
    lay(Kind.Petrified, foe, hero, 400);
    punch(hero);
    return foe.life;
  }, 940],
  ['the chained share their pain', ({ hero, foe, friend }) => {
    for (const chained of [foe, friend]) lay(Kind.Link, chained, hero, 500);
    punch(hero);
    return [foe.life, friend.life];
  }, [900, 950]],
  ['a hunter hits the weakened harder', ({ hero, foe }) => {
    lay(Kind.ShaYi, hero, hero, 500);
    punch(hero);
    // Overwrites what the first blow did. At 499 the bonus of a half applies, so the second blow
    // takes 150 and leaves 349.
    foe.life = 499;
    punch(hero);
    return foe.life;
  }, 349],
  ['an opener hits the unhurt harder', ({ hero, foe }) => {
    // The first blow meets full life and takes 150, the second takes the plain 100.
    lay(Kind.FirstAttack, hero, hero, 500);
    punch(hero);
    punch(hero);
    return foe.life;
  }, 750],
  ['a shield breaker hits shields harder', ({ hero, foe }) => {
    lay(Kind.BreakShield, hero, hero, 500);
    // A tenth of 1000 life gives a shield of 100. The first blow of 150 uses it up and takes 50
    // life; the second, without a shield to break, takes 100.
    lay(Kind.Shield2, foe, foe, 100);
    punch(hero);
    punch(hero);
    return [foe.life, foe.shield, kinds(foe)];
  }, [850, 0, []]],
  ['first aid comes once, to the badly hurt', ({ hero, foe }) => {
    lay(Kind.FirstAid, foe, hero, 2000);
    punch(hero);
    // The first blow leaves 900, too much for help. From 450 the second leaves 350, which is below
    // the limit of 0.4, and the aid adds 200.
    foe.life = 450;
    punch(hero);
    return [foe.life, kinds(foe)];
  }, [550, []]],
  ['frost armour cools attackers down', ({ hero, foe }) => {
    hero.anger = 50;
    // The amount is plain anger, not a share: 50 less 30.
    lay(Kind.FrostArmor, foe, foe, 30);
    punch(hero);
    return hero.anger;
  }, 20],

  ['a taunt draws blows, until the taunter has fallen', ({ hero, foe, friend }) => {
    lay(Kind.Taunt, hero, friend);
    punch(hero);
    // With the taunter gone the second blow has to fall on the foe in front, who loses his 100
    // there.
    friend.life = 0;
    punch(hero);
    return foe.life;
  }, 900],
  ['of two taunts the other stays when one ends', ({ world, hero, foe, friend }) => {
    lay(Kind.Taunt, hero, friend, 0, 3);
    // The foe's taunt runs out first. The friend's must still bind the hero then, so the foe keeps
    // all of his life.
    lay(Kind.Taunt, hero, foe, 0, 1);
    playRound(world);
    playRound(world);
    return [foe.life, friend.life];
  }, [1000, 785]],
  ['the charmed hit their own', ({ hero, mate, foe }) => {
    lay(Kind.Charm, hero, foe);
    punch(hero);
    return [mate.life, foe.life];
  }, [900, 1000]],
  ['the hidden are spared while somebody else stands', ({ hero, foe, friend }) => {
    lay(Kind.Stealth, foe, foe);
    punch(hero);
    // Once both are hidden, hiding helps nobody, and the blow goes to the foe in front again.
    lay(Kind.Stealth, friend, friend);
    punch(hero);
    return [foe.life, friend.life];
  }, [900, 900]],

  ['a ward keeps harm away, not help', ({ hero, foe }) => {
    lay(Kind.Immune, foe, foe);
    lay(Kind.Firing, foe, hero, 300);
    lay(Kind.AttackAdd, foe, foe, 300);
    return kinds(foe);
  }, [Kind.Immune, Kind.AttackAdd]],
  ['anger comes and goes, from nothing to the most', ({ hero }) => {
    // Sums stop at both ends: 70 and 70 give 100, not 140, and 70 less 90 gives 0.
    const angers = [[Kind.AngerAdd, 70], [Kind.AngerAdd, 70], [Kind.AngerReducce, 30], [Kind.AngerReducce, 90]] as const;
    return angers.map(([kind, amount]) => {
      lay(kind, hero, hero, amount);
      return hero.anger;
    });
  }, [70, 100, 70, 0]],
  ['a dispel takes the newest help, a cure the newest harm', ({ hero, foe }) => {
    // Laid in this order, the newest help is DefenceAdd and the newest harm is Sign. The older one
    // of each sort has to stay.
    for (const kind of [Kind.AttackAdd, Kind.Firing, Kind.Sign, Kind.DefenceAdd]) lay(kind, foe, hero, 100);
    lay(Kind.Disperse, foe, hero, 1);
    lay(Kind.DebuffsDisperse, foe, foe, 1);
    return kinds(foe);
  }, [Kind.AttackAdd, Kind.Firing]],
  ['a thief takes help over', ({ hero, foe }) => {
    lay(Kind.AttackAdd, foe, foe, 500);
    // The stolen half raises the thief's own attack from 100 to 150.
    lay(Kind.ConvertedBuff, foe, hero, 1);
    return [kinds(foe), hero.getAttr(Atk)];
  }, [[], 150]],
  ['layers add up to the most that the table allows', ({ hero }) => {
    // Laid three times at a tenth each, the buff stops at two layers, hence 120 and not 130.
    lay(Kind.AttackAdd, hero, hero, 100, 2, 3);
    return hero.getAttr(Atk);
  }, 120],
])('%s', (_, deed, outcome) => {
  const world = ring();
  // No other fighter is given a skill, so whatever the others lose comes from the hero or from
  // buffs.
  const hero = fighter(world, 1101, { [Atk]: 100 }, [PUNCH]);
  const [mate, foe, friend] = [1103, 2101, 2103].map((id) => fighter(world, id)) as [Fighter, Fighter, Fighter];
  expect(deed({ world, hero, mate, foe, friend })).toEqual(outcome);
});
