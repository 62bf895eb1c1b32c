import { SDKMgr } from '#client/core/utils/SDKMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { shell } from '#client/extension/shell/shell';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ITEM } from '#content/tables/items/codes';
import { TextInput } from '#engine/TextInput';
import { itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { lettersOf } from '#host/module/mail/letters';
import { play, type Game, type PlayOptions } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const FORUM = 'https://forum.example';

async function enter(options: PlayOptions = {}) {
  const game = await play({ account: 'late game', ...options });
  await game.tap('gp_start');
  const opened: string[] = [];
  shell.openWindow = (address) => void opened.push(address);
  shell.settings.forums = { KR: FORUM, GLOBAL: 'http://host/forum', JA: 'http://forum.example', GAT: FORUM };
  const asked: unknown[] = [];
  const operate = ActivityModule.Ins.doCommonOperation.bind(ActivityModule.Ins);
  ActivityModule.Ins.doCommonOperation = (request) => {
    if (request.code === Activity.GameCommunityTask) asked.push(JSON.parse(request.jsonArgs as string));
    operate(request);
  };
  return { game, opened, asked, change: <T>(step: () => T): T => game.host.gameServer.game.change(step) };
}

async function hub(game: Game) {
  openView('CommunityWelfareEntrance', UILayerType.View);
  await game.pass(1);
  return game.view('CommunityWelfareEntrance');
}

test.each([
  [{}, {}, ['前往论坛', '签到论坛', '官方社区'], 'CommunityWelfarePublic'],
  [{ zone: 'GAT' }, {}, ['前往論壇', '簽到論壇', '前往FB'], 'CommunityWelfarePublic'],
  [{}, { CommunityWelfareSharePolitely: 1, CommunityWelfareSign: 0 }, ['前往论坛', '官方社区', '分享有礼'], 'CommunityWelfareSharePolitely'],
])('in %o with %o the signs read %o', async (agent, switches, texts, third) => {
  const { game } = await enter({ agent, switches });
  const view = await hub(game);
  for (const text of texts) expect(view.shows(text)).toBe(true);
  await view.tap(texts[2]!);
  expect(view.shows(third)).toBe(true);
});

test('the first visit to the forum brings a letter with something in it; the forum opens each time', async () => {
  const { game, opened, asked } = await enter();
  const view = await hub(game);
  const letters = () => lettersOf(game.player).all.filter(({ key }) => key === 215);
  const before = letters().length;
  await view.tap('btn_go');
  await view.tap('btn_go');
  expect([asked, letters().length - before, opened.length]).toEqual([[{ mail: 215 }], 1, 2]);
  expect(game.messages.at(-1)).toBe('您已领取该份奖励，请查看信件');
  expect(letters().at(-1)!.attachs.length).toBe(3);
});

test('three days at the tea house: the next full cup is claimed, then the way leads to the forum again', async () => {
  const { game, opened, change } = await enter({ agent: { zone: 'SEA' } });
  change(() => Object.assign(runOf(game.player, Activity.GameCommunityTask)!.data, { days: 3, taken: [1] }));
  await game.reload();
  await game.tap('gp_start');
  shell.openWindow = (address) => void opened.push(address);
  shell.settings.forums = { SEA: FORUM };
  const view = await hub(game);
  await view.tap(i18n('签到论坛'));
  const button = () => view.part('btn_go').label('label');
  expect([view.label('lb_signCount'), button()]).toEqual([i18n`当前累计签到${3}天`, i18n('立即签到')]);
  await view.tap('btn_go');
  if (UIMgr.Ins.isOpen('CommonRewardView')) UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  const { data } = change(() => runOf(game.player, Activity.GameCommunityTask)!);
  expect([data.taken, button(), opened]).toEqual([[1, 2], i18n('前往论坛'), []]);
  for (let tap = 0; tap < 9; tap++) await view.tap('btn_go');
  expect([change(() => runOf(game.player, Activity.GameCommunityTask)!.data.days), opened.length]).toEqual([4, 9]);
});

test('however often somebody shares, one request follows ten seconds after the first tap, and none when he has left', async () => {
  const { game, asked } = await enter({ agent: { zone: 'KR' }, switches: { CommunityWelfareSharePolitely: 1 } });
  const shared = vi.spyOn(SDKMgr.Ins.sdk, 'share');
  openView('CommunityWelfareSharePolitely', UILayerType.View);
  await game.pass(1);
  const view = game.view('CommunityWelfareSharePolitely');
  await view.tap('btn_go');
  await game.pass(2);
  await view.tap('btn_go');
  await game.pass(5);
  expect([shared.mock.calls.length, shared.mock.calls[0]![0]!.shareType, asked]).toEqual([2, 'kakao', []]);
  await game.pass(5);
  expect(asked).toEqual([{ mail: 222 }]);
  await view.tap('btn_go');
  await game.pass(12);
  expect([asked.length, game.messages.at(-1)]).toEqual([1, i18n('您已领取该份奖励，请查看信件')]);

  await game.host.control.run('clock', { days: 7 });
  await view.tap('btn_go');
  await game.pass(3);
  ActivityModule.Ins.onExitGame();
  await game.pass(10);
  expect(asked.length).toBe(1);
});

test('the forum’s code is worth something, once; two quick taps ask once, and who has heard nothing tries again', async () => {
  const { game } = await enter();
  const boxes = () => itemsOf(game.player)[ITEM.quickIncome] ?? 0;
  const before = boxes();
  const asked = () => game.host.requests.filter(({ query }) => query.get('action') === 'get_code').length;
  openView('ActView14', UILayerType.View);
  await game.pass(1);
  const view = game.view('ActView14');
  const type = async (text: string) => {
    view.part('_editBox').node.getComponent(TextInput)!.string = text;
    await view.tap('_btn_ope');
  };
  const code = game.host.forum!.codeOfWeek();
  await game.host.control.run('http', { action: 'get_code', fault: 'fail' });
  await type(` ${code}`);
  expect([game.messages.at(-1), boxes() - before]).toEqual(['兑换失败', 0]);
  await view.tap('_btn_ope');
  expect([game.messages.at(-1), boxes() - before]).toEqual(['兑换成功', 1]);
  UIMgr.Ins.close('CommonRewardView');
  await type(code);
  expect([game.messages.at(-1), asked()]).toEqual(['请求中，请稍后再试', 2]);
  await game.pass(3);
  await view.tap('_btn_ope');
  expect([game.messages.at(-1), boxes() - before]).toEqual(['已兑换过该兑换码', 1]);
});

test('the community invites good customers, or everybody where its activity names no level', async () => {
  const { game } = await enter({ agent: { zone: 'JA' } });
  shell.settings.pages = { line: FORUM };
  const isOpen = async (content: object) => {
    await game.host.control.run('activity', { code: Activity.EnjoyPrivileges, content });
    return ActivityModule.Ins.isOpen(Activity.EnjoyPrivileges);
  };
  expect([await isOpen({ t_const: { vip_level: 20 }, t_event_reward: [] }), await isOpen({ t_event_reward: [] })]).toEqual([false, true]);
});

test('a phone that is bound on the host’s page is known everywhere, and its thanks come once', async () => {
  const { game } = await enter();
  const { accounts } = game.host;
  const pages: string[] = [];
  shell.showPage = (address, answered) => {
    pages.push(address);
    // What the page does.
    accounts.bindPhone(accounts.accountOf(decodeURIComponent(new URL(address).hash.slice(1)))!, '13800138000');
    answered('bound');
  };
  const button = async () => {
    ActivityModule.Ins.openViewByCode(Activity.UserNameRecharge);
    await game.pass(1);
    return game.part('_buyBtn').label('label');
  };
  expect(await button()).toBe('前往绑定');
  await game.tap('_buyBtn');
  expect([pages[0], game.part('_buyBtn').label('label'), game.messages.at(-1)]).toEqual([expect.stringMatching(/^http:\/\/host\/phone\?lang=#ann/), '领取奖励',
    '绑定成功，即可领取奖励']);
  await game.reload();
  await game.tap('gp_start');
  expect(await button()).toBe('领取奖励');
  await game.tap('_buyBtn');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([game.part('_buyBtn').label('label'), accounts.phoneOf('bob')]).toEqual(['已领取', '']);
});

test('long before other invitations Korean players of the web game are offered the thanks for a phone number, once', async () => {
  const { game, change } = await enter({ agent: { zone: 'KR' } });
  shell.urlKV = {};
  const opens = async () => {
    change(() => (game.player.state.riskLayer = HangUpModule.Ins.challengeInfo!.sectionId = 15));
    HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.ChallengeInfoUpdate);
    for (let second = 0; second < 30 && !UIMgr.Ins.isOpen('ActView21PopView'); second++) {
      // How the fight with a chapter's boss ended.
      UIMgr.Ins.closeByLayerType(UILayerType.View);
      // Nobody is asked before his own first tap.
      if (!second) game.touch({ x: 0, y: 0 });
      await game.pass(1);
    }
    return UIMgr.Ins.isOpen('ActView21PopView');
  };
  expect(await opens()).toBe(true);
  UIMgr.Ins.close('ActView21PopView');
  expect(await opens()).toBe(false);
});

test('Korean players of the web game may keep it from section 16 to 500; who has it already is thanked, who refuses is not', async () => {
  const { game, change } = await enter({ agent: { zone: 'KR' } });
  const button = async (section: number) => {
    change(() => (game.player.state.riskLayer = section));
    HangUpModule.Ins.challengeInfo!.sectionId = section;
    HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.UpdateBtns);
    await game.pass(0.1);
    return game.view('HangUpView').shows('guide_install_btn');
  };
  expect([await button(15), await button(16), await button(500), await button(501)]).toEqual([false, true, true, false]);
  await button(16);
  const answers = [{ state: 1 }, { state: 2 }];
  SDKMgr.Ins.sdk.cmd = (_command, answered) => answered?.(answers.shift()!);
  const claimed = () => change(() => runOf(game.player, Activity.GameCommunityTask2)!.data.targeted);
  CommonModule.Ins.H5CallInstall();
  await game.pass(1);
  expect([game.messages.at(-1), claimed()]).toEqual([i18n('取消安装'), []]);
  CommonModule.Ins.H5CallInstall();
  await game.pass(1);
  expect(claimed()).toEqual([1]);
  await game.reload();
  const { length } = game.messages;
  await game.tap('gp_start');
  await game.pass(2);
  expect([HangUpModule.Ins.challengeInfo!.sectionId, game.messages.slice(length)]).toEqual([16, []]);
});

test('only the forums of Korea and Japan get the login along, and only where nobody can listen', async () => {
  const { opened } = await enter({ agent: { zone: 'KR' } });
  CommonModule.Ins.goToCommunityWeb();
  shell.settings.forums = { KR: 'http://forum.example' };
  CommonModule.Ins.goToCommunityWeb();
  expect([opened[0], opened[1]]).toEqual([expect.stringContaining('oauth_token='), 'http://forum.example']);
});
