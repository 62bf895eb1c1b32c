import { beforeAll, expect, test } from 'vitest';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import type { Node } from '#engine/Node';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

/** The places that call, by the names of their buttons. */
function calling(game: Game): string[] {
  const found: string[] = [];
  const look = (node: Node): void => {
    if (!node.activeInTree || node.opacity === 0) return;
    if (node.name === NoticeImg.NodeName) found.push(node.parent!.path.split('/').slice(-3).join('/'));
    node.children.forEach(look);
  };
  for (const view of ['HangUpView', 'MainView']) look(game.view(view).node);
  return found;
}

test('at most four places of the home screen call at a time; when one was looked at, the next has its turn', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(3);
  const first = calling(game);
  expect(first).toEqual([
    'gp_right/btn_right/gp_rightNotice', 'gp_bottom/LEFT_BOTTOM/mainButton', 'gp_bottom/btn_left_bottom/btn_left_bottom_red', '/btn_campaign/red',
  ]);
  // Opens the list, and folds it again.
  for (let i = 0; i < 2; i++) await game.view('HangUpView').tap('btn_left_bottom');
  expect(calling(game)).toEqual([...first.slice(0, 2), '/btn_hero/red', first.at(-1)]);
});
