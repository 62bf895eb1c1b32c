import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { passRows } from '#client/module/activity/passes/passState';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { did } from '#host/game/deeds';
import { lettersOf } from '#host/module/mail/letters';
import { payAtOnce } from '#tests/payAtOnce';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const CODE = Activity.ExperienceWarOrder;
const CONTENT = [123_001, 100, Array.from({ length: 10 }, (_, i) => [[[1, 2, i + 1]], [[1, 2, 100 * (i + 1)]]]), [[1, 1, 60]], 272];

async function enter() {
  const game = await play({ account: 'late game' });
  await game.host.control.run('activity', { code: CODE, begins: -60, lasts: 3600, content: CONTENT });
  payAtOnce(game);
  await game.tap('gp_start');
  const earn = async (points: number) => {
    game.host.gameServer.game.change(() => did(game.player, Deed.MixTask, points));
    await game.pass(1);
  };
  return { game, earn };
}

const states = () => passRows(CODE, () => {}).slice(0, 8).map(({ status, ext }) => [ext.status, status]);

test('a pass that is bought late opens every level reached, and pays each of them once', async () => {
  const { game, earn } = await enter();
  await earn(730);
  openView('ActEntranceView', UILayerType.View, { entrance: 2, activityCode: CODE });
  await game.pass(2);
  const page = game.view('ActEntranceView');
  expect([page.label('lb_level'), page.label('allProgressNum')]).toEqual(['7', '30/100']);
  expect(states()).toEqual([...Array(7).fill([Status.AVAILABLE, Status.UNAVAILABLE]), [Status.UNAVAILABLE, Status.UNAVAILABLE]]);
  await page.items('list_rewards')[1]!.tap('btn_get');
  expect(states()[6]).toEqual([Status.RECEIVED, Status.UNAVAILABLE]);
  UIMgr.Ins.close('CommonRewardView');
  await page.tap('btn_buy');
  await game.view('ActView123RewardView').tap('btn_buy');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect(states()).toEqual([...Array(7).fill([Status.RECEIVED, Status.AVAILABLE]), [Status.UNAVAILABLE, Status.UNAVAILABLE]]);
  // Two taps, or two devices.
  for (const _ of [1, 2]) ActivityModule.Ins.getCommonReward({ code: CODE, jsonArgs: '{}' });
  await game.pass(1);
  expect([states()[0], game.messages.at(-1)]).toEqual([[Status.RECEIVED, Status.RECEIVED], '当前无法进行该操作']);
});

test("what a season leaves unclaimed comes by mail; what came before it doesn't count", async () => {
  const { game, earn } = await enter();
  await earn(250);
  await game.host.control.run('activity', { code: CODE, begins: 0, lasts: 3600, content: CONTENT });
  await game.pass(1);
  const letters = lettersOf(game.player).all.filter(({ key, text }) => key === EMailType_Mail_Enum.EMailTypeHonorOrderRewards && !text);
  expect([letters.map(({ attachs }) => attachs), ActivityModule.Ins.getData(CODE)!.level]).toEqual([[[[1, 2, 3]]], 0]);
});

test('the honour pass calls as soon as a challenge is done', async () => {
  const { game } = await enter();
  const isCalling = () => NoticeMgr.Ins.isOn(NoticeType.makeActivityType(Activity.HonorOrder));
  const before = isCalling();
  const { subType, target } = ActivityTaskLO.store.find(({ activity }) => activity === Activity.HonorOrderTask)!;
  game.host.gameServer.game.change(() => did(game.player, subType, target[0]));
  await game.pass(1);
  expect([before, isCalling()]).toEqual([false, true]);
});
