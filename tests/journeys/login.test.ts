import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { localAccounts } from '#client/core/agent/localAccounts';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { findClass } from '#client/extension/basecore/RefDecorator';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import { ServerHealth } from '#client/proxy/proto/HttpProto';
import { assets } from '#engine/assets/assets';
import { BufferAsset } from '#engine/assets/files';
import { play, type Game } from '#tests/play';
import { expect, test, vi } from 'vitest';

const HOSTS = { checkConfig: '[]', login_host: '/login_api', server_host: '/server_api', game_center_host: '/game_center_api' };

/** As after a new start of the page. */
function forgetConfiguration(): void {
  const known = assets.find(BufferAsset, 'resources/config/trunk/config');
  if (known) assets.release(known);
}

const openTime = (time: string): number => Date.parse(`2024-03-04T${time}+08:00`) / 1000;

test('a new player agrees and is in the game; the next time he starts it himself', async () => {
  const game = await play();
  expect(AgentMgr.Ins.account).toMatch(/^\d{13}$/);
  expect(game.shows('登录成功，欢迎回来')).toBe(false);
  await game.tap('拒绝');
  expect(game.shows('同意用户协议与隐私政策后才能进入游戏')).toBe(true);
  expect(SocketMgr.Ins.isConnecting()).toBe(false);
  await game.tap('同意');
  const name = game.view('HangUpView').label('playerName');
  await game.view('HangUpView').tap('playerHead');
  await game.view('PlayerInfoPanel').tap('btn_switchServer');
  const [own] = game.view('LoginServersPanel').items('scr_serverList');
  expect(own!.label('lb_roleName')).toBe(name);

  await game.reload();
  expect(game.shows('登录成功，欢迎回来')).toBe(true);
  expect(game.shows('用户协议与隐私政策')).toBe(false);
  await game.tap('gp_start');
  expect(game.view('HangUpView').label('playerName')).toBe(name);
});

test('the banner of the first entry shows once, whatever the player opens later', async () => {
  const game = await play({ account: 'new', switches: { ShowFullBanner: 1 } });
  const banner = vi.spyOn(SDKMgr.Ins.sdk, 'fullBanner');
  await game.tap('gp_start');
  await game.view('HangUpView').tap('playerHead');
  game.view('PlayerInfoPanel');
  expect(banner).toHaveBeenCalledOnce();
});

test('a server is entered as soon as its maintenance is over, and never connected to before', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('server', { id: 1, s_healthStatus: ServerHealth.Maintenance });
  await game.host.control.run('http', { action: 'game_notice', fault: 'fail' });
  await game.reload();
  const connect = vi.spyOn(SocketMgr.Ins, 'connect');
  await game.tap('gp_start');
  expect(game.view('MaintainedTipsDialogView').shows('正在维护中！！！')).toBe(true);
  await game.tap('btn_confirm');
  await game.tap('gp_start');
  expect(game.view('MaintainedTipsDialogView').shows('服务器正在维护，请稍后再来。')).toBe(true);
  expect(connect).not.toHaveBeenCalled();
  await game.host.control.run('server', { id: 1, s_healthStatus: ServerHealth.Smooth });
  await game.tap('btn_confirm');
  await game.tap('gp_start');
  game.view('HangUpView');
});

test('a server that opens later is entered as soon as it has opened', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('server', { id: 1, openTime: openTime('13:00') });
  await game.reload();
  await game.tap('gp_start');
  expect(game.label('lb_content')).toBe('2024年3月4日13点');
  await game.tap('btn_retry');
  expect(game.label('lb_tips')).toBe('进入游戏失败，请稍后重试(5秒)');
  await game.pass(1);
  expect(game.label('lb_tips')).toBe('进入游戏失败，请稍后重试(4秒)');
  await game.tap('btn_retry');
  expect(game.messages.at(-1)).toBe('点击频繁， 请稍后重试');
  expect(SocketMgr.Ins.isConnecting()).toBe(false);

  await game.leave(3600);
  await game.tap('btn_retry');
  game.view('HangUpView');
});

test('who would not wait for a server to open goes to another one', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('server', { id: 1, openTime: openTime('13:00') });
  await game.reload();
  await game.tap('gp_start');
  await game.view('WaitServerOpenPanel').tap('btn_close');
  await game.tap('Node_server');
  await game.tap('1-2服');
  await game.tap('星光海岸 2服');
  await game.tap('gp_start');
  game.view('HangUpView');
  expect(AgentMgr.Ins.selectServer!.s_id).toBe(2);
});

test('from a full server the player goes to another one of his choice', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('server', { id: 1, s_healthStatus: ServerHealth.Full });
  await game.reload();
  await game.tap('gp_start');
  expect(game.shows('当前服务器已爆满，请选择其他服务器')).toBe(true);
  const panel = game.view('LoginServersPanel');
  await panel.tap('1-2服');
  const [full, free] = panel.items('scr_serverList');
  expect([full!.label('lb_status'), free!.label('lb_status')]).toEqual(['爆满', '新服']);
  await free!.tap();
  expect(game.label('lb_serverName')).toBe('星光海岸 2服');
  await game.tap('gp_start');
  expect(AgentMgr.Ins.selectServer!.s_id).toBe(2);
  game.view('HangUpView');
});

test('in the game a tap on another server leads there with a new start, once the player agrees', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  UIMgr.Ins.open(findClass<BaseView>('LoginServersPanel')!);
  await game.pass(1);
  await game.tap('1-2服');
  await game.tap('星光海岸 2服');
  expect(game.label('lbWithImage')).toContain('那里还没有你的角色');
  await game.tap('取 消');
  expect(AgentMgr.Ins.selectServer!.s_id).toBe(1);
  UIMgr.Ins.open(findClass<BaseView>('LoginServersPanel')!);
  await game.pass(1);
  await game.tap('1-2服');
  await game.tap('星光海岸 2服');
  await game.tap('确 定');
  await game.pass(3);
  expect(game.label('lb_serverName')).toBe('星光海岸 2服');
});

test('another account brings its own server and role, and the way back leads over the own character', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  await game.host.control.run('state', { account: 'ann', set: { name: '小灯' } });
  await game.reload();
  await game.tap('user_btn');
  await game.tap('登录游戏');
  expect(game.messages.at(-1)).toBe('请输入账号');
  game.type('account_edt', 'bob');
  game.type('pw_edt', 'secret');
  await game.tap('登录游戏');
  expect(game.label('lbWithImage')).toBe('还没有账号“bob”。新建一个吗？它会从头开始冒险。');
  await game.tap('确 定');
  expect(game.shows('userCenterView')).toBe(false);
  await game.tap('gp_start');
  expect(game.host.gameServer.game.playerOf('bob', 1)).not.toBeNull();

  await game.reload();
  expect(AgentMgr.Ins.account).toBe('bob');
  await game.tap('user_btn');
  game.type('account_edt', 'ann');
  game.type('pw_edt', 'guessed');
  await game.tap('登录游戏');
  expect([game.messages.at(-1), game.shows('userCenterView')]).toEqual(['密码错误', true]);
  await game.tap('小灯');
  expect([AgentMgr.Ins.account, game.shows('userCenterView')]).toEqual(['ann', false]);
});

test('who comes back to a host that has lost its players begins anew', async () => {
  const game = await play({ account: 'new' });
  localAccounts.remember('eva', localAccounts.secretOf('eva'));
  await game.reload();
  await game.tap('gp_start');
  game.view('HangUpView');
  expect(AgentMgr.Ins.account).toBe('eva');
});

test('who cannot read what he shall agree to chooses another region first', async () => {
  const game = await play();
  await game.pass(2);
  await game.tap('btn_zone');
  await game.tap('한국어');
  await game.pass(2);
  expect(game.shows('동의')).toBe(true);
});

test('another region starts in its own language', async () => {
  const game = await play({ account: 'new' });
  await game.tap('btn_test_zone');
  await game.tap('한국어');
  await game.pass(2);
  expect(game.label('lb_desc')).toBe('터치하여 게임 시작');
});

test.each([
  ['15579', 'config/trunk/config.15579.bin'],
  ['../../secrets', 'resources/config/trunk/config.bin'],
  [-1, 'resources/config/trunk/config.bin'],
])('configuration %s', async (configVer, file) => {
  const game = await play({ account: 'new' });
  await game.host.control.run('http', { action: 'get_versionInfoApi', fault: 'replace', reply: { data: { ...HOSTS, configVer } } });
  await game.reload();
  forgetConfiguration();
  const bytes = vi.spyOn(assets.source!, 'bytes');
  await game.tap('gp_start');
  expect(bytes).toHaveBeenCalledWith(expect.stringContaining(file));
  game.view('HangUpView');
});

type Trouble = [what: string, told: string, cause: (game: Game) => unknown];
const fails = (action: string, times: number) => (game: Game) => game.host.control.run('http', { action, fault: 'fail', times });
const unreachable = (): void => {
  const { transport } = SocketMgr.Ins;
  let tries = 3;
  SocketMgr.Ins.transport = (address, events) => {
    if (tries-- <= 0) return transport(address, events);
    queueMicrotask(events.close);
    return { send: () => {}, close: () => {} };
  };
};

test.each<Trouble>([
  ['the account server fails', '登录失败，请重试', fails('login', 3)],
  ['no server list comes', '获取服务器列表失败，请稍后重试', fails('get_AllServerList', 1)],
])('%s at the start: the player hears of it, and starts all the same', async (_what, told, cause) => {
  const game = await play({ account: 'new' });
  await cause(game);
  await game.reload();
  await game.pass(2);
  expect(game.messages.at(-1)).toBe(told);
  await game.tap('gp_start');
  await game.tap('gp_start');
  game.view('HangUpView');
});

test.each<Trouble>([
  ['the game server is out of reach', '连接服务器失败', unreachable],
  ['the server has closed meanwhile', '当前无法进行该操作', (game) => game.host.control.run('server', { id: 1, openTime: openTime('13:00') })],
])('%s: the player hears of it and finds the start button again', async (_what, told, cause) => {
  const game = await play({ account: 'new' });
  await cause(game);
  await game.tap('gp_start');
  await game.pass(3);
  expect(game.messages.at(-1)).toBe(told);
  await game.host.control.run('server', { id: 1, openTime: openTime('11:00') });
  await game.tap('gp_start');
  game.view('HangUpView');
});

test.each([
  ['once', 1],
  ['again and again', 4],
])('a configuration that comes damaged %s', async (_often, times) => {
  const game = await play({ account: 'new' });
  forgetConfiguration();
  const bytes = vi.spyOn(assets.source!, 'bytes');
  for (let time = 0; time < times; time++) bytes.mockResolvedValueOnce(new Uint8Array([1, 2, 3]));
  await game.tap('gp_start');
  await game.pass(times);
  expect(game.errors.splice(0)).toEqual(Array(times).fill(expect.stringContaining('配置文件读取失败')));
  if (times > 1) {
    expect(game.shows('配置加载失败，请重新登录')).toBe(true);
    await game.tap('btn_confirm');
    await game.tap('gp_start');
  }
  game.view('HangUpView');
});

test('where nothing answers the player may begin anew, and the game goes on by itself when it can', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('http', { action: 'get_versionInfoApi', fault: 'fail', times: 31 });
  await game.reload();
  await game.pass(13.5);
  expect(game.shows('网络连接失败，请确认您的网络环境良好后再重新连接')).toBe(true);
  await game.pass(3);
  expect(game.shows('MaintainedTipsDialogView')).toBe(false);
  await game.tap('gp_start');
  game.view('HangUpView');
});

test('an idle screen turns dark, and the touch that wakes it presses nothing', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  SettingModule.Ins.powerSaveIdleTime = 3;
  await game.pass(4);
  expect(game.shows('省电模式中，点击屏幕返回游戏')).toBe(true);
  await game.tap('gp_dark');
  expect(game.shows('省电模式中，点击屏幕返回游戏')).toBe(false);
  expect(game.view('HangUpView').shows('playerName')).toBe(true);
});

test('whom the platform brings along plays in place of the last one', async () => {
  const game = await play({ account: 'new' });
  SDKMgr.Ins.sdk.callJS('updateAgent', [{ agentCode: 'partner', channel: 'club', account: 'bob' }]);
  await game.pass(1);
  expect([AgentMgr.Ins.account, AgentMgr.Ins.channel, AgentConfig.Ins.AGENT_CODE]).toEqual(['bob', 'club', 'partner']);
  await game.tap('gp_start');
  expect(UIMgr.Ins.isOpen('HangUpView')).toBe(true);
});
