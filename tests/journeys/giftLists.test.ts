import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import { FILM_SECONDS } from '#client/rules/advertisements';
import { runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import { payAtOnce } from '#tests/payAtOnce';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const DAY = 86_400;

/** The player looks at the page of an activity; money comes from the test. */
async function enter(entrance: number, activityCode: number, change: object = {}) {
  const game = await play({ account: 'late game', switches: { AdvFunction: 1 } });
  Object.assign(game.host.gameServer.game.parts, { testMode: false });
  await game.host.control.run('activity', { code: activityCode, ...change });
  payAtOnce(game);
  await game.tap('gp_start');
  openView('ActEntranceView', UILayerType.View, { entrance, activityCode });
  await game.pass(2);
  const page = () => game.view('ActEntranceView');
  const row = (title: string) => page().items('_list').find((each) => each.shows(title))!;
  const remember = (data: object) => game.host.gameServer.game.change(() => {
    const run = runOf(game.player, activityCode)!;
    Object.assign(run.data, data);
    tellActivity(run);
  });
  return { game, page, row, remember };
}

test('a gift that can be had 105 times counts up to 6, twice', async () => {
  const { game, row, remember } = await enter(1, 6, { content: [[3, 6003, [[1, 2, 60]], 105, 0, '常备礼包', null, 0]] });
  const count = () => ['lb_tip_cur', 'lb_tip_max'].map((label) => row('常备礼包').label(label));
  expect(count()).toEqual(['限购：0', '/6']);
  remember({ giftL: [{ code: 3, times: 99 }] });
  await game.pass(1);
  expect(count()).toEqual(['限购：0', '/6']);
  remember({ giftL: [{ code: 3, times: 104 }] });
  await game.pass(1);
  await row('常备礼包').tap('btn_operate');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([row('常备礼包').shows('receive_flag'), row('常备礼包').shows('btn_operate')]).toEqual([true, false]);
  expect(game.host.till!.order('ann', 1, 6003)).toBeNull();
});

test('without its goods a gift for money is neither sold nor given away', async () => {
  const { game, row } = await enter(1, 6, { content: [[3, 99_999, [[1, 2, 60]], 1, 0, '常备礼包', null, 0]] });
  expect(row('常备礼包').label('label')).toBe('领 取');
  await row('常备礼包').tap('btn_operate');
  expect([game.messages.at(-1), RechargeModule.Ins.purchaseInfo]).toEqual(['尚未获取信息，请稍后再试', null]);
});

test('a gift for an advertisement comes once, for one that was watched to its end', async () => {
  const { game, row } = await enter(1, 6);
  await row('广告小礼').tap('btn_operate');
  await game.pass(3);
  await game.view('AdFilmView').tap('btn_close');
  expect([game.messages.at(-1), row('广告小礼').label('lb_tip_cur')]).toEqual(['看完广告，才能获得奖励哦', '限购：0']);
  await row('广告小礼').tap('btn_operate');
  await game.pass(FILM_SECONDS + 1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([row('广告小礼').label('lb_tip_cur'), row('广告小礼').shows('receive_flag')]).toEqual(['限购：1', true]);
});

test('tasks in rounds count from where the last round has ended', async () => {
  const tasks = [100, 200].map((target, index) => [index + 1, [target], [[1, 2, 10]], 202, `招募${target}次`]);
  const { page, row, remember, game } = await enter(2, 10, { content: [2, tasks] });
  expect(['lb_tip_cur', 'lb_tip_max'].map((label) => row('招募100次').label(label))).toEqual(['0', '/100']);
  remember({ start: { 202: -130 }, taken: [1] });
  await game.pass(1);
  expect(['lb_tip_cur', 'lb_tip_max'].map((label) => row('招募200次').label(label))).toEqual(['30', '/100']);
  expect(page().shows('已完成轮次 : 1/2')).toBe(true);
});

test('a week card that is bought on the fourth day pays for the days before, too', async () => {
  const { page, row, game } = await enter(2, 31, { begins: -3.5 * DAY, lasts: 7 * DAY });
  const days = async () => {
    const said: string[] = [];
    for (const day of [1, 4, 5]) {
      await row(`第${day}天奖励`).tap();
      said.push(page().shows('btn_day') ? page().part('btn_day').label('label') : page().label('lb_state'));
    }
    return said;
  };
  expect(await days()).toEqual(['未购买', '未购买', '未开启']);
  await page().tap('_ColorBtn_buy');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect(await days()).toEqual(['领 取', '领 取', '未开启']);
});
