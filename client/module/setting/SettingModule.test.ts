import { AgentMgr } from '#client/core/agent/AgentMgr';
import { localStore } from '#client/core/userCache/localStore';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { LanguageType } from '#client/core/zone/LanguageType';
import { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { newWorld } from '#client/extension/basecore/Single';
import { shell } from '#client/extension/shell/shell';
import { SettingModule } from '#client/module/setting/SettingModule';
import { SettingModuleEventType } from '#client/module/setting/SettingModuleEventType';
import { words } from '#engine/text/wrap';
import { beforeEach, expect, test, vi } from 'vitest';

/** The game starts, on the device that earlier starts left behind. */
function start({ zone = 'GAT', device = 'en', agentCode = 'local' } = {}): void {
  newWorld();
  vi.stubGlobal('navigator', { language: device });
  shell.agent = { AgentCode: agentCode };
  ZoneUtils.Ins.init(zone);
  SettingModule.Ins.loadCacheData();
}
const languages = () => [SettingModule.Ins.language, SettingModule.Ins.languageVoice];

beforeEach(() => {
  localStore.clear();
  const agent = shell.agent;
  return () => {
    vi.unstubAllGlobals();
    shell.agent = agent;
  };
});

const { Chinese, ChineseTraditional, Korea, Vietnam, Japanese } = LanguageType;
const { yy, gy, kr } = LanguageVoiceType;

test.each([
  ['GAT', 'zh-HK', [ChineseTraditional, yy]],
  ['GAT', 'zh-TW', [ChineseTraditional, gy]],
  ['GAT', 'en-US', [ChineseTraditional, gy]],
  ['GLOBAL', 'zh-TW', [ChineseTraditional, gy]],
  ['GLOBAL', 'en-US', [Chinese, gy]],
  ['KR', 'zh-TW', [Korea, kr]],
  ['nowhere', 'zh-TW', [ChineseTraditional, gy]],
])('a new device in zone %s with %s', (zone, device, expected) => {
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  start({ zone, device });
  expect(languages()).toEqual(expected);
  warnings.mockRestore();
});

test('prices, discounts and folders follow the zone and its language', () => {
  const texts = (language: LanguageType) => {
    SettingModule.Ins.language = language;
    return [ZoneUtils.Ins.getPriceText(30), ZoneUtils.Ins.getDiscount(75)];
  };
  start({ zone: 'KR' });
  expect(ZoneUtils.Ins.getZoneInfo().config).toBe('kr');
  expect(ZoneUtils.Ins.getLanguageVoiceConfig(SettingModule.Ins.languageVoice)!.bgmVolume).toBe(0.4);
  expect([Korea, ChineseTraditional, Japanese, Chinese, Vietnam, LanguageType.English].map(texts)).toEqual([
    ['₩30', '-25%'],
    ['NTD30', '-25%'],
    ['30円', '-25%'],
    ['30元', '7.5折'],
    ['30元', '-25%'],
    ['30NTD', '-25%'],
  ]);
});

test('the zone picked on the device wins, and its language replaces one that it lacks', () => {
  start({ zone: 'GAT', device: 'zh-hk' });
  SettingModule.Ins.doEnterGameRecord();
  ZoneUtils.Ins.saveLocalZone(ZoneType.JA);
  start({ zone: 'GAT', device: 'zh-hk' });
  expect(ZoneUtils.Ins.area).toBe('JA');
  expect(languages()).toEqual([Japanese, LanguageVoiceType.ja]);
  expect(SettingModule.Ins.hasEnterGame).toBe(true);
});

test('test versions also offer the source language, once', () => {
  start({ zone: 'SEA', agentCode: 'master_sea' });
  ZoneUtils.Ins.init('SEA');
  expect(ZoneUtils.Ins.getSupportLanguageList().map(({ lan }) => lan)).toEqual([Vietnam, Chinese]);
  start({ zone: 'SEA' });
  expect(ZoneUtils.Ins.getSupportLanguageList()).toHaveLength(1);
});

test('a changed setting is announced and is there after a restart', () => {
  start();
  const heard = vi.fn();
  SettingModule.Ins.addListener(SettingModuleEventType.LanguageUpdate, heard, null);
  SettingModule.Ins.addListener(SettingModuleEventType.ShakeEnableUpdate, heard, null);
  SettingModule.Ins.languageVoice = gy;
  expect(heard).not.toHaveBeenCalled();
  SettingModule.Ins.languageVoice = yy;
  SettingModule.Ins.shakeEnable = false;
  expect(heard).toHaveBeenCalledTimes(2);
  start();
  expect([SettingModule.Ins.languageVoice, SettingModule.Ins.shakeEnable]).toEqual([yy, false]);
});

test('an account is asked to rate the game until the platform answers', () => {
  start();
  AgentMgr.Ins._account = 'somebody';
  const asked = vi.spyOn(SDKMgr.Ins.sdk, 'cmd').mockReturnValue();
  SettingModule.Ins.onEnterGame();
  SettingModule.Ins.goGoogleAppraisalDone();
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.GoogleAppraisalCB, null);
  SettingModule.Ins.goGoogleAppraisalDone();
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.GoogleAppraisalCB, 0);
  SettingModule.Ins.goGoogleAppraisalDone();
  expect(asked).toHaveBeenCalledTimes(2);
});

test('a Korean line does not end inside a word', () => {
  const usual = { ...words };
  ZoneUtils.Ins.setLabelShifter(Chinese);
  expect(words).toEqual(usual);
  ZoneUtils.Ins.setLabelShifter(Korea);
  expect([words.last.test('영웅'), words.first.test('을')]).toEqual([true, true]);
  Object.assign(words, usual);
});
