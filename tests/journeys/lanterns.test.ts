import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { LanternData } from '#client/rules/events/lanterns';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { runOf } from '#host/module/activity/runs';
import { lettersOf } from '#host/module/mail/letters';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const FESTIVAL = [
  Activity.LanternPray,
  Activity.TangYuanEating,
  Activity.LanternCommonTask,
  Activity.LanternTimeLimitGift,
  Activity.LanternDailyCommonTask,
  Activity.LanternFestivalEnvoy,
  Activity.LanternDailyLogin,
  Activity.LanternNewRole,
  Activity.Activity6017,
];
const DAY = 86_400;
/** One that costs diamonds, one for a recharge, and the slowest. */
const [BOUGHT, EARNED] = [
  [1, '莲花灯', 2400, 'lantern_lotus', 4, '', diamonds(10), 0, [item(ITEM.dango, 1)]],
  [2, '锦鲤灯', 3600, 'lantern_koi', 4, '', null, 100, [item(ITEM.soap, 1)]],
];

async function comeToTheRiver(codes = [Activity.LanternPray]) {
  const game = await play({ account: 'late game' });
  const run = (code: number, content?: unknown) => game.host.control.run('activity', { code, begins: 0, lasts: 6 * DAY, content });
  for (const code of codes) await run(code, code === Activity.LanternPray ? [8 * 3600, [BOUGHT, EARNED]] : undefined);
  await game.reload();
  await game.tap('gp_start');
  const change = <T>(step: () => T): T => game.host.gameServer.game.change(step);
  const data = () => change(() => runOf(game.player, Activity.LanternPray)!.data) as LanternData & { since: number };
  const open = async () => {
    openView('ActLanternEntrance', UILayerType.View);
    await game.pass(2);
    return game.view('ActLanternEntrance');
  };
  return { game, change, data, open };
}

test('each boat of the market opens a screen that leads back', async () => {
  const { game, open } = await comeToTheRiver(FESTIVAL);
  const river = await open();
  const boats = {
    _btn_18: 'ActView18',
    _btn_7010: 'ActView20',
    _btn_7006: 'ActView41',
    _btn_20: 'ActView20',
    _btn_43: 'ActView43',
    _btn_68: 'ActView1068',
    _btn_19: 'ActView19',
    _btn_1016: 'ActView1016',
    _btn_17: 'ActView6017',
  };
  for (const [button, view] of Object.entries(boats)) {
    await river.tap(button);
    await game.pass(1);
    expect([button, UIMgr.Ins.isOpen(view)]).toEqual([button, true]);
    await game.view(view).tap({ ActView19: '_btn_close', ActView43: 'img_back' }[view] ?? 'btn_close');
    await game.pass(1);
    expect([button, UIMgr.Ins.isOpen(view)]).toEqual([button, false]);
  }
});

test('lanterns gather while one is away, but no more than fits; what falls due appears by itself, and one tap takes all of it', async () => {
  const { game, change, data, open } = await comeToTheRiver();
  change(() => Object.assign(data(), { cdCodeL: [1], since: game.host.gameServer.game.clock.now }));
  await game.host.control.run('clock', { seconds: 7 * 2400 - 5 });
  await game.reload();
  await game.tap('gp_start');
  const river = await open();
  const shown = () => river.node.find('_gp_19_rewards')!.children.slice(0, 5).filter(({ active }) => active).length;
  expect([shown(), river.label('lb_more')]).toEqual([5, '+1']);
  await game.pass(8);
  expect([shown(), river.label('lb_more')]).toEqual([5, '+2']);
  const before = itemsOf(game.player)[ITEM.dango] ?? 0;
  await river.tap('_gp_19_rewards');
  await game.pass(1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([itemsOf(game.player)[ITEM.dango]! - before, shown()]).toEqual([7, 0]);
  const send = vi.spyOn(SocketMgr.Ins, 'send');
  await river.tap('_gp_19_rewards');
  expect([send.mock.calls.length, game.messages.at(-1)]).toEqual([0, '当前无雪糕奖励']);
  await game.host.control.run('clock', { days: 7 });
  await game.reload();
  await game.tap('gp_start');
  const letters = change(() => lettersOf(game.player).all.filter(({ attachs }) => attachs.some(([, code]) => code === ITEM.dango)));
  expect(letters.map(({ attachs }) => attachs)).toEqual([[item(ITEM.dango, 12)]]);
});

test('a lantern is lit for diamonds, once, or by what one has recharged', async () => {
  const { game, change, data } = await comeToTheRiver();
  change(() => {
    grant(game.player, [diamonds(100)]);
    did(game.player, Deed.RechargeMoney, 30);
  });
  await game.reload();
  await game.tap('gp_start');
  ActivityModule.Ins.openViewByCode(Activity.LanternPray);
  await game.pass(1);
  const panel = game.view('ActView19');
  expect([panel.shows('未激活'), panel.shows('累充额度:30/100'), panel.shows('已激活')]).toEqual([true, true, false]);
  const money = () => game.player.state.money.reduce((sum, amount) => sum + amount, 0);
  const purse = money();
  await panel.tap('x10');
  await game.pass(1);
  const buy = game.view('Actview88UseView').node.find('btn_buy')!.middle;
  game.touch(buy);
  game.touch(buy);
  await game.pass(1);
  expect([data().cdCodeL, purse - money(), game.messages.at(-1)]).toEqual([[1], 10, '购买成功，已激活!']);
  change(() => did(game.player, Deed.RechargeMoney, 70));
  await game.pass(1);
  expect([panel.shows('正在使用'), panel.shows('已激活'), panel.shows('未激活')]).toEqual([true, true, false]);
});

test('the frog eats ten, then the two that are left, and whoever closes him meanwhile loses nothing', async () => {
  const { game, change } = await comeToTheRiver([Activity.TangYuanEating]);
  const [sesame] = ITEM.riceBalls as [number];
  change(() => grant(game.player, [item(sesame, 12)]));
  game.host.gameServer.game.random = () => 0;
  await game.reload();
  await game.tap('gp_start');
  ActivityModule.Ins.openViewByCode(Activity.TangYuanEating);
  await game.pass(1);
  const frog = game.view('ActView18');
  const medals = () => itemsOf(game.player)[ITEM.heroSection] ?? 0;
  const before = medals();
  await frog.tap('吃10个');
  await game.pass(3);
  // The stars have yet to fly into it.
  expect([medals() - before, itemsOf(game.player)[sesame], frog.label('lb_score')]).toEqual([30, 2, '0/100']);
  await game.view('CommonRewardView').tap('再开2次');
  const scores: number[] = [];
  for (let moment = 0; moment < 50; moment++) {
    scores.push(parseInt(frog.label('lb_score'), 10));
    await game.pass(0.1);
  }
  expect([scores.at(-1), scores]).toEqual([100, [...scores].sort((a, b) => a - b)]);
  const rewards = game.view('CommonRewardView');
  expect([medals() - before, itemsOf(game.player)[sesame] ?? 0, rewards.shows('open_crystal_btn')]).toEqual([36, 0, false]);
  await rewards.tap('sure_btn');
  await game.pass(0.2);
  UIMgr.Ins.close('ActView18');
  await game.pass(1);
  expect([UIMgr.Ins.isOpen('CommonRewardView'), medals() - before]).toEqual([false, 36]);
  ActivityModule.Ins.openViewByCode(Activity.TangYuanEating);
  await game.pass(1);
  expect(game.view('ActView18').label('lb_score')).toBe('120/100');
  const send = vi.spyOn(SocketMgr.Ins, 'send');
  await game.view('ActView18').tap('吃1个');
  expect(send).not.toHaveBeenCalled();
});
