import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActView340Item } from '#client/module/activity/events/cans/ActView340Item';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CansData } from '#client/rules/events/cans';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const CODE = Activity.NanGuaDeng;

async function comeToTheStall() {
  const game = await play({ account: 'late game' });
  await game.host.control.run('activity', { code: CODE, begins: 0, lasts: 600_000 });
  await game.tap('gp_start');
  const change = <T>(step: () => T): T => game.host.gameServer.game.change(step);
  change(() => grant(game.player, [item(ITEM.ball, 40)]));
  await game.reload();
  await game.tap('gp_start');
  const open = async () => {
    openView('ActEntranceView', UILayerType.View, { entrance: 7, activityCode: CODE });
    await game.pass(5);
    return game.view('ActEntranceView');
  };
  return { game, open, kept: () => change(() => runOf(game.player, CODE)!.data) as CansData, balls: () => itemsOf(game.player)[ITEM.ball] ?? 0 };
}

test('a ball opens one can, one tap the others; then the next shelf slides into the place of the old one', async () => {
  const { game, open, kept, balls } = await comeToTheStall();
  const stall = await open();
  const [can] = stall.node.find('gp_cans')!.getComponentsInChildren(ActView340Item);
  game.touch(can!.node.middle);
  await game.pass(2);
  expect([can!.data.isOpen, Object.keys(kept().opened), balls(), stall.label('lb_opened')]).toEqual([true, ['0'], 39, '已敲开 1/14']);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  await stall.tap('btn_all');
  await game.pass(4);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([Object.keys(kept().opened).length, balls(), stall.shows('btn_all')]).toEqual([14, 26, false]);
  await stall.tap('btn_next');
  // A second of it has passed.
  await game.pass(2.2);
  expect([stall.shows('btn_help'), stall.shows('btn_all')]).toEqual([false, false]);
  await game.pass(0.2);
  expect([stall.label('lb_layer'), stall.label('lb_opened'), can!.data]).toEqual(['长春园', '已敲开 0/14', { layer: 2, isOpen: false }]);
});

test('who leaves while the shelves move finds the next one in its place', async () => {
  const { game, open, kept } = await comeToTheStall();
  const stall = await open();
  game.host.gameServer.game.random = () => 0;
  game.touch(stall.node.find('gp_cans')!.getComponentsInChildren(ActView340Item)[3]!.node.middle);
  await game.pass(2);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  // The best prize has fallen: one may go on with the other cans still shut.
  await stall.tap('btn_next');
  UIMgr.Ins.close('ActEntranceView');
  await game.pass(1);
  expect([(await open()).label('lb_layer'), kept().poollayerK]).toEqual(['长春园', 2]);
});
