/*
 * Follows the client from launch to the main screen, both undisturbed and with a bad service
 * address, a late prefab or a lost one. The order of the steps is recorded through spies on SDKMgr
 * and ModuleMgr. The prefab tests replace the reading of JSON in ContentAssets before play() runs,
 * as the start screens are loaded during it.
 */
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import { assets } from '#engine/assets/assets';
import { Prefab } from '#engine/assets/Prefab';
import { ContentAssets } from '#tests/ContentAssets';
import { play } from '#tests/play';
import { expect, test, vi } from 'vitest';

test('the start reads the launch record and speaks its language', async () => {
  const game = await play({ agent: { zone: 'KR', zoneSelect: true } });
  // The zone KR reaches the host as the platform 'master_kr' in the very first request.
  expect(game.host.requests[0]!.query.get('platform')).toBe('master_kr');
  expect([SettingModule.Ins.bgmVolume, SettingModule.Ins.voiceVolume, SettingModule.Ins.soundVolume]).toEqual([0.4, 1, 0.8]);
  expect(game.shows('동의')).toBe(true);
});

test('a malformed address of one service does not stop the start', async () => {
  const game = await play({ account: 'new' });
  // The bracket opens an IPv6 host that never closes, so this can't be parsed as a URL. The other
  // two addresses stay usable.
  const data = { login_host: '/login_api', server_host: '/server_api', exchange_host: 'http://[nowhere' };
  await game.host.control.run('http', { action: 'get_versionInfoApi', fault: 'replace', reply: { data } });
  await game.reload();
  // splice(0) reads the errors and empties the list in one go.
  expect(game.errors.splice(0).join()).toContain('exchange_host');
  await game.tap('gp_start');
  game.view('HangUpView');
});

test('every step of the way is reported once, in its order', async () => {
  const game = await play({ account: 'new' });
  const steps: string[] = [];
  // Nothing is reported for real: the enum's reverse mapping turns the number into a name such as
  // 'LoginSucc'.
  vi.spyOn(SDKMgr.Ins, 'nodeRecord').mockImplementation((type) => void steps.push(ReportType[type]));
  for (const hook of ['enterGame', 'exitGame'] as const) {
    // Bound before the spy takes the method's place; a later lookup would find the spy and call
    // itself without end. The hook is noted first and run second, so it stands ahead of the steps
    // that it reports.
    const run = ModuleMgr.Ins[hook].bind(ModuleMgr.Ins);
    vi.spyOn(ModuleMgr.Ins, hook).mockImplementation(() => (steps.push(hook), run()));
  }
  // The list is compared up to and including StartGameLogic. If that step never came, indexOf
  // would give -1 and the slice would be empty, so the comparison fails then, too.
  await game.tap('gp_start');
  // Then the features begin to tell of themselves.
  expect(steps.slice(0, steps.indexOf('StartGameLogic') + 1)).toEqual([
    'RequireConnectLoginServer',
    'ConnectLoginServerSucc',
    'RequireConnectGameServer',
    'ConnectGameServerSucc',
    'RequireLogin',
    'LoginSucc',
    'LoadResourceBundle',
    'LoadResourceBundleSucc',
    'LoadConfig',
    'LoadConfigDone',
    'LoadConfigZipDone',
    'LoadConfigParserInid',
    'ParseConfigStart',
    'ParseConfigComplete',
    'ParseConfigDone',
    'enterGame',
    'CreateRole',
    'StartGameLogic',
  ]);
  expect(AgentMgr.Ins).toMatchObject({ newRole: false, loginStatus: SocketStatusType.ENTER_MAIN_DONE });
  expect(UserCacheMgr.Ins._userId).toBe(AgentMgr.Ins.loginR!.role!.playerId);
  expect(SocketMgr.Ins.isHookMsg).toBe(false);
});

test('a splash screen that arrives after the start screen stays away', async () => {
  const path = 'login/prefabs/view/login/SplashScreenView';
  const known = assets.find(Prefab, path);
  // A prefab still held from an earlier test would not be read again, and the delay below would
  // never take effect.
  if (known) assets.release(known);
  const read = ContentAssets.prototype.json;
  // Does nothing until the splash screen is asked for; then it becomes the function that lets that
  // read go on.
  let arrive = (): void => {};
  // A plain function and not an arrow, because the original reader needs the ContentAssets
  // instance as this.
  const delayed = vi.spyOn(ContentAssets.prototype, 'json').mockImplementation(async function(this: ContentAssets, address) {
    if (address.startsWith(path)) await new Promise<void>((done) => (arrive = done));
    return read.call(this, address);
  });
  const game = await play({ account: 'new' });
  // play() has already returned with the start screen up, so the splash screen now arrives too
  // late.
  arrive();
  await game.pass(1);
  await game.tap('gp_start');
  game.view('HangUpView');
  delayed.mockRestore();
});

test('where the start screen does not arrive the player may begin anew', async () => {
  const path = 'login/prefabs/view/login/loginView';
  const known = assets.find(Prefab, path);
  if (known) assets.release(known);
  const read = ContentAssets.prototype.json;
  const lost = vi.spyOn(ContentAssets.prototype, 'json').mockImplementation(async function(this: ContentAssets, address) {
    if (address.startsWith(path)) throw new Error('lost');
    return read.call(this, address);
  });
  const game = await play({ account: 'new' });
  await game.pass(15);
  expect(game.errors.splice(0).join()).toContain('LoginView could not open');
  // The true reader has to be back before the confirm button is tapped, since the new start reads
  // the same prefab again.
  lost.mockRestore();
  await game.tap('确认');
  await game.tap('gp_start');
  game.view('HangUpView');
});
