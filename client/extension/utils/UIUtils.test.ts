import { BlackEffect } from '#client/extension/display/BlackEffect';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { Screen } from '#tests/Screen';
import { expect, test } from 'vitest';

test('a node is darkened, more or less, and clears up again', () => {
  const node = new Screen().node();
  UIUtils.setBlack(node, false);
  expect(node.components).toHaveLength(0);
  UIUtils.setBlack(node, true);
  expect(node.view.tint).toBe(0x999999);
  UIUtils.setBlack(node, true, 1.5);
  expect([node.view.tint, node.getComponent(BlackEffect)!.blackFactor]).toEqual([0, 1]);
  UIUtils.setBlack(node, false, 0.7);
  expect(node.view.tint).toBe(0xffffff);
  node.active = false;
  UIUtils.setBlack(node, true);
  UIUtils.setBlack(node, false);
  node.active = true;
  expect(node.view.tint).toBe(0xffffff);
});

test('a shaken node ends where it was when the shaking began', () => {
  const screen = new Screen();
  const node = screen.node();
  let moved = 0;
  let ended = false;
  const shaking = UIUtils.shake(node, 0.5, 20, 4, 2).call(() => {
    ended = true;
  });
  node.setPosition(30, -40);
  shaking.start();
  for (let frame = 0; frame < 29; frame++) {
    screen.world.step(1 / 60);
    moved = Math.max(moved, Math.abs(node.x - 30));
  }
  expect(moved).toBeGreaterThan(10);
  expect(moved).toBeLessThan(20);
  screen.world.step(0.1);
  expect([node.x, node.y, ended]).toEqual([30, -40, true]);
});
