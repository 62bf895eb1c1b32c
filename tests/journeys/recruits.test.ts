import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const CODE = Activity.OverseasRecruit;

/** The player stands before the ship, which has taken so many already. */
async function board(tickets: number, taken: number) {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const change = <T>(step: () => T): T => game.host.gameServer.game.change(step);
  const draws = () => change(() => runOf(game.player, CODE)!.data) as { extractTimes: number };
  change(() => grant(game.player, [item(ITEM.shipTicket, tickets)]));
  change(() => (draws().extractTimes = taken));
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  openView('ActEntranceView', UILayerType.View, { entrance: 9, activityCode: CODE });
  await game.pass(1);
  return { game, draws, tickets: () => itemsOf(game.player)[ITEM.shipTicket] ?? 0 };
}

test('a ten-draw shows heroes first, and another one needs tickets that are there', async () => {
  const { game, draws, tickets } = await board(15, 0);
  const { game: town } = game.host.gameServer;
  // Of ten draws the last one brings a hero.
  let asked = 0;
  town.random = () => (asked++ === 18 ? 0.001 : 0.9);
  await game.tap('btn_10');
  await game.pass(3);
  expect([tickets(), draws().extractTimes, game.view('CommonRewardView').items('list')[0]!.shows('x3')]).toEqual([5, 10, false]);
  await game.tap('再开10次');
  expect([game.messages.at(-1), draws().extractTimes]).toEqual(['船票不足', 10]);
});

test('the ship takes no more than it has seats; who had the last one still sees it until he leaves the game', async () => {
  const { game, draws, tickets } = await board(20, 995);
  await game.tap('btn_10');
  expect([draws().extractTimes, tickets()]).toEqual([995, 20]);
  for (let draw = 0; draw < 5; draw++) {
    await game.tap('btn_1');
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
  }
  expect([draws().extractTimes, tickets(), ActivityModule.Ins.isOpen(CODE)]).toEqual([1000, 15, true]);
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  expect(ActivityModule.Ins.isOpen(CODE)).toBe(false);
});
