import { GameMgr } from '#client/core/manager/GameMgr';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerInfoDefine } from '#client/proxy/define/PlayerInfoDefine';
import { FrameInfoP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { assets } from '#engine/assets/assets';
import { GameServer } from '#host/game/GameServer';
import { hostParts, stateFolder } from '#tests/hostParts';
import { inMemory } from '#tests/inMemory';
import { play } from '#tests/play';
import { expect, test, vi } from 'vitest';

const reward = (num: number) => ({ clientReward: { items: [{ type: 3, code: 30001001, num }], heros: [] } });

test('what the server pushes while the game is being entered waits for the home screen, in order', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('fail', { reply: 'GetCommonInfoR_LoginGame_S2C', mute: true });
  await game.tap('gp_start');
  const arrivals: unknown[] = [];
  const { id, name, record, def } = PlayerInfoDefine.byRecord(FrameInfoP_PlayerInfo_S2C)!;
  SocketMgr.Ins.register(PlayerInfoDefine.module, id, name, record, def,
    ({ frames, isDelay }: FrameInfoP_PlayerInfo_S2C) => arrivals.push([...frames, isDelay && UIMgr.Ins.isOpen('PowerSavePanel')]));
  for (const num of [1, 2]) {
    await game.host.control.run('push', { account: 'ann', message: 'FrameInfoP_PlayerInfo_S2C', values: { frames: [`${num}`] } });
    await game.host.control.run('push', { account: 'ann', message: 'redeemRewardP_PlayerInfo_S2C', values: reward(num) });
  }
  await game.pass(1);
  expect([arrivals, game.shows('CommonRewardView')]).toEqual([[], false]);

  // The unanswered question is asked again.
  await game.pass(5);
  expect(arrivals).toEqual([['1', true], ['2', true]]);
  expect(game.view('CommonRewardView').shows('x3')).toBe(true);
});

test('a lost connection is found again by itself; a lost host is, when the player comes back or says so', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  // What the player sees now can't come from there any more.
  const files = vi.spyOn(assets.source!, 'json').mockRejectedValue(new Error('offline'));
  await game.host.control.run('drop', { account: 'ann' });
  await game.pass(1);
  expect(SocketMgr.Ins.isConnecting()).toBe(true);
  expect(game.shows('net_recontect')).toBe(false);

  const { transport } = SocketMgr.Ins;
  SocketMgr.Ins.transport = (_address, { close }) => (queueMicrotask(close), { send: () => {}, close: () => {} });
  await game.host.control.run('drop', { account: 'ann' });
  await game.pass(0.5);
  expect(game.shows('tipNode')).toBe(true);
  await game.pass(3);
  expect(game.shows('网络连接失败，请确认您的网络环境良好后再重新连接')).toBe(true);
  SocketMgr.Ins.transport = transport;
  files.mockRestore();
  await game.leave(299.999);
  expect(game.shows('net_recontect')).toBe(false);
  expect(SocketMgr.Ins.isConnecting()).toBe(true);
});

test.each([
  [299.999, false],
  [300, true],
])('after %f s away the connection begins anew: %s; the player plays on in any case', async (seconds, isNew) => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const close = vi.spyOn(SocketMgr.Ins, 'close');
  await game.leave(seconds);
  expect(game.shows('网络连接失败，请确认您的网络环境良好后再重新连接')).toBe(false);
  expect([close.mock.calls.length, CommonModule.Ins.loseFocusDt]).toEqual([isNew ? 1 : 0, 0]);
  expect(game.shows('net_recontect')).toBe(false);
  expect(SocketMgr.Ins.isConnecting()).toBe(true);
});

test('a killed host is entered anew with the same player; a new day refreshes the modules once', async () => {
  const folder = stateFolder();
  const game = await play({ account: 'new', parts: hostParts(folder) });
  await game.tap('gp_start');
  await game.host.control.run('state', { account: 'ann', set: { name: '小队长' } });
  await game.host.control.run('fail', { reply: 'GetPlayerInfoR_PlayerInfo_S2C', mute: true });
  PlayerInfoProxy.Ins.GetPlayerInfoRequest();
  await game.pass(0.1);
  const parts = hostParts(folder);
  SocketMgr.Ins.transport = inMemory(new GameServer(parts));
  SocketMgr.Ins.testClose();
  await game.pass(2);
  expect(game.messages.at(-1)).toBe('网络中断，刚才的操作可能没有完成');
  expect(game.view('HangUpView').shows('小队长')).toBe(true);

  const refreshed = vi.spyOn(ModuleMgr.Ins, 'updateData');
  await parts.control.run('clock', { days: 1 });
  await game.pass(0.1);
  expect(refreshed).toHaveBeenCalledOnce();
  expect(GameMgr.Ins._inGame).toBe(true);
});
