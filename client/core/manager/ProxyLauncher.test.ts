import { expect, test } from 'vitest';
import '#client/screens';
import { ProxyLauncher } from '#client/core/manager/ProxyLauncher';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { LoginDefine } from '#client/proxy/define/LoginDefine';
import { LoginGameDefine } from '#client/proxy/define/LoginGameDefine';
import { PlayerInfoDefine } from '#client/proxy/define/PlayerInfoDefine';

test('every server module gets its name and number once, in the order of the proxies', () => {
  new ProxyLauncher().init();
  const { Ins } = PlayerInfoProxy;
  new ProxyLauncher().init();
  expect(PlayerInfoProxy.Ins).toBe(Ins);
  const names = SocketMgr.Ins._moduleDic;
  expect([names.length, names.getValueByIndex(0), names.getValueByIndex(66)]).toEqual([67, 'ActivityProxy', 'BattleDefProxy']);
  expect([5, 101, 165, 2, 167].map((module) => names.getValue(module))).toEqual([
    'PlayerInfoProxy',
    'ActivityProxy',
    'LoginProxy',
    'LoginGameProxy',
    'BattleDefProxy',
  ]);
});

test('a message added among the others would move those that every client and server knows', () => {
  const names = [7, 19, 32, 46, 48].map((id) => PlayerInfoDefine.byId(id)?.name);
  expect(names).toEqual(['PlayerInfoP', 'PushErrorP', 'OnNewDayP', 'GetPublicPlayerDetailInfo', 'GetPublicPlayerDetailInfoR']);
  expect(LoginGameDefine.byId(15)?.name).toBe('GetCommonInfoR');
});

test('a handler that no message would ever reach is an error', () => {
  class Misspelt extends BaseProxy(LoginDefine) {
    LogInRResponse(): void {}
  }
  expect(() => new Misspelt()).toThrow('no message for LogInRResponse');
});
