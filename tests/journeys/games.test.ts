import { beforeAll, expect, test } from 'vitest';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActRewardShowView } from '#client/module/activity/games/ActRewardShowView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { runOf } from '#host/module/activity/runs';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

async function enterEvent(code: number): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.host.control.run('activity', { code, begins: -60, lasts: 600_000 });
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(code);
  await game.pass(1);
  return game;
}

test('the dragon sets off where the player steers him, and his end shows what the host has booked', async () => {
  const game = await enterEvent(Activity.GluttonousSnake);
  const view = game.view('ActView354');
  await view.tap('奖励');
  const prizes = () => game.view('ActRewardShowView');
  const height = () => prizes().part('actRewardShowView').node.height;
  expect([prizes().shows('60分'), prizes().shows('未达成'), height()]).toEqual([true, true, 920]);
  await prizes().tap('img_back');
  UIMgr.Ins.open(ActRewardShowView, UILayerType.View, [{ leftString: '60分', rightString: '已领取', rewDataList: [], showGetNode: true }]);
  await game.pass(1);
  expect([prizes().shows('rightLb'), prizes().shows('getNode'), height()]).toEqual([false, true, 297]);
  await prizes().tap('img_back');

  await view.tap('开始');
  await game.drag('knob', 'btn_close');
  expect(view.shows('goSurvive')).toBe(false);
  // Straight on he comes to the rim of the square.
  await game.pass(12);
  const { score, times } = game.host.gameServer.game.change(() => runOf(game.player, Activity.GluttonousSnake)!.data);
  const end = game.view('ActView337EndView');
  expect([end.label('lb_score'), end.label('lb_left'), times]).toEqual([`${score}分`, '今天还剩2次', 1]);
  await end.tap('再来一局');
  expect([view.shows('goSurvive'), view.shows('game_info')]).toEqual([true, false]);
});
