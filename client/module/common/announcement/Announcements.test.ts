import { play, type Game } from '#tests/play';
import { expect, test } from 'vitest';

const OPEN = { CloseAnnouncement: 1 };
const announce = (game: Game, data: object) =>
  game.host.control.run('http', { action: 'get_yyNoticeApi', fault: 'replace', times: 2, reply: { code: 200, data } });

test('an announcement comes at every start until the player has enough of it, and again when it has changed', async () => {
  const game = await play({ account: 'new', switches: OPEN });
  expect(game.label('lb_allTitle')).toBe('运营公告');
  await game.tap('cb_tips');
  await game.tap('btn_close');
  await game.reload();
  expect(game.shows('announcementPanel')).toBe(false);
  await game.tap('notice_btn');
  expect(game.view('AnnouncementPanel').part('cb_tips').shows('on')).toBe(true);
  await game.tap('btn_close');

  await announce(game, { title: ['A', 'B'], img: ['ext_ui/announcement/a'], content: ['1 &lt; 2', ''], editTime: 99 });
  await game.reload();
  await game.pass(1);
  const panel = game.view('AnnouncementPanel');
  expect(panel.part('cb_tips').shows('on')).toBe(false);
  const [first, second] = panel.items('list_content');
  expect([first!.shows('1 < 2'), first!.shows('img_title'), second!.shows('img_title')]).toEqual([true, true, false]);
  const height = first!.node.height;
  await first!.tap('btn_dropDown');
  expect(first!.node.height).toBeLessThan(height);
  await first!.tap('btn_dropDown');
  expect(first!.node.height).toBe(height);
});

test('without any title there is none; a locked one stays away', async () => {
  const game = await play({ account: 'new', switches: OPEN });
  await announce(game, { title: [], editTime: 1 });
  await game.reload();
  await game.tap('notice_btn');
  expect(game.messages.at(-1)).toBe('暂无公告');
  await game.tap('gp_start');
  expect(game.shows('announcementPanel')).toBe(false);
});

test('who plays for the first time finds the announcements on his card', async () => {
  const game = await play({ switches: OPEN });
  await game.tap('同意');
  await game.tap('playerHead');
  await game.tap('btn_announce');
  expect(game.view('AnnouncementPanel').items('list_content').length).toBeGreaterThan(0);
});
