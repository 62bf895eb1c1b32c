import { CanyonLO } from '#client/config/lo/CanyonLO';
import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { EntranceTipColor } from '#client/module/entrance/EntranceConfigInterface';
import { MIDNIGHT, untilEndOf } from '#client/module/entrance/openingPeriods';
import { offeredModes, PveEntranceConfig } from '#client/module/entrance/PveEntranceConfig';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { leaveOut, standIn } from '#tests/standIn';
import { stopClock } from '#tests/time';
import { beforeEach, expect, test, vi } from 'vitest';

const HOUR = 3600;
const DAY = 24 * HOUR;
const at = (day: string): void => stopClock(`${day}T12:00:00+08:00`);
const told = (module: Module) => PveEntranceConfig.ENTRANCE_CONFIG[module]!.getOpenInfo();
const openOn = (days: number[]): void =>
  void vi.spyOn(EntranceTimeLO, 'get').mockReturnValue({ timeConfig: JSON.stringify([[[10, 0, 0], [22, 0, 0], days]]) } as EntranceTimeLO);

const VIEWS = ['DailyFortressMainView', 'TrialBossMainView', 'ChampionView'];

beforeEach(() => {
  leaveOut('CanyonModule', 'ChampionModule', 'RankModule');
  vi.spyOn(UnlockLO, 'get').mockReturnValue(null);
  vi.spyOn(CanyonLO.store, 'length', 'get').mockReturnValue(30);
  return () => vi.restoreAllMocks();
});

test('the canyon rests on Sunday, and says until when', () => {
  at('2024-03-10');
  expect(told(Module.Canyon)).toMatchObject({
    isOpen: false,
    isForceOpen: true,
    nextStageDtPR: '距离开启还剩：',
    nextStageDt: 12 * HOUR,
    tip2: '周一~周六开启',
  });
});

test('from Monday on it names the stage, never one past the last', () => {
  at('2024-03-04');
  expect(told(Module.Canyon)).toMatchObject({ isOpen: true, tip1: '当前第1关' });
  standIn('CanyonModule', class {
    static Ins = { stageInfo: { stageId: 31 } };
  });
  expect(told(Module.Canyon).tip1).toBe('当前第30关');
});

test('a season ends on its last day; after that hour there is nothing to count', () => {
  openOn([1, 2, 3, 4, 5]);
  at('2024-03-04');
  expect(told(Module.SeasonArena)).toMatchObject({ nextStageDt: 4 * DAY + 10 * HOUR, tip2: '未上榜', tip2Color: EntranceTipColor.White });
});

test.each([
  ['2024-03-06', [3], { isOpen: true, tips2Dt: 12 * HOUR }],
  ['2024-03-09', [3], { isOpen: false, tips2Dt: 12 * HOUR + 3 * DAY }],
  ['2024-03-05', [1, 2, 7], { isOpen: true, tips2Dt: 12 * HOUR + 5 * DAY }],
  ['2024-03-05', [], { isOpen: false, tips2Dt: 12 * HOUR + 5 * DAY }],
])('on %s a maze that opens on the days %j tells %j', (day, days, expected) => {
  openOn(days);
  at(day);
  expect(told(Module.AbyssMaze)).toMatchObject(expected);
});

test.each([['2024-03-04T00:00:00+08:00', 7 * DAY], ['2024-03-10T23:59:00+08:00', 60]])('at %s a week has %i seconds left', (moment, left) => {
  stopClock(moment);
  expect(untilEndOf({ end: MIDNIGHT, days: [7] })).toBe(left);
});

test('who has a rank reads it, and the tower names the last floor', () => {
  standIn('ChampionModule', class {
    static Ins = { championInfo: { id: 1 } };
  });
  standIn('RankModule', class {
    static Ins = { getLocalRankList: () => ({ selfRank: { rank: 7 } }) };
  });
  expect(told(Module.Champion)).toMatchObject({ tip1: '当前已通关：第0层', tip2: '排名：7', tip2Color: EntranceTipColor.Green });
});

test('only modes with a screen are offered, the most important first', () => {
  const offered = () => offeredModes().map(({ playName }) => playName).filter((name) => ['荣耀之塔', '怪兽入侵', '远古遗迹'].includes(name));
  leaveOut(...VIEWS);
  expect(offered()).toEqual([]);
  for (const view of VIEWS) standIn(view);
  expect(offered()).toEqual(['荣耀之塔', '怪兽入侵', '远古遗迹']);
});
