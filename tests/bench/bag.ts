import { magical } from '#content/tables/collections/magical';
import type { World } from '#engine/World';
import { grant } from '#host/game/booking';
import { atHome } from '#tests/bench/atHome';

const MAGICALS = 600;
const KINDS = ['candle', 'bell', 'teapot', 'compass', 'umbrella', 'old-key', 'scroll', 'anchor'];
const FRAMES = 600;

/**
 * Script until a full bag shows, the first drawing included, and script for a frame while the player throws the list on,
 * without the drawing. Both are processor time: a busy machine doesn't change them.
 */
export const benchBag = () =>
  atHome(async (visit) => {
    const { game } = visit.host.game;
    game.change(() => grant(game.sessions[0]!.player, Array.from({ length: MAGICALS }, (_, index) => magical(KINDS[index % KINDS.length]!))));
    await visit.page.reload();
    await visit.press('开始');
    await visit.shows('第250关');
    // While the home screen is still coming up it takes no touch.
    while (!(await visit.texts()).some((text) => text.includes('神器'))) {
      await visit.press('背包');
      await visit.page.waitForTimeout(1000);
    }
    await visit.page.waitForTimeout(1000);

    const session = await visit.page.context().newCDPSession(visit.page);
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    const scriptDuring = async (work: () => Promise<unknown>): Promise<number> => {
      const soFar = async () => (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
      const before = await soFar();
      await work();
      return (await soFar()) - before;
    };
    const open = await scriptDuring(async () => {
      await visit.press('神器');
      await visit.shows('还没名字的红灯');
      await visit.page.waitForTimeout(500);
    });
    const leafing = await scriptDuring(() => visit.page.evaluate(leaf, FRAMES));
    return { bagOpenMs: Math.round(open), bagScriptMsPerFrame: Math.round((leafing / FRAMES) * 100) / 100 };
  }, 'late game');

/** Runs in the page: twice a second a finger throws the list on, after a while back again. */
function leaf(frames: number): Promise<void> {
  const { world } = (window as unknown as { game: { world: World } }).game;
  const play = (): void => {
    for (let frame = 0; frame < frames; frame++) {
      const step = frame % 30;
      const way = frame % 300 < 200 ? 1 : -1;
      if (step === 0) world.touches.start(1, 0, -200 - way * 150);
      else if (step < 6) world.touches.move(1, 0, -200 + way * (step * 60 - 150));
      else if (step === 6) world.touches.end(1, 0, -200 + way * 150);
      world.step(1 / 60);
    }
  };
  // Only what a timer calls is counted as script.
  return new Promise((resolve) => setTimeout(() => resolve(play())));
}
