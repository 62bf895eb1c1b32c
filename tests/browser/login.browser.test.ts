/*
 * Follows a player through the first visit and a return, with pictures in three sizes of screen,
 * and then through a start that fails. On the first visit agreeing leads straight home, while
 * after a reload the start screen comes in between.
 */
import { openGame } from '#tests/browser/openGame';
import { useBrowser } from '#tests/browser/useBrowser';
import { expect, test } from 'vitest';

const SCREENS = { phone: [720, 1280], 'tall-phone': [720, 1560], desktop: [1600, 900] } as const;

const browser = useBrowser();

test('a new player comes into the game and back into it, on every kind of screen', async () => {
  const game = await openGame(browser(), { checkConfig: { CloseAnnouncement: 0 } });
  const pictures = async (name: string) => {
    // The last size stays, so whatever follows runs on the desktop's until the next round.
    for (const [screen, [width, height]] of Object.entries(SCREENS)) {
      await game.page.setViewportSize({ width, height });
      await game.picture(`${name}-${screen}`);
    }
  };
  await game.press('同意');
  await game.shows('冒险');
  await pictures('home');
  await game.page.reload();
  await game.shows('点击开始游戏');
  await game.greeted();
  await pictures('start');
  await game.press('点击开始游戏');
  await game.shows('冒险');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('where the first files do not come, the page says so and tries again at a touch', async () => {
  const game = await openGame(browser());
  // The block has to be there before the reload, which asks for the manifest anew.
  await game.page.route('**/manifest.json', (route) => route.abort());
  await game.page.reload();
  await game.page.getByText('游戏启动失败，点击屏幕重试').waitFor();
  // Lifted before the touch, or the second try would fail like the first.
  await game.page.unroute('**/manifest.json');
  await game.page.click('#game');
  await game.shows('同意');
  await game.close();
});
