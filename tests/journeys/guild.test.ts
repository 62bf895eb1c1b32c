import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GuildModule } from '#client/module/guild/GuildModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/GuildProto';
import { ChallengeGuildTranscript_GuildTranscript_C2S, ChallengeGuildTranscriptR_GuildTranscript_S2C } from '#client/proxy/proto/GuildTranscriptProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { learningCosts, UpLevelMaxNum } from '#client/rules/guildSkill';
import { findBattle, fightOut, pairing } from '#host/module/battle/battles';
import { progressOf, woundedOf } from '#host/module/guild/boss';
import { Guild } from '#host/module/guild/Guild';
import { enter, found, guildOf, guildsOf, infoOf, presidentOf, rankIn, roomIn, setRank, standingOf } from '#host/module/guild/guilds';
import { announceFounding, lead } from '#host/module/guild/life';
import { handOver } from '#host/module/guild/operations';
import { battleResult } from '#tests/battleResult';
import { late } from '#tests/inMemory';
import { play, type Game } from '#tests/play';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const { EGuildOperationType_Guild_Enum: Operation, EGuildPositionType_Guild_Enum: Position } = Proto;
const HOUR = 3600;
const WORDS = btoa('http://host/words?v=1');

async function begin(account: 'late game' | 'guild leader') {
  const game = await play({ account, switches: { ChatDetect: WORDS, AdvFunction: 1 } });
  await game.tap('gp_start');
  const { gameServer } = game.host;
  const bob = await new TestPlayer(gameServer, 'bob').enter();
  const friend = gameServer.game.playerOf('bob', 1)!;
  gameServer.game.change(() => (friend.state.riskLayer = 100));
  return { game, bob, friend, world: gameServer.game };
}

async function show(game: Game, view: Parameters<typeof openView>[0]) {
  openView(view, UILayerType.View);
  await game.pass(1.5);
  return game.view(view);
}

test('who applies may think better of it; a full guild and one that was just left say so', async () => {
  const { game, world } = await begin('late game');
  const realm = game.player.realm;
  const [asked, full] = guildsOf(realm);
  world.change(() => {
    const people = realm.playerIds.map((id) => world.player(id)!).filter((player) => !guildOf(player) && player !== game.player);
    while (roomIn(full!) > 0) enter(full!, people.pop()!);
  });
  const window = await show(game, 'GuildApplicationView');
  const rowOf = (name: string) => {
    window.type('input_search', name);
    return window.tap('btn_search').then(() => game.pass(0.5)).then(() => window.items('list')[0]!);
  };
  let row = await rowOf(infoOf(asked!).name);
  expect(row.part('btn_join').label('label')).toBe('加入');
  await row.tap('btn_join');
  await game.pass(0.5);
  expect(row.part('btn_join').label('label')).toBe('取 消');
  await row.tap('btn_join');
  await game.pass(0.5);
  expect(row.part('btn_join').label('label')).toBe('加入');
  row = await rowOf(infoOf(full!).name);
  expect(row.part('btn_join').label('label')).toBe('人数已满');

  world.change(() => enter(asked!, game.player));
  await game.reload();
  await game.tap('gp_start');
  const hall = await show(game, 'GuildManagerCenterView');
  await hall.tap('btn_leave');
  await game.pass(0.5);
  await game.view('GuildLeaveView').tap('btn_confirm');
  await game.pass(1);
  expect(guildOf(game.player)).toBe(null);
  const again = await show(game, 'GuildApplicationView');
  await again.items('list')[0]!.tap('btn_join');
  expect(game.messages.at(-1)).toBe('退出联盟后12小时内无法加入其他联盟');
  // By the player's clock, to the second.
  const lastRefusal = world.clock.now + 15;
  world.change(() => (standingOf(game.player).lastQuit = lastRefusal - 12 * HOUR));
  await game.reload();
  await game.tap('gp_start');
  const later = await show(game, 'GuildApplicationView');
  for (const [second, label] of [[lastRefusal, '加入'], [lastRefusal + 1, '取 消']] as const) {
    while (serverTime() < second) await game.pass(1 / 60);
    expect(serverTime()).toBe(second);
    await later.items('list')[0]!.tap('btn_join');
    expect(later.items('list')[0]!.part('btn_join').label('label')).toBe(label);
  }
});

test('a guild has a decent name and costs its price once', async () => {
  const created = vi.spyOn(Guild.handlers as Record<string, (...values: any[]) => unknown>, 'CreateGuild');
  const { game } = await begin('late game');
  const purse = [...game.player.state.money];
  await show(game, 'GuildApplicationView');
  await game.view('GuildApplicationView').tap('btn_create');
  await game.pass(0.5);
  const window = game.view('GuildCreationView2');
  const calls = () => window.isMarked('tabBar');
  expect(calls()).toBe(true);
  for (const tab of ['旗帜背景', '旗帜图标', '管理设置']) await window.tap(tab);
  expect(calls()).toBe(false);
  for (const [name, notice, message] of [['傻逼', '', '名称存在敏感词汇，修改失败'], ['灯笼巷', '傻逼', '宣言存在敏感词汇，修改失败']] as const) {
    window.type('input_name', name);
    window.type('input_notice', notice);
    await window.tap('btn_confirm');
    await game.pass(1);
    expect(game.messages.at(-1)).toBe(message);
  }
  expect([created.mock.calls.length, game.player.state.money]).toEqual([0, purse]);
  window.type('input_notice', '来了就是一家人');
  const button = window.part('btn_confirm').node.middle;
  game.touch(button);
  game.touch(button);
  await game.pass(2);
  expect([created.mock.calls.length, infoOf(guildOf(game.player)!).name]).toEqual([1, '灯笼巷']);
  expect(game.view('GuildMainView').label('guildName')).toBe('灯笼巷');
  expect(purse.filter((amount, i) => amount !== game.player.state.money[i]).length).toBe(1);
});

test('the president sees who is at the door, lets him in, and rules by his rank', async () => {
  const { game, bob, friend } = await begin('guild leader');
  const guild = guildOf(game.player)!;
  const hall = await show(game, 'GuildManagerCenterView');
  await bob.ask(new Proto.GuildOperation_Guild_C2S({ id: guild.id, operationType: Operation.Join }), Proto.GuildOperationR_Guild_S2C);
  await game.pass(1);
  expect(hall.isMarked('btn_apply')).toBe(true);
  await hall.tap('btn_apply');
  await game.pass(1);
  const door = game.view('GuildApplicantListView');
  await door.items('list').find((row) => row.label('nameLb') === friend.state.name)!.tap('btn_agree');
  await game.pass(1);
  expect(guildOf(friend)?.id).toBe(guild.id);
  await door.tap('btn_close');
  await game.pass(0.5);
  expect(bob.pushes.some((push) => push instanceof Proto.GuildUpdateP_Guild_S2C)).toBe(true);

  const menu = async (name: string) => {
    const row = hall.items('list_member').find((each) => each.label('nameLb') === name)!;
    await row.tap('btn_operate');
    return hall.items('list_operate').map((each) => each.label('label'));
  };
  const vice = hall.items('list_member')[1]!.label('nameLb');
  expect(await menu(vice)).toEqual(['转让盟主', '任命长老', '解除副盟主', '请出联盟']);
  await hall.items('list_operate')[1]!.tap();
  await game.pass(1);
  expect(await menu(vice)).toEqual(['转让盟主', '任命副盟主', '解除长老', '请出联盟']);

  await hall.items('list_operate')[0]!.tap();
  await game.pass(0.5);
  await game.view('GuildTransferringView').tap('btn_confirm');
  await game.pass(1);
  expect([presidentOf(guild)!.state.name, game.shows('GuildTransferringView'), hall.shows('btn_setting'), hall.shows('btn_apply')]).toEqual([vice, false, false,
    false]);
  expect(hall.items('list_member').some((row) => row.shows('btn_operate'))).toBe(false);
});

test('a vice-president has no say over another one or the president, not even by a message of his own making', async () => {
  const { game, bob, friend, world } = await begin('guild leader');
  const guild = guildOf(game.player)!;
  world.change(() => {
    enter(guild, friend);
    handOver(guild, game.player, guild.members.find((member) => member !== game.player && member !== friend)!);
    for (const player of [game.player, friend]) setRank(guild, player, Position.EGuildPositionTypeVicePresident);
  });
  await game.reload();
  await game.tap('gp_start');
  const hall = await show(game, 'GuildManagerCenterView');
  for (const { state } of [friend, presidentOf(guild)!]) {
    const told = game.messages.length;
    await hall.items('list_member').find((row) => row.label('nameLb') === state.name)!.tap('btn_operate');
    expect([game.messages.slice(told), hall.shows('gp_menu')]).toEqual([['你无权限进行此操作'], false]);
  }
  for (const operationType of [Operation.TickOut, Operation.RelieveVice, Operation.Transfer]) {
    const request = new Proto.GuildOperation_Guild_C2S({ id: game.player.id, operationType });
    expect(await bob.ask(request, Proto.GuildOperationR_Guild_S2C)).toEqual({ err: ErrorCode.NotNow });
  }
  expect(rankIn(guild, game.player)).toBe(Position.EGuildPositionTypeVicePresident);
});

test('what warriors learn raises them alone, by what the screen announces, also in the next battle', async () => {
  const { game, friend, world } = await begin('late game');
  world.change(() => found(game.player, { name: '铜锣巷', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 }));
  await game.reload();
  await game.tap('gp_start');
  /** As the record of a battle tells it. */
  const fighters = () => world.change(() => {
    const { uuid } = fightOut(game.player, pairing(game.player, friend, Module.GuildTranscript, EBattleType_Battle_Enum.EBattleTypeTest));
    return findBattle(world, uuid)!.teams[0]!.entities.map(({ code, lifeMax }) => ({
      isWarrior: HeroLO.get(code)!.profession === Profession.Warrior,
      lifeMax,
    }));
  });
  const before = fighters();
  const { fightCap } = game.player.state;
  expect(new Set(before.map(({ isWarrior }) => isWarrior)).size).toBe(2);
  const pond = await show(game, 'GuildTrainingCenterView');
  await pond.tap('战士');
  const [promise] = pond.items('list_attr');
  expect([promise!.label('lb_name'), promise!.label('lb_to')]).toEqual(['战士生命', '+1500']);
  await pond.tap('btn_learn');
  expect(fighters()).toEqual(before.map(({ isWarrior, lifeMax }) => ({ isWarrior, lifeMax: lifeMax + (isWarrior ? 1500 : 0) })));
  expect(game.player.state.fightCap).toBeGreaterThan(fightCap);

  const devotion = () => game.player.state.money[Currency.EPropertyTypeDevote - 1]!;
  const left = devotion();
  await pond.tap('btn_reset');
  const question = game.view('CommonResetView');
  const [, , paid] = learningCosts({ professionType: Profession.Warrior, type: 1, level: 0 }, UpLevelMaxNum)[0]!;
  expect(question.items('rewardList').map((item) => item.label('num'))).toEqual([`x${paid}`]);
  await question.tap('btn_reset');
  await game.pass(1);
  expect([fighters(), devotion()]).toEqual([before, left + paid]);
});

test('who is thrown out reads why, the hall closes, and nothing in it calls any more', async () => {
  const { game, bob, friend, world } = await begin('late game');
  const guild = world.change(() => {
    const made = found(friend, { name: '铜锣巷', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 });
    enter(made, game.player);
    game.player.state.money[Currency.EPropertyTypeDevote - 1] = 1e6;
    return made;
  });
  await game.reload();
  await game.tap('gp_start');
  await show(game, 'GuildMainView');
  expect(NoticeMgr.Ins.isOn(NoticeType.GuildSkill)).toBe(true);
  const hall = await show(game, 'GuildManagerCenterView');
  expect(hall.items('list_member').length).toBe(2);
  await bob.ask(new Proto.GuildOperation_Guild_C2S({ id: game.player.id, operationType: Operation.TickOut }), Proto.GuildOperationR_Guild_S2C);
  await game.pass(1.5);
  expect([guild.has(game.player), game.messages.at(-1), game.shows('GuildMainView'), game.shows('GuildManagerCenterView')]).toEqual([false, '你已被请出联盟',
    false, false]);
  expect(NoticeMgr.Ins.isOn(NoticeType.GuildMain)).toBe(false);
});

test('who is thrown out in the middle of the fight with the boss sees its end, keeps the reward, and is at home', async () => {
  const { game, bob, friend, world } = await begin('late game');
  world.change(() => enter(found(friend, { name: '铜锣巷', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 }), game.player));
  await game.reload();
  await game.tap('gp_start');
  const rope = await show(game, 'GuildTranscriptMainView');
  await rope.tap('challenge_btn');
  await game.pass(3);
  await bob.ask(new Proto.GuildOperation_Guild_C2S({ id: game.player.id, operationType: Operation.TickOut }), Proto.GuildOperationR_Guild_S2C);
  await game.pass(1.5);
  expect(game.messages).toContain('你已被请出联盟');
  await (await battleResult(game)).tap();
  await game.pass(1);
  const devotion = WalletModule.Ins.getCurrency(Currency.EPropertyTypeDevote);
  expect([UIMgr.Ins.isLayerFree(UILayerType.View), devotion]).toEqual([true, game.player.state.money[Currency.EPropertyTypeDevote - 1]]);
});

test('who is there hears by the hour what the members have done', async () => {
  const { game, world } = await begin('late game');
  world.change(() => {
    lead(game.player);
    announceFounding(guildOf(game.player)!);
  });
  await game.reload();
  await game.tap('gp_start');
  const activity = () => GuildModule.Ins.playerGuildDetail!.actNum;
  const before = activity();
  await game.leave(HOUR);
  await game.pass(3);
  expect(activity()).toBeGreaterThan(before);
});

test('who leaves the boss before the host has answered keeps the reward of the fight', async () => {
  const { game, world } = await begin('late game');
  world.change(() => lead(game.player));
  await game.reload();
  SocketMgr.Ins.transport = late(SocketMgr.Ins.transport, 1);
  await game.tap('gp_start');
  await game.pass(6);
  const rope = await show(game, 'GuildTranscriptMainView');
  await game.pass(1);
  game.touch(rope.part('challenge_btn').node.middle);
  await game.pass(0.5);
  await rope.tap('back_btn');
  await (await battleResult(game)).tap();
  await game.pass(1);
  const { money } = game.player.state;
  expect(money.map((_, index) => WalletModule.Ins.getCurrency(index + 1))).toEqual(money);
});

test('one boss for all: those to come are shadows, and every wound stays', async () => {
  const { game, bob, friend, world } = await begin('late game');
  const guild = world.change(() => {
    const made = found(game.player, { name: '铜锣巷', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 });
    enter(made, friend);
    return made;
  });
  await game.reload();
  await game.tap('gp_start');
  const rope = await show(game, 'GuildTranscriptMainView');
  await rope.tap('boss_list_btn');
  await game.pass(1);
  const album = game.view('GuildTranscriptBossListView');
  const [first, second, third] = album.items('list');
  expect([first!.label('boss_name_lb') !== '? ? ? ? ? ?', first!.shows('rank_btn')]).toEqual([true, true]);
  expect([second, third].map((row) => [row!.label('boss_name_lb'), row!.shows('rank_btn'), row!.shows('death_img')])).toEqual([['? ? ? ? ? ?', false, false], [
    '? ? ? ? ? ?',
    false,
    false,
  ]]);
  await album.tap('btn_close');
  await game.pass(0.5);

  const { lifeMax } = woundedOf(guild, 1)!;
  await rope.tap('challenge_btn');
  await game.pass(1);
  const { left } = woundedOf(guild, 1)!;
  expect(left).toBeLessThan(lifeMax);
  const result = await battleResult(game);
  expect(result.label('all_damage_lb')).toBe(`本次累积输出伤害：${NumberFormatUtils.formatNumStyle1(lifeMax - left)}`);
  expect([result.shows('挑战失败'), result.shows('你的总伤害在联盟里排第1'), result.items('ScrollView_reward').length > 0]).toEqual([false, true, true]);
  await result.tap();
  await game.pass(1);
  expect(UIMgr.Ins.isOpen('CommonRewardView')).toBe(false);
  await bob.ask(new ChallengeGuildTranscript_GuildTranscript_C2S({ id: 1 }), ChallengeGuildTranscriptR_GuildTranscript_S2C);
  expect([progressOf(guild).killedId, woundedOf(guild, 1)!.left <= left]).toEqual([0, true]);

  // Nobody watches a film for a boss who isn't there.
  world.change(() => (progressOf(guild).killedId = GuildTranscriptLO.store.length));
  await show(game, 'GuildTranscriptMainView');
  await rope.tap('_btn_ad');
  expect(game.messages.at(-1)).toBe('所有首领都被打败了');
});
