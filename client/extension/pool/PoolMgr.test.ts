/*
 * Checks that the pool takes an object back once, even when giving it back leads to a second call
 * from inside `recover`.
 */
import { PoolMgr } from '#client/extension/pool/PoolMgr';
import { expect, test } from 'vitest';

class Player {
  made = 0;
  path = '';
  init(): void {
    this.made++;
  }
  impl(): void {
    this.path = 'ready';
  }
  recover(): void {
    this.path = '';
    // Stopping tells the owner, who gives the player back as well.
    PoolMgr.Ins.recover(this);
  }
}

test('an object given back twice has one next user', () => {
  const first = PoolMgr.Ins.impl(Player);
  expect([first.made, first.path]).toEqual([1, 'ready']);
  PoolMgr.Ins.recover(first);
  PoolMgr.Ins.recover(first);
  const next = [PoolMgr.Ins.impl(Player), PoolMgr.Ins.impl(Player)];
  expect(next[0]).toBe(first);
  expect(next[1]).not.toBe(first);
  expect(next[0]!.made).toBe(1);
});
