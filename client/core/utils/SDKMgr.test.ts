/*
 * Drives SDKMgr from both sides: the game's calls go in at the top, and a fake page or direct
 * calls of jscb and callJS play the platform's answers. What comes out is read from the events in
 * heard, the calls the page received and the pop-ups shown. Each test calls start first, which
 * builds new managers and listens to them; a test that calls it again goes on with the same
 * storage and the same call counts of the page.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { localStore } from '#client/core/userCache/localStore';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { BaseSDK } from '#client/core/utils/sdks/BaseSDK';
import { newWorld } from '#client/extension/basecore/Single';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { Answer, PageSdk } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';
import { LoginMgr } from '#client/module/login/LoginMgr';
import { passTime, stopClock } from '#tests/time';
import { beforeEach, expect, test, vi } from 'vitest';

let logins: Answer[];
let heard: unknown[][];
/**
 * Answers init and login at once, within the call. Each login takes the next entry of logins, so a
 * test must queue as many answers as it expects tries.
 */
const page = {
  init: vi.fn((ready) => ready({ code: 1 })),
  login: vi.fn((callback) => callback(logins.shift())),
  gameReport: vi.fn(),
  loadAd: vi.fn(),
} as unknown as PageSdk;

/** The game starts on a page with this launch record. */
function start(agent: typeof shell.agent = {}): void {
  newWorld();
  stopClock();
  heard = [];
  shell.agent = agent;
  // A numeric enum also lists its names among its values. Only the numbers are events, and each
  // gets one listener that notes the event's name and what came with it.
  for (const type of Object.values(SDKMgrEvents).filter((value) => typeof value === 'number')) {
    SDKMgr.Ins.addListener(type, (_type, values) => heard.push([SDKMgrEvents[type], ...values]), null);
  }
}

beforeEach(() => {
  vi.clearAllMocks();
  localStore.clear();
  // The shell is one shared object that newWorld doesn't put back, so its fields are copied here
  // and restored by the function that is returned, which runs after each test.
  const kept = { ...shell };
  shell.pageSdk = page;
  vi.spyOn(console, 'error').mockReturnValue();
  return () => {
    Object.assign(shell, kept);
    vi.mocked(console.error).mockRestore();
  };
});

test('a failed login is tried again three times, then the player hears of it', () => {
  start();
  const ready = vi.fn();
  SDKMgr.Ins.sdkInit(ready);
  // Readiness that is told again must not run the callback twice: sdkStarted drops it before
  // calling it.
  SDKMgr.Ins.jscb('initCB', {});
  expect(ready).toHaveBeenCalledOnce();

  // Four failures are the first try and its three repeats. Only the last one is heard.
  logins = [1, 2, 3, 4].map((err) => ({ err, errMsg: `no ${err}` }));
  SDKMgr.Ins.sdk.login();
  expect(page.login).toHaveBeenCalledTimes(4);
  expect(heard).toEqual([['SdkLoginFaild', undefined]]);
  expect(LoginMgr.Ins.loginStageType).toBe(LoginStageType.LoadingSdkFaild);

  // Two failures and a success use up three answers. The four that follow are for the next login,
  // which must get its full number of tries again after the success.
  logins = [{ err: 1 }, { err: 1 }, { openid: 5, token: 't', isBlockRecharge: 1 }, ...Array(4).fill({ err: 1 })];
  SDKMgr.Ins.sdk.login();
  expect(heard.at(-1)).toEqual(['LoginCB', expect.objectContaining({ s_uid: 5, verify_token: 't' })]);
  // The isBlockRecharge of the login answer counts here, although no table of switches was given.
  expect(SDKMgr.Ins.getPerformConfig('BlockRecharge')).toBe(true);
  SDKMgr.Ins.sdk.login();
  expect(page.login).toHaveBeenCalledTimes(4 + 3 + 4);
});

// An empty user id is refused on Android but taken on iOS; with an id Android takes it as well.
test.each([
  [CLIENT_TYPE.Android, { s_uid: '' }, false],
  [CLIENT_TYPE.iOS, { s_uid: '' }, true],
  [CLIENT_TYPE.Android, { s_uid: 'a' }, true],
])('client type %s takes the login %o: %s', (clientType, answer, good) => {
  start({ clientType });
  expect(SDKMgr.Ins.sdk).toBeInstanceOf(BaseSDK);
  // The real login is kept out, so what is heard can only come from the answer handed in below.
  vi.spyOn(SDKMgr.Ins.sdk, 'login').mockReturnValue();
  SDKMgr.Ins.jscb('loginCB', answer);
  expect(heard.length).toBe(good ? 1 : 0);
});

test('the first default of a missing switch stays until the next table', () => {
  start({ checkConfig: { LockGM: 0, OpenGM: false, GameName: '', BlockRecharge: { 0: 1, 5: 2 }, FrameRate: { 5: 30 } } });
  vi.spyOn(SDKMgr.Ins.sdk, 'getOsCode').mockReturnValue(5);
  const read = SDKMgr.Ins.getPerformConfig.bind(SDKMgr.Ins);
  // MinGame is missing, so its first default 0 is kept and the later '' ignored. A 0 or an empty
  // text in the table is a value of its own, while false gives way to the default.
  expect([read('MinGame', 0), read('MinGame', ''), read('LockGM', 1), read('OpenGM', true), read('GameName', 'x')]).toEqual([0, 0, 0, true, '']);
  // Both switches hold one value for each system, and the system code is fixed at 5 above: that
  // picks 2 and 30.
  expect([read('BlockRecharge'), read('FrameRate', 60)]).toEqual([2, 30]);
  AgentConfig.Ins.checkConfig = { MinGame: 3, BlockRecharge: {} };
  // MinGame still comes from the cache, but BlockRecharge is read anew each time, so the new table
  // shows at once and its missing entry falls back to the default.
  expect([read('MinGame', 0), read('BlockRecharge', 'open')]).toEqual([0, 'open']);
  SDKMgr.Ins.clearCache();
  expect(read('MinGame', 0)).toBe(3);
});

test('an advertisement counts when it was watched, and for test versions at once', () => {
  const ad = { ad_position: 'ShopRefreshCount', ad_key: 'market' } as const;
  start({ AgentCode: 'master_kr' });
  SDKMgr.Ins.playAds(ad);
  expect(heard).toEqual([['AdWatchDone', ad]]);

  start({ AgentCode: 'local' });
  SDKMgr.Ins.sdkInit(() => {});
  const shown = vi.spyOn(PopMgr.Ins, 'show');
  const steps = vi.spyOn(SDKMgr.Ins, 'nodeRecord');
  SDKMgr.Ins.playAds(ad);
  expect(heard).toEqual([]);
  // Nobody has entered the game yet, so the role is sent with its empty defaults.
  expect(page.loadAd).toHaveBeenCalledWith({ data: ad, info: expect.objectContaining({ sid: '', role_id: '0', role_level: '0' }) });
  // Code -1 without an err means that the player left early, which gets a hint instead of an error
  // message.
  SDKMgr.Ins.sdk.callJS('', [{ type: 'Ads', result: 'fail', code: -1 }]);
  expect(shown).toHaveBeenCalledWith('看完广告，才能获得奖励哦');
  SDKMgr.Ins.sdk.callJS('', [{ type: 'Ads', result: 'fail', err: 7, msg: 'gone' }]);
  expect(shown).toHaveBeenCalledWith('拉起广告失败:0,7,gone');
  expect(heard).toEqual([]);
  // The result decides: the same code -1 with a success still earns the reward.
  SDKMgr.Ins.sdk.callJS('', [{ type: 'Ads', result: 'success', code: -1, data: ad }]);
  expect(heard).toEqual([['AdWatchDone', ad]]);
  // One request is followed by three answers, so the reports of all three come after a single
  // RequestAds.
  const [leftEarly, failed, seen] = [['RequestAdsSuccess', 'PlayAds'], ['RequestAdsFail'], ['RequestAdsSuccess', 'PlayAds', 'PlayAdsFinish']];
  expect(steps.mock.calls.map(([type]) => ReportType[type])).toEqual(['RequestAds', ...leftEarly, ...failed, ...seen]);
});

test('a failed share is told after a second, whatever comes in between', () => {
  start();
  const shown = vi.spyOn(PopMgr.Ins, 'show');
  SDKMgr.Ins.jscb('shareCB', { result: 'cancel' });
  SDKMgr.Ins.jscb('shareCB', { result: 'success' });
  // A name that every object inherits must not pass for a handler of an answer.
  SDKMgr.Ins.jscb('toString', {});
  expect(heard).toEqual([['sharePlatformSuccess']]);
  expect(shown).not.toHaveBeenCalled();
  // The success in between doesn't call off the message of the failed share.
  passTime(1.1);
  expect(shown.mock.calls).toEqual([['分享失败']]);
});

test.each([
  [true, ['LoginCB'], 1],
  [false, [], 0],
])('without a platform on the page all can be tried where the host stands in for one: %s', (standsInForPlatform, expected, answers) => {
  shell.pageSdk = null;
  // Replaced as a whole, not changed in place: the copy made before each test is shallow and would
  // otherwise share the change.
  shell.settings = { ...shell.settings, standsInForPlatform };
  start();
  const bought = vi.fn();
  vi.spyOn(shell, 'showPage').mockImplementation((_address, answered) => answered('paid'));
  SDKMgr.Ins.sdkInit(() => SDKMgr.Ins.sdk.login());
  SDKMgr.Ins.sdk.purchase('{}', bought);
  expect([heard.map(([type]) => type), bought.mock.calls.length]).toEqual([expected, answers]);
});

test('milestones reach the platform once an account, other steps each time', () => {
  start();
  const sent = () => vi.mocked(page.gameReport).mock.calls.map(([report]) => report.type);
  UserCacheMgr.Ins.login('ann');
  for (const type of [ReportType.level_50, ReportType.level_any, ReportType.LoadLoginView, ReportType.CreateRole, ReportType.AdsEnumEnd]) {
    SDKMgr.Ins.nodeRecord(type);
    SDKMgr.Ins.nodeRecord(type);
  }
  // Each type was reported twice. level_50 is sent once, level_any and CreateRole both times, and
  // the other two don't reach the page at all.
  expect(sent()).toEqual(['level_50', 'level_any', 'level_any', 'CreateRole', 'CreateRole']);
  expect(page.gameReport).toHaveBeenLastCalledWith(
    { type: 'CreateRole', data: expect.objectContaining({ sid: 0, role_name: '', roleCreateDt: 0, roleOnlineTime: 0, isFirebase: false, extra: '{}' }) },
    expect.anything(),
  );
  start();
  UserCacheMgr.Ins.login('ann');
  SDKMgr.Ins.nodeRecord(ReportType.level_50);
  UserCacheMgr.Ins.login('bob');
  SDKMgr.Ins.nodeRecord(ReportType.level_50, { event_value: 4 });
  // The five earlier calls still count. After the restart ann's milestone is remembered in storage
  // and sends nothing; bob's is the sixth.
  expect(sent().length).toBe(6);
});
