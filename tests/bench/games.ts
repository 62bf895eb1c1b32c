import type { openView } from '#client/extension/ui/openView';
import type { World } from '#engine/World';
import { atHome } from '#tests/bench/atHome';
import { stepTimes } from '#tests/bench/stepTimes';

const FRAMES = 240;
const GAMES = [['MiniSnakeGameView', 24], ['MiniGameSaveGoatView', 18], ['MiniGameMatch3View', 24]] as const;

/** Those of the calendar, which begin with a button. */
const EVENT_GAMES = [['ActView354', 354], ['ChessView7017', 7017]] as const;

/** Script for a frame of each small game while it is played, without the drawing. */
export const benchGames = () =>
  atHome(async ({ page, host, press }) => {
    const figures: Record<string, number> = {};
    for (const [name, level] of GAMES) {
      await page.evaluate(
        ([view, at]) => (window as unknown as { game: { openView: typeof openView } }).game.openView(view as 'MiniSnakeGameView', 2, { level: at }),
        [name, level] as const,
      );
      await page.waitForTimeout(2000);
      await page.evaluate(play);
      const times = await page.evaluate(stepTimes, FRAMES);
      figures[`${name}MsPerFrame`] = Math.round(times[FRAMES / 2]! * 100) / 100;
    }
    for (const [name, code] of EVENT_GAMES) {
      await host.control.run('activity', { code, begins: -60, lasts: 600_000 });
      await page.waitForTimeout(1000);
      await page.evaluate((view) => (window as unknown as { game: { openView: typeof openView } }).game.openView(view as 'MiniSnakeGameView', 2, { level: 1 }),
        name);
      await page.waitForTimeout(2000);
      await press('开始');
      await page.waitForTimeout(1000);
      const times = await page.evaluate(stepTimes, FRAMES);
      figures[`${name}MsPerFrame`] = Math.round(times[FRAMES / 2]! * 100) / 100;
    }
    return figures;
  }, 'late game');

/** Runs in the page: an arch from the left to the right, which is a line for one game and a turn of the stick for another. */
function play(): void {
  const { touches } = (window as unknown as { game: { world: World } }).game.world;
  touches.start(1, -140, -290);
  for (let part = 0; part <= 20; part++) touches.move(1, -Math.cos((part / 20) * Math.PI) * 140, -290 + Math.sin((part / 20) * Math.PI) * 220);
  touches.end(1, 140, -290);
}
