import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { GashaponModule } from '#client/module/gasha/GashaponModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { HeroGetView } from '#client/module/hero/views/HeroGetView';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { HeroUpSectionSuccessView } from '#client/module/hero/views/HeroUpSectionSuccessView';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { starCosts } from '#client/rules/heroGrowth';
import { grant, present, type Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { beforeEach, expect, test, vi } from 'vitest';

const [DOG, PIG, FOX, UNICORN] = [41004001, 41004701, 41000101, 41000301];
const [DOG_CHIP, FOX_CHIP, ANY_ORANGE] = [30100040, 30100001, 30001024];
const [TICKET, BADGE, FEATHER] = [30001013, 30001001, 30001002];

beforeEach(() => {
  // Every feature is open.
  vi.spyOn(UnlockLO, 'get').mockReturnValue(null);
});

/** In the game, with what the player had before he came. */
async function enter(owned: Entry[], prepare?: (player: Player) => void): Promise<Game> {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => {
    grant(game.player, owned);
    prepare?.(game.player);
  });
  await game.reload();
  await game.tap('gp_start');
  return game;
}

const uuidOf = (code: number) => HeroModule.Ins.heroList.find((hero) => hero.code === code)!.uuid;

async function open(game: Game, view: ViewName, data?: object): Promise<void> {
  openView(view, UILayerType.View, data);
  await game.pass(1);
}

test('heroes and items are there after the login, and whoever comes later joins them', async () => {
  const game = await enter([[2, DOG, 1], [3, TICKET, 3]]);
  const { heroList, uuidListOnPos } = HeroModule.Ins;
  expect(heroList.map(({ code, pos, attr }) => [code, pos, attr.getValue(1)! > 0])).toEqual([[DOG, 1, true]]);
  expect(uuidListOnPos).toEqual([heroList[0]!.uuid, '', '', '', '']);
  expect([BagModule.Ins.getItemNumByID(TICKET), SummonerModule.Ins.clickAttack > 0]).toEqual([3, true]);

  const heard: string[] = [];
  HeroModule.Ins.addListener(EHeroEventType.OnFormationHeroInfoUpdate, () => heard.push('formation'), game);
  BagModule.Ins.addItemListen(DOG_CHIP, (code, [num]) => heard.push(`${code}: ${num}`), game);
  game.host.gameServer.game.change(() => present(game.player, [[2, PIG, 1], [2, DOG, 1]]));
  await game.tap('closeBtn');
  expect(game.view('CommonRewardView').items('list')).toHaveLength(2);
  await game.tap('点击任意空白地方关闭');
  expect(HeroModule.Ins.getHeroBySubType(47)).toMatchObject({ code: PIG, pos: 2 });
  expect([HeroModule.Ins.containsHeroInHistroy(PIG), HeroModule.Ins.getHeroBySubType(3)]).toEqual([true, null]);
  expect(heard).toEqual(['formation', `${DOG_CHIP}: 30`]);
});

test('the summoner and everybody who fights have a card', async () => {
  const game = await enter([[2, DOG, 1], [2, PIG, 1], [2, FOX, 1]], (player) => {
    rosterOf(player).formation[1] = '';
  });
  await game.tap('宠物');
  const cards = game.view('HeroMainView').items('cards');
  expect(cards.map((card) => [card.label('heroName'), card.shows('some_bg')])).toEqual([['主人', false], ['赤尾', true], ['旺福', false]]);
  expect(cards[0]!.label('self_lb')).toBe('点击伤害');
});

test('whoever travels alone sees who will join him', async () => {
  const game = await enter([]);
  await game.tap('宠物');
  const [, ...friends] = game.view('HeroMainView').items('cards');
  expect(friends.map((card) => card.label('self_lb'))).toEqual([1, 1, 2, 2].map((section) => `通关第${section}关后加入`));
});

test('the growth button says what comes next, and what it promises happens', async () => {
  const game = await enter([[2, DOG, 1], [1, 2, 1200], [3, BADGE, 5]]);
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(DOG) });
  const panel = game.view('HeroQuickTrainView');
  const button = () => panel.part('upLevelBtn').node.getComponent(ColorCostBtnComponent)!;
  const offer = () => [button().string, button().color];
  const attack = () => {
    const [row] = panel.items('heroAttrs');
    return [Number(row!.label('attrValue')), row!.shows('attrGain') ? Number(row!.label('attrGain')) : 0] as const;
  };
  expect(offer()).toEqual(['升5级', BTN_COLOR.YELLOW]);
  const [before, gain] = attack();
  await panel.tap('upLevelBtn');
  expect([panel.label('heroLevel'), attack()[0]]).toEqual(['6', before + gain]);
  expect(offer()).toEqual(['升 级', BTN_COLOR.GRAY]);
  await panel.tap('upLevelBtn');
  expect([panel.label('heroLevel'), game.view('ItemDetailView').shows('金币')]).toEqual(['6', true]);
  UIMgr.Ins.close('ItemDetailView');

  const rise = (level: number, sectionLevel: number) =>
    game.host.gameServer.game.change(() => Object.assign(heroesOf(game.player).all[0]!, { level, sectionLevel }));
  const look = async () => {
    HeroModule.Ins.getLastestHeroInfo([uuidOf(DOG)]);
    await game.pass(1);
  };
  rise(400, 19);
  await look();
  expect([panel.shows('upLevelBtn'), panel.shows('狗将已满级')]).toEqual([false, true]);
  rise(20, 0);
  await look();
  expect(offer()).toEqual(['进 阶', BTN_COLOR.PURPLE]);

  await panel.tap('upLevelBtn');
  const promised = game.view('HeroUpSectionView').items('attrs').map((row) => row.label('rightAttr'));
  await game.view('HeroUpSectionView').tap('升 阶');
  const success = game.view('HeroUpSectionSuccessView');
  const canLeave = () => UIMgr.Ins.getView(HeroUpSectionSuccessView)!.isClickMaskerToClose;
  expect([canLeave(), success.shows('点击空白处关闭')]).toEqual([false, false]);
  await game.pass(1);
  expect([canLeave(), success.shows('点击空白处关闭')]).toEqual([true, true]);
  const rows = success.items('attrs').map((row) => row.label('valueName'));
  expect(rows).toEqual(['等级上限：', '攻击：', '生命：', '防御：', '速度：']);
  expect(success.items('attrs').map((row) => row.label('rightAttr'))).toEqual(promised);
  expect(success.shows('skillItem')).toBe(true);
  await game.reload();
  await game.tap('gp_start');
  const { fightCap, sectionLevel } = HeroModule.Ins.getHero(uuidOf(DOG))!;
  expect([sectionLevel, fightCap]).toEqual([1, game.player.state.fightCap]);
});

test('what bursts out when a hero has grown is the gain that was promised', async () => {
  // From here on parts of a point add up to a whole one.
  const game = await enter([[2, DOG, 1], [1, 2, 100_000]], (player) => void (heroesOf(player).all[0]!.level = 6));
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(DOG) });
  const [attack] = game.view('HeroQuickTrainView').items('heroAttrs');
  const promised = attack!.label('attrGain');
  await game.tap('upLevelBtn');
  expect([promised, attack!.label('attrBurst')]).toEqual(['+26', '+26']);
});

test('who begins anew also leaves the team', async () => {
  const game = await enter([[2, DOG, 1]], (player) => void (heroesOf(player).all[0]!.level = 6));
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(DOG) });
  await game.view('HeroQuickTrainView').tap('rebornBtn');
  await game.tap('重生下阵');
  await game.view('CommonTipsDialog').tap('确 定');
  expect(HeroModule.Ins.getHero(uuidOf(DOG))).toMatchObject({ level: 1, pos: 0 });
});

test('chips make stars, and universal chips fill what is missing', async () => {
  const needed = starCosts(FOX)[0]![2];
  const game = await enter([[2, FOX, 1], [1, 2, 10_000], [3, FOX_CHIP, needed - 2], [3, ANY_ORANGE, 3]]);
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(FOX), tab: HeroQuickTrainSubViewType.UpStar });
  const panel = game.view('HeroQuickTrainView');
  expect([panel.label('costItemNum'), panel.isMarked('addBtn'), panel.isMarked('upStarBtn')]).toEqual([`${needed - 2}/${needed}`, true, false]);
  await panel.tap('addBtn');
  const exchange = game.view('HeroUpStarAutoExchangePanel');
  expect([exchange.label('tipsLb').includes('升星还需要2个赤尾碎片'), exchange.label('useNum')]).toEqual([true, '2']);
  const offered = () => [exchange.label('useNum'), exchange.part('targetItem').label('num')];
  await exchange.tap('reduce1');
  expect(offered()).toEqual(['1', 'x1']);
  // Whoever likes may lay in some for the next star.
  await exchange.tap('addMax');
  expect(offered()).toEqual(['3', 'x3']);
  await exchange.tap('reduce1');
  await exchange.tap('使 用');
  await game.tap('点击任意空白地方关闭');
  expect([panel.label('costItemNum'), panel.isMarked('addBtn'), panel.isMarked('upStarBtn')]).toEqual([`${needed}/${needed}`, false, true]);
  await panel.tap('upStarBtn');
  await game.pass(1);
  expect(game.view('HeroUpStarSuccessView').items('attrs')[0]!.label('rightAttr')).toBe('2');
  expect(HeroModule.Ins.heroList[0]).toMatchObject({ code: FOX + 1, starLevel: 2 });
});

test('whoever has all his stars gives his chips for universal ones', async () => {
  const game = await enter([[2, FOX, 1], [3, FOX_CHIP, 35]], (player) => void (heroesOf(player).all[0]!.code = FOX + 14));
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(FOX + 14), tab: HeroQuickTrainSubViewType.UpStar });
  await game.tap('btnEx');
  const panel = game.view('HeroChipExchangePanel');
  expect(panel.label('useNum')).toBe('3');
  await panel.tap('reduce1');
  await panel.tap('exchangeBtn');
  await game.view('CommonTipsDialog').tap('确 定');
  await game.tap('点击任意空白地方关闭');
  expect([FOX_CHIP, ANY_ORANGE + 1].map((code) => BagModule.Ins.getItemNumByID(code))).toEqual([15, 2]);
  expect(panel.label('useNum')).toBe('1');
});

test('an awakening shows what it adds to the last one', async () => {
  const game = await enter([[2, UNICORN, 1]], (player) => {
    Object.assign(heroesOf(player).all[0]!, { code: UNICORN + 12, awakeLevel: 1 });
  });
  const row = (awakeLevel: number, total: number) => ({
    ...HeroAwakeLO.get(30 + awakeLevel)!,
    subType: 3,
    awakeLevel,
    cost: [[3, FEATHER, 1]],
    attr: [[1, total]],
    actSkill: 1,
    posSkill1: 1000301,
  });
  const rows = new Dictionary<number, HeroAwakeLO>();
  [row(1, 300), row(2, 500)].forEach((each, index) => rows.add(index, each as unknown as HeroAwakeLO));
  vi.spyOn(HeroAwakeLO, 'store', 'get').mockReturnValue(rows);
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(UNICORN + 12), tab: HeroQuickTrainSubViewType.UpStar });
  await game.tap('heroAwakeBtn');
  expect(game.view('HeroQuickTrainView').items('heroAttrs_Node').map((each) => each.label('attrValue'))).toEqual(['+2']);
});

test('ten lanterns open one after the other, and the shop stays open meanwhile', async () => {
  const game = await enter([[3, TICKET, 12]]);
  await open(game, 'GashaponMainView');
  await game.tap('btn_10');
  await game.tap('btn_close');
  expect(game.view('GashaponMainView').label('lb_limit')).toBe('今日剩余：90次');
  const result = game.view('GashaponResultView');
  while (!result.shows('btn_confirm')) {
    if (UIMgr.Ins.isOpen(HeroGetView)) await game.tap('确 定');
    else await game.pass(0.5);
  }
  const items = [...GashaponModule.Ins.temData!.items];
  expect([items.length, items.some(({ color }) => color === EColorType_Common_Enum.EColorTypeRed)]).toEqual([10, true]);
  await result.tap('btn_tenfold');
  // It says where more are to be had.
  expect(UIMgr.Ins.isOpen('ItemDetailView')).toBe(true);
  UIMgr.Ins.close('ItemDetailView');
  await result.tap('toggle_skip');
  await result.tap('btn_once');
  expect([result.items('reward_item').length, result.shows('btn_confirm')]).toEqual([1, true]);
  items.push(...GashaponModule.Ins.temData!.items);
  await result.tap('btn_confirm');
  expect(GashaponModule.Ins.temData).toBeNull();
  await game.tap('btn_present');
  await game.tap('点击任意空白地方关闭');
  expect(game.view('GashaponMainView').label('lb_present')).toBe('11/30');

  const families = HeroModule.Ins.heroList.map(({ code }) => code).sort();
  expect(families).toHaveLength(items.filter(({ isNew }) => isNew).length);
  await game.reload();
  await game.tap('gp_start');
  expect(HeroModule.Ins.heroList.map(({ code }) => code).sort()).toEqual(families);
  expect(BagModule.Ins.getItemNumByID(TICKET)).toBe(3);
});

test('a skin is activated once, makes stronger, and is worn at will', async () => {
  const game = await enter([[2, FOX, 1], [1, 1, 1280]]);
  await open(game, 'HeroQuickTrainView', { uuid: uuidOf(FOX) });
  const power = HeroModule.Ins.heroList[0]!.fightCap;
  await game.tap('衣柜');
  const panel = game.view('HeroSkinPanel');
  const button = () => panel.part('operateBtn').node.getComponent(ColorCostBtnComponent)!;
  const offer = () => panel.shows('operateBtn') && [button().string, button().color, button().cost?.num];
  expect([panel.label('qualityName'), offer()]).toEqual(['经典', false]);
  await panel.items('skins')[1]!.tap('dermaImg');
  expect([panel.label('qualityName'), offer()]).toEqual(['精英', ['激 活', BTN_COLOR.YELLOW, 1280]]);
  await panel.tap('operateBtn');
  expect(game.view('HeroGetView').label('heroName')).toBe('赤尾·夜行礼服');
  await game.tap('确 定');
  expect([offer(), HeroModule.Ins.heroList[0]!.fightCap > power]).toEqual([['装 扮', BTN_COLOR.YELLOW, undefined], true]);
  await panel.tap('operateBtn');
  expect(offer()).toEqual(['卸 下', BTN_COLOR.PURPLE, undefined]);
  await panel.items('skins')[0]!.tap('dermaImg');
  expect(offer()).toEqual(['装 扮', BTN_COLOR.YELLOW, undefined]);

  await game.reload();
  await game.tap('gp_start');
  expect(HeroModule.Ins.heroList[0]).toMatchObject({ dermaCode: 10101 });
});

test('a hero whose figure is missing introduces himself all the same', async () => {
  const game = await enter([[2, FOX, 1]]);
  vi.spyOn(HeroDataLoader.prototype, 'model', 'get').mockReturnValue('model/gone/gone');
  UIMgr.Ins.open(HeroGetView, UILayerType.View, { code: FOX });
  await game.pass(2);
  expect(game.view('HeroGetView').label('heroName')).toBe('赤尾');
  await game.tap('确 定');
  expect(UIMgr.Ins.isOpen(HeroGetView)).toBe(false);
  expect(game.errors.splice(0).every((error) => error.includes('model/gone'))).toBe(true);
});
