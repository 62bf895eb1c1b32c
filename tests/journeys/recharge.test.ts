import { AgentMgr } from '#client/core/agent/AgentMgr';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { GameServer } from '#host/game/GameServer';
import { heroesOf, heroRecord } from '#host/module/hero/heroes';
import { hostParts, stateFolder } from '#tests/hostParts';
import { inMemory } from '#tests/inMemory';
import { orderIn } from '#tests/payAtOnce';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const purse = () => [Currency.EPropertyTypeDiamond, Currency.EPropertyTypeDiamond2].map((kind) => WalletModule.Ins.getCurrency(kind));

/** The player stands at the counter; what its page does is up to the test. */
async function enter(switches = {}, account: 'poor' | 'late game' = 'poor') {
  const game = await play({ account, switches });
  const pages: { address: string; answer: (how: 'paid' | 'cancelled') => Promise<void> }[] = [];
  shell.showPage = (address, answered) => pages.push({
    address,
    async answer(how) {
      game.host.till!.settle(orderIn(address), how === 'paid');
      answered(how);
      await game.pass(1);
    },
  });
  await game.tap('gp_start');
  RechargeMgr.Ins.openRechargeView();
  await game.pass(1);
  return { game, pages, counter: () => game.view('RechargeView') };
}

const firstPack = (game: Game) => game.view('RechargeView').part('pack1');

test('a pack counts twice the first time; a cancelled payment brings nothing, and the next one works', async () => {
  const { game, pages, counter } = await enter();
  expect([firstPack(game).label('blb_extnum'), firstPack(game).shows('gp_double')]).toEqual(['赠60', true]);
  await counter().tap('6元');
  await pages[0]!.answer('cancelled');
  expect([purse(), RechargeModule.Ins.purchaseInfo]).toEqual([[0, 0], null]);
  await counter().tap('6元');
  await pages[1]!.answer('paid');
  // Paid twice is delivered once.
  game.host.till!.settle(orderIn(pages[1]!.address), true);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([purse(), firstPack(game).shows('gp_double')]).toEqual([[60, 60], false]);
  await counter().tap('6元');
  await pages[2]!.answer('paid');
  UIMgr.Ins.close('CommonRewardView');
  expect(purse()).toEqual([120, 60]);
});

test('whatever breaks off between ordering and delivery, an order is delivered once', async () => {
  const folder = stateFolder();
  const game = await play({ account: 'poor', parts: hostParts(folder) });
  const addresses: string[] = [];
  shell.showPage = (address) => void addresses.push(address);
  const order = async () => {
    await game.tap('gp_start');
    RechargeMgr.Ins.openRechargeView();
    await game.pass(1);
    await game.view('RechargeView').tap('6元');
    return orderIn(addresses.at(-1)!);
  };
  // The page is left while the payment runs.
  const first = await order();
  await game.reload();
  game.host.till!.settle(first, true);
  const second = await order();
  expect(purse()).toEqual([60, 60]);

  // The host dies before it hears of the second payment, and again after that.
  const paid = hostParts(folder);
  new GameServer(paid);
  for (const _ of [1, 2]) paid.till!.settle(second, true);
  const parts = hostParts(folder);
  const server = new GameServer(parts);
  parts.till!.settle(second, true);
  SocketMgr.Ins.transport = inMemory(server);
  SocketMgr.Ins.testClose();
  await game.pass(3);
  expect(purse()).toEqual([120, 60]);
});

test('an order that fails says so, and leaves nothing behind', async () => {
  const { game, pages, counter } = await enter();
  await game.host.control.run('http', { action: 'pay_order', fault: 'replace', reply: { status: 'busy' } });
  await counter().tap('6元');
  expect([game.messages.at(-1), RechargeModule.Ins.purchaseInfo, pages.length]).toEqual(['获取订单失败', null, 0]);
  await counter().tap('6元');
  expect(pages.length).toBe(1);
});

test.each([
  {
    payment_url: 'https://pay.example/shop',
    is_inner_pay: 1,
    opens: /^https:\/\/pay\.example\/shop\?currency_code=USD&oauth_token=secret%2Btoken&client_id=&server_id=1&role_id=\d+&did=$/,
  },
  { payment_url: 'https://pay.example/shop?a=1', is_inner_pay: 0, opens: /^https:\/\/pay\.example\/shop\?a=1$/ },
  { payment_url: '', is_inner_pay: 1, opens: null },
])('with a page in the browser for $payment_url the player pays there, else in the game', async ({ opens, ...content }) => {
  const { game, pages, counter } = await enter({ RUW2: 'us' });
  AgentMgr.Ins.access_token = 'secret+token';
  const opened = vi.fn();
  const logged = vi.spyOn(console, 'log');
  shell.openWindow = opened;
  await game.host.control.run('http', { action: 'Vrek_cutPaymentApi', fault: 'replace', reply: { code: 0, content: { cut_payment_status: 1, ...content } } });
  await counter().tap('6元');
  expect([opened.mock.calls.length, pages.length]).toEqual(opens ? [1, 0] : [0, 1]);
  if (opens) expect(opened.mock.calls[0]![0]).toMatch(opens);
  expect(JSON.stringify(logged.mock.calls)).not.toContain('secret');
});

test('what is paid raises the VIP level: the bowl holds an hour more, and each hero strikes harder', async () => {
  const { game, pages, counter } = await enter({}, 'late game');
  RechargeMgr.Ins.openVipView();
  await game.pass(1);
  expect(game.view('ActEntranceView').label('lb_lock_tip')).toBe('累积获得60特权经验即可解锁');
  expect(game.view('ActEntranceView').toString()).toMatch(/饭盆容量（小时）<\/color><br\/><size=\d+><color=#\w+>\+1</);
  await game.view('ActEntranceView').tap('去充值');
  const attack = () =>
    game.host.gameServer.game.change(() =>
      heroesOf(game.player).all.map((hero) => heroRecord(game.player, hero).attr.find(({ key }) => key === EAttrType_Battle_Enum.Atk)!.value)
    );
  const before = attack();
  expect(before.length).toBeGreaterThan(0);
  await counter().tap('68元');
  await pages[0]!.answer('paid');
  expect(attack()).toEqual(before.map((value) => value + 1000));
  expect([PlayerModule.Ins.playerVip.vipLevel, HangUpModule.Ins.hangupInfo!.hangUpLimit / 3600]).toEqual([1, 13]);
});
