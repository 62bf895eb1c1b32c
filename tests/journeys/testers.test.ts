import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { GMModule } from '#client/module/gm/GMModule';
import { TestProxy } from '#client/module/gm/TestProxy';
import { ITEM } from '#content/tables/items/codes';
import { itemsOf } from '#host/game/booking';
import { launchScript } from '#host/launch';
import { play, type Game } from '#tests/play';
import { expect, test } from 'vitest';

const owned = ({ player }: Game) => itemsOf(player)[ITEM.heroSection] ?? 0;

test('testers get what they ask for by its name', async () => {
  const game = await play({ account: 'new', switches: { OpenGM: 1 } });
  await game.tap('gp_start');
  await game.tap('btn_gm');
  game.type('ed_what', '进阶奖');
  game.type('ed_num', '30');
  await game.pass(1);
  expect(game.label('lb_found')).toBe('进阶奖牌');
  await game.tap('发 放');
  expect([game.view('CommonRewardView').items('list').length, owned(game)]).toEqual([1, 30]);
  expect(GMModule.Ins.getCommandCache('AddRewards', 'rewards', 'num')).toBe('30');
});

test('players have no such tools, and the host refuses their commands', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  expect([GMModule.Ins.checkOpen(), game.shows('btn_gm')]).toEqual([false, false]);
  Object.assign(game.host.gameServer.game.parts, { testMode: false });
  const extra = JSON.stringify({ rewards: `[[3, ${ITEM.heroSection}, 10000]]` });
  TestProxy.Ins.MakeTestOperRequest({ cmd: 'AddRewards', extra });
  await game.pass(1);
  expect([owned(game), BagModule.Ins.getItemNumByID(ITEM.heroSection), game.messages.at(-1)]).toEqual([0, 0, '当前无法进行该操作']);
  const { settings } = game.host;
  expect([true, false].map((testMode) => launchScript('http://host', settings, testMode).includes('OpenGM'))).toEqual([true, false]);
});

test('the game centre hears how each advertisement ended', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchDone, { ad_position: 'FriendCanReward' });
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchFaild, { ad_position: 'HangupReward' });
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchFaild, null);
  await game.pass(1);
  const reports = game.host.requests.filter(({ query }) => query.get('action') === 'recordAdsApi').map(({ query }) => query);
  expect(reports.map((query) => [query.get('placement_id'), query.get('type'), query.get('server_id')])).toEqual([['steak', '1', '1'], ['offline', '0', '1']]);
});

test('the fifth quick touch of a hidden place opens or closes the menu of testers', async () => {
  const game = await play({ account: 'new', switches: { OpenGM: 1, OpenGM2: 1 } });
  await game.tap('gp_start');
  const place = game.part('NewNodeGM2').node.middle;
  const touch = async (times: number): Promise<boolean> => {
    for (let time = 0; time < times; time++) {
      game.touch(place);
      await game.pass(0.1);
    }
    const isOpen = UIMgr.Ins.isOpen('GMButton');
    await game.pass(1);
    return isOpen;
  };
  const isThere = UIMgr.Ins.isOpen('GMButton');
  expect([await touch(4), await touch(7)]).toEqual([isThere, !isThere]);
  expect(game.shows('重复战斗')).toBe(true);
});
