import { beforeAll, expect, test } from 'vitest';
import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { arranged, heroAt } from '#client/rules/battle/lineup';
import { heroCode } from '#content/tables/hero/codes';
import { loadContent } from '#tools/content/load';
import { playMatch } from '#tools/fight/match';

beforeAll(loadContent);

const FAMILIES = [1, 4, 5, 16, 22];
const TIMES = 200;
/** In percent: chance, and whatever becomes of the heroes. */
const TOLERANCE = 5;

const team = (...learned: number[]) => arranged(FAMILIES.map((family) => {
  const hero = heroAt(heroCode(family, 5), 120);
  return { ...hero, skillIds: [...hero.skillIds, ...learned] };
}));

test('whoever changes his suit for the next one fights no worse', () => {
  const wins = EquipSuitLO.store.getValues().map(({ skill }) =>
    (playMatch(team(skill), team(), { times: TIMES, seed: 7, maxRound: 30 }).attack / TIMES) * 100);
  wins.reduce((before, next) => {
    expect(next, wins.join(', ')).toBeGreaterThan(before - TOLERANCE);
    return next;
  }, 50 + TOLERANCE);
});
