import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { creepContender } from '#client/rules/battle/team';
import { FRIENDS } from '#content/tables/campaign/sections';
import { HERO } from '#content/tables/curves';
import { heroCode } from '#content/tables/heroes/codes';
import type { Content } from '#tools/content/check/Content';
import { campaignLife, type Moment } from '#tools/content/economy';
import { loadContent } from '#tools/content/load';
import { playMatch, type Score, type Team } from '#tools/fight/match';
import { arranged, heroAt } from '#client/rules/battle/lineup';

const TEAM_SIZE = 5;
/** Draws bring second heroes; without equipment, toys, runes and taps this is all that a lazy player has besides levels. */
const SECTIONS_OF_A_STAR = 25;
const TRIES = 8;
/** The home screen fights a lost wave again and again. */
const ENOUGH_WINS = 2;

/** What somebody who only fights the campaign lives through up to this section. */
export function lazyLife(content: Content, lastSection: number): Moment[] {
  loadContent();
  const wins = (section: number, level: number): boolean => scores(section, level).every(({ attack }) => attack >= ENOUGH_WINS);
  return campaignLife(content, lastSection, wins);
}

/** Every n-th section, and those for which he was too weak at first: battles won and rounds they took, wave by wave. */
export function drawTrials(content: Content, every: number): string {
  return lazyLife(content, content.rows(HangUpLO).length)
    .filter(({ section, waited }) => section % every === 0 || waited > 0)
    .map(({ section, hours, waited, level }) => {
      const waves = scores(section, level).map(({ attack, rounds }) =>
        `${Math.round((attack / TRIES) * 100)} % in ${(rounds / TRIES).toFixed(1)}`.padStart(14));
      const wait = waited ? `, waited ${waited.toFixed(2)} h` : '';
      return `${`section ${section}, level ${level}, after ${hours.toFixed(1)} h${wait}:`.padEnd(56)}${waves.join('')}`;
    })
    .join('\n');
}

function scores(section: number, level: number): Score[] {
  const team = lazyTeam(section, level);
  // In the first section the player fights alone, by tapping.
  if (!Object.keys(team).length) return [];
  return HangUpLO.get(section)!.round!.map((code) => {
    const { creeps, battleRound } = HangUpCreepLO.get(code)!;
    const wave = Object.fromEntries(creeps.map(([place, creep, creepLevel]) => [place, creepContender(creep, creepLevel)]));
    return playMatch(team, wave, { times: TRIES, seed: section, maxRound: battleRound });
  });
}

/** The best five of those who have joined on the way. */
function lazyTeam(section: number, level: number): Team {
  const star = Math.min(1 + Math.floor(section / SECTIONS_OF_A_STAR), HERO.stars);
  const joined = Object.entries(FRIENDS).filter(([after]) => Number(after) < section).flatMap(([, families]) => families);
  const heroes = joined.map((family) => HeroLO.get(heroCode(family, star))!);
  const best = heroes.sort((a, b) => b.color - a.color).slice(0, TEAM_SIZE);
  return arranged(best.map(({ code }) => heroAt(code, level)));
}
