import type { World } from '#engine/World';
import { heroCode } from '#content/tables/hero/codes';
import { grant } from '#host/game/booking';
import { atHome } from '#tests/bench/atHome';

const TEAM = [40, 53, 47, 55, 39];
/** Its waves are full, and nobody is quickly done there. */
const SECTION = 44;
const FRAMES = 400;

/** Script for a frame of the home screen while two full teams fight on it, without the drawing. */
export const benchHome = () => atHome(async (visit) => {
  const { game } = visit.host.game;
  game.change(() => {
    const { player } = game.sessions[0]!;
    grant(player, TEAM.map((family) => [2, heroCode(family), 1]));
    player.state.riskLayer = SECTION;
  });
  await visit.page.reload();
  await visit.press('开始');
  await visit.shows(`第${SECTION}关`);
  const times = await visit.page.evaluate(stepTimes, FRAMES);
  return { homeScriptMsPerFrame: Math.round(times[FRAMES / 2]! * 100) / 100 };
});

/** Runs in the page: how long so many frames took, the quickest first. */
function stepTimes(frames: number): Promise<number[]> {
  const { world } = (window as unknown as { game: { world: World } }).game;
  const step = world.step.bind(world);
  const times: number[] = [];
  return new Promise((resolve) => {
    world.step = (seconds) => {
      const start = performance.now();
      step(seconds);
      if (times.push(performance.now() - start) < frames) return;
      world.step = step;
      resolve(times.sort((a, b) => a - b));
    };
  });
}
