/*
 * Checks when the story before a boss is told, how its lines run, and that it isn't told twice.
 * enter() sets the section and clears the told stories in the host, then reloads so that the
 * client starts from that state. Time moves only through pass(), which allows exact checks of the
 * typing speed and of the arrow.
 */
import { StorySubLO } from '#client/config/lo/StorySubLO';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { StoryMgr } from '#client/module/story/StoryMgr';
import { firstLine, meetingStory } from '#client/rules/story';
import { progress } from '#tests/campaign';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** A veteran to whom nobody has told a story yet. */
async function enter(section: number): Promise<Game> {
  const game = await play({ account: 'late game', guide: true });
  await game.tap('gp_start');
  await game.host.control.run('state', { account: 'ann', set: { riskLayer: section } });
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { stories: [] } });
  await game.reload();
  await game.tap('gp_start');
  return game;
}

test('a boss has his say once, line by line, and the battle waits', async () => {
  const game = await enter(15);
  while (!UIMgr.Ins.isOpenAndShowed('StoryView')) await game.pass(0.1);
  const view = game.view('StoryView');
  // Nobody skips a line that he hasn't seen.
  await game.pass(1.1);
  // The first touch below leaves the opening line, so the text to compare is that of the line
  // after it.
  const { content } = StorySubLO.get(firstLine(meetingStory(1)) + 1)!;
  // Functions, because text and arrow change and must be read anew each time.
  const [said, arrow] = [() => view.label('lb_content'), () => view.part('arrow_img').node];
  game.touch({ x: 0, y: 0 });
  // Goes on by single frames until just one character is written. From there 0.15 s add five more,
  // about 0.03 s for each, which makes the six of slice(0, 6).
  while (!view.shows('lb_content') || said().length !== 1) await game.pass(1 / 60);
  await game.pass(0.15);
  expect(said()).toBe(content.slice(0, 6));
  // A touch while the line is still being written completes it at once and doesn't turn to the
  // next.
  game.touch({ x: 0, y: 0 });
  expect(said()).toBe(content);
  await game.pass(0.45);
  expect(view.shows('arrow_img')).toBe(false);
  await game.pass(0.1);
  expect(arrow().opacity).toBe(255);
  // The limit of 40 touches turns a story without an end into a failure. At each touch the battle
  // must still stand at 15/1 with the boss screen closed.
  for (let touches = 0; StoryMgr.Ins.isStroyPlaying(); touches++) {
    expect([touches < 40, progress(), UIMgr.Ins.isOpen('BattleBossDescView')]).toEqual([true, '15/1', false]);
    game.touch({ x: 0, y: 0 });
    await game.pass(0.6);
  }
  await game.pass(1);
  expect(UIMgr.Ins.isOpenAndShowed('BattleBossDescView')).toBe(true);

  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  expect([UIMgr.Ins.isOpen('StoryView'), UIMgr.Ins.isOpenAndShowed('BattleBossDescView')]).toEqual([false, true]);
});

test('a boss waits for a player who is elsewhere, and a story goes on for one who only watches', async () => {
  const game = await enter(14);
  await game.tap('宠物');
  // The fights go on from section 14 while the pets screen is open; the story is due once the boss
  // of 15/1 is reached.
  while (progress() !== '15/1') await game.pass(1);
  await game.pass(30);
  expect([progress(), StoryMgr.Ins.isStroyPlaying()]).toEqual(['15/1', false]);
  await game.tap('冒险');
  // Closes the topmost view once a second, as a view lying over the adventure may hold the story
  // back. Ten rounds without a story fail.
  for (let news = 0; !StoryMgr.Ins.isStroyPlaying(); news++) {
    expect(news).toBeLessThan(10);
    UIMgr.Ins.getTopView(UILayerType.View)?.close();
    await game.pass(1);
  }
  // Nobody touches the screen in these 90 s, so the lines must move on by themselves.
  await game.pass(90);
  expect(StoryMgr.Ins.isStroyPlaying()).toBe(false);
});
