import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { List } from '#client/extension/basecore/List';
import { BaseList } from '#client/extension/list/BaseList';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import type { ToyOnShelf } from '#client/module/heroArtifact/items/ToyShelfItem';
import { ToyMakerModule } from '#client/module/toyMaker/ToyMakerModule';
import { ToyMakerProxy } from '#client/module/toyMaker/ToyMakerProxy';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';
import { GetToyMakerInfoR_ToyMaker_S2C, ToyMaker_ToyMaker_S2C } from '#client/proxy/proto/ToyMakerProto';
import { toySkill } from '#client/rules/heroArtifact';
import { ToyMakerType } from '#client/rules/toyMaker';
import { grant, itemsOf } from '#host/game/booking';
import { campaignTeam } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const { Normal, Senior } = ToyMakerType;
const [TOKEN, SENIOR_TOKEN] = [30001009, 30001010];

beforeAll(loadContent);

async function enter(): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  return game;
}

async function open(game: Game, view: ViewName, data?: object): Promise<void> {
  openView(view, UILayerType.View, data);
  await game.pass(1);
}

const ownedToys = () => new Map(HeroArtifactModule.Ins.artifactList.map(({ code, num }) => [code, num]));

test('ten grabs take ten tokens and bring ten prizes; the finest introduces itself, and all stay', async () => {
  const game = await enter();
  const tokens = BagModule.Ins.getItemNumByID(SENIOR_TOKEN);
  const toys = ownedToys();
  await open(game, 'ToyMakerView');
  await game.tap('高级抓取');
  await game.view('ToyMakerPropView').tap('确 定');
  expect(BagModule.Ins.getItemNumByID(SENIOR_TOKEN)).toBe(tokens - 10);
  for (let seconds = 0; !UIMgr.Ins.isOpen('toyGetView') && seconds < 10; seconds++) await game.pass(1);
  const toy = game.view('toyGetView').label('lb_toy');
  // One tap for the ball, one for the card.
  while (UIMgr.Ins.isOpen('toyGetView')) await game.view('toyGetView').tap();
  await game.pass(3);
  expect(game.view('CommonRewardView').part('list').node.getComponent(BaseList)!.dataProvider).toHaveLength(10);

  const more = ownedToys();
  const gained = [...more].filter(([code, num]) => num > (toys.get(code) ?? 0)).map(([code]) => HeroArtifactLO.get(code)!.name);
  expect(gained).toContain(toy);
  await game.reload();
  await game.tap('gp_start');
  expect(ownedToys()).toEqual(more);
});

test('the shop says how many senior grabs the next orange toy takes', async () => {
  const game = await enter();
  await open(game, 'ToyMakerView');
  for (const [hTimes, left] of [[0, 10], [9, 1], [10, 10]]) {
    const toyMakerL2 = List.fromValues([new ToyMaker_ToyMaker_S2C({ code: Senior, hTimes })]);
    ToyMakerModule.Ins.initInfo(new GetToyMakerInfoR_ToyMaker_S2C({ toyMakerL1: new List(), toyMakerL2, grade: 0 }));
    expect(game.view('ToyMakerView').label('rt_sure')).toContain(`再高级抓取${left}次`);
  }
});

test("a jar that isn't full yet shows what will be in it", async () => {
  const game = await enter();
  await open(game, 'ToyMakerView');
  await game.tap('btn_jar');
  expect(game.view('CommonRewardPreviewView').items('list').map((item) => item.label('num'))).toEqual(['x3']);
});

test.each<[owned: number, start: number, wanted: number[], chosen: number, tips: string[]]>([
  [25, 10, [11], 10, ['每轮最大进行10次抓取']],
  [6, 6, [5, 7], 6, ['道具不足']],
  [3, 3, [2, 1], 1, ['不能再少了']],
  [0, 0, [1], 0, []],
])('with %i tokens the player begins at %i; who wants %j gets %i', async (owned, start, wanted, chosen, tips) => {
  const game = await enter();
  vi.spyOn(BagModule.Ins, 'getItemNumByID').mockReturnValue(owned);
  const sent = vi.spyOn(ToyMakerProxy.Ins, 'MakeRequest').mockReturnValue();
  await open(game, 'ToyMakerPropView', { type: 1, toyMakerType: Normal });
  const question = game.view('ToyMakerPropView');
  expect(question.label('useNum')).toBe(String(start));
  game.messages.length = 0;
  for (const num of wanted) question.part('mult_opt_group').node.getComponent(MultOptGroup)!.num = num;
  await game.pass(1);
  expect([question.label('useNum'), game.messages]).toEqual([String(chosen), tips]);
  await question.tap('确 定');
  expect(sent.mock.calls.map(([request]) => request)).toEqual(chosen ? [{ code: Normal, times: chosen }] : []);
});

test('who has no token gets some for diamonds, as many as he can pay', async () => {
  const game = await enter();
  const { game: server } = game.host.gameServer;
  const player = game.player;
  const price = ShopLO.store.find(({ type, goods }) => type === Shop.ShopTypeToyGash && goods.triples[0]![1] === TOKEN)!.costs.triples[0]![2];
  server.change(() => {
    delete itemsOf(player)[TOKEN];
    // Of each kind of diamonds, and there are two.
    player.state.money.fill(price * 2);
  });
  await game.reload();
  await game.tap('gp_start');
  await open(game, 'ToyMakerView');
  await game.tap('普通抓取');
  const offer = game.view('ToyMakerPropView');
  expect([offer.label('viewTitle'), offer.label('useNum')]).toEqual(['普通兑换', '1']);
  offer.part('mult_opt_group').node.getComponent(MultOptGroup)!.num = 9;
  expect([offer.label('useNum'), offer.label('toyMakerTips')]).toEqual(['4', expect.stringContaining(`x${price * 4},进行兑换普通代币吗`)]);
  await offer.tap('确 定');
  expect(server.change(() => itemsOf(player)[TOKEN])).toBe(4);
});

test('a hero who gets the toy that suits him is stronger, and knows what to do with it', async () => {
  const game = await enter();
  const hero = HeroModule.Ins.getHero(HeroModule.Ins.uuidListOnPos[0]!)!;
  const player = game.player;
  const skills = () => campaignTeam(player)[1]!.skillIds;
  const power = () => HeroModule.Ins.getHero(hero.uuid)!.fightCap;
  const before = [power(), skills()];
  await open(game, 'ToySelectView', { heroUuid: hero.uuid });
  await game.tap('就它了');
  const toy = HeroArtifactModule.Ins.getHeroArtifact(hero.uuid)!;
  expect(power()).toBeGreaterThan(before[0] as number);
  expect(skills()).toEqual([...(before[1] as number[]), toySkill(toy)]);

  await open(game, 'ToyDetailView', { toyInfo: toy });
  expect(game.view('ToyDetailView').label('lb_wearer')).toContain('正在玩');
  await game.tap('卸 下');
  expect(UIMgr.Ins.isOpen('ToyDetailView')).toBe(false);
  expect([power(), skills()]).toEqual(before);
});

test('the details of a toy close when it goes into another one', async () => {
  const game = await enter();
  const toy = HeroArtifactModule.Ins.artifactList.find(({ num }) => num === 2)!;
  await open(game, 'ToyDetailView', { toyInfo: toy, isShowUpStar: true });
  await game.tap('btn_star');
  await game.tap('btnUpStar');
  expect([UIMgr.Ins.isOpen('ToyDetailView'), ownedToys().get(HeroArtifactLO.get(toy.code)!.nextCode)]).toEqual([false, 1]);
});

test('a toy that is raised while it is being chosen is the one that the hero gets', async () => {
  const game = await enter();
  const finest = HeroArtifactLO.store.find(({ color, step }) => color === EColorType_Common_Enum.EColorTypeRed && step === 1)!;
  game.host.gameServer.game.change(() => grant(game.player, [[9, finest.code, 3]]));
  await game.reload();
  await game.tap('gp_start');
  const { uuid: heroUuid } = HeroModule.Ins.heroList[0]!;
  await open(game, 'ToySelectView', { heroUuid });
  await game.view('ToySelectView').items('list_toys').find((toy) => toy.shows(finest.name))!.tap();
  for (const button of ['btn_detail', 'btn_star', 'btnUpStar']) await game.tap(button);
  while (UIMgr.Ins.getTopView(UILayerType.View)?.name !== 'ToySelectView') {
    UIMgr.Ins.getTopView(UILayerType.View)!.close();
    await game.pass(0.5);
  }
  await game.view('ToySelectView').tap('就它了');
  expect(HeroArtifactModule.Ins.getHeroArtifact(heroUuid)!.code).toBe(finest.nextCode);
});

test('who chooses a toy finds first what nobody plays with, and asks before he takes one from a friend', async () => {
  const game = await enter();
  const [owner, friend] = HeroModule.Ins.uuidListOnPos;
  await open(game, 'ToySelectView', { heroUuid: owner });
  await game.tap('就它了');
  const { uuid, code } = HeroArtifactModule.Ins.getHeroArtifact(owner!)!;
  const playing = () => HeroArtifactModule.Ins.getArtifact(uuid)?.heroUuid;
  await open(game, 'ToySelectView', { heroUuid: friend });
  const shelf = game.view('ToySelectView');
  const place = HeroArtifactModule.Ins.artifactList.length - 1;
  expect(shelf.items('list_toys')[0]!.shows(HeroArtifactLO.get(code)!.name)).toBe(false);
  const list = shelf.part('list_toys').node.getComponent(BaseList)! as BaseList<ToyOnShelf>;
  expect(list.dataProvider.findIndex(({ toy }) => toy.uuid === uuid)).toBe(place);
  list.dataProvider[place]!.choose();
  for (const [answer, player] of [['取 消', owner], ['确 定', friend]] as const) {
    await shelf.tap('就它了');
    await game.tap(answer);
    expect(playing()).toBe(player);
  }
});

test('a star that lacks something leads to where that is got, not back to the star', async () => {
  const game = await enter();
  const lonely = HeroArtifactLO.store.find(({ step, nextCode, code }) => step === 2 && nextCode > 0 && !ownedToys().has(code))!;
  game.host.gameServer.game.change(() => grant(game.player, [[9, lonely.code, 1]]));
  await game.reload();
  await game.tap('gp_start');
  await open(game, 'ToyUpStarView', { toyInfo: HeroArtifactModule.Ins.artifactList.find(({ code }) => code === lonely.code) });
  await game.tap('btnUpStar');
  await game.view('ItemDetailView').tap('玩具机');
  expect(UIMgr.Ins.isOpen('ToyMakerView')).toBe(true);

  const hero = HeroModule.Ins.heroList.find(({ code }) =>
    !HeroUtils.isHeroMaxStar(code) && !EntityDataLoader.Ins.checkEnough(HeroUtils.getHeroUpStarCost(code))
  )!;
  await open(game, 'HeroQuickTrainView', { uuid: hero.uuid, tab: HeroQuickTrainSubViewType.UpStar });
  await game.tap('upStarBtn');
  const missing = game.view('ItemDetailView');
  expect([missing.shows('gp_access'), missing.shows('gp_oper')]).toEqual([true, false]);
});
