import '#engine/headless';
import { beforeEach, expect, test, vi } from 'vitest';
import '#client/core/agent/AgentMgr';
import { GameMgr } from '#client/core/manager/GameMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { newWorld } from '#client/extension/basecore/Single';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketError, SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { LoginGameProxy } from '#client/proxy/proxy/LoginGameProxy';
import { passTime, stopClock } from '#tests/time';

beforeEach(() => {
  newWorld();
  stopClock();
});

test('the game pings at once and every ten seconds, while there is a connection', () => {
  const connected = vi.spyOn(SocketMgr.Ins, 'isConnecting').mockReturnValue(true);
  const ping = vi.spyOn(LoginGameProxy.Ins, 'PingRequest').mockReturnValue();
  GameMgr.Ins.gameStrat();
  expect(ping).toHaveBeenCalledWith({ inGame: true }, expect.anything());
  passTime(21);
  expect(ping).toHaveBeenCalledTimes(3);
  connected.mockReturnValue(false);
  passTime(20);
  expect(ping).toHaveBeenCalledTimes(3);
  connected.mockReturnValue(true);
  GameMgr.Ins.startPingSche();
  GameMgr.Ins.stopPingSche();
  passTime(20);
  expect(ping).toHaveBeenCalledTimes(4);
});

test('errors of the connection reach the platform, also without a text', () => {
  const report = vi.spyOn(SDKMgr.Ins, 'customReportError').mockReturnValue();
  GameMgr.Ins.init();
  SocketMgr.Ins.dispatchEvent(SocketEventType.ErrorMsg, SocketError.Closed);
  expect(report.mock.calls).toEqual([[SocketError.Closed, '']]);
});
