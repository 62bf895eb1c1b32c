/*
 * Checks the traffic between the game and the app around it, with `TestApp` in the app's place. It
 * records the commands it receives and lets a test send answers back. The tests go through the
 * shared `SDKMgr`, so the shell has to be prepared before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#client/screens';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { BaseSDK } from '#client/core/utils/sdks/BaseSDK';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { shell } from '#client/extension/shell/shell';
import { stateFolder } from '#tests/hostParts';
import { TestApp } from '#tests/TestApp';
import { passTime, stopClock } from '#tests/time';

let app: TestApp;

beforeEach(() => {
  // Copied before `native` and `agent` are replaced. Vitest runs the returned function after the
  // test, which writes the old values back.
  const kept = { ...shell };
  app = new TestApp(stateFolder());
  shell.native = app;
  shell.agent = { clientType: CLIENT_TYPE.iOS };
  return () => void Object.assign(shell, kept);
});

const ad = { ad_position: 'ShopRefreshCount', ad_key: 'market' } as const;
/**
 * What `adInfo` gives while neither server nor player is known: the numbers become '0', the names
 * stay empty.
 */
const nobody = { sid: '', sname: '', role_id: '0', role_name: '', role_level: '0', app_ext: '' };
// Commands are compared as exact text, so the order of the keys counts too. The blank in the order
// `{"any": 1}` shows that it is passed on as it is, not parsed and written anew.
test.each<[string, (sdk: BaseSDK) => void, string]>([
  ['a login', (sdk) => sdk.login(), '{"method":"goLogin","params":{"isLoginInfoCache":1}}'],
  ['the tool', (sdk) => sdk.showTool(), '{"method":"showTool","openFlag":"0"}'],
  ['the open tool', (sdk) => sdk.showTool({ openFlag: '1' }), '{"method":"showTool","openFlag":"1"}'],
  ['a page', (sdk) => sdk.openURL('https://a.example'), '{"method":"openURL","url":"https://a.example","params":{}}'],
  ['a photo', (sdk) => sdk.upLoadPhoto(), '{"method":"upLoadPhoto","imageType":"1","sourceType":"0"}'],
  ['an advertisement', (sdk) => sdk.playAds(ad), JSON.stringify({ method: 'loadAd', params: { data: ad, ...nobody } })],
  ['an order', (sdk) => sdk.purchase('{"any": 1}'), '{"any": 1}'],
  ['a share', (sdk) => sdk.share({ title: 'a' }), '{"method":"share","data":{"title":"a"}}'],
])('%s is one command to the app', (_what, ask, command) => {
  ask(SDKMgr.Ins.sdk);
  expect(app.commands).toEqual([command]);
  expect(SDKMgr.Ins.sdk.getOsCode()).toBe(5);
});

test('the app answers who waits, and tells the rest to the game', () => {
  const [ready, bound, shared] = [vi.fn(), vi.fn(), vi.fn()];
  SDKMgr.Ins.addListener(SDKMgrEvents.sharePlatformSuccess, shared, null);
  SDKMgr.Ins.sdkInit(ready);
  // There is no waiting here: the answer to `init` has to arrive within the call itself.
  expect(ready).toHaveBeenCalledOnce();
  SDKMgr.Ins.sdk.cmd({ type: 'BindPhone' }, bound);
  // Nobody waits for `shareCB`, so it becomes an event, while `BindPhone` goes to the callback
  // given with the command.
  app.answer('shareCB', { result: 'success' });
  app.answer('BindPhone', { result: 'cancel', failCode: 1 });
  expect(shared).toHaveBeenCalledOnce();
  expect(bound.mock.calls).toEqual([[{ result: 'cancel', failCode: 1 }]]);
});

test('the app starts anew a moment after the last sound', () => {
  stopClock();
  const silence = vi.spyOn(AudioMgr.Ins, 'stopAll');
  SDKMgr.Ins.sdk.restart();
  // The restart is due after 0.2 seconds: at 0.15 the sound has stopped but the app still runs,
  // and at 0.25 it has restarted.
  passTime(0.15);
  expect([silence.mock.calls.length, app.restarts]).toEqual([1, 0]);
  passTime(0.1);
  expect(app.restarts).toBe(1);
});
