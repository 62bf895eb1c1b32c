import { BaseList } from '#client/extension/list/BaseList';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagProxy } from '#client/module/bag/BagProxy';
import type { Pocketed } from '#client/module/bag/items/BagItem';
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { heroChip } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { ITEM } from '#content/tables/items/codes';
import { grant, itemsOf, present, type Entry } from '#host/game/booking';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** In the bag, which holds these items and no others. */
async function openBag(...owned: [code: number, num: number][]): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  server.change(() => {
    const player = game.player;
    for (const code of Object.keys(itemsOf(player))) delete itemsOf(player)[code];
    grant(player, owned.map(([code, num]): Entry => [3, code, num]));
  });
  await game.reload();
  await game.tap('gp_start');
  await game.view('MainView').tap('btn_bag');
  return game;
}

function pockets(game: Game): (number | undefined)[] {
  const { dataProvider } = game.view('BagView').part('grid').node.getComponent(BaseList<Pocketed>)!;
  return dataProvider.flatMap(({ info }) => info?.code ?? []);
}

test('chips lie by their colour, then by how many there are, and a button lets only its own colour through', async () => {
  const red = heroChip(HEROES.find(({ quality }) => quality === EColorType_Common_Enum.EColorTypeRed)!.family);
  const [orange, plenty] = [heroChip(1), heroChip(5)];
  const game = await openBag([orange, 12], [ITEM.heroSection, 3], [red, 2], [plenty, 95]);
  expect(pockets(game)).toEqual([ITEM.heroSection]);
  await game.tap('碎片');
  expect(pockets(game)).toEqual([red, plenty, orange]);
  await game.view('BagView').items('filters')[5]!.tap();
  expect(pockets(game)).toEqual([plenty, orange]);
});

test('another pocket begins with its first thing, however far one has scrolled', async () => {
  const game = await openBag(...HEROES.slice(0, 45).map(({ family }): [number, number] => [heroChip(family), 5]), [ITEM.heroSection, 3]);
  await game.tap('碎片');
  const { scrollerView } = game.view('BagView').part('grid').node.getComponent(ScrollerListComponent)!;
  scrollerView.scrollTo(0, 600);
  await game.tap('道具');
  expect([scrollerView.offset.y, game.view('BagView').items('grid').length > 0]).toEqual([0, true]);
});

test('a box asks what the player wants', async () => {
  const [, code] = ITEM.heroBoxes as [number, number];
  const game = await openBag([code, 2]);
  await game.tap('礼包');
  await game.view('BagView').tap('btnUse');
  const panel = game.view('BagItemUseView');
  await panel.tap('btn_confirm');
  expect(game.messages.at(-1)).toBe('先选一个吧');
  const wanted = panel.items('ScrollView')[2]!;
  await wanted.tap();
  expect(panel.label('lb_choice')).toBe(wanted.label('itemName'));
  await panel.tap('btn_confirm');
  expect([UIMgr.Ins.isOpen('BagItemUseView'), BagModule.Ins.getItemNumByID(code)]).toEqual([false, 1]);
});

test('of two equal dresses one is taken out', async () => {
  const code = ITEM.dresses[0]!;
  const game = await openBag([code, 2]);
  await game.tap('礼包');
  await game.view('BagView').tap('btnUse');
  const panel = game.view('BagItemUseView');
  expect(panel.shows('最大')).toBe(false);
  await panel.tap('btn_confirm');
  expect(BagModule.Ins.getItemNumByID(code)).toBe(1);
});

test.each([[45, '2', 5], [19, '0', 19]])('of %i pieces, twenty for each whole, %s can be made', async (pieces, most, left) => {
  const game = await openBag([ITEM.magicalChip, pieces]);
  await game.view('BagView').tap('btnUse');
  const panel = game.view('BagNonselectableItemUsePanel');
  await panel.tap('addMax');
  expect(panel.label('useNum')).toBe(most);
  await panel.tap('合成');
  UIMgr.Ins.close('CommonRewardView');
  expect(BagModule.Ins.getItemNumByID(ITEM.magicalChip)).toBe(left);
});

test("who pays with what he hasn't been shown yet has as much as the server says", async () => {
  const dish = ITEM.dishes[0]!;
  const game = await openBag([dish, 10]);
  game.host.gameServer.game.change(() => present(game.player, [[3, dish, 30]]));
  BagProxy.Ins.SellPropRequest({ code: dish, num: 35 });
  await game.pass(1);
  UIMgr.Ins.close('CommonRewardView');
  expect(BagModule.Ins.getItemNumByID(dish)).toBe(5);
  expect(itemsOf(game.player)[dish]).toBe(5);
});

test('the odds of a box are told to the hundredth of a percent, the finest things first', async () => {
  const game = await openBag();
  const dataString = JSON.stringify([[3, ITEM.heroSection, 1, 9999], [3, ITEM.anyHeroChip[4], 1, 1], [3, ITEM.anyHeroChip[3], 1, 5000]]);
  openView('BagItemProbabilityView', UILayerType.View, { dataString });
  await game.pass(1);
  const groups = game.view('BagItemProbabilityView').items('ScrollView');
  expect(groups.map((group) => [group.label('lb_color'), group.label('lb_probability')])).toEqual([['红色', '0.01%'], ['橙色', '50%'], ['蓝色', '99.99%']]);
});

test('what nobody eats is sold, after a question', async () => {
  const [, dish] = ITEM.dishes as [number, number];
  const game = await openBag([dish, 3]);
  await game.view('BagView').tap('btn_detail');
  await game.view('ItemDetailView').tap('addMax');
  await game.view('ItemDetailView').tap('出 售');
  await game.view('CommonSellRewardView').tap('rebornBtn');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([BagModule.Ins.getItemNumByID(dish), pockets(game)]).toEqual([0, []]);
});
