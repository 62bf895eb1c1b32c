import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { localAccounts } from '#client/core/agent/localAccounts';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { GameHttp, GameHttpMethodType } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { HttpMgr, type HttpParameters } from '#client/core/http/HttpMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { ServerHealth } from '#client/proxy/proto/HttpProto';
import { localHost, startLogin, wait } from '#tests/localGame';
import { expect, test, vi } from 'vitest';

type Host = ReturnType<typeof localHost>;

/** Up to the moment when an account can log in. Accepted ones are counted. */
async function open(host: Host, page?: Parameters<Host['start']>[0]) {
  host.start(page);
  const accepted = vi.fn();
  startLogin(accepted);
  await wait(0.1);
  expect(AgentConfig.Ins.loadAgentSucc).toBe(true);
  return accepted;
}

test('a local account opens on its own device only', async () => {
  const host = localHost();
  let accepted = await open(host);
  AgentMgr.Ins.register('1767000000000');
  await wait(0.1);
  expect(accepted).toHaveBeenCalledOnce();
  expect(AgentMgr.Ins.loginStatus).toBe(SocketStatusType.PHP_LOGIN_SUCCESS);
  expect(host.accounts.isToken('1767000000000', AgentMgr.Ins.tokenFromPhp)).toBe(true);

  accepted = await open(host, { sameDevice: true });
  AgentMgr.Ins.login(AgentMgr.Ins.getLastLoginAccount());
  await wait(0.1);
  expect(accepted).toHaveBeenCalledOnce();
  expect(AgentMgr.Ins.account).toBe('1767000000000');

  for (const way of ['login', 'register'] as const) {
    accepted = await open(host);
    expect(AgentMgr.Ins.getLastLoginAccount()).toBe('');
    const refused = vi.fn();
    AgentMgr.Ins.addListener(AgentEventType.LoginLoginError, refused, null);
    AgentMgr.Ins[way]('1767000000000');
    await wait(3);
    expect([accepted.mock.calls.length, refused.mock.calls.length]).toEqual([0, 1]);
  }
});

test.each(['constructor', '__proto__'])('an account may be called %s, and has a secret of its own', async (name) => {
  const host = localHost();
  for (const [sameDevice, expected] of [[false, 1], [true, 1], [false, 0]] as const) {
    const accepted = await open(host, { sameDevice });
    AgentMgr.Ins.register(name);
    await wait(3);
    expect(accepted).toHaveBeenCalledTimes(expected);
  }
});

test('an account with a password opens on any device', async () => {
  const host = localHost();
  for (const [password, expected] of [['secret', 1], ['secret', 1], ['Secret', 0]] as const) {
    const accepted = await open(host);
    AgentMgr.Ins.register('ann', password);
    await wait(3);
    expect(accepted).toHaveBeenCalledTimes(expected);
  }
  expect(host.requests.some(({ query }) => [...query.values()].includes('secret'))).toBe(false);
});

test('the platform of the page brings its account', async () => {
  const host = localHost();
  const accepted = await open(host, { agent: { useThirdSystem: true } });
  SDKMgr.Ins.sdk.login();
  await wait(0.1);
  expect(accepted).toHaveBeenCalledOnce();
  const [login] = host.requests.filter(({ query }) => query.get('action') === 'login');
  expect(login!.query.get('cch_id')).toBe('page');
  expect(login!.query.has('app_id')).toBe(false);
  expect(login!.query.has('time')).toBe(false);
});

test('the host refuses a request whose signature or values were changed', async () => {
  const host = localHost();
  await open(host);
  AgentMgr.Ins.register('ann');
  await wait(0.1);
  const parameters: HttpParameters = new Dictionary();
  parameters.add('action', 'get_AllServerList');
  parameters.add('username', 'ann');
  parameters.add('note', '100% 小明&co +1');
  parameters.add('sign', GameHttp.Ins.calSign(parameters, GameHttpMethodType.Get));
  const ask = async () => {
    const answered = vi.fn();
    HttpMgr.Ins.get(AgentConfig.Ins.getHost(HostType.GetServer)!, answered, parameters);
    await wait(0.1);
    return answered.mock.lastCall![0];
  };
  expect(await ask()).toBe('');
  parameters.add('username', 'bob');
  expect(await ask()).toContain('403');
  parameters.add('username', 'ann');
  parameters.add('sign', parameters.getValue('sign')!.replace(/.$/, (digit) => (digit === '0' ? '1' : '0')));
  expect(await ask()).toContain('403');
});

test('servers come with the roles of the account, the last chosen first, and never out of date', async () => {
  const host = localHost();
  await open(host);
  const arrived = vi.fn();
  AgentMgr.Ins.addListener(AgentEventType.GetAllServerListSuccess, arrived, null);
  AgentMgr.Ins.getServerList();
  await wait(0.1);
  expect(arrived).not.toHaveBeenCalled();

  AgentMgr.Ins.register('ann');
  await wait(0.1);
  const { game } = host.gameServer;
  host.accounts.move('ann', 2);
  // She leaves the one after she has chosen the other.
  game.change(() => Object.assign(game.createPlayer('ann', 1).state, { name: 'Ann', lastSeen: Date.now() / 1000 + 1 }));
  AgentMgr.Ins.getPlayerServer();
  await wait(0.1);
  expect(AgentMgr.Ins.getRecentServerData().map(({ s_id, playerList }) => [s_id, playerList?.name])).toEqual([[2, undefined], [1, 'Ann']]);
  expect(arrived).toHaveBeenCalledOnce();
  expect(localAccounts.known).toMatchObject([{ account: 'ann', role: { name: 'Ann', area: 1 } }]);

  AgentMgr.Ins.chooseServer(AgentMgr.Ins.allServerData[0]!.list[0]!);
  await host.control.run('server', { id: 1, s_healthStatus: ServerHealth.Maintenance });
  AgentMgr.Ins.getServerList();
  await wait(0.1);
  expect(AgentMgr.Ins.getRecentServerData()[0]).toMatchObject({ s_id: 1, s_healthStatus: ServerHealth.Maintenance });
});

test('nobody asks for the servers of another account, or moves it', async () => {
  const host = localHost();
  await host.control.run('account', { name: 'bob' });
  await open(host);
  AgentMgr.Ins.register('ann');
  await wait(0.1);
  AgentMgr.Ins.getServerList();
  await wait(0.1);
  AgentMgr.Ins.chooseServer(AgentMgr.Ins.allServerData[0]!.list[1]!);
  const failed = vi.fn();
  AgentMgr.Ins.addListener(AgentEventType.GetServerListFaild, failed, null);
  for (const account of ['bob', 'ann']) {
    AgentMgr.Ins._account = account;
    AgentMgr.Ins.tellSwitch();
    AgentMgr.Ins.getServerList();
    await wait(0.1);
  }
  expect(failed).toHaveBeenCalledOnce();
  expect(['bob', 'ann'].map((name) => host.accounts.lastServer(name))).toEqual([undefined, 2]);
});

test('an account that a test has ordered begins as ordered', async () => {
  const { control, gameServer: { game } } = localHost();
  for (const name of ['ann', 'bob']) await control.run('account', { name, preset: 'rich' });
  await expect(control.run('account', { name: 'cid', preset: 'famous' })).rejects.toThrow('late game');
  const [ann, bob, cid] = ['ann', 'bob', 'cid'].map((name) => game.change(() => game.createPlayer(name, 1)).state.money);
  game.change(() => ann!.fill(0));
  expect([ann![0], bob![0], cid![0]]).toEqual([0, 100_000_000, 0]);
});
