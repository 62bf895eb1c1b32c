import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { DoCommonOperation_Activity_C2S, DoCommonOperationR_Activity_S2C, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { heroLook } from '#content/tables/hero/codes';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { Label } from '#engine/Label';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { skinsOf } from '#host/module/hero/HeroDerma';
import { annPlays } from '#tests/annPlays';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const CODE = Activity.LanternFestivalEnvoy;
const DRESS = heroLook(5, 1);
const good = (
  id: number,
  code: number,
  price: number,
  limit: number,
  shownLimit?: number,
) => [id, [item(code, 1)], [item(ITEM.dango, price)], limit, '好东西', 0, ...(shownLimit === undefined ? [] : [shownLimit])];
const GOODS = [
  good(1, ITEM.dresses[3]!, 600, 2),
  good(2, ITEM.soap, 10, 5, 0),
  good(3, ITEM.equipLevel, 10, 5, 10),
  good(4, ITEM.sugar, 0, 1),
  good(5, ITEM.friendPower, 10, 9),
  good(6, ITEM.fishPower, 10, 9),
  good(7, ITEM.toyToken, 10, 9),
];

test('seven goods stand on three shelves, and each says what it costs, how many are left, and whether one has it', async () => {
  const game = await play({ account: 'new' });
  await game.host.control.run('activity', { code: CODE, begins: 0, lasts: 600_000, content: GOODS });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => {
    game.player.state.riskLayer = 50;
    grant(game.player, [item(ITEM.dango, 1300)]);
    Object.assign(runOf(game.player, CODE)!.data, { targeted: [{ code: 2, times: 2 }] });
  });
  await game.reload();
  await game.tap('gp_start');
  ActivityModule.Ins.openViewByCode(CODE);
  await game.pass(1);
  const store = game.view('ActView43');
  const shelves = () => store.items('list_items').map((shelf) => shelf.node.children.filter(({ active }) => active).length);
  expect([shelves(), store.shows('限购:2/5'), store.shows('限购:0/10')]).toEqual([[3, 3, 1], true, true]);
  await store.tap('领 取');
  expect(itemsOf(game.player)[ITEM.sugar]).toBe(1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect(store.shows('领 取')).toBe(false);
  const calls = () => NoticeMgr.Ins.isOn(NoticeType.makeActivityType(CODE));
  expect(calls()).toBe(true);
  // The dress leads now.
  game.touch(store.items('list_items')[0]!.node.children[0]!.find('node_purchase')!.middle);
  await game.pass(1);
  await game.view('Actview88UseView').tap('btn_buy');
  expect([skinsOf(game.player).owned, itemsOf(game.player)[ITEM.dango]]).toEqual([[DRESS], 700]);
  // Nobody needs it twice.
  expect(calls()).toBe(false);
});

const PAGES: readonly (readonly [code: number, view: string, purse: string, price: string, button: string])[] = [
  [Activity.FestivalExchangeShop, 'ActView28', 'lb_num', 'x100', 'node_purchase'],
  [Activity.LanternFestivalEnvoy, 'ActView43', 'lb_num', 'x100', 'node_purchase'],
  [Activity.Act3028, 'ActEntranceView', '_lb_cost_num', '100', 'btn_operate'],
  [Activity.DiamondGifts2, 'ActEntranceView', 'lb_cost', '100', 'btn_operate'],
];

test.each(PAGES)('the purse of %i says at once what a purchase has left, and the price that is out of reach turns red',
  async (code, view, purse, price, button) => {
    const game = await play({ account: 'late game' });
    const goods = [good(1, ITEM.equipLevel, 100, 5)];
    await game.host.control.run('activity', { code, begins: 0, lasts: 600_000, content: code === Activity.DiamondGifts2 ? [[goods, '全部']] : goods });
    await game.tap('gp_start');
    game.host.gameServer.game.change(() => grant(game.player, [item(ITEM.dango, 150)]));
    await game.reload();
    await game.tap('gp_start');
    ActivityModule.Ins.openViewByCode(code);
    await game.pass(1);
    const page = game.view(view);
    const state = () => [page.label(purse), page.part(price).node.getComponent(Label)!.color === '#ffffff'];
    expect(state()).toEqual(['150', true]);
    await page.tap(button);
    await game.view('Actview88UseView').tap('btn_buy');
    expect(state()).toEqual(['50', false]);
  });

test('a dress that one has can neither be exchanged nor unpacked again, and costs nothing', async () => {
  const { server, ann, player } = await annPlays(50);
  await server.game.parts.control.run('activity', { code: CODE, begins: 0, lasts: 600_000, content: GOODS });
  server.game.change(() => grant(player, [item(ITEM.dango, 2000), [8, DRESS, 1]]));
  const exchange = async (values: object) =>
    (await ann.ask(new DoCommonOperation_Activity_C2S({ code: CODE, jsonArgs: JSON.stringify(values) }), DoCommonOperationR_Activity_S2C)).err ?? 0;
  expect([await exchange({ id: 1 }), await exchange({ id: 2, num: 6 }), await exchange({ id: 4, num: 2 })])
    .toEqual([ErrorCode.AlreadyDone, ErrorCode.LimitReached, ErrorCode.LimitReached]);
  expect(itemsOf(player)[ITEM.dango]).toBe(2000);
});
