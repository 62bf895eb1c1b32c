import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { List } from '#client/extension/basecore/List';
import { GameSpine } from '#client/extension/display/GameSpine';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/FriendProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { FILM_SECONDS } from '#client/rules/advertisements';
import { MOST_MESS } from '#client/rules/friend';
import type { Player } from '#host/game/Player';
import { capture as seizeDish, tableOf, watchedToday } from '#host/module/friend/dishes';
import { hold, homeOf } from '#host/module/friend/homes';
import { befriend } from '#host/module/friend/people';
import { powerOf } from '#host/module/friend/power';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const { FriendDisturbType_Friend_Enum: Mess } = Proto;
const DAY = 86400;
const PAIR = 2;

beforeAll(loadContent);

const neighbours = ({ host: { gameServer: { game } } }: Game): Player[] =>
  game.realm(1).playerIds.filter((id) => id < 100_000).map((id) => game.player(id)!).filter(({ state }) => state.riskLayer > 60);

/** A player with homes around him that nobody visits, with a dish of each given level on the stove. */
async function townWith(...levels: number[]): Promise<{ game: Game; homes: Player[] }> {
  const game = await play({ account: 'late game', switches: { AdvFunction: 1 } });
  await game.tap('gp_start');
  const { host: { gameServer: { game: server } }, player } = game;
  const homes = neighbours(game).slice(0, levels.length);
  await server.change(() => {
    for (const owner of [player, ...homes]) Object.assign(homeOf(owner), { nextVisit: server.clock.now + DAY, mess: [] });
    homes.forEach((owner, index) => {
      befriend(player, owner);
      homeOf(owner).dish = { level: levels[index]!, playerId: 0, openDt: 0, refreshDt: server.clock.now };
    });
  });
  return { game, homes };
}

async function visit(game: Game, { id }: Player) {
  openView('FriendHomelandMainView', UILayerType.View, { playerId: id, openWay: 0 });
  await game.pass(0.5);
  return game.view('FriendHomelandMainView');
}

/** What cooks there is the player's, and he can eat it. */
async function holdCooked({ host: { gameServer: { game: server } }, player }: Game, owner: Player): Promise<void> {
  await server.change(() => {
    hold(homeOf(owner).dish, player.id, server.clock.now - DAY);
    tableOf(player).homes.push(owner.id);
  });
  FriendProxy.Ins.GetFriendPetCanInfoRequest();
}

const goldOf = ({ state }: Player): number => state.money[Currency.EPropertyTypeGold - 1]!;
/** The gold of which the client knows. */
const purse = (): number => EntityDataLoader.Ins.getDataLoaderByTypeCode(Kind.EEntityTypeMoney, Currency.EPropertyTypeGold)!.hasNum;
const moneyOf = ({ player }: Game): number => player.state.money.reduce((sum, amount) => sum + amount, 0);

test('a stranger who is found and asked is a friend a little later, with a home next door', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const [stranger] = neighbours(game);
  openView('FriendView', UILayerType.View);
  await game.pass(1);
  await game.view('FriendView').tap('推荐好友');
  const window = game.view('FriendView');
  await window.tap('搜索');
  expect([game.messages.at(-1), window.items('list').length]).toEqual(['该玩家不存在，请重新输入', 0]);
  await window.tap('btn_clear');
  expect(window.items('list').length).toBeGreaterThan(0);
  window.type('edit_search', stranger!.state.name);
  await window.tap('搜索');
  await window.tap('申请');
  await game.leave(240);
  await window.tap('我的好友');
  expect([window.label('lb_num'), window.shows(stranger!.state.name)]).toEqual(['1/30', true]);
  openView('FriendHomelandListView', UILayerType.View);
  await game.pass(1);
  expect(game.view('FriendHomelandListView').shows(stranger!.state.name)).toBe(true);
});

async function capture(game: Game, owner: Player): Promise<void> {
  await (await visit(game, owner)).tap('left_can');
  await game.pass(1);
}

test("a free dish is the player's for some power, and after its time his place says that he can eat", async () => {
  const { game, homes: [owner] } = await townWith(1);
  const { host: { gameServer: { game: server } }, player } = game;
  const power = powerOf(player).power!;
  await capture(game, owner!);
  expect([game.messages.at(-1), power - powerOf(game.player).power!]).toEqual(['占领成功，02:00:00后既可领取', 5]);
  await server.change(() => (homeOf(owner!).dish.openDt = server.clock.now + 8));
  await game.reload();
  await game.tap('gp_start');
  const place = (await visit(game, game.player)).part('gp_can0');
  expect(place.label('state')).toMatch(/^00:00:0/);
  await game.pass(8);
  expect(place.label('state')).toBe('可领取');
  const money = moneyOf(game);
  await game.view('FriendHomelandMainView').tap('gp_can0');
  await game.pass(1);
  expect([moneyOf(game) > money, tableOf(game.player).homes]).toEqual([true, []]);
});

test("why a dish can't be had", async () => {
  const { game, homes } = await townWith(1, 2, 3, 4, 1, 5);
  await game.host.gameServer.game.change(() => (homeOf(homes[5]!).dish.refreshDt += 500));
  const refusals: (string | undefined)[] = [];
  const refused = async (owner: Player) => {
    await (await visit(game, owner)).tap('left_can');
    refusals.push(game.messages.at(-1));
  };
  await capture(game, homes[0]!);
  await refused(homes[4]!);
  await refused(homes[5]!);
  for (const owner of [homes[1]!, homes[2]!]) await capture(game, owner);
  await refused(homes[3]!);
  expect(refusals).toEqual(['已占领同等级料理', '制作中', '已占领满3个料理']);
});

test('a visitor leaves four messes, not two at once, and takes his reward with him when he runs', async () => {
  const { game, homes: [owner, other] } = await townWith(1, 1);
  const disturb = async (home: Awaited<ReturnType<typeof visit>>) => {
    await home.tap('捣 乱');
    if (game.shows('确 定')) await game.tap('确 定');
  };
  const gold = purse();
  const home = await visit(game, owner!);
  await home.tap('捣 乱');
  game.touch(game.part('确 定').node.middle);
  await game.pass(0.3);
  game.touch(home.part('back_btn').node.middle);
  await game.pass(0.3);
  expect(['FriendHomelandMainView', 'CommonRewardView'].filter((name) => UIMgr.Ins.isOpen(name))).toEqual([]);
  expect([purse() > gold, purse()]).toEqual([true, goldOf(game.player)]);
  await disturb(await visit(game, other!));
  expect([game.messages.at(-1), homeOf(owner!).mess.length, homeOf(other!).mess.length]).toEqual(['捣乱过于频繁，请稍后再捣乱', 1, 0]);
  const again = await visit(game, owner!);
  for (let mess = 1; mess <= MOST_MESS; mess++) {
    await game.pass(3);
    UIMgr.Ins.close('CommonRewardView');
    await disturb(again);
  }
  expect([game.messages.at(-1), homeOf(owner!).mess.length]).toEqual(['该家园已被破坏4次,无法继续破坏', MOST_MESS]);
});

test('nobody eats in a messy home: one tap cleans for some power, the last mess first, and he eats', async () => {
  const { game, homes: [owner, visitor] } = await townWith(1, 2);
  const { host: { gameServer: { game: server } }, player } = game;
  await server.change(() => (homeOf(player).mess = [Mess.Sofa, Mess.Wall].map((kind) => [kind, visitor!.id])));
  await holdCooked(game, owner!);
  const power = powerOf(player).power!;
  const home = await visit(game, player);
  const sweeps: string[] = [];
  for (const name of ['ui_cj_eff', 'ui_cj2_eff']) {
    const spine = home.part(name).node.getComponent(GameSpine)!;
    const playThen = spine.playThen.bind(spine);
    spine.playThen = (action, ...more) => {
      sweeps.push(action);
      return playThen(action, ...more);
    };
  }
  // As long as nothing is known of the mess, a tap only asks for it.
  FriendModule.Ins['_disturbInfoStore'].clear();
  await home.tap('gp_can0');
  expect([power - powerOf(game.player).power!, tableOf(game.player).homes.length]).toEqual([0, 1]);
  await home.tap('gp_can0');
  await game.pass(4);
  expect(sweeps).toEqual(['ui_cj5_xf2', 'ui_cj5_xf']);
  expect([homeOf(game.player).mess, tableOf(game.player).homes]).toEqual([[], []]);
  expect([power - powerOf(game.player).power!, power - FriendModule.Ins.powerInfo!.power]).toEqual([PAIR, PAIR]);
});

test('who has no pets yet finds in the box at home who was after his dishes', async () => {
  const { game, homes: [owner, robber] } = await townWith(1, 2);
  const { host: { gameServer: { game: server } }, player } = game;
  await capture(game, owner!);
  await server.change(() => {
    player.state.riskLayer = 40;
    seizeDish(robber!, owner!, { holderId: player.id, level: 1 });
  });
  HangUpModule.Ins.challengeInfo!.sectionId = 40;
  const home = await visit(game, player);
  expect([home.shows('master_playerHead_mask'), home.shows('mail_tip_img')]).toEqual([false, true]);
  await home.tap('mail_box');
  await game.pass(1);
  const box = game.view('FriendPetMailMainPanel');
  expect([box.label('titleLb'), box.items('pet_mail_list_item').length]).toEqual(['料理信息', 1]);
});

test('what was eaten comes once more for an advertisement', async () => {
  const { game, homes: [owner] } = await townWith(1);
  const { host: { gameServer: { game: server } } } = game;
  Object.assign(server.parts, { testMode: false });
  await holdCooked(game, owner!);
  const gold = purse();
  await (await visit(game, game.player)).tap('gp_can0');
  const once = goldOf(game.player) - gold;
  const reward = game.view('CommonRewardView');
  expect([once > 0, reward.label('lb_ad1'), reward.label('btn_adv_label')]).toEqual([true, '观看后本次收益双倍', '(5/5)']);
  await reward.tap('btn_ad');
  await game.pass(FILM_SECONDS + 1);
  const askAgain = async () => {
    await server.change(() => Object.assign(watchedToday(game.player), { watchAdTime: 0 }));
    FriendProxy.Ins.OpenCanRequest({ watchAd: true }, [{ watchAd: true }]);
    await game.pass(1);
  };
  await askAgain();
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([purse() - gold, goldOf(game.player) - gold]).toEqual([PAIR * once, PAIR * once]);
});

test('a dish is news when nothing of its level was held, and a mess without an address lies at home', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const take = async (...levels: number[]): Promise<string[]> => {
    game.messages.length = 0;
    const capCans = List.fromValues(levels.map((level) => new Proto.PetCanInfo_Friend_S2C({ canInfo: new Proto.CanInfo_Friend_S2C({ level }) })));
    FriendProxy.Ins.CaptureCanRResponse(new Proto.CaptureCanR_Friend_S2C({ capCans, powerInfo: new Proto.PowerInfo_Friend_S2C({ power: 9 }) }), [{}], 50);
    await game.pass(0.1);
    return [...game.messages];
  };
  expect([await take(1, 2), await take(2, 1)]).toEqual([['占领成功，04:00:00后既可领取'], []]);
  const info = new Proto.DisturbInfo_Friend_S2C({ beDisturbFlag: `[[${Mess.Floor},7]]`, enviromentHp: 80 });
  FriendProxy.Ins.DisturbPPush(new Proto.DisturbP_Friend_S2C({ info, userName: '阿花' }));
  await game.pass(0.1);
  expect([game.messages.at(-1), FriendModule.Ins.getMyDisturbInfo()?.disturbInfo]).toEqual(['阿花正对您的家园进行捣乱', info]);
});
