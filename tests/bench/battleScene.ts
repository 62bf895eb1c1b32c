import type { Stage } from '#engine/Stage';
import type { World } from '#engine/World';
import { atHome } from '#tests/bench/atHome';
import type { OpenGame } from '#tests/browser/openGame';
import type { Browser, CDPSession } from 'playwright-core';

const ATTACK = ['赤尾', '竹圆', '41001105', '41003105', '41004105'];
const DEFENCE = Array.from({ length: 10 }, (_, index) => String(42000101 + (index % 3)));
const BATTLES = 20;
/** What the first battles load and keep for later ones is there by then. */
const WARM = 8;

type Opened = { game: { world: World; stage: Stage } };

/**
 * Script of a frame while five fight ten, without the drawing: usually, and in the worst of a hundred frames. It is the time
 * of the processor, so that other work on the machine doesn't count. The memory grows by some 0.15 MB a battle, which is
 * compiled code and what the browser notes for itself: more than 3 MB in all would be the game's.
 */
export const benchBattleScene = () => atHome(async (game, browser) => {
  const memory = await game.page.context().newCDPSession(game.page);
  let times: number[] = [];
  let warm = 0;
  for (let battle = 1; battle <= BATTLES; battle++) {
    await begin(game);
    if (battle === WARM) times = await measured(browser, game);
    else await game.page.evaluate(stepToTheEnd, 20);
    await leave(game);
    if (battle === WARM) warm = await heapOf(memory);
  }
  const growth = ((await heapOf(memory)) - warm) / 1e6;
  times.sort((a, b) => a - b);
  const share = (part: number): number => Number(times[Math.floor(times.length * part)]!.toFixed(2));
  return { battleScriptMsPerFrame: share(0.5), battleScriptMsWorst: share(0.99), battlesMemoryGrowthMb: Number(growth.toFixed(2)) };
});

async function begin({ host, page }: OpenGame): Promise<void> {
  const [{ player }] = [...host.game.game.sessions] as unknown as [{ player: { state: { account: string } } }];
  await host.control.run('battle', { account: player.state.account, attack: ATTACK, defence: DEFENCE });
  await page.waitForFunction(() => {
    const shell = (window as unknown as Opened).game.world.root.find('battle_shell_view');
    return shell?.find('battle_view') && !shell.find('node_load')!.active;
  });
}

/** Milliseconds of the processor for each frame of a battle. */
async function measured(browser: Browser, { page }: OpenGame): Promise<number[]> {
  await browser.startTracing(page, { categories: ['devtools.timeline'] });
  await page.evaluate(stepToTheEnd, 1);
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: { name: string; tdur?: number }[] };
  return traceEvents.flatMap(({ name, tdur }) => (name === 'TimerFire' && tdur ? tdur / 1000 : []));
}

/** Runs in the page, as fast as it can: so many frames in each of its tasks. */
function stepToTheEnd(atOnce: number): Promise<void> {
  const { world } = (window as unknown as Opened).game;
  return new Promise((done) => {
    const step = (): void => {
      for (let frame = 0; frame < atOnce; frame++) world.step(1 / 60);
      if (world.root.find('battle_result_view')) done();
      else setTimeout(step);
    };
    setTimeout(step);
  });
}

async function leave({ page }: OpenGame): Promise<void> {
  await page.evaluate(async () => {
    const { world } = (window as unknown as Opened).game;
    for (let frame = 0; frame < 60; frame++) world.step(1 / 60);
    // A result takes no touch in its first second, which is one of the clock.
    while (world.touches.blocked) await new Promise((done) => setTimeout(done, 50));
  });
  await page.mouse.click(20, 20);
  await page.waitForFunction(() => !(window as unknown as Opened).game.world.root.find('battle_shell_view'));
}

async function heapOf(memory: CDPSession): Promise<number> {
  await memory.send('HeapProfiler.collectGarbage');
  return (await memory.send('Runtime.getHeapUsage')).usedSize;
}
