/*
 * Takes the client through the login against a local host and checks which agent events it
 * reports. ready() brings up host and client, logs ann in, chooses a server and then starts
 * recording events in heard. The tests go on from there with connectLoginServer() and compare the
 * recorded list as a whole, so a surplus, missing or misplaced event fails them. Faults come from
 * host commands or from a replaced SocketMgr transport.
 */
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { LoginMgr } from '#client/module/login/LoginMgr';
import { ServerHealth } from '#client/proxy/proto/HttpProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { localHost, startLogin, wait } from '#tests/localGame';
import { standIn } from '#tests/standIn';
import { expect, test, vi } from 'vitest';

/**
 * The tests compare heard exactly, so a type added here also shows up in their expected lists.
 */
const HEARD = [AgentEventType.LoginLoginSuccess, AgentEventType.LoginLoginError, AgentEventType.LoginGameSuccess, AgentEventType.LoginGameError];

/** Up to the start button: ann is logged in and has chosen the first server. */
async function ready() {
  const host = localHost();
  host.start();
  startLogin(() => AgentMgr.Ins.getPlayerServer());
  await wait(0.1);
  AgentMgr.Ins.register('ann');
  await wait(0.1);
  const agent = AgentMgr.Ins;
  agent.chooseServer(agent.allServerData[0]!.list[0]!);
  // Listening starts only after the server is chosen, so what the account login reports is left
  // out. An entry is the event's name followed by its values, as in ['LoginGameSuccess', false].
  const heard: unknown[][] = [];
  for (const type of HEARD) agent.addListener(type, (_type, values) => heard.push([AgentEventType[type], ...values]), null);
  return { host, agent, heard };
}

test('each new connection says who is there; a cut in the game loses nothing of it', async () => {
  const { host, agent, heard } = await ready();
  agent.connectLoginServer();
  await wait(0.1);
  expect(heard).toEqual([['LoginLoginSuccess', SocketStatusType.LOGIN_LOGIN_SUCCESS], ['LoginGameSuccess', false]]);
  expect(agent).toMatchObject({ newRole: true, loginStatus: SocketStatusType.GAME_LOGIN_SUCCESS });
  expect(SocketMgr.Ins.isHookMsg).toBe(true);

  // The game has been entered.
  agent.newRole = SocketMgr.Ins.isHookMsg = false;
  // Set by hand because no game is entered here. The reconnect must leave these values alone,
  // whereas the first connection set newRole and isHookMsg to true.
  agent.loginStatus = SocketStatusType.ENTER_MAIN_DONE;
  // The listeners hold on to this very array, so it is emptied in place.
  heard.length = 0;
  await host.control.run('drop', { account: 'ann' });
  await wait(0.1);
  agent.connectLoginServer();
  await wait(0.1);
  expect(heard).toEqual([['LoginGameError'], ['LoginLoginSuccess', SocketStatusType.LOGIN_LOGIN_SUCCESS], ['LoginGameSuccess', true]]);
  expect(agent).toMatchObject({ newRole: false, loginStatus: SocketStatusType.ENTER_MAIN_DONE });
  expect(SocketMgr.Ins.isHookMsg).toBe(false);
});

test('a full server sends the player back to the list', async () => {
  const { host, agent, heard } = await ready();
  // Both mocks only record their calls, so no popup or screen really opens.
  const shown = vi.spyOn(PopMgr.Ins, 'show').mockReturnValue();
  const opened = vi.spyOn(UIMgr.Ins, 'open').mockReturnValue();
  class LoginServersPanel {}
  standIn('LoginServersPanel', LoginServersPanel);
  await host.control.run('server', { id: 1, s_healthStatus: ServerHealth.Full });
  agent.connectLoginServer();
  await wait(0.1);
  expect(heard).toEqual([['LoginLoginError', { errorCode: ErrorCode.ServerFull }]]);
  expect(shown.mock.calls).toEqual([['当前服务器已爆满，请选择其他服务器']]);
  expect(opened.mock.calls).toEqual([[LoginServersPanel, UILayerType.View, undefined]]);
  expect(agent.getRecentServerData()).toEqual([]);
  expect(agent.loginStatus).toBe(SocketStatusType.Error);
  expect(LoginMgr.Ins.loginStageType).toBe(LoginStageType.CollectLoginServerFaild);
  expect(SocketMgr.Ins.isConnecting()).toBe(false);

  // The refused server had id 1; the switch must end on another, which the host then remembers as
  // server 2.
  agent.selectServer = agent.recommendServer[0]!;
  agent.swicthServer();
  await wait(0.1);
  expect(heard.at(-1)).toEqual(['LoginGameSuccess', false]);
  expect(host.accounts.lastServer('ann')).toBe(2);
});

test.each([
  ['cannot be reached', 3],
  ['never answers', 33],
  ['never lets anybody in', 33],
])('a server that %s is tried three times', async (fault, seconds) => {
  const { host, agent, heard } = await ready();
  // Nine muted replies are more than the three attempts can use up, so no retry gets an answer.
  if (fault === 'never lets anybody in') await host.control.run('fail', { reply: 'LoginR_Login_S2C', mute: true, times: 9 });
  const transport = SocketMgr.Ins.transport;
  const opened = vi.fn();
  SocketMgr.Ins.transport = (address, events) => {
    opened(address);
    if (fault === 'never lets anybody in') return transport(address, events);
    // The close event waits for a microtask, so that it comes after this function has returned its
    // connection. For 'never answers' no event comes at all, and only the client's own time limit
    // ends an attempt.
    if (fault === 'cannot be reached') queueMicrotask(events.close);
    return { send: () => {}, close: () => {} };
  };
  agent.connectLoginServer();
  await wait(seconds);
  // Three attempts, but a single error for the listeners: the retries in between stay silent.
  expect(opened.mock.calls).toEqual(Array(3).fill(['http://host/game']));
  expect(heard).toEqual([['LoginGameError']]);
});
