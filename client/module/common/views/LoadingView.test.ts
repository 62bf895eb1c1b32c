/*
 * Follows the loading screen from its opening to its end in a started game, with time moved on by
 * hand.
 */
import { UIMgr } from '#client/extension/ui/UIMgr';
import { LoadingView } from '#client/module/common/views/LoadingView';
import { play } from '#tests/play';
import { expect, test } from 'vitest';

test('the bar runs ahead, waits for the end, and the screen leaves', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  UIMgr.Ins.open(LoadingView);
  await game.pass(0.1);
  const view = UIMgr.Ins.getView(LoadingView)!;
  expect(view.bar.rightMargin).toBeGreaterThan(0.9);
  expect(view.lb_tip.string).not.toBe('');
  // However long the wait, the bar stops short of the end: a margin of 0.15 remains until
  // `complete` is called.
  await game.pass(20);
  expect(view.bar.rightMargin).toBeCloseTo(0.15);
  view.complete();
  await game.pass(0.3);
  // The bar is full by now, yet the screen has to stay a moment longer.
  expect([view.progress.node.width, view.visible]).toEqual([540, true]);
  await game.pass(0.5);
  expect(view.visible).toBe(false);
});
