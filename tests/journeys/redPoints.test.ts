import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GuildModule } from '#client/module/guild/GuildModule';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { learningCosts } from '#client/rules/guildSkill';
import type { Node } from '#engine/Node';
import { heroesOf } from '#host/module/hero/heroes';
import { battleResult } from '#tests/battleResult';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** The places that call, by the names of their buttons, in the order of these. */
function calling(game: Game): string[] {
  const found: string[] = [];
  const look = (node: Node): void => {
    if (!node.activeInTree || node.opacity === 0) return;
    if (node.name === NoticeImg.NodeName) found.push(node.parent!.path.split('/').slice(-3).join('/'));
    node.children.forEach(look);
  };
  for (const view of ['HangUpView', 'MainView']) look(game.view(view).node);
  return found.sort();
}

test('at most four places of the home screen call at a time; when one was looked at, the next has its turn', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(3);
  const first = calling(game);
  expect(first).toEqual([
    '/btn_campaign/red',
    'gp_bottom/LEFT_BOTTOM/mainButton',
    'gp_bottom/btn_left_bottom/btn_left_bottom_red',
    'gp_right/btn_right/gp_rightNotice',
  ]);
  // Opens the list, and folds it again.
  for (let i = 0; i < 2; i++) await game.view('HangUpView').tap('btn_left_bottom');
  expect(calling(game)).toEqual([first[0], '/btn_hero/red', first[1], first[3]]);
});

/** At home, with what `prepare` has left to do. */
async function comeHome(account: 'late game' | 'guild leader', prepare: (game: Game) => void = () => {}): Promise<Game> {
  const game = await play({ account });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => prepare(game));
  await game.reload();
  await game.tap('gp_start');
  await game.pass(3);
  return game;
}

async function show(game: Game, view: ViewName, data?: object) {
  openView(view, UILayerType.View, data);
  await game.pass(2);
  return game.view(view);
}

async function close(game: Game, ...views: ViewName[]): Promise<void> {
  for (const view of views) UIMgr.Ins.close(view);
  await game.pass(1);
}

const { Hero_Upgrade_And_Upsection_Formation: LEVEL, Hero_Formation_Right_Top: STAR, HangupEmoji, Canyon } = NoticeType;
const areOn = (...notices: number[]): boolean[] => notices.map((notice) => NoticeMgr.Ins.isOn(notice));

test('the home team calls for a level, a star and an emoji pack until it has them', async () => {
  const game = await comeHome('late game', ({ player }) => void (heroesOf(player).all[0]!.level = 119));
  expect(areOn(LEVEL, STAR, HangupEmoji)).toEqual([true, true, true]);
  await game.tap('宠物');
  await game.view('HeroMainView').items('cards')[1]!.tap('upLevelBtn');
  expect(areOn(LEVEL, STAR, HangupEmoji)).toEqual([false, true, true]);
  const training = await show(game, 'HeroQuickTrainView', { uuid: heroesOf(game.player).all[1]!.uuid, tab: HeroQuickTrainSubViewType.UpStar });
  await training.tap('upStarBtn');
  expect(areOn(LEVEL, STAR, HangupEmoji)).toEqual([false, false, true]);
  await close(game, 'HeroUpStarSuccessView', 'HeroQuickTrainView');
  const packs = await show(game, 'HangupTorchEmojiListView');
  const cells = packs.items('ScrollView').flatMap((line) => line.items('list'));
  for (const cell of cells) {
    await cell.tap();
    if (packs.shows('激 活')) await packs.tap('btnUse');
  }
  expect(areOn(HangupEmoji)).toEqual([false]);
});

test.each([['2024-03-09', true], ['2024-03-10', false]])('the canyon calls while one may set out, on %s: %s', async (day, isOpen) => {
  stopClock(`${day}T10:00:00+08:00`);
  const game = await comeHome('late game');
  expect(areOn(Canyon)).toEqual([isOpen]);
  if (!isOpen) return;
  await (await show(game, 'CanyonMainView')).tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  expect(areOn(Canyon)).toEqual([false]);
});

test('the basket of the ranked matches calls once it is full, without anybody asking', async () => {
  const game = await comeHome('late game');
  const { QualifyingHangUpRewardReward: Basket } = NoticeType;
  expect(areOn(Basket)).toEqual([false]);
  await game.leave(4 * 3600);
  expect(areOn(Basket)).toEqual([true]);
});

test('each house of the guild calls until its work is done', async () => {
  const [, , price] = learningCosts({ professionType: Profession.Warrior, type: 1, level: 0 }, 1)[0]!;
  const game = await comeHome('guild leader', ({ player }) => void (player.state.money[Currency.EPropertyTypeDevote - 1] = price));
  const square = await show(game, 'GuildMainView');
  const houses = () => ['build_kxzx', 'build_xljd', 'build_hytx'].map((house) => square.part(house).shows(NoticeImg.NodeName));
  expect(houses()).toEqual([true, true, true]);
  const pond = await show(game, 'GuildTrainingCenterView');
  await pond.tap('战士');
  await pond.tap('btn_learn');
  await close(game, 'GuildTrainingCenterView');
  expect(houses()).toEqual([true, false, true]);

  const rope = await show(game, 'GuildTranscriptMainView');
  while (GuildModule.Ins.freeTries > 0) {
    await rope.tap('challenge_btn');
    await (await battleResult(game)).tap();
  }
  await close(game, 'GuildTranscriptMainView');
  expect(houses()[2]).toBe(false);

  const hall = await show(game, 'GuildManagerCenterView');
  for (const button of ['btn_devote', 'btn_activity']) {
    await hall.tap(button);
    await close(game, 'CommonRewardView');
  }
  await hall.tap('btn_apply');
  await game.view('GuildApplicantListView').tap('btn_agreeAll');
  await close(game, 'GuildApplicantListView', 'GuildManagerCenterView');
  expect(houses()[0]).toBe(false);
});
