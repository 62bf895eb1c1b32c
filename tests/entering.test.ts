import '#engine/headless';
import { expect, test, vi } from 'vitest';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GameMgr } from '#client/core/manager/GameMgr';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { Main } from '#client/Main';
import { LoginMgr, LoginMgrEventType } from '#client/module/login/LoginMgr';
import '#client/proxy/ProxyLauncher';
import type { GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { LoginGameProxy } from '#client/proxy/proxy/LoginGameProxy';
import { GameServer } from '#host/game/GameServer';
import { Node } from '#engine/Node';
import { hostParts, stateFolder } from '#tests/hostParts';
import { inMemory } from '#tests/inMemory';
import { localHost, wait } from '#tests/localGame';
import { standIn } from '#tests/standIn';

class PlayerModule extends Listener {
  static get Ins() { return single(this); }
  onRequestPlayerInfo(): void {}
  updateVipInfo(): void {}
}

/** Starts a client whose account has chosen its server. Answers with the names of the views that open. */
async function start(host: ReturnType<typeof localHost>): Promise<unknown[][]> {
  host.start();
  standIn('PlayerModule', PlayerModule);
  const opened: unknown[][] = [];
  for (const name of ['PowerSavePanel', 'NetRecontentView', 'CommonRewardView']) standIn(name);
  vi.spyOn(UIMgr.Ins, 'open').mockImplementation((view, _layer, data) => void opened.push([ClassUtils.getClassName(view), data]));
  Object.assign(LoginMgr.Ins, { phpLoginSuccessHandler: () => AgentMgr.Ins.getServerList() });
  const main = new Node('game').addComponent(Main);
  LoginMgr.Ins.addListener(LoginMgrEventType.GetUserInfoSucceed, main.startLogic, main);
  LoginMgr.Ins.start();
  await wait(0.1);
  AgentMgr.Ins.register('ann');
  await wait(0.2);
  AgentMgr.Ins.selectServer = AgentMgr.Ins.allServerData[0]!.list[0]!;
  return opened;
}

async function logIn(): Promise<void> {
  AgentMgr.Ins.connectLoginServer();
  await wait(0.1);
  SocketMgr.Ins.setIgnoreHook(2, 15);
}

async function enter(): Promise<void> {
  LoginGameProxy.Ins.GetCommonInfoRequest([
    (data: GetCommonInfoR_LoginGame_S2C) => LoginMgr.Ins.dispatchEvent(LoginMgrEventType.GetUserInfoSucceed, data),
  ]);
  await wait(0.1);
}

test('what the server pushes during the login is shown in order once the game stands', async () => {
  const host = localHost();
  const opened = await start(host);
  await logIn();
  for (const num of [1, 2]) {
    const clientReward = { items: [{ type: 3, code: 30001001, num }], heros: [] };
    await host.control.run('push', { account: 'ann', message: 'redeemRewardP_PlayerInfo_S2C', values: { clientReward } });
  }
  await wait(0.1);
  expect(opened).toEqual([]);
  await enter();
  expect(opened.map(([name]) => name)).toEqual(['PowerSavePanel', 'CommonRewardView', 'CommonRewardView']);
  const counts = opened.slice(1).map(([, data]) => (data as any).entityList.entites[0].num);
  expect(counts).toEqual([1, 2]);
});

test('a cut opens the reconnect dialog in the game only, and the next connection goes on with the session', async () => {
  const host = localHost();
  const opened = await start(host);
  const logins: boolean[] = [];
  AgentMgr.Ins.addListener(AgentEventType.LoginGameSuccess, (_type, [resumed]) => logins.push(resumed), null);
  await logIn();
  await host.control.run('drop', { account: 'ann' });
  await wait(0.1);
  expect(opened).toEqual([]);

  SocketMgr.Ins.connect();
  await wait(0.1);
  await enter();
  opened.length = 0;
  await host.control.run('drop', { account: 'ann' });
  await wait(0.1);
  expect(opened).toEqual([['NetRecontentView', undefined]]);
  SocketMgr.Ins.connect();
  await wait(0.1);
  expect(logins).toEqual([false, true, true]);
  expect(SocketMgr.Ins.isHookMsg).toBe(false);
});

test('a killed host is entered anew with the same player; a new day refreshes the modules once', async () => {
  const folder = stateFolder();
  const host = localHost(hostParts(folder));
  await start(host);
  await logIn();
  await enter();
  const { playerId } = AgentMgr.Ins.loginR!.role!;

  const parts = hostParts(folder);
  SocketMgr.Ins.transport = inMemory(new GameServer(parts));
  SocketMgr.Ins.testClose();
  SocketMgr.Ins.connect();
  await wait(0.1);
  expect(SocketMgr.Ins.isHookMsg).toBe(true);
  await enter();
  expect(AgentMgr.Ins.loginR!.role!.playerId).toBe(playerId);

  const refreshed = vi.spyOn(ModuleMgr.Ins, 'updateData');
  await parts.control.run('clock', { days: 1 });
  await wait(0.1);
  expect(refreshed).toHaveBeenCalledOnce();
  expect(GameMgr.Ins._inGame).toBe(true);
});
