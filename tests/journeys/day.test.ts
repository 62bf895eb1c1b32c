import { UIMgr } from '#client/extension/ui/UIMgr';
import { anglerOf } from '#host/module/fishing/angler';
import { tableOf } from '#host/module/friend/dishes';
import { give } from '#host/module/friend/gifts';
import { hold, homeOf } from '#host/module/friend/homes';
import { befriend } from '#host/module/friend/people';
import { enter, guildsOf } from '#host/module/guild/guilds';
import { grown, heroesOf } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { Regular } from '#tests/Regular';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const HOUR = 3600;
const FRIENDS = 5;
const [MOST_TAPS, LEAST_DECISIONS, MOST_SECONDS] = [72, 15, 600];
/** A Wednesday, on which all modes are open, in a week with the board on which lovers meet. */
const MIDNIGHT = '2026-01-07T00:05:00+08:00';
/** A member of a guild comes back after a night: friends have thought of him, and the dish that he holds is ready. */
async function comeBack(): Promise<Game> {
  stopClock(MIDNIGHT);
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  new Regular(game).knowBattles();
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
  const begin = Date.now();
  const he = new Regular(game);
  await he.press('gp_start', 'gp_news', 'blueButton');
  await he.read();
  await he.press('一键领取');
  await he.read();

  he.place = '好友';
  await he.press('btn_left_bottom', '好友');
  await he.choose(game.view('FriendView').items('list').find((row) => row.shows('占领'))!, '占领');
  await he.tap(game.view('FriendView'), 'btn_close');

  he.place = '联盟';
  await he.fightGuildBosses();
  await he.tap(game.view('GuildMainView'), 'btn_back');

  he.place = '钓鱼';
  await he.press('钓鱼', '_btn_host');
  await he.tap(game.view('FishingMainView'), 'btn_close');

  const ruins = await he.enterMode('远古遗迹', 'DailyFortressMainView');
  await he.choose(ruins, '化石谷');
  for (let dig = 0; dig < 3; dig++) {
    await he.tap(ruins.items('stage_list').find((layer) => layer.shows('推荐'))!, 'go_btn');
    await he.fight();
  }
  await he.tap(ruins, 'btn_close');

  const invader = await he.enterMode('怪兽入侵', 'TrialBossMainView');
  for (let round = 0; round < 2; round++) {
    await he.tap(invader, 'btn_fight');
    await he.fight();
  }
  await he.tap(invader, 'btn_close');

  const arena = await he.enterMode('竞技赛', 'SeasonArenaMainView');
  for (let bout = 0; bout < 5; bout++) {
    await he.choose(arena.items('list')[0]!, 'btn_fight');
    await he.fight();
  }
  await he.tap(arena, 'btn_close');

  const tower = await he.enterMode('荣耀之塔', 'ChampionView');
  await he.tap(tower, 'challengeBtn');
  await he.fight();
  await he.tap(tower, 'btn_close');

  const canyon = await he.enterMode('狗神保卫战', 'CanyonMainView');
  await he.tap(canyon, 'challenge_btn');
  await he.tap(game.view('CanyonConfirmFormationView'), 'btn_go');
  await he.tap(game.view('CanyonBattleView'), 'btn_sweep');
  const takeGift = async (name: string): Promise<void> => {
    await he.until(() => UIMgr.Ins.isOpen('CanyonSelectBuffView'));
    await he.choose(game.view('CanyonSelectBuffView'), name);
  };
  for (const gift of ['buff1', 'buff3', 'buff2', 'buff1', 'buff2']) await takeGift(gift);
  await he.tap(game.view('CanyonSelectBuffView'), 'btn_quick');
  await he.read();
  for (let stage = 0; stage < 3; stage++) {
    await he.tap(game.view('CanyonBattleView'), 'btn_fight');
    await he.fight();
  }
  await he.tap(game.view('CanyonBattleView'), 'btn_close');
  await he.tap(game.view('CanyonMainView'), 'back_btn');

  he.place = '宠物';
  await he.tap(game.view('MainView'), '宠物');
  for (const favourite of [1, 2, 3]) await he.choose(game.view('HeroMainView').items('cards')[favourite]!, 'upLevelBtn');
  await he.tap(game.view('MainView'), '冒险');

  he.place = '宠物店';
  await he.press('宠物店', 'btn_1');
  await game.pass(6);
  while (UIMgr.Ins.isOpen('HeroGetView')) await he.press('确 定');
  await game.pass(3);
  await he.tap(game.view('GashaponResultView'), 'btn_confirm');
  await he.tap(game.view('GashaponMainView'), 'btn_close');

  he.place = '节日';
  await he.press('一键领取');
  await he.read();
  await he.press('btn_right', '节日庆典');
  await game.pass(5);
  await he.press('掷1次');
  await game.pass(8);
  await he.tap(game.view('CommonRewardView'));
  await he.press('掷1次');
  await game.pass(8);
  await he.tap(game.view('CommonRewardView'));
  await he.tap(game.view('ActEntranceView'), '_btn_close');

  expect(he.taps, String(he)).toBeLessThanOrEqual(MOST_TAPS);
  expect(he.decisions).toBeGreaterThanOrEqual(LEAST_DECISIONS);
  expect((Date.now() - begin) / 1000).toBeLessThanOrEqual(MOST_SECONDS);
});
