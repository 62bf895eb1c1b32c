import { BagProxy } from '#client/module/bag/BagProxy';
import { CommonModule } from '#client/module/common/CommonModule';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ITEM } from '#content/tables/items/codes';
import { itemsOf } from '#host/game/booking';
import type { Part } from '#tests/Part';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const [GREEN, BLUE] = ITEM.crystals as [number, number];

/** In front of the music box, with so many green crystals and stars. */
async function enter(crystals: number, stars = 0) {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => {
    itemsOf(game.player)[GREEN] = crystals;
    itemsOf(game.player)[BLUE] = 0;
    game.player.state.money[Currency.EPropertyTypeCrystalTower - 1] = stars;
  });
  await game.reload();
  await game.tap('gp_start');
  await game.view('MainView').tap('btn_crystal');
  await game.pass(1);
  return { game, tower: game.view('CrystalTurntableMainView') };
}

/** What is said of the stars that lack. */
const short = (tower: Part): string => (tower.shows('还差') ? tower.label('difference_count_lb').replace(/<[^>]*>/g, '') : '');

test('eleven crystals: ten sing at once, their stars fly to the score, and the last one is offered', async () => {
  const { game, tower } = await enter(11);
  const requests = vi.spyOn(BagProxy.Ins, 'UsePropBySortRequest');
  expect([tower.part('btn_ope').label('label'), tower.label('lb_points'), short(tower)]).toEqual(['开启10个', '0/60', '还差60积分领取蓝水晶']);
  await tower.tap('btn_ope');
  expect(requests.mock.calls.map(([request]) => request)).toEqual([{ code: GREEN, num: 10 }]);
  await game.pass(6);
  const rewards = game.view('CommonRewardView');
  expect([tower.label('lb_points'), rewards.shows('再开1次')]).toEqual(['100/60', true]);
  await rewards.tap('再开1次');
  await game.pass(2);
  expect([tower.part('btn_ope').label('label'), tower.label('lb_points'), rewards.shows('再开')]).toEqual(['没有宝箱', '110/60', false]);
  await rewards.tap('确定');
  await tower.tap('btn_ope');
  expect(game.messages).toContain('暂无宝箱');
});

test('who leaves in the middle of the song still sees all that fell out, in one go and without questions', async () => {
  const { game, tower } = await enter(11);
  await tower.tap('btn_ope');
  await game.pass(0.5);
  CommonModule.Ins.switchMainState(2701, true);
  await game.pass(2);
  const rewards = game.view('CommonRewardView');
  expect([rewards.items('list').length > 0, rewards.shows('确定'), rewards.shows('再开')]).toEqual([true, false, false]);
});

test.each([[59, '还差1积分领取蓝水晶'], [60, '']])('with %i stars of 60', async (stars, lack) => {
  const { game, tower } = await enter(0, stars);
  expect([short(tower), tower.shows('bouns_red_point')]).toEqual([lack, !lack]);
  // A button that is off takes no touch.
  if (lack) await expect(tower.tap('exchange_btn')).rejects.toThrow('takes no touch');
  else for (let tap = 0; tap < 2; tap++) await tower.tap('exchange_btn').catch(() => {});
  expect([game.player.state.money[Currency.EPropertyTypeCrystalTower - 1], itemsOf(game.player)[BLUE] ?? 0]).toEqual(lack ? [59, 0] : [0, 1]);
});
