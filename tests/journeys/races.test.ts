import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { Node } from '#engine/Node';
import { did } from '#host/game/deeds';
import { gain } from '#host/module/activity/races/course';
import { raceOf } from '#host/module/activity/races/races';
import { guildOf } from '#host/module/guild/guilds';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const { LimitTimeRanking: SPRINT, ResourceRanking: CARTS, NationalExchange: ENERGY } = Activity;
const DAY = 86_400;

/** Somebody who has got far, in the middle of a race. */
async function race(codes: number[], account: 'late game' | 'guild leader' = 'late game') {
  const game = await play({ account });
  for (const code of codes) await game.host.control.run('activity', { code, begins: -1.5 * DAY, lasts: 4 * DAY });
  await game.tap('gp_start');
  await game.pass(1);
  const notice = (): boolean => {
    const marked = new Node();
    NoticeMgr.Ins.addNoticeListener(NoticeType.makeActivityType(codes.at(-1)!), marked);
    return marked.children.some(({ active }) => active);
  };
  const enter = async () => {
    openView('ActEntranceView', UILayerType.View, { entrance: 2, activityCode: codes.at(-1)! });
    await game.pass(1);
  };
  return { game, notice, enter };
}

test('a tab that is tapped while the first list is on its way shows its own list in the end', async () => {
  const { game, notice, enter } = await race([SPRINT]);
  expect(notice()).toBe(true);
  await game.host.control.run('fail', { reply: 'GetCommonRankR_Ranking_S2C', mute: true });
  await enter();
  const page = game.view('ActEntranceView');
  await page.tap('宝箱排行');
  await game.pass(6);
  expect([page.label('_lb_title'), page.label('_lb_desc')]).toEqual(['宝箱冲榜', '宝箱积分达到2000可参与冲榜']);
  expect(page.items('list_ranks')[0]!.label('valueTxt')).toMatch(/^\d+分$/);
  await page.tap('招募排行');
  expect([page.label('_lb_title'), page.label('_lb_desc')]).toEqual(['招募冲榜', '招募达到50次数可参与冲榜']);

  expect(notice()).toBe(false);
  await game.host.control.run('clock', { days: 1 });
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  expect(notice()).toBe(false);
});

test('energy lights the red point until it is used; each visit asks once how things stand', async () => {
  const { game, notice, enter } = await race([ENERGY, CARTS]);
  expect(notice()).toBe(false);
  game.host.gameServer.game.change(() => did(game.player, Deed.HangUpSystemPassSection));
  await game.pass(1);
  expect(notice()).toBe(true);
  const ask = vi.spyOn(ActivityProxy.Ins, 'GetCommonActivityInfoRequest');
  await enter();
  UIMgr.Ins.close('ActEntranceView');
  await enter();
  const page = game.view('ActEntranceView');
  expect([ask.mock.calls.length, page.label('lb_rank'), page.label('lb_score')]).toEqual([2, '未上榜', '0里程']);
  await page.tap('btn_use');
  await game.view('Actview88UseView').tap('btn_buy');
  await game.pass(1);
  expect([notice(), page.label('lb_score'), page.label('lb_rank')]).toEqual([false, '10里程', expect.stringMatching(/^第\d+名$/)]);
  expect(ask).toHaveBeenCalledTimes(2);

  // Its exchange closes before the race ends.
  await game.host.control.run('activity', { code: ENERGY, begins: null });
  await enter();
  expect(game.view('ActEntranceView').shows('lb_rank')).toBe(true);
});

test('what others win for the guild counts on a screen that is open', async () => {
  const { game, enter } = await race([ENERGY, CARTS], 'guild leader');
  await enter();
  const honour = () => Number(/(\d+)荣耀/.exec(game.view('ActEntranceView').label('lb_guild'))![1]);
  const before = honour();
  const [, mate] = guildOf(game.player)!.members;
  game.host.gameServer.game.change(() => gain(mate!, raceOf(CARTS, Ranking.RankingTypeActivity23Player), 5000));
  await game.pass(21);
  expect(honour()).toBeGreaterThanOrEqual(before + 5000);
});
