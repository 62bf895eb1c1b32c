/*
 * Plants one mistake at a time among the game's real tables and expects the checks to report
 * exactly that one. So the tests also fail when the real tables have a problem of their own, or
 * when a planted row breaks a second rule by accident. The comparison of creatures is tested
 * apart, with a list of its own, because it doesn't read the content.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HeroUpgradeCostsLO } from '#client/config/lo/HeroUpgradeCostsLO';
import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { TouchGoldHandRewardsLO } from '#client/config/lo/TouchGoldHandRewardsLO';
import { TowerLO } from '#client/config/lo/TowerLO';
import { HERO } from '#content/tables/curves';
import { tables } from '#content/tables/index';
import { ITEM } from '#content/tables/items/codes';
import { whole } from '#content/tables/look';
import { rowsOf, type TableRows } from '#content/tables/rows';
import { gold, item } from '#content/tables/values';
import { Content } from '#tools/content/check/Content';
import { doubles } from '#tools/content/check/pictures';
import { problems } from '#tools/content/check/problems';
import { expect, test } from 'vitest';

/**
 * An activity of which only the content matters here. It is passed as JSON text because the check
 * of activity rows parses that column.
 */
const activity = (content: unknown[]): TableRows =>
  rowsOf(ActivityLO, [{ code: 999, dates: null, editions: null, grows: 0, productName: '', earns: null, content: JSON.stringify(content) }]);

/**
 * Each row may break one rule only. The wave has level 3, which must exist, so that its creep
 * alone is unknown; the destiny has id 61, which must follow the last real id, or a gap would be
 * reported too. That case also holds only as long as none of the ways to get a tower key is
 * hosted.
 */
const mistakes: [mistake: string, rows: TableRows, found: string][] = [
  [
    'a wave whose enemy does not exist',
    rowsOf(HangUpCreepLO, [{ code: 1, battleRound: 9, creeps: [[1, 42000099, 3]] }]),
    'HangUpCreepLO 1, creeps: no CreepLO 42000099',
  ],
  ['a price of 0', rowsOf(PublicBuyCostLO, [{ type: 1, times: 1, costs: [gold(0)] }]), 'PublicBuyCostLO 1, costs: 0 of [1, 2]'],
  [
    'a cost that nobody can own',
    rowsOf(PublicBuyCostLO, [{ type: 1, times: 1, costs: [item(7, 1)] }]),
    'PublicBuyCostLO 1, costs: nothing has type 3 and code 7',
  ],
  [
    'a step that costs what nobody can get yet',
    rowsOf(SummonerDestinyLO, [{ id: 61, desSkill: null, baseAttr: [], icon: 'broadsword', costs: [item(ITEM.towerKey, 1)] }]),
    'SummonerDestinyLO 61 costs 塔楼钥匙, which no feature gives yet',
  ],
  [
    'a row that replaces another',
    rowsOf(TouchGoldHandRewardsLO, [91, 91].map((id) => ({ id, critTimes: 2, weight: 1 }))),
    'TouchGoldHandRewardsLO: two rows for 91',
  ],
  [
    'a gift of an activity whose number and limit have changed places',
    activity([[1, [], 2, '小'], [1, [], 3, '大']]),
    'ActivityLO 999, content: [1,[],3,"大"] isn\'t numbered upwards',
  ],
  [
    'a gift whose reward and price have changed places',
    activity([[1, [item(ITEM.quickIncome, 1)], [gold(9)], 1, '小'], [2, [gold(9)], [item(ITEM.toyToken, 1)], 2, '大']]),
    `ActivityLO 999, content: [2,[[1,2,9]],[[3,${ITEM.toyToken},1]],2,"大"] gives what others cost`,
  ],
  [
    'a gap in levels',
    rowsOf(HeroUpgradeCostsLO, [{ level: HERO.sections * HERO.levelsOfSection + 1, costs: [gold(1)] }]),
    'HeroUpgradeCostsLO: level 401 where 400 should be',
  ],
  [
    'a picture that was never drawn',
    rowsOf(TowerLO, [{ id: 1, place: [], fightCapacity: 1, details: 'skill_yodelling_red' }]),
    'TowerLO 1, details: there is no picture for skill_yodelling_red',
  ],
];

test.each(mistakes)('finds %s, and nothing else', (_, rows, found) => {
  // Content appends rows of a table it already has, so the planted ones come last. That is how
  // level 401 meets a real last level of 399 and leaves out 400.
  expect([...problems(new Content([...tables, rows]))]).toEqual([found]);
});

test('finds two creatures with one picture', () => {
  const fox = { name: '赤尾', look: whole('fox', '#fff') };
  // The copy keeps the fox's look and changes the name, since creatures are compared by their head
  // and not by their name.
  expect([...doubles([fox, { ...fox, name: '假赤尾' }])]).toEqual(['赤尾 and 假赤尾 have the same picture, fox']);
});
