import { beforeEach, expect, test, vi } from 'vitest';
import '#client/core/agent/AgentMgr';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { GameMgr } from '#client/core/manager/GameMgr';
import { TimerManager } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketError, SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { standIn } from '#tests/standIn';
import { passTime, stopClock } from '#tests/time';

beforeEach(() => stopClock());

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

test('everything that a new day refreshes finds its date, though the clock is a little slow', () => {
  class PlayerModule extends Listener {
    static get Ins() {
      return single(this);
    }
  }
  standIn('PlayerModule', PlayerModule);
  const days: unknown[] = [];
  vi.spyOn(ModuleMgr.Ins, 'updateData').mockImplementation(() => void days.push([UserCacheMgr.Ins._dateStr, TimerManager.Ins.getServerOpenDays()]));
  GameMgr.Ins.gameStrat();
  for (const time of ['2024-03-04T23:59:58', '2024-03-06T00:00:01']) {
    TimerManager.Ins.setServerTime(Date.parse(`${time}+08:00`) / 1000);
    TimerManager.Ins.setOpenServerTime(Date.parse('2024-03-04T08:00:00+08:00') / 1000);
    PlayerModule.Ins.dispatchEvent(PlayerModuleEventType.OnNewDayPush);
  }
  expect(days).toEqual([['2024-03-05', 1], ['2024-03-06', 2]]);
});

test('errors of the connection reach the platform, also without a text', () => {
  const report = vi.spyOn(SDKMgr.Ins, 'customReportError').mockReturnValue();
  GameMgr.Ins.init();
  SocketMgr.Ins.dispatchEvent(SocketEventType.ErrorMsg, SocketError.Closed);
  expect(report.mock.calls).toEqual([[SocketError.Closed, '']]);
});
