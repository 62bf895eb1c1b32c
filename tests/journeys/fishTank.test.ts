import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { FishLO } from '#client/config/lo/FishLO';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { FishingModule } from '#client/module/fishing/FishingModule';
import type { FishVo } from '#client/module/fishing/records';
import { shownFish } from '#client/module/fishTank/items/FishTankFishSwimCmp';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { FishingAttr } from '#client/rules/fishing';
import { anglerOf, fishOf, gearOf } from '#host/module/fishing/angler';
import { campaignTeam, formationHeroes } from '#host/module/hero/heroes';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const SHIRT = 55000004;

beforeAll(loadContent);

test('from the wardrobe into the tank: a fish fights along with its hero until it is taken out', async () => {
  vi.spyOn(Object.getPrototypeOf(FishingBoxUpgradeLO.get(1)) as FishingBoxUpgradeLO, 'attributeBonuses', 'get').mockReturnValue(500);
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: host } = game.host.gameServer;
  host.change(() => {
    anglerOf(game.player).hook = null;
    for (const uuid of [...fishOf(game.player).ids]) fishOf(game.player).delete(uuid);
    fishOf(game.player).set('shirt', { uuid: 'shirt', code: SHIRT, size: 200, attr: { [Attr.Atk]: 10_000 } });
    gearOf(game.player, 2).currentAttr = [{ code: 5202, type: FishingAttr.Breeder, value: 1000 }];
  });
  FishingModule.Ins._initFishingInfo();
  const [hero] = formationHeroes(game.player);
  const attack = () => Object.values(campaignTeam(game.player)).find(({ code }) => code === hero!.code)!.attributes[Attr.Atk]!;
  const bare = attack();

  openView('HeroEquipMainView', UILayerType.View);
  await game.pass(1);
  await game.view('HeroEquipMainView').tap('培 养');
  const tank = game.view('FishTankMainView');
  expect(tank.shows('全属性+5%')).toBe(true);
  await tank.tap('属性');
  expect(game.messages).toContain('暂无属性');
  await tank.tap(FishLO.get(SHIRT)!.typeName);
  await tank.tap('放入');
  await game.view('FishTankChangeFishView').tap('放 入');
  expect(attack()).toBe(bare + 11_550);
  await tank.tap('属性');
  expect(String(game.view('SummonerDestinyAttrPanel'))).toContain('115.5');
  await game.view('SummonerDestinyAttrPanel').tap('touchNode');

  await tank.tap('更换');
  await game.view('FishTankChangeFishView').tap('卸 下');
  expect(game.messages).toContain('卸下成功');
  expect(attack()).toBe(bare);
});

test('of many fish four swim in sight: somebody of each kind, and the plainest first', () => {
  const byColor = FishLO.store.getValues().sort((a, b) => a.color - b.color);
  const fish = (type: number, nth: number): FishVo => ({
    uuid: `${type}-${nth}`,
    code: byColor.filter((row) => row.type === type)[nth]!.code,
    size: 1,
    attr: new Dictionary(),
  });
  const places = (...all: FishVo[]): Dictionary<number, FishVo> => {
    const kind = new Dictionary<number, FishVo>();
    all.forEach((each, pos) => kind.setValue(pos + 1, each));
    return kind;
  };
  const showFish = new Dictionary<number, Dictionary<number, FishVo>>();
  showFish.setValue(1, places(...[5, 2, 6, 0, 3, 1, 4].map((nth) => fish(1, nth))));
  showFish.setValue(2, places(fish(2, 0)));
  expect(shownFish({ heroUuid: '', showFish }).map(({ uuid }) => uuid)).toEqual(['1-0', '2-0', '1-1', '1-2']);
});
