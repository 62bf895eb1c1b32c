import type { openView } from '#client/extension/ui/openView';
import type { World } from '#engine/World';
import { atHome } from '#tests/bench/atHome';
import { stepTimes } from '#tests/bench/stepTimes';

const FRAMES = 240;
const GAMES = [['MiniSnakeGameView', 24], ['MiniGameSaveGoatView', 18], ['MiniGameMatch3View', 24]] as const;

/** Script for a frame of each game of the hall while it is played, without the drawing. */
export const benchGames = () => atHome(async ({ page }) => {
  const figures: Record<string, number> = {};
  for (const [name, level] of GAMES) {
    await page.evaluate(([view, at]) => (window as unknown as { game: { openView: typeof openView } }).game.openView(view as 'MiniSnakeGameView', 2, { level: at }), [name, level] as const);
    await page.waitForTimeout(2000);
    await page.evaluate(play);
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
