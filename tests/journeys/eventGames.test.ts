import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { GameHallModule } from '#client/module/gameHall/GameHallModule';
import { SnakeMain } from '#client/module/gameHall/snake/SnakeMain';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMiniGameType_Common_Enum as Type } from '#client/proxy/proto/CommonProto';
import { addedUp } from '#client/rules/entries';
import type { RunsData } from '#client/rules/runs/eventRuns';
import { Run } from '#client/rules/runs/Run';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { TouchType, type Touch } from '#engine/Touches';
import { lastRun } from '#host/module/activity/runs';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { fly } from '#tools/games/balloonist';
import { playBoard } from '#tools/games/boardPlayer';
import { dance } from '#tools/games/dragonDancer';
import { hop } from '#tools/games/frog';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const DAYS = 600_000;
/** On the dragon's stick, and for the others anywhere. */
const LOW = { x: 60, y: -480 };
const PRIZES = [[diamonds(20), item(ITEM.soap, 1)], [item(ITEM.equipLevel, 5)], [item(ITEM.heroSection, 2), diamonds(5)], [item(ITEM.sugar, 1),
  item(ITEM.dango, 9)]];
const OF_SCORES = [0, PRIZES.map((rewards, index) => [index + 1, 0, rewards])];

type Played = { code: number; view: string; content: object; playOn(run: Run<any>): void };
const GAMES: Record<string, Played> = {
  dragon: { code: Activity.GluttonousSnake, view: 'ActView354', content: OF_SCORES, playOn: dance },
  animals: { code: 7017, view: 'ChessView7017', content: OF_SCORES, playOn: (run) => playBoard(run, 1) },
  balloon: { code: Activity.Activity6017, view: 'ActView6017', content: OF_SCORES, playOn: fly },
  frog: {
    code: Activity.UltimateJump,
    view: 'ActView71',
    content: [PRIZES.map((rewards, index) => [0, index + 1, rewards]), [240, 1.3, 130, 84]],
    playOn: (run) => hop(run, 1),
  },
};

/** Plays what has begun well, to its end, within a frame. */
async function end(game: Game, playOn: Played['playOn']): Promise<void> {
  const pass = vi.spyOn(Run.prototype, 'pass').mockImplementationOnce(function(this: Run<any>) {
    pass.mockRestore();
    playOn(this);
  });
  game.touch(LOW);
  await game.pass(0.3);
}

/** The first run has begun. */
async function begin({ code, view, content, playOn }: Played, lasts = DAYS) {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.host.control.run('activity', { code, begins: -60, lasts: lasts + 60, content });
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(code);
  await game.pass(1);
  const page = game.view(view);
  await page.tap('开始');
  return { game, page, end: () => end(game, playOn), data: () => game.host.gameServer.game.change(() => lastRun(game.player, code)!.data as RunsData) };
}

test.each(Object.entries(GAMES))('%s: a run that is longer than its event counts, its prizes lie side by side, then the page says that the event is over',
  async (_name, played) => {
    const { game, page, end, data } = await begin(played, 6);
    // No time passes behind the help.
    await page.tap('btn_help');
    await game.pass(7);
    UIMgr.Ins.close('CommonRulerHelperView');
    expect(ActivityModule.Ins.isOpen(played.code)).toBe(false);
    await end();
    await game.pass(3);
    const result = game.view('ActView337EndView');
    const shown = result.items('list_rewards');
    const { node: frame } = result.part('gp_rewards');
    expect(shown.every(({ node }) => [node.left, node.right].every((x) => frame.contains(node.toWorld({ x, y: 0 }))))).toBe(true);
    expect([shown.length, data().times, result.label('lb_score'), result.shows('活动已结束'), result.shows('再来一局')])
      .toEqual([addedUp(PRIZES.flat()).length, 1, `${data().score}分`, true, false]);
    await result.tap('btn_close');
    await game.pass(1);
    expect([game.messages.includes('活动已结束'), UIMgr.Ins.isOpen(played.view)]).toEqual([true, false]);
  });

test.each(Object.entries(GAMES))('%s: who leaves before he sees the result has its prizes, and one run less', async (_name, played) => {
  const { game, page, end, data } = await begin(played);
  await end();
  await page.tap('btn_close');
  expect(data()).toMatchObject({ times: 1, hGrade: data().score });
  expect(game.view('CommonRewardView').items('list').length).toBe(addedUp(PRIZES.flat()).length);
});

test('who wants to leave in the middle of a run is told that it counts, and may stay', async () => {
  const { game, page, data } = await begin(GAMES.frog!);
  game.touch(LOW);
  await page.tap('btn_close');
  await game.tap('取 消');
  expect([page.shows('开始'), data().times]).toEqual([false, 0]);
  await page.tap('btn_close');
  await game.tap('确 定');
  expect([UIMgr.Ins.isOpen('ActView71'), data().times]).toEqual([false, 1]);
});

test('a finger that still lies on the stick steers no dragon behind the result', async () => {
  const { game, page, end, data } = await begin(GAMES.dragon!);
  await end();
  await game.pass(2);
  const square = page.node.getComponentsInChildren(SnakeMain)[0]!.node;
  square.emit(TouchType.Move, { x: 300, y: 0 } as Touch);
  await game.pass(20);
  expect([page.label('lb_score'), data().times]).toEqual(['0分', 1]);
});

test('a level of the hall is won as soon as its game is', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  openView('MiniSnakeGameView', UILayerType.View, { level: 1 });
  await game.pass(1);
  await end(game, dance);
  UIMgr.Ins.close('MiniSnakeGameView');
  await game.pass(1);
  expect([GameHallModule.Ins.getMaxPassLevelByType(Type.Snake), game.view('CommonRewardView').items('list').length]).toEqual([1, 1]);
});
