import { PlayerModuleEventType as Event } from '#client/core/constant/moduleEvents';
import { PerformType, UploadAvatarStatus } from '#client/core/constant/platform';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { avatarPicture } from '#client/module/player/avatar';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { PlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { passTime, stopClock } from '#tests/time';
import { beforeEach, expect, test, vi } from 'vitest';

const record = (values: object) => new PlayerInfo_PlayerInfo_S2C({ playerId: 100001, name: '小灯', level: 5, exp: 10, fightCap: 1000, ...values });
let player: PlayerModule;

beforeEach(() => {
  stopClock();
  vi.restoreAllMocks();
  player = PlayerModule.Ins;
});

test('a new record changes everything but the level, and tells what is new', () => {
  const effect = vi.spyOn(CommonEffectUtils, 'playFightUpEffect').mockReturnValue();
  const report = vi.spyOn(SDKMgr.Ins, 'nodeRecord').mockReturnValue();
  const save = vi.spyOn(SDKMgr.Ins, 'SaveOpenContextData').mockReturnValue();
  const told: string[] = [];
  for (const type of [Event.PlayerInfoUpdate, Event.PlayerFightUpdate, Event.ExpUpdate, Event.LevelUp]) {
    player.addListener(type, () => told.push(Event[type]), null);
  }
  player.onRequestPlayerInfo(record({}));
  expect([told.splice(0), effect.mock.calls, save.mock.calls]).toEqual([['PlayerInfoUpdate'], [], []]);

  player.onPlayerInfoPush(record({ name: '大灯', level: 9, exp: 99, fightCap: 880 }));
  expect(player.playerInfo).toMatchObject({ name: '大灯', level: 5, exp: 10 });
  expect(told.splice(0)).toEqual(['PlayerInfoUpdate', 'PlayerFightUpdate']);
  expect(effect).toHaveBeenCalledExactlyOnceWith(-120, 880);
  expect(report).toHaveBeenCalledExactlyOnceWith(ReportType.RoleRename, '小灯');
  expect(save).toHaveBeenCalledExactlyOnceWith('小灯');

  player.updateLevel(6, 0);
  expect(player.playerInfo).toMatchObject({ level: 6, exp: 0 });
  expect(told).toEqual(['ExpUpdate', 'LevelUp']);
});

test.each([
  { before: 0, minutes: 3, milestones: [60, 120, 180] },
  { before: 14_340, minutes: 5, milestones: [14_400] },
  { before: 14_401, minutes: 5, milestones: [] },
])('after $before s in the game, $minutes minutes raise $milestones', ({ before, minutes, milestones }) => {
  const raised: number[] = [];
  NodeRecordMgr.Ins.addListener(NodeRecordEventType.GameOlineTime, (_type, [seconds]) => raised.push(seconds), null);
  player.onRequestPlayerInfo(record({ onLineTime: before }));
  player.onEnterGame();
  passTime(1);
  for (let minute = 0; minute < minutes; minute++) {
    passTime(59, { hidden: true });
    passTime(1);
  }
  player.onExitGame();
  expect(raised).toEqual(milestones);
});

test('a card is asked for when there is none, or none that is new enough', () => {
  const ask = vi.spyOn(PlayerInfoProxy.Ins, 'GetPublicPlayerRequest').mockReturnValue();
  const answered = vi.fn();
  player.addListener(Event.onPublicPlayerInfoR, (_type, values) => answered(...values), null);
  expect(player.getPublicPlayerData(123, 0, 180, { id: 7 })).toBeNull();
  const card = { baseInfo: { playerId: 123 } } as any;
  player.onPublicPlayer(card, ask.mock.calls[0]![1]!);
  expect(answered).toHaveBeenCalledExactlyOnceWith(card, { id: 7 }, undefined);
  passTime(179);
  expect([player.getPublicPlayerData(123, 0, 180), ask.mock.calls.length]).toEqual([card, 1]);
  passTime(2);
  expect([player.getPublicPlayerData(123, 0, 180), ask.mock.calls.length]).toEqual([card, 2]);
  expect(player.publicPlayerData.getValue('123_0')!.info).toBe(card);
});

test('a picture under review is asked about once, half a minute after the last news', () => {
  UserCacheMgr.Ins.login(1);
  UserCacheMgr.Ins.saveData(PlayerModule.isShenheAvatar, { imageUrl: 'https://example.com/me.png' });
  const command = vi.spyOn(SDKMgr.Ins.sdk, 'cmd').mockReturnValue();
  player.uploadPhotoStatus = UploadAvatarStatus.isShenhe;
  passTime(10);
  player.uploadPhotoStatus = UploadAvatarStatus.isShenhe;
  passTime(29);
  expect(command).not.toHaveBeenCalled();
  passTime(2);
  expect(command).toHaveBeenCalledExactlyOnceWith({ type: 'checkImage', data: { uploadDoneUrl: 'https://example.com/me.png' } });
});

test('only a text that the platform accepts goes on', () => {
  vi.spyOn(SDKMgr.Ins, 'getPerformConfig').mockReturnValue(true);
  const accepted = vi.fn();
  for (const result of ['fail', 'success']) {
    vi.spyOn(SDKMgr.Ins.sdk, 'cmd').mockImplementation((_command, answer) => answer!({ result }));
    player.checkTextVaild('小灯', accepted, PerformType.CheckTextValid);
  }
  expect(accepted).toHaveBeenCalledOnce();
});

test.each([
  ['head_fox', 'shuzhi/head_fox'],
  ['https://example.com/me.png', 'https://example.com/me.png'],
  ['javascript:alert("http")', 'shuzhi/head_summoner_1'],
  ['', 'shuzhi/head_summoner_1'],
])('the avatar "%s" shows %s', (avatar, picture) => expect(avatarPicture(avatar)).toBe(picture));
