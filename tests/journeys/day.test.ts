import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { SKIPPED } from '#client/module/battle/scene/BattleControls';
import { GuildModule } from '#client/module/guild/GuildModule';
import { EBattleType_Battle_Enum as Battle } from '#client/proxy/proto/BattleProto';
import { anglerOf } from '#host/module/fishing/angler';
import { tableOf } from '#host/module/friend/dishes';
import { give } from '#host/module/friend/gifts';
import { hold, homeOf } from '#host/module/friend/homes';
import { befriend } from '#host/module/friend/people';
import { enter, guildsOf } from '#host/module/guild/guilds';
import { grown, heroesOf } from '#host/module/hero/heroes';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const HOUR = 3600;
const FRIENDS = 5;
const [MOST_TAPS, LEAST_DECISIONS, MOST_SECONDS] = [72, 15, 600];
/** A Wednesday, on which all modes are open, in a week with the board on which lovers meet. */
const MIDNIGHT = '2026-01-07T00:05:00+08:00';
/** Of these battles he has only read the results for weeks. */
const FAMILIAR = [
  Battle.EBattleTypeGuildTranscript,
  Battle.EBattleTypeDailyFortress,
  Battle.EBattleTypeTrialBoss,
  Battle.EBattleTypeSeasonArena,
  Battle.EBattleTypeChampion,
  Battle.EBattleTypeCanyon,
];
const SHORT = ['CommonRewardView', 'BattleResultView', 'TrialBossChallSuccView', 'CanyonBuffRewardView'];

/** A member of a guild comes back after a night: friends have thought of him, and the dish that he holds is ready. */
async function comeBack(): Promise<Game> {
  stopClock(MIDNIGHT);
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  UserCacheMgr.Ins.saveData(SKIPPED, FAMILIAR);
  const { game: town } = game.host.gameServer;
  town.change(() => {
    const { player } = game;
    enter(guildsOf(player.realm).find((guild) => guild.members.length < 15)!, player);
    Object.assign(player.part('Canyon', () => ({})), { journey: null, won: 18, best: 18 });
    anglerOf(player).times = 1000;
    // Nobody is about to be promoted.
    for (const hero of heroesOf(player).all) grown(player, hero, { level: 115 });
    const neighbours = player.realm.playerIds.map((id) => town.player(id)!).filter(({ id, state }) => id !== player.id && state.riskLayer > 60);
    for (const friend of neighbours.slice(0, FRIENDS)) {
      befriend(player, friend);
      give(friend, [player.id]);
    }
    hold(homeOf(neighbours[0]!).dish, player.id, town.clock.now - HOUR);
    tableOf(player).homes.push(neighbours[0]!.id);
  });
  await game.host.control.run('drop', { account: 'ann' });
  await game.host.control.run('clock', { seconds: 9 * HOUR });
  await game.reload();
  return game;
}

test('a day of a regular takes few taps and minutes, and much of it are decisions', { timeout: 300_000 }, async () => {
  const game = await comeBack();
  const taps: Record<string, number> = {};
  const begin = Date.now();
  let place = '';
  let decisions = 0;
  const tap = async (part: Part, name?: string): Promise<void> => {
    await part.tap(name);
    taps[place] = (taps[place] ?? 0) + 1;
  };
  const press = async (...buttons: string[]): Promise<void> => {
    for (const button of buttons) await tap(game, button);
  };
  /** One of several that lead to different things. */
  const choose = async (part: Part, name?: string): Promise<void> => {
    await tap(part, name);
    decisions++;
  };
  const until = async (isSo: () => boolean): Promise<void> => {
    for (let second = 0; second < 60 && !isSo(); second++) await game.pass(1);
    expect(isSo(), `${place}: there still is ${game}`).toBe(true);
  };
  /** What needs no answer closes by itself; what comes late is awaited. */
  const read = async (): Promise<void> => {
    await game.pass(1);
    await until(() => !SHORT.some((name) => UIMgr.Ins.isOpen(name)));
  };
  const fight = async (): Promise<void> => {
    await until(() => UIMgr.Ins.isOpen('BattleResultView') || UIMgr.Ins.isOpen('TrialBossChallSuccView'));
    await game.pass(1);
    // The day's first defeat tells what would help.
    if (!game.shows('秒后自动关闭')) await tap(game.view('BattleResultView'));
    await read();
  };
  const enterMode = async (name: string, view: string): Promise<Part> => {
    place = name;
    if (!UIMgr.Ins.isOpen('CommonEntranceView')) await tap(game.view('MainView'), '副本');
    await tap(game.view('CommonEntranceView').item('list', name), 'img_bg');
    await game.pass(1);
    return game.view(view);
  };

  place = '回家';
  await press('gp_start', 'gp_news', 'blueButton');
  await read();
  await press('一键领取');
  await read();

  place = '好友';
  await press('btn_left_bottom', '好友');
  await choose(game.view('FriendView').items('list').find((row) => row.shows('占领'))!, '占领');
  await tap(game.view('FriendView'), 'btn_close');

  place = '联盟';
  await press('联盟', 'build_hytx');
  while (GuildModule.Ins.freeTries > 0) {
    await tap(game.view('GuildTranscriptMainView'), 'challenge_btn');
    await fight();
  }
  await tap(game.view('GuildTranscriptMainView'), 'back_btn');
  await tap(game.view('GuildMainView'), 'btn_back');

  place = '钓鱼';
  await press('钓鱼', '_btn_host');
  await tap(game.view('FishingMainView'), 'btn_close');

  const ruins = await enterMode('远古遗迹', 'DailyFortressMainView');
  await choose(ruins, '化石谷');
  for (let dig = 0; dig < 3; dig++) {
    await tap(ruins.items('stage_list').find((layer) => layer.shows('推荐'))!, 'go_btn');
    await fight();
  }
  await tap(ruins, 'btn_close');

  const invader = await enterMode('怪兽入侵', 'TrialBossMainView');
  for (let round = 0; round < 2; round++) {
    await tap(invader, 'btn_fight');
    await fight();
  }
  await tap(invader, 'btn_close');

  const arena = await enterMode('竞技赛', 'SeasonArenaMainView');
  for (let bout = 0; bout < 5; bout++) {
    await choose(arena.items('list')[0]!, 'btn_fight');
    await fight();
  }
  await tap(arena, 'btn_close');

  const tower = await enterMode('荣耀之塔', 'ChampionView');
  await tap(tower, 'challengeBtn');
  await fight();
  await tap(tower, 'btn_close');

  const canyon = await enterMode('狗神保卫战', 'CanyonMainView');
  await tap(canyon, 'challenge_btn');
  await tap(game.view('CanyonConfirmFormationView'), 'btn_go');
  await tap(game.view('CanyonBattleView'), 'btn_sweep');
  const takeGift = async (name: string): Promise<void> => {
    await until(() => UIMgr.Ins.isOpen('CanyonSelectBuffView'));
    await choose(game.view('CanyonSelectBuffView'), name);
  };
  for (const gift of ['buff1', 'buff3', 'buff2', 'buff1', 'buff2']) await takeGift(gift);
  await tap(game.view('CanyonSelectBuffView'), 'btn_quick');
  await read();
  for (let stage = 0; stage < 3; stage++) {
    await tap(game.view('CanyonBattleView'), 'btn_fight');
    await fight();
  }
  await tap(game.view('CanyonBattleView'), 'btn_close');
  await tap(game.view('CanyonMainView'), 'back_btn');

  place = '宠物';
  await tap(game.view('MainView'), '宠物');
  for (const favourite of [1, 2, 3]) await choose(game.view('HeroMainView').items('cards')[favourite]!, 'upLevelBtn');
  await tap(game.view('MainView'), '冒险');

  place = '宠物店';
  await press('宠物店', 'btn_1');
  await game.pass(6);
  while (UIMgr.Ins.isOpen('HeroGetView')) await press('确 定');
  await game.pass(3);
  await tap(game.view('GashaponResultView'), 'btn_confirm');
  await tap(game.view('GashaponMainView'), 'btn_close');

  place = '节日';
  await press('一键领取');
  await read();
  await press('btn_right', '节日庆典');
  await game.pass(5);
  await press('掷1次');
  await game.pass(8);
  await tap(game.view('CommonRewardView'));
  await press('掷1次');
  await game.pass(8);
  await tap(game.view('CommonRewardView'));
  await tap(game.view('ActEntranceView'), '_btn_close');

  expect(Object.values(taps).reduce((sum, count) => sum + count, 0), JSON.stringify(taps)).toBeLessThanOrEqual(MOST_TAPS);
  expect(decisions).toBeGreaterThanOrEqual(LEAST_DECISIONS);
  expect((Date.now() - begin) / 1000).toBeLessThanOrEqual(MOST_SECONDS);
});
