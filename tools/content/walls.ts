import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { creepContender, type Contender } from '#client/rules/battle/team';
import { HABITATS } from '#content/tables/creeps/roster';
import { CAMPAIGN } from '#content/tables/curves';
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

/** Of the fight power that a section asks for, for its hardest wave. */
function shareNeeded(diaries: readonly (readonly Page[])[], section: number): number {
  const { round, fightCapacity } = HangUpLO.get(section)!;
  return Math.max(...round!.map((wave) =>
    diaries.map((pages) => {
      const { team, power } = nearest(pages, section);
      return (power * strengthAgainst(wave, team)) / fightCapacity;
    }).sort((a, b) => a - b)[1]!
  ));
}

const nearest = (pages: readonly Page[], section: number): Page =>
  pages.reduce((best, page) => (Math.abs(page.section - section) < Math.abs(best.section - section) ? page : best));

/** As a multiple of what the team has. */
function strengthAgainst(wave: number, team: Team): number {
  const { creeps, battleRound: maxRound } = HangUpCreepLO.get(wave)!;
  const enemies = Object.fromEntries(creeps.map(([place, creep, level]) => [place, creepContender(creep, level)]));
  let [weak, strong] = [0.1, 10];
  for (let step = 0; step < STEPS; step++) {
    const between = Math.sqrt(weak * strong);
    const stronger = Object.fromEntries(Object.entries(team).map(([place, hero]) => [place, strengthened(hero, between)]));
    const { attack } = playMatch(stronger, enemies, { times: TRIES, seed: 1, maxRound });
    if (attack > TRIES / 2) strong = between;
    else weak = between;
  }
  return strong;
}

function strengthened(hero: Contender, rate: number): Contender {
  const grown = Object.fromEntries(GROWING.map((type) => [type, Math.round(hero.attributes[type]! * rate)]));
  return { ...hero, attributes: { ...hero.attributes, ...grown } };
}
