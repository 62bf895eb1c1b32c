import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { GuildWarMainFightingInfoSubView } from '#client/module/guildWar/views/GuildWarMainFightingInfoSubView';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { phaseAt } from '#client/rules/guildWar';
import { grant } from '#host/game/booking';
import { guildOf } from '#host/module/guild/guilds';
import { tellMatch } from '#host/module/guildWar/tell';
import { judge } from '#host/module/guildWar/verdict';
import { matchOf, seasonOf, type Match } from '#host/module/guildWar/war';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** He leads a guild; a short season has begun, and it is this phase. */
async function begin(status: Status) {
  const game = await play({ account: 'guild leader' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => grant(game.player, [[Entity.EEntityTypeHero, 41000105, 1]]));
  await game.host.control.run('war', {});
  await until(game, status);
  // What has opened by itself meanwhile would take other screens along when it leaves.
  UIMgr.Ins.closeByLayerType(UILayerType.View);
  return game;
}

async function until(game: Game, status: Status) {
  const world = game.host.gameServer.game;
  const phase = () => phaseAt(seasonOf(world), world.clock.now);
  while (phase().status !== status) {
    await game.leave(phase().endDt - world.clock.now);
    world.tick(Infinity);
  }
  await game.pass(2);
}

async function show(game: Game, view: Parameters<typeof openView>[0], data?: object) {
  openView(view, UILayerType.View, data as never);
  await game.pass(1.5);
  return game.view(view);
}

/** The evening as it has been fought, but with this outcome, and few duels on each route. */
function decide(game: Game, won: Match['won']) {
  const world = game.host.gameServer.game;
  world.change(() => {
    const { match } = matchOf(guildOf(game.player)!)!;
    match.duels.forEach((duels, route) => {
      duels.length = Math.min(duels.length, 3 - route);
    });
    judge(Object.assign(match, { won }));
    tellMatch(world, match);
  });
}

const pictureOf = (game: Game, name: string) => game.part(name).node.getComponent(GameSprite)!.source;
const placeOf = (game: Game, name: string) => {
  const { x, y } = game.view('GuildWarMain2View').node.find(name)!;
  return [Math.round(x), Math.round(y)];
};
const actionOf = (game: Game, name: string) => game.view('GuildWarMain2View').node.find(name)!.find('body')!.getComponent(GameSpine)!.action;

test('one enrols from the home screen on while line-ups are open, officers move people, and rounds to come list nobody', async () => {
  const game = await begin(Status.Adjust);
  // Each news of the war begins the two seconds of the tag anew, and on a busy machine the host is slow to tell all of it.
  for (let second = 0; second < 10 && !game.shows('可报名'); second++) await game.pass(1);
  expect(game.shows('可报名')).toBe(true);
  const field = await show(game, 'GuildWarMain2View');
  expect([field.label('cur_phase_lb'), field.label('next_phase_lb'), field.part('apply_btn').label('label')]).toEqual(['当前报名布阵阶段进行中', '进入锁阵阶段',
    '报名']);
  expect([field.label('next_phase_count_down_lb').slice(0, 6), pictureOf(game, 'spriteBg')]).toEqual(['00:00:', expect.stringContaining('huang')]);
  await field.tap('apply_btn');
  expect([field.part('apply_btn').label('label'), pictureOf(game, 'spriteBg')]).toEqual(['已报名', expect.stringContaining('lan')]);

  // An officer sends him elsewhere. The list of ways opens and closes with the same button, and a tap beside it moves nobody.
  const route = [1, 2, 3].find((each) =>
    GuildWarModule.Ins.getMyRouteInfoByRouteIndex(each)!.entities.some(({ baseInfo }) => baseInfo.playerId === game.player.id)
  )!;
  const team = await show(game, 'GuildWarRouteInfoView', { routeIndex: route });
  const bunkOf = (name: string) => team.items('team_list').find((row) => row.label('name_lb') === name);
  const { name } = game.player.state;
  const ways = () => ['调往上路', '调往中路', '调往下路'].filter((text) => team.shows(text));
  await bunkOf(name)!.tap('operate_btn');
  expect(ways()).toEqual(['调往上路', '调往中路', '调往下路'].filter((_text, index) => index !== route - 1));
  const [elsewhere] = ways();
  game.touch({ x: 0, y: -600 });
  await game.pass(0.5);
  expect([ways(), bunkOf(name) !== undefined]).toEqual([[], true]);
  await bunkOf(name)!.tap('operate_btn');
  await team.tap(elsewhere);
  expect(bunkOf(name)).toBeUndefined();
  await team.tap('back_btn');

  const list = await show(game, 'GuildWarFightInfoView');
  expect(list.items('match_list').length).toBeGreaterThan(1);
  await list.tap('第4轮');
  expect([list.items('match_list').length, list.shows('已结束')]).toEqual([0, false]);
});

test('each duel is announced, fought and seen to its end; then routes and war end once, and stay so', async () => {
  const game = await begin(Status.LockTeam);
  const field = await show(game, 'GuildWarMain2View');
  await until(game, Status.Battle);
  decide(game, [0, 1, null]);
  const war = GuildWarModule.Ins;
  const raised: unknown[] = [];
  war.addListener(Event.GuildWarRouteOver, (_type, [route]) => raised.push(route), raised);
  war.addListener(Event.GuildWarOver, () => raised.push('war'), raised);

  /** What was seen over the upper route: who met whom, and whether it was decided. */
  const seen: string[] = [];
  await game.pass(1);
  const records = [...war.getRouteBattleRecordByRouteIndex(1)!.records];
  while (!raised.includes('war')) {
    await game.pass(0.1);
    const display = field.node.find('fighting_gp')!.children[0]!;
    if (!display.active) continue;
    const ids = ['player_l', 'player_r'].map((side) => display.find(side)!.find('playerHead')!.getComponent(PlayerHeadDataComponent)!.data.baseInfo.playerId);
    const moment = `${ids.join()} ${display.find('jian_eff')!.opacity ? 'meet' : 'fought'}`;
    if (seen.at(-1) !== moment) seen.push(moment);
  }
  expect(seen).toEqual(records.flatMap(({ challenger, beChallenger }) => [`${challenger},${beChallenger} meet`, `${challenger},${beChallenger} fought`]));
  await game.pass(6);
  expect([...raised].sort()).toEqual([1, 2, 3, 'war']);
  const final = () => [
    placeOf(game, 'model_Top_l'),
    placeOf(game, 'model_Top_r'),
    placeOf(game, 'model_Mid_l'),
    actionOf(game, 'tower_Top_r'),
    actionOf(game, 'crystal_l'),
    actionOf(game, 'crystal_r'),
  ];
  // After a draw both lamps are still burning.
  const places = [[99, 246], [500, 450], [-500, -450], 'daiji2', 'daiji1', 'daiji1'];
  expect([final(), pictureOf(game, 'score_icon_l_01').at(-1)]).toEqual([places, '1']);
  await field.tap('back_btn');
  await show(game, 'GuildWarMain2View');
  expect([final(), raised.length]).toEqual([places, 4]);
});

test('what is left on a route follows from its duels', async () => {
  const game = await begin(Status.Adjust);
  const war = GuildWarModule.Ins;
  const people = (from: number, count: number) => Array.from({ length: count }, (_, i) => ({ baseInfo: { playerId: from + i } }));
  const side = (from: number, count: number) => ({ guild: war.self!.guild, routes: [{ index: 1, entities: people(from, count), strikes: 0 }] });
  const duel = (battleDt: number, challenger: number, beChallenger: number, result: Result) => ({ battleDt, challenger, beChallenger, result });
  Object.assign(war, { self: side(1, 4), opponent: side(11, 3) });
  war.getRouteBattleRecordByRouteIndex = () =>
    ({
      index: 1,
      result: Result.EBattleResultWin,
      records: [duel(10, 1, 11, Result.EBattleResultWin), duel(13, 12, 1, Result.EBattleResultLose), duel(16, 1, 13, Result.EBattleResultLose)],
    }) as never;
  const view = new GuildWarMainFightingInfoSubView();
  for (const [now, own, other] of [[9, 12, 9], [10, 12, 9], [11, 11, 6], [14, 10, 3], [17, 9, 2]])
    expect(view.countPower(1, now!)).toMatchObject({ own, other });
  expect(game.errors).toEqual([]);
});

test('waiting teams weigh against each other, a duel can be watched again, and the outcome lists what comes by mail', async () => {
  const game = await begin(Status.Account);
  const war = GuildWarModule.Ins;
  const records = [1, 2, 3].map((route) => war.getRouteBattleRecordByRouteIndex(route)!);
  const detail = await show(game, 'GuildWarFightDetailView', {
    records: records.map((record) => ({ ...record, records: [...record.records, { ...record.records[0], battleDt: 4e9 }] })),
    leftGuildId: 0,
    rightGuildId: 0,
    isShowLeftNum: true,
    isNeedCal: false,
    leftNums_l: [3],
    leftNums_r: [1],
  });
  expect([detail.label('remain_team_lb_l'), detail.part('pro_l').node.width, detail.part('pro_r').node.width]).toEqual(['待战队伍：3人', 259.5, 86.5]);
  await detail.items('fight_list')[0]!.tap('detail_Btn');
  await game.pass(3);
  expect(String(game)).toContain(war.getBaseInfo(records[0]!.records.at(-1)!.challenger)!.name);

  const guild = war.self!.guild;
  const texts = async (enemyGuild: object | null) =>
    String(await show(game, 'GuildWarResultView', { myGuild: guild, enemyGuild, score: [2, 1], result: Result.EBattleResultWin, breakRouteNum: 2 }));
  const shown = await texts(null);
  expect(['轮空', 'x800', 'x100'].filter((text) => !shown.includes(`"${text}"`))).toEqual([]);
});
