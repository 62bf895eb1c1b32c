import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopProxy } from '#client/module/shop/ShopProxy';
import { ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';
import { FILM_SECONDS } from '#client/rules/advertisements';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const type = ShopType_Shop_Enum.ShopTypeRefresh;

test('new goods come for a film that was watched to its end, once', async () => {
  const game = await play({ account: 'late game', switches: { AdvFunction: 1 } });
  Object.assign(game.host.gameServer.game.parts, { testMode: false });
  await game.tap('gp_start');
  await game.tap('黑市');
  await game.tap('免费刷新');
  const offer = async () => {
    await game.tap('btn_refresh');
    return game.view('CommonTipsDialog');
  };
  const dialog = await offer();
  expect(dialog.label('btn_adv_label')).toBe('(5/5)');
  await dialog.tap('btn_ad');
  await game.pass(3);
  await game.view('AdFilmView').tap('btn_close');
  expect([game.messages.at(-1), ShopModule.Ins.infoOf(type)!.adRefreshTimes]).toEqual(['看完广告，才能获得奖励哦', 0]);

  const askByHand = async () => {
    ShopProxy.Ins.RefreshGoodsByADRequest({ type }, [type]);
    await game.pass(1);
    return [game.messages.at(-1), ShopModule.Ins.infoOf(type)!.adRefreshTimes];
  };
  expect(await askByHand()).toEqual(['当前无法进行该操作', 0]);
  if (!game.shows('btn_ad')) await offer();
  await game.view('CommonTipsDialog').tap('btn_ad');
  await game.pass(FILM_SECONDS - 2);
  expect(game.view('AdFilmView').shows('秒后获得奖励')).toBe(true);
  await game.pass(3);
  expect([game.messages.at(-1), ShopModule.Ins.infoOf(type)!.adRefreshTimes]).toEqual(['刷新成功', 1]);
  await game.host.control.run('clock', { seconds: 3600 });
  expect(await askByHand()).toEqual(['当前无法进行该操作', 1]);
  if (game.shows('btn_close')) await game.view('CommonTipsDialog').tap('btn_close');
  expect((await offer()).label('btn_adv_label')).toBe('(4/5)');
});
