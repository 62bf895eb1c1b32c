import { BottomMenuEnum } from '#client/core/constant/screen';
import { EntityActionType } from '#client/core/entity/EntityActionType';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagProxy, type OpenedBoxes } from '#client/module/bag/BagProxy';
import { CommonModule } from '#client/module/common/CommonModule';
import { ItemDetailView } from '#client/module/common/entites/ItemDetailView';
import { ItemSimpleDetailView } from '#client/module/common/entites/ItemSimpleDetailView';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroUpSectionView } from '#client/module/hero/views/HeroUpSectionView';
import { heroChip, heroCode } from '#content/tables/hero/codes';
import { ITEM } from '#content/tables/items/codes';
import { grant, present, type Entry } from '#host/game/booking';
import { enterSection } from '#tests/campaign';
import { play, type Game } from '#tests/play';
import { expect, test, vi } from 'vitest';

/** In the game, with what the player had before he came. */
async function enter(owned: Entry[]): Promise<Game> {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => grant(game.player, owned));
  await game.reload();
  await game.tap('gp_start');
  return game;
}

test('a thing says where it comes from, and leads there past the panel that waits for it', async () => {
  const game = await enter([[2, heroCode(5), 1]]);
  UIMgr.Ins.open(HeroUpSectionView, UILayerType.View, { uuid: HeroModule.Ins.heroList[0]!.uuid });
  game.host.gameServer.game.change(() => present(game.player, [[3, ITEM.heroSection, 5]]));
  await game.pass(1);
  await game.view('CommonRewardView').items('list')[0]!.tap();
  expect(game.view('ItemSimpleDetailView').label('lb_name')).toBe('进阶奖牌');
  await game.view('ItemSimpleDetailView').tap('查看来源');
  const ways = game.view('ItemDetailView').items('gp_ways');
  const wayTo = (name: string) => ways.find((way) => way.label('lb_name') === name)!;

  await wayTo('黑市').tap();
  expect(game.messages.at(-1)).toBe('通关第20关解锁');
  expect(game.view('ItemDetailView').shows('gp_access')).toBe(true);
  await wayTo('冒险').tap();
  expect(['ItemDetailView', 'HeroUpSectionView'].filter((name) => UIMgr.Ins.isOpen(name))).toEqual([]);
  expect(CommonModule.Ins.state).toBe(BottomMenuEnum.Risk);
});

test('before the toy shop opens, the way to its tokens leads into the black market', async () => {
  const game = await enterSection(26);
  UIMgr.Ins.open(ItemDetailView, UILayerType.View, { entity: { type: 3, code: ITEM.toyToken }, showsWays: true });
  await game.pass(1);
  await game.view('ItemDetailView').items('gp_ways').find((way) => way.shows('黑市'))!.tap();
  expect(game.view('ShopRefreshView').items('list_items')).toHaveLength(2);
});

test('whoever follows a signpost away from a ticket window leaves none behind', async () => {
  const game = await enterSection(26);
  openView('TouchGoldView');
  await game.pass(1);
  await game.tap('btn_many');
  // A reward comes meanwhile, and he looks where there is more of it.
  UIMgr.Ins.open(ItemDetailView, UILayerType.View, { entity: { type: 1, code: 2 }, showsWays: true });
  await game.pass(1);
  await game.view('ItemDetailView').items('gp_ways').find((way) => way.shows('点金手'))!.tap();
  expect(['TouchGoldView', 'CommonBuyTimesPanel'].map((name) => UIMgr.Ins.isOpen(name))).toEqual([true, false]);
});

test('the preview of a box has room for its rows', async () => {
  const game = await enter([]);
  const entity = EntityDataLoader.Ins.getDataLoader({ type: 3, code: ITEM.heroSection })!;
  UIMgr.Ins.open(ItemSimpleDetailView, UILayerType.View, { entity, posInfo: { x: 300, y: 500, width: 90, height: 90 } });
  await game.pass(1);
  const bubble = UIMgr.Ins.getView(ItemSimpleDetailView)!;
  const heights = [3, 4, 7].map((count) => {
    bubble.updateRewardPreView(Array.from({ length: count }, () => ({ type: 1, code: 1, num: 1 })));
    return bubble.gp_reward.node.height;
  });
  expect(heights).toEqual([160, 330, 410]);
  const { root } = bubble;
  expect([root.x + root.right <= 360, root.x + root.left >= -360]).toEqual([true, true]);
});

test('enough chips become their hero, and a second one is chips again', async () => {
  const game = await enter([[3, heroChip(5), 65]]);
  const item = EntityDataLoader.Ins.getDataLoader({ type: 3, code: heroChip(5) })!;
  item.showDetails(EntityActionType.Detial, { x: 0, y: 0, width: 90, height: 90 });
  await game.tap('查看来源');
  await game.tap('合 成');
  await game.tap('closeBtn');
  UIMgr.Ins.close('CommonRewardView');
  expect([item.hasNum, HeroModule.Ins.heroList.length, game.view('ItemDetailView').shows('合 成')]).toEqual([35, 1, false]);

  game.host.gameServer.game.change(() => present(game.player, [[2, heroCode(5), 1], [3, ITEM.heroSection, 5]]));
  await game.pass(1);
  expect(game.view('CommonRewardView').items('list').map((entry) => entry.shows('已转成碎片'))).toEqual([true, false]);
});

test('a screen that opens boxes hears what they held, and the bag is right afterwards', async () => {
  const [code] = ITEM.heroBoxes as [number];
  const game = await enter([[3, code, 3]]);
  const rewardCallback = vi.fn<OpenedBoxes['rewardCallback']>();
  BagProxy.Ins.UsePropBySortRequest({ code, num: 1 }, [{ rewardCallback, useCount: 1, useItemCode: code }]);
  await game.pass(1);
  const [rewards, ...opened] = rewardCallback.mock.calls[0]!;
  expect([rewards.entites.length, opened]).toEqual([1, [1, code]]);
  expect([BagModule.Ins.getItemNumByID(code), HeroModule.Ins.heroList.length]).toEqual([2, 1]);
  expect(game.shows('恭喜获得')).toBe(false);
});
