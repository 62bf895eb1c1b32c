import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { heroAt } from '#client/rules/battle/lineup';
import { battleTeam, creepContender, type Contender } from '#client/rules/battle/team';
import { chosen, type Random } from '#client/rules/random';
import { CAST_SLOTS, destinySkills, summonerContender } from '#client/rules/summoner';
import { CREEPS } from '#content/tables/creeps/roster';
import { heroCode } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';

const LEVEL = 120;
const WOUNDED = 5;
/** A match for heroes of that level. */
const CREEP_LEVEL = 80;
export const MAX_ROUND = 15;
/** Skills below belong to the player's taps and the like. */
export const FIRST_OF_FIGHTERS = 1_000_000;

export type RandomTeam = Record<number, Contender>;

/** All heroes, enemies and bosses. What only runes, toys and the like teach is handed out among the heroes. */
export function everybody(): Contender[] {
  const heroes = HEROES.map(({ family }) => heroAt(heroCode(family, 5), LEVEL));
  const creeps = CREEPS.map(({ code }) => creepContender(code, CREEP_LEVEL));
  const known = new Set([...[...heroes, ...creeps].flatMap(({ skillIds }) => skillIds), ...destinySkills(Infinity)].map(skillOf));
  const taught = new Map(SkillBaseLO.store.getValues().filter(({ id }) => id > FIRST_OF_FIGHTERS && !known.has(skillOf(id)))
    .map(({ id }) => [skillOf(id), id]));
  const lessons = [...taught.values()];
  return [...heroes.map((hero, place) => ({
    ...hero,
    skillIds: [...hero.skillIds, ...lessons.filter((_, index) => index % heroes.length === place)],
  })), ...creeps];
}

/** A skill whatever its level. */
export function skillOf(id: number): number {
  return Math.floor(id / 10);
}

/** One of them comes with half of his life, as from an earlier fight. */
export function randomTeam(contenders: readonly Contender[], random: Random): RandomTeam {
  const team = [1, 2, 3, 4, 5].map((place) => [place, chosen(contenders, random)] as const);
  return Object.fromEntries(team.map(([place, contender]) => [place, place === WOUNDED ? wounded(contender) : contender]));
}

const wounded = (contender: Contender): Contender => ({ ...contender, startLife: Math.floor(contender.attributes[Attr.Life]! / 200) });

/** Each knows some of the skills. */
function summonerAt(seed: number): Contender | null {
  const skills = destinySkills(Infinity);
  const battleSkills = Array.from({ length: CAST_SLOTS }, (_, index) => skills[(seed + index) % skills.length]!);
  return summonerContender({ level: LEVEL, sectionLevel: 5, destiny: 30, dermaCode: 0, battleSkills });
}

/** Not fought yet. */
export function newBattle(attack: RandomTeam, defence: RandomTeam, seed = 1): BattleVo {
  const battle = Object.assign(new BattleVo(), { uuid: `battle ${seed}`, seed, maxRound: MAX_ROUND });
  battle.teams.add(battleTeam(1, attack, summonerAt(seed))).add(battleTeam(2, defence, summonerAt(seed + 1)));
  return battle;
}

export function battleOf(attack: RandomTeam, defence: RandomTeam, seed = 1): BattleVo {
  const battle = newBattle(attack, defence, seed);
  fight(battle);
  return battle;
}
