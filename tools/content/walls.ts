import { ConstLO } from '#client/config/ConstLO';
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { creepContender, type Contender } from '#client/rules/battle/team';
import { HABITATS, type Habitat } from '#content/tables/creeps/roster';
import { at, CAMPAIGN, TENANTS_POWER } from '#content/tables/curves';
import { lineup } from '#content/tables/modes/lineup';
import { loadContent } from '#tools/content/load';
import { playMatch, type Team } from '#tools/fight/match';
import type { Page } from '#tools/week/Diary';
import { KINDS } from '#tools/week/kinds';
import { live } from '#tools/week/live';

/** Everybody meets an enemy with other friends: the middle one of these players counts. */
const PLAYERS = ['twice', 'hour', 'watches'];
const DAYS = 14;
const TRIES = 10;
const GROWING = [Attr.Atk, Attr.Life, Attr.Defence];
/** How closely the strength is found out: each step halves the error. */
const STEPS = 8;
/** Of the enemies where nobody taps, and how many of ten fights one wins who is strong enough. */
const [LEVELS, PROMISED] = [[60, 110, 160, 210], 8];

/**
 * How strong teams of players have to be for the middle of each chapter, beside what its sections say, and how much
 * stronger than that for its boss.
 */
export function drawWalls(): string {
  loadContent();
  const diaries = PLAYERS.map((kind) => live(KINDS[kind]!, DAYS, 1).pages);
  const lines = HABITATS.map(({ chapter, boss }) => {
    const last = chapter * CAMPAIGN.sectionsOfChapter;
    const [middle, wall] = [last - Math.ceil(CAMPAIGN.sectionsOfChapter / 2), last].map((section) => shareNeeded(diaries, section)) as [number, number];
    return `${String(last).padStart(4)} ${middle.toFixed(2)} ${(wall / middle).toFixed(2)} ${'▪'.repeat(Math.round(middle * 20))} ${boss.name}`;
  });
  return ['   to  way boss', ...lines].join('\n');
}

/**
 * The same for the enemies of each chapter where nobody taps, ordinary ones and the boss with his followers: beside what
 * their level says. If all are a little below 1, what fights ask for is true.
 */
export function drawTenants(): string {
  loadContent();
  const pages = PLAYERS.flatMap((kind) => live(KINDS[kind]!, DAYS, 1).pages);
  const shareOf = (habitat: Habitat, withBoss: boolean): number => average(LEVELS.map((level) => {
    const enemies = lineup(habitat, level, withBoss).map(([creep], index) => [index + 1, creepContender(creep, level)]);
    const asked = at(TENANTS_POWER, level);
    const { team, power } = pages.reduce((best, page) => (Math.abs(page.power - asked) < Math.abs(best.power - asked) ? page : best));
    return (power * strengthAgainst(Object.fromEntries(enemies) as Team, team, PROMISED)) / asked;
  }));
  return ['all boss', ...HABITATS.map((habitat) => `${shareOf(habitat, false).toFixed(2)} ${shareOf(habitat, true).toFixed(2)} ${habitat.boss.name}`)].join(
    '\n',
  );
}

const average = (nums: readonly number[]): number => nums.reduce((sum, num) => sum + num, 0) / nums.length;

/** Of the fight power that a section asks for, for its hardest wave. */
function shareNeeded(diaries: readonly (readonly Page[])[], section: number): number {
  const { round, fightCapacity } = HangUpLO.get(section)!;
  return Math.max(...round!.map((wave) =>
    diaries.map((pages) => {
      const { team, power } = nearest(pages, section);
      const { creeps, battleRound } = HangUpCreepLO.get(wave)!;
      const enemies = Object.fromEntries(creeps.map(([place, creep, level]) => [place, creepContender(creep, level)]));
      return (power * strengthAgainst(enemies, team, TRIES / 2 + 1, battleRound)) / fightCapacity;
    }).sort((a, b) => a - b)[1]!
  ));
}

const nearest = (pages: readonly Page[], section: number): Page =>
  pages.reduce((best, page) => (Math.abs(page.section - section) < Math.abs(best.section - section) ? page : best));

/** As a multiple of what the team has, to win so many of ten fights. */
function strengthAgainst(enemies: Team, team: Team, wins: number, maxRound = ConstLO.number('BattleRound')): number {
  let [weak, strong] = [0.1, 10];
  for (let step = 0; step < STEPS; step++) {
    const between = Math.sqrt(weak * strong);
    const stronger = Object.fromEntries(Object.entries(team).map(([place, hero]) => [place, strengthened(hero, between)]));
    const { attack } = playMatch(stronger, enemies, { times: TRIES, seed: 1, maxRound });
    if (attack >= wins) strong = between;
    else weak = between;
  }
  return strong;
}

function strengthened(hero: Contender, rate: number): Contender {
  const grown = Object.fromEntries(GROWING.map((type) => [type, Math.round(hero.attributes[type]! * rate)]));
  return { ...hero, attributes: { ...hero.attributes, ...grown } };
}
