/*
 * Improves a crowd of random teams by trial and error and ranks them at the end. A team is a list
 * of members, which `contenderOf` turns into fighters with gear and skills, brought to about the
 * same fight power, before `playMatch` lets them fight. The teams are each other's rivals, so the
 * measure rises as they improve; fresh random teams give a second measure that took no part in the
 * climb. One generator makes all random choices, so their order decides what a seed finds.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import { arranged, heroAt } from '#client/rules/battle/lineup';
import type { Contender } from '#client/rules/battle/team';
import { fightPower } from '#client/rules/fightPower';
import { withPairs, type StoredAttributes } from '#client/rules/hero';
import { isToySpecialFor, toyAttributes, toySkill } from '#client/rules/heroArtifact';
import { GIFT, magicalAttributes, magicalSkills } from '#client/rules/magical';
import { chosen, seeded, type Random } from '#client/rules/random';
import { RUNE_SLOTS, runeAttributes, runeSuitSkills } from '#client/rules/rune';
import { heroCode } from '#content/tables/hero/codes';
import { HEROES, type HeroFamily } from '#content/tables/hero/roster';
import { playMatch, type Team } from '#tools/fight/match';

const MEMBERS = 5;
/**
 * The number of battles follows from these: 200 changes of 40 teams, each scored twice against 10
 * rivals, make 160,000.
 */
const CLIMBERS = 40;
const CHANGES = 200;
const SHOWN = 20;
const LEVEL = 100;
const HERO_STAR = 5;
const TOY_STAR = 3;
const MAGICAL_LEVEL = 10;
const RUNE_LEVEL = 2;
const RIVALS = 10;
/** Whatever he is and wears, each has this fight power. */
const POWER = 60_000;
/** They grow with levels, so they decide how much somebody weak has to catch up on. */
const AMOUNTS = [Attr.Atk, Attr.Life, Attr.Defence];

/** A hero with what he wears: codes of a toy and a magical, and of one rune for each colour. */
export type Member = { readonly hero: HeroFamily; readonly toy: number; readonly magical: number; readonly runes: readonly number[] };
/** How often the team wins against the other ones, and against any five. */
export type Finding = { readonly members: readonly Member[]; readonly winShare: number; readonly chanceShare: number };

/**
 * Many teams look for their best form at the same time: each tries out changes against some of the others, and keeps those
 * that win more. Answers the strongest of them, as all fare against all.
 */
export function strongestTeams(seed: number): Finding[] {
  const random = seeded(seed);
  const score = (members: readonly Member[], rivals: readonly Member[][], fightSeed: number): number => {
    const own = teamOf(members);
    // Sides alternate along the list: against the rival at index 0 the team defends, at index 1 it
    // attacks. With ten rivals that is five each.
    return rivals.reduce((wins, rival, index) => wins + scoreOf(own, teamOf(rival), index % 2 > 0, fightSeed), 0);
  };
  const anyTeams = () => Array.from({ length: CLIMBERS }, () => anyTeam(random));
  const teams = anyTeams();
  for (let change = 0; change < CHANGES; change++) {
    for (const [index, team] of teams.entries()) {
      // Drawn singly, so the same rival may come up more than once, but never the team itself.
      const rivals = Array.from({ length: RIVALS }, () => chosen(teams.filter((other) => other !== team), random));
      const changed = changedTeam(team, random);
      // Old and new form meet the same rivals with the same seed, so that the change makes the
      // difference and not the luck of the draw. A tie keeps the old form. The winner takes its
      // place at once, and teams later in this pass can already meet it.
      if (score(changed, rivals, change) > score(team, rivals, change)) teams[index] = changed;
    }
  }
  const strangers = anyTeams();
  // `CHANGES` serves as a seed that no climbing round used, as those end at `CHANGES - 1`.
  const shareOf = (members: readonly Member[], rivals: readonly Member[][]): number => score(members, rivals, CHANGES) / rivals.length;
  return teams
    .map((members) => ({ members, winShare: shareOf(members, teams.filter((other) => other !== members)), chanceShare: shareOf(members, strangers) }))
    .sort((a, b) => b.winShare - a.winShare).slice(0, SHOWN);
}

/**
 * The result for `own` on either side: 1 for a win, 0.5 for a draw, 0 for a loss.
 */
function scoreOf(own: Team, rival: Team, attacks: boolean, seed: number): number {
  const score = attacks ? playMatch(own, rival, { times: 1, seed }) : playMatch(rival, own, { times: 1, seed });
  return (attacks ? score.attack : score.defence) + score.draws / 2;
}

function anyTeam(random: Random): Member[] {
  const team: Member[] = [];
  // Each newcomer sees who is already there, which keeps a hero from joining twice.
  while (team.length < MEMBERS) team.push(newcomer(team, random));
  return team;
}

function changedTeam(team: readonly Member[], random: Random): Member[] {
  const left = chosen(team, random);
  const others = team.filter((member) => member !== left);
  // Drawn against the others alone, so the hero who left may return, and none of the remaining
  // ones is doubled.
  const fresh = newcomer(others, random);
  // Somebody else, or the same hero with one thing exchanged.
  const { toy, magical, runes } = fresh;
  // Exchanges the whole member, or his hero, toy, magical or full set of runes. This makes a new
  // object instead of altering `left`, which the old team still holds and `contenders` uses as a
  // key.
  const changed = chosen([fresh, { ...left, hero: fresh.hero }, { ...left, toy }, { ...left, magical }, { ...left, runes }], random);
  return [...others, changed];
}

function newcomer(team: readonly Member[], random: Random): Member {
  const toys = HeroArtifactLO.store.getValues().filter(({ sectionLevel }) => sectionLevel === TOY_STAR);
  const magicals = MagicalLO.store.getValues().filter(({ type }) => type === Type.Normal);
  return {
    hero: chosen(HEROES.filter((hero) => !team.some((member) => member.hero === hero)), random),
    toy: chosen(toys, random).code,
    magical: chosen(magicals, random).code,
    runes: [1, 2, 3].map((type) => chosen(RuneLO.store.getValues().filter((rune) => rune.type === type && rune.level === RUNE_LEVEL), random).code),
  };
}

/**
 * Spares building a fighter anew for every battle. It works because members are replaced and not
 * altered; held weakly, those of dropped teams can be freed.
 */
const contenders = new WeakMap<Member, Contender>();

function teamOf(members: readonly Member[]): Team {
  return arranged(members.map((member) => {
    const contender = contenders.get(member) ?? contenderOf(member);
    contenders.set(member, contender);
    return contender;
  }));
}

function contenderOf({ hero: { family }, toy, magical, runes }: Member): Contender {
  const hero = heroAt(heroCode(family, HERO_STAR), LEVEL);
  const raised = { code: magical, level: MAGICAL_LEVEL, entries: [{ pos: GIFT, id: MagicalLO.get(magical)!.gift, level: 0 }] };
  // Each rune fills an equal part of the slots, so `RUNE_SLOTS` has to be divisible by the number
  // of runes.
  const worn = runes.flatMap((code) => Array.from({ length: RUNE_SLOTS / runes.length }, () => code));
  const plaything = { code: toy, level: 0, sectionLevel: 0 };
  const gear = [...Object.entries(magicalAttributes(raised)).map(([type, value]) => [Number(type), value] as const), ...toyAttributes(plaything, family),
    ...worn.flatMap(runeAttributes)];
  // A toy that isn't special for the family yields 0, which is filtered out with any other 0
  // below.
  const learned = [...magicalSkills(raised), ...runeSuitSkills(worn), isToySpecialFor(toy, family) ? toySkill(plaything) : 0];
  return {
    ...hero,
    attributes: levelled(withPairs(hero.attributes, gear.map(([type, value]) => [type, value]))),
    skillIds: [...hero.skillIds, ...learned.filter((skill) => skill > 0)],
  };
}

/**
 * Scales the three amounts so that they fill what the other attributes leave of `POWER`. If all
 * give 50,000 and the amounts alone 40,000, the rest is 10,000 and the rate 1.25, so an attack of
 * 800 becomes 1000. Rounding leaves a small difference.
 */
function levelled(attributes: StoredAttributes): StoredAttributes {
  const amounts = Object.fromEntries(AMOUNTS.map((type) => [type, attributes[type] ?? 0]));
  const rest = fightPower(attributes) - fightPower(amounts);
  const rate = (POWER - rest) / fightPower(amounts);
  return { ...attributes, ...Object.fromEntries(AMOUNTS.map((type) => [type, Math.round(amounts[type]! * rate)])) };
}
