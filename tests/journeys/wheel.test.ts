/*
 * Plays the wheel event from the player's side while the test decides on the host what is drawn. A
 * shared helper stocks the player, starts the event with twelve cells and opens its screen. The
 * first test then runs through the twelve cells and compares the runner, the light and the prize;
 * the second lets the event end during a run and checks the order of prize and farewell.
 */
import { GameSprite } from '#client/extension/display/GameSprite';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { LuckyTableItemPos_runWay } from '#client/module/activity/events/wheel/LuckyTableItemPos';
import { LuckyTableView } from '#client/module/activity/events/wheel/LuckyTableView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { WheelCell, WheelConfig } from '#client/rules/events/wheel';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const CODE = Activity.Turntable;

/** Twelve cells with as many soaps as their number says. */
async function open(lasts: number) {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  // Booked on the host behind the client's back; the reload that follows makes the client start
  // with the new stock. Twenty are enough for the twelve runs of the first test.
  game.host.gameServer.game.change(() => grant(game.player, [item(ITEM.match, 20)]));
  await game.reload();
  await game.tap('gp_start');
  const cells = Array.from({ length: 12 }, (_, index): WheelCell => [index + 1, 1, [item(ITEM.soap, index + 1)]]);
  await game.host.control.run('activity', { code: CODE, begins: 0, lasts, content: [item(ITEM.match, 1), cells] satisfies WheelConfig });
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(CODE);
  await game.pass(1);
  return game;
}

test('the runner waits at the eleventh cell, and stops before the one that was drawn, whichever it is', async () => {
  const game = await open(600_000);
  const { game: town } = game.host.gameServer;
  const screen = UIMgr.Ins.getView(LuckyTableView)!;
  // The source of a lit arrow ends in 2. Adding one to the index gives the number of the cell, as
  // the cells count from 1.
  const lit = () => screen._arrowNodes.flatMap((node, index) => (node.getComponent(GameSprite)!.source.endsWith('2') ? [index + 1] : []));
  const place = () => [screen._car.x, screen._car.y].map((value) => Math.round(value * 100) / 100);
  expect([place(), lit(), screen._blockNode.active]).toEqual([[-150, 31.33], [11], false]);
  const soaps = () => itemsOf(game.player)[ITEM.soap] ?? 0;
  for (let cell = 1; cell <= 12; cell++) {
    const before = soaps();
    // Aims at the middle of the cell's twelfth, far from the borders: cell 1 gets 0.5 / 12, about
    // 0.042, and cell 12 gets 11.5 / 12, about 0.958.
    town.random = () => (cell - 0.5) / 12;
    await game.tap('btn_run');
    // Who has seen it run once needn't wait.
    await (cell === 1 ? game.pass(5) : game.tap('_blockNode'));
    const [x, y] = LuckyTableItemPos_runWay[cell]!;
    expect([cell, ...place(), lit(), soaps() - before]).toEqual([cell, x, Math.round(y * 100) / 100, [cell], cell]);
    expect(game.shows('恭喜获得')).toBe(true);
    // Closed so that the words looked for in the next round come from a new prize, not from this
    // one.
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
  }
});

test('whose runner is on its way as the event ends gets his prize, and then reads that it is over', async () => {
  // Two of the five seconds are gone once `open` returns, so the end falls into the wait after the
  // tap.
  const game = await open(5);
  await game.tap('btn_run');
  await game.pass(5);
  expect([ActivityModule.Ins.isOpen(CODE), game.shows('恭喜获得'), game.messages.includes('活动已结束')]).toEqual([false, true, false]);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1.5);
  expect([game.messages.includes('活动已结束'), UIMgr.Ins.isOpen(LuckyTableView)]).toEqual([true, false]);
});
