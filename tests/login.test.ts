/*
 * Follows one player through his first login and his second. Refusing the agreement shows a hint
 * and opens no connection; after the reload the agreement is not asked for again.
 */
import { expect, test } from 'vitest';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { ServerHealth } from '#client/proxy/proto/HttpProto';
import { play, type PlayOptions } from '#tests/play';

test('a new player agrees and is in the game; the next time he starts it himself', async () => {
  const game = await play();
  expect(AgentMgr.Ins.account).toMatch(/^\d{13}$/);
  await game.tap('拒绝');
  expect(game.shows('同意用户协议与隐私政策后才能进入游戏')).toBe(true);
  expect(SocketMgr.Ins.isConnecting()).toBe(false);
  await game.tap('同意');
  // Kept to prove after the reload that the same player comes back, not a new one.
  const name = game.view('HangUpView').label('playerName');

  await game.reload();
  expect(game.shows('登录成功，欢迎回来')).toBe(true);
  expect(game.shows('用户协议与隐私政策')).toBe(false);
  await game.tap('gp_start');
  expect(game.view('HangUpView').label('playerName')).toBe(name);
});
