import { beforeAll, expect, test } from 'vitest';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GuildModule } from '#client/module/guild/GuildModule';
import { TaskModule } from '#client/module/task/TaskModule';
import { TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { enter, guildsOf } from '#host/module/guild/guilds';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

const HOUR = 3600;
const LISTS = [List.Daily, List.Week, List.SecondAchievement];
const MOST_TAPS = 70;

/** A member of a guild comes back after a night. */
async function comeBack(): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => {
    enter(guildsOf(game.player.realm).find((guild) => guild.members.length < 15)!, game.player);
    Object.assign(game.player.part('Canyon', () => ({})), { journey: null, won: 7, best: 5 });
  });
  await game.host.control.run('drop', { account: 'ann' });
  await game.host.control.run('clock', { seconds: 9 * HOUR });
  await game.reload();
  return game;
}

test('a day of a regular, with every free fight and all that is reached, takes few taps', async () => {
  const game = await comeBack();
  const taps: Record<string, number> = {};
  let place = '';
  const tap = async (part: Part, name?: string): Promise<void> => {
    await part.tap(name);
    taps[place] = (taps[place] ?? 0) + 1;
  };
  /** Small rewards close by themselves. */
  const putAway = async (): Promise<void> => {
    await game.pass(2);
    if (UIMgr.Ins.isOpen('CommonRewardView')) await tap(game.view('CommonRewardView'), 'lb_close');
  };
  const fight = async (part: Part, button: string): Promise<void> => {
    await tap(part, button);
    for (let second = 0; second < 300 && !game.shows('battle_result_view'); second += 5) await game.pass(5);
    await tap(game.view('BattleResultView'));
    await putAway();
  };
  const enterMode = async (name: string, view: string): Promise<Part> => {
    place = name;
    if (!UIMgr.Ins.isOpen('CommonEntranceView')) await tap(game.view('MainView'), '副本');
    await tap(game.view('CommonEntranceView').item('list', name), 'img_bg');
    await game.pass(1);
    return game.view(view);
  };

  place = '饭盆';
  for (const button of ['gp_start', 'gp_news', 'blueButton']) await tap(game, button);
  await putAway();

  place = '邮件';
  for (const button of ['btn_left_bottom', '邮件', 'btn_all']) await tap(game, button);
  await putAway();
  await tap(game.view('MailMainPanel'), 'btn_close');

  place = '联盟';
  for (const button of ['联盟', 'build_kxzx']) await tap(game, button);
  await tap(game.view('GuildManagerCenterView'), 'btn_devote');
  await putAway();
  await tap(game.view('GuildManagerCenterView'), 'btn_close');
  await tap(game, 'build_hytx');
  while (GuildModule.Ins.freeTries > 0) await fight(game.view('GuildTranscriptMainView'), 'challenge_btn');
  await tap(game.view('GuildTranscriptMainView'), 'back_btn');
  await tap(game.view('GuildMainView'), 'btn_back');

  const ruins = await enterMode('远古遗迹', 'DailyFortressMainView');
  for (let dig = 0; dig < 3; dig++) await fight(ruins.items('stage_list')[0]!, 'go_btn');
  await tap(ruins, 'btn_close');

  const invader = await enterMode('怪兽入侵', 'TrialBossMainView');
  for (let round = 0; round < 2; round++) {
    await tap(invader, 'btn_fight');
    for (let second = 0; second < 300 && !UIMgr.Ins.isOpenAndShowed('TrialBossChallSuccView'); second++) await game.pass(1);
    await tap(game.view('TrialBossChallSuccView'), 'btn_ok');
    await putAway();
  }
  await tap(invader, 'btn_close');

  const arena = await enterMode('竞技赛', 'SeasonArenaMainView');
  for (let bout = 0; bout < 5; bout++) await fight(arena.items('list')[0]!, 'btn_fight');
  await tap(arena, 'btn_close');

  const tower = await enterMode('荣耀之塔', 'ChampionView');
  await fight(tower, 'challengeBtn');
  await tap(tower, 'btn_close');

  await enterMode('狗神保卫战', 'CanyonMainView');
  await tap(game.view('CanyonMainView'), 'challenge_btn');
  await tap(game.view('CanyonConfirmFormationView'), 'btn_go');
  await tap(game.view('CanyonBattleView'), 'btn_sweep');
  await game.pass(6);
  await tap(game.view('CanyonSelectBuffView'), 'btn_quick');
  await tap(game.view('CanyonBuffRewardView'), 'btn_ok');
  await tap(game.view('CanyonBattleView'), 'btn_close');
  await tap(game.view('CanyonMainView'), 'back_btn');

  place = '宠物店';
  await tap(game.view('MainView'), '冒险');
  for (const button of ['宠物店', 'btn_1']) await tap(game, button);
  await game.pass(6);
  while (UIMgr.Ins.isOpen('HeroGetView')) await tap(game, '确 定');
  await game.pass(3);
  await tap(game.view('GashaponResultView'), 'btn_confirm');
  await tap(game.view('GashaponMainView'), 'btn_close');

  place = '任务';
  for (const button of ['btn_left_bottom', '任务', '一键领取']) await tap(game, button);
  await putAway();
  await tap(game.view('TaskView'), 'backBtn');

  expect(LISTS.map((list) => TaskModule.Ins.isSomethingDue(list))).toEqual([false, false, false]);
  expect(Object.values(taps).reduce((sum, count) => sum + count, 0), JSON.stringify(taps)).toBeLessThanOrEqual(MOST_TAPS);
});
